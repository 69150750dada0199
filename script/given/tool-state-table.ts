/** Things by their names, of which more may come and some go. */
export class StateTable<Value> {
  private entries: Map<string, Value>;

  constructor(record: Record<string, Value>) {
    this.entries = new Map(Object.entries(record));
  }
  has(key: string) {
    return this.entries.has(key);
  }
  get(key: string) {
    return this.entries.get(key);
  }
  _add(key: string, value: Value) {
    this.entries.set(key, value);
  }
  _del(key: string) {
    this.entries.delete(key);
  }
}
