// Numbers and texts as the game writes them.
import { amount } from '@engine';

/** 99999 · 10万 · 34.6万 · 1.5亿 */
export function currencyConvert(value?: number | string | null) {
  return amount(Number(value ?? 0));
}

const NUMERALS = '零一二三四五六七八九';
/** 0 to 99 in Chinese; longer numbers have none. */
export function numberConvertToUppercase(value: number) {
  if (value > 99) return '';
  const tens = Math.floor(value / 10),
    units = value % 10;
  if (!tens) return NUMERALS[units]!;
  return (tens > 1 ? NUMERALS[tens]! : '') + '十' + (units ? NUMERALS[units]! : '');
}

/** 三阶 */
export const rankName = (rank: number) => `${numberConvertToUppercase(rank)}阶`;

export function zeroFill(value: number | string, length: number) {
  return String(value).padStart(length, '0');
}

/** Puts the values into {0}, {1} and so on, each once. */
export function replaceStrBySign(text: string, values: unknown[]) {
  return values.reduce<string>((line, value, index) => line.replace(`{${index}}`, () => String(value)), text);
}

/** The record as the query of an address. Values go in as they are. */
export function getObjByStr(record: object) {
  return Object.entries(record)
    .map(([name, value]) => `${name}=${value}`)
    .join('&');
}

/** The name of the event that a message raises. */
export function getPackageId(main: number, sub: number) {
  return `${main}_${sub}`;
}

/** what somebody wrote in several lines, for a place that has only one */
export const oneLine = (text: string) => text.trim().replace(/\s*\n\s*/g, ' ');
