import { isObj } from './lists';

/**
 * Makes the reader of records that travel as JSON with short names: `names` has one for each field of the class, in
 * their order. It takes the text, or what was read from it, one record or several. Nothing comes of an empty text;
 * what is broken is left out, and what an old record lacks keeps its default.
 */
export function compactReader<Entry extends object>(
  Type: new () => Entry,
  names: readonly string[],
  /** what of an element is the record */
  recordIn = (element: unknown) => element,
) {
  const fields = Object.keys(new Type());
  const read = (record: Record<string, unknown>) =>
    Object.assign(
      new Type(),
      Object.fromEntries(
        names.flatMap((name, place) => (name in record ? [[fields[place]!, record[name]]] : [])),
      ),
    );
  return (value?: string | object | null): Entry[] | undefined => {
    if (!value) return;
    try {
      return [typeof value === 'string' ? JSON.parse(value) : value]
        .flat()
        .map(recordIn)
        .filter(isObj)
        .map(read);
    } catch (error) {
      console.warn(`${Type.name}:`, error);
      return [];
    }
  };
}
