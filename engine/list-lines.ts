const modulo = (value: number, by: number) => ((value % by) + by) % by;

/** Where the lines of a list lie. One that was never shown counts as long as the first. */
export class Lines {
  count = 0;
  /** line −1 is the last one again, and line `count` the first */
  endless = false;
  private gap = 0;
  private pad = 0;
  private known: number[] = [];
  /** where each line begins, as far as that was asked for */
  private starts: number[] = [];

  set(count: number, gap: number, pad: number) {
    this.count = count;
    this.known.length = Math.min(this.known.length, count);
    if (gap !== this.gap || pad !== this.pad) this.starts = [];
    this.gap = gap;
    this.pad = pad;
  }
  /** which of the real lines it is */
  real(line: number) {
    return this.endless ? modulo(line, this.count) : line;
  }
  startOf(line: number) {
    const turns = this.endless ? Math.floor(line / this.count) : 0;
    return turns * (this.begin(this.count) - this.pad) + this.begin(line - turns * this.count);
  }
  /** the first line that ends behind an offset */
  at(offset: number): number {
    const once = this.begin(this.count) - this.pad,
      turns = this.endless && once ? Math.floor((offset - this.pad) / once) : 0;
    let low = 0,
      high = Math.max(0, this.count - 1);
    while (low < high) {
      const middle = (low + high) >> 1;
      if (this.begin(middle) + this.length(middle) <= offset - turns * once) low = middle + 1;
      else high = middle;
    }
    return low + turns * this.count;
  }
  /** from the margin before the first to the one behind the last */
  get total() {
    return this.count ? this.begin(this.count) - this.gap + this.pad : 0;
  }
  /** gives by how much the line is longer than expected */
  measure(line: number, length: number) {
    const place = this.real(line),
      more = length - this.length(place);
    this.known[place] = length;
    // the first line stands for all that were never shown
    if (more) this.starts.length = Math.min(this.starts.length, place ? place + 1 : 0);
    return more;
  }

  private length(line: number) {
    return this.known[line] ?? this.known[0] ?? 100;
  }
  private begin(line: number) {
    const { starts } = this;
    if (!starts.length) starts.push(this.pad);
    while (starts.length <= line) starts.push(starts.at(-1)! + this.length(starts.length - 1) + this.gap);
    return starts[line]!;
  }
}
