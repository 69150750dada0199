/** Chinese numbers up to 99, as chapters bear them: 21 is 二十一 */
export function counted(value: number): string {
  const digits = '零一二三四五六七八九十',
    tens = Math.floor(value / 10);
  if (value <= 10) return digits[value]!;
  return (tens > 1 ? digits[tens] : '') + '十' + (value % 10 ? digits[value % 10] : '');
}
