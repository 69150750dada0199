// Names that others are promised; the game itself does without them.

/** Exactly so many decimals, cut and never rounded; false for what is no number. */
export function toDecimal(value: number | string, decimals: number) {
  if (Number.isNaN(Number(value))) return false;
  const [whole, fraction = ''] = String(value).split('.');
  return `${whole}.${fraction.slice(0, decimals).padEnd(decimals, '0')}`;
}

/** The text shortened for a label, where a Chinese character is as wide as two others. */
export function getStrByLen(text: string, width: number) {
  const signs = [...text];
  let used = 0;
  const last = signs.findIndex(sign => (used += /[\u4e00-\u9fa5]/.test(sign) ? 2 : 1) >= width);
  return last > 0 && last < signs.length - 1 ? signs.slice(0, last + 1).join('') + '...' : text;
}

/** An unsigned decimal number, or a negative one that is not 0. */
export function strIsNum(text: string) {
  return /^(\d+|-(?=.*[1-9])\d+)(\.\d+)?$/.test(text);
}
