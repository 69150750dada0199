// Names that others are promised; the game itself does without them.
import { random } from '../utils/chance';
import { isArray, isObj } from '../utils/lists';

/** A number and its digits count as equal. */
export function isInArray(value: unknown, list: unknown[]) {
  return list.some(element => String(element) === String(value));
}

export function copyArray<T>(list: T[]) {
  return [...list];
}

/** A copy of a record or list, with all records and lists inside it; of anything else an empty record. */
export function deepClone<T>(value: T): T {
  const copy = (inner: unknown): unknown => (isArray(inner) || isObj(inner) ? deepClone(inner) : inner);
  if (isArray(value)) return value.map(copy) as T;
  return Object.fromEntries(
    Object.entries(isObj(value) ? value : {}).map(([key, inner]) => [key, copy(inner)]),
  ) as T;
}

/** So many elements by chance, none of them twice. */
export function getNoRepeatFromList<T>(count: number, list: T[]) {
  if (count > list.length) {
    console.log('getNoRepeatFromList: count大于table长度！！！！！');
    return list;
  }
  const left = [...list];
  return Array.from({ length: count }, () => left.splice(random(0, left.length - 1), 1)[0]!);
}
