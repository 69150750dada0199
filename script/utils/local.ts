// Texts on the device with defaults for what is not there.
import { storage } from '@engine';

let defaults: Record<string, unknown> = {};
/** defaults that a caller gave: they hold until the key is set */
const assumed = new Map<string, string>();

export function initLocal(table: Record<string, unknown> = {}, clear = false) {
  defaults = table;
  assumed.clear();
  if (clear) storage.clear();
}

export function get_local(key: string, fallback?: unknown) {
  const known = storage.get(key) ?? assumed.get(key);
  if (known !== undefined) return known;
  const text = fallback ?? defaults[key];
  if (text === undefined || text === null) return;
  assumed.set(key, String(text));
  return String(text);
}

export function set_local(key: string, value: unknown) {
  assumed.delete(key);
  storage.set(key, value === undefined || value === null ? undefined : String(value));
}
