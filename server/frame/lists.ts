// Lists as tables, messages and records write them.
import { refuse } from './answer';

/** 1|2|3 */
export const numbers = (list: string) => (list ? list.split('|').map(Number) : []);
export const sum = <Item>(list: readonly Item[], of: (item: Item) => number = Number) =>
  list.reduce((all, item) => all + of(item), 0);
/** the numbers under which a record keeps something */
export const idsIn = (kept: object) => Object.keys(kept).map(Number);
export function dropFrom(kept: Record<number, unknown>, isGone: (id: number) => boolean) {
  for (const id of idsIn(kept)) if (isGone(id)) delete kept[id];
}

/** Rows as a reply tells them: for each field a list of what all of them have there. */
export function columnsOf<Row extends object>(rows: Row[]) {
  const names = Object.keys(rows[0] ?? {}) as (keyof Row)[];
  return Object.fromEntries(names.map(name => [name, rows.map(row => row[name])])) as {
    [Name in keyof Row]?: Row[Name][];
  };
}

/** Notes what is taken, or refuses what has been taken before. Later refusals undo the note. */
export function takeOnce<Id>(taken: Id[], id: Id, cause = '已领取') {
  if (taken.includes(id)) refuse(cause);
  taken.push(id);
}

const BEYOND = 2 ** 32 - 2;
/** A record by ids. One that begins with ids of a thousand or so would be kept as a list with room for all numbers below, which
 *  costs 10 KB and a thousand times the time; one that has known a far higher number is kept as a table. */
export function byIds<Value>(entries: Iterable<readonly [id: number, Value]>) {
  const record: Record<number, Value> = { [BEYOND]: undefined as Value };
  for (const [id, value] of entries) record[id] = value;
  delete record[BEYOND];
  return record;
}
