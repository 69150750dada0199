// Small operations on lists and records.

export const isArray = Array.isArray;
export function isObj(value: unknown): value is Record<string, unknown> {
  return Object.prototype.toString.call(value) === '[object Object]';
}
/** the places of those that are true, as the red dots of tabs take them */
export const placesOf = (flags: readonly boolean[]) => flags.flatMap((isOn, place) => (isOn ? place : []));
