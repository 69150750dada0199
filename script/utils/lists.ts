// Small operations on lists and records.

export const isArray = Array.isArray;
export function isObj(value: unknown): value is Record<string, unknown> {
  return Object.prototype.toString.call(value) === '[object Object]';
}
