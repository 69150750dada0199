import { getObjByStr } from '../../utils/format';

/** Signs that end a value, or mean something else in it, in their other form. All others stay as they are. */
export const encode = (value: unknown) => String(value ?? '').replace(/[%&#+]/g, encodeURIComponent);

export const addressOf = (path: string, query: object) =>
  `${path}?${getObjByStr(Object.fromEntries(Object.entries(query).map(([key, value]) => [key, encode(value)])))}`;
