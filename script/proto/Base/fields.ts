/** The word at the beginning of a packet: plain, and compressed. */
export const NetHeaderConst = { NKEL: 'NKEL', ZKEL: 'ZKEL' };

/** The byte ahead of each field that tells its type; a list's is that of its elements less 128. */
export const NetTypeConst = {
  PACK_DATA_TYPE_BYTE: 1,
  PACK_DATA_TYPE_BOOLEAN: 2,
  PACK_DATA_TYPE_SHORT: 3,
  PACK_DATA_TYPE_INT: 4,
  /** reserved: amounts beyond 32 bits travel as texts */
  PACK_DATA_TYPE_LONG: 5,
  PACK_DATA_TYPE_STRING: 6,
  PACK_DATA_TYPE_BYTES: -127,
  PACK_DATA_TYPE_BOOLEANS: -126,
  PACK_DATA_TYPE_SHORTS: -125,
  PACK_DATA_TYPE_INTS: -124,
  PACK_DATA_TYPE_LONGS: -123,
  PACK_DATA_TYPE_STRINGS: -122,
};

/** The type of a field: its byte, which also knows what the field holds. */
export type Kind<Value = unknown> = number & { readonly value?: Value };

export const BYTE: Kind<number> = NetTypeConst.PACK_DATA_TYPE_BYTE;
export const BOOLEAN: Kind<boolean> = NetTypeConst.PACK_DATA_TYPE_BOOLEAN;
export const SHORT: Kind<number> = NetTypeConst.PACK_DATA_TYPE_SHORT;
export const INT: Kind<number> = NetTypeConst.PACK_DATA_TYPE_INT;
export const STRING: Kind<string> = NetTypeConst.PACK_DATA_TYPE_STRING;
export const BYTES: Kind<number[]> = NetTypeConst.PACK_DATA_TYPE_BYTES;
export const BOOLEANS: Kind<boolean[]> = NetTypeConst.PACK_DATA_TYPE_BOOLEANS;
export const SHORTS: Kind<number[]> = NetTypeConst.PACK_DATA_TYPE_SHORTS;
export const INTS: Kind<number[]> = NetTypeConst.PACK_DATA_TYPE_INTS;
export const STRINGS: Kind<string[]> = NetTypeConst.PACK_DATA_TYPE_STRINGS;

export const nameOf = (kind: Kind) => Object.entries(NetTypeConst).find(([, tag]) => tag === kind)?.[0];

/** what a field holds before anybody fills it */
export function blankOf(kind: Kind) {
  if (kind < 0) return [];
  return kind === STRING ? '' : kind === BOOLEAN ? false : 0;
}
