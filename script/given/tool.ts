// Texts with places for values, and chance.
import { timers } from '@engine';

/** Puts the values into {0}, {1} and so on, wherever they stand; a place without a value stays. */
export function get_template_string(template: string, ...values: unknown[]) {
  return template.replace(/\{(\d+)\}/g, (place, index) => String(values[index] ?? '') || place);
}

/** A whole number below the high bound, or with `fractional` any number. */
export function random(low: number, high: number, fractional = false) {
  if (fractional) return low + Math.random() * (high - low);
  const least = Math.ceil(low);
  return least + Math.floor(Math.random() * (Math.ceil(high) - least));
}
export function random_array_item<T>(list: T[]) {
  return list[random(0, list.length)];
}
export function random_position(radius: number) {
  return { x: random(-radius, radius, true), y: random(-radius, radius, true), z: 0 };
}
/** Whether something happens that has this chance. */
export function is_prob(chance: number) {
  return Math.random() <= chance;
}
/** Which of several things happens, by their chances; the last one takes what is missing to 1. */
export function random_prob(chances: number[]) {
  let drawn = Math.random();
  const rarest = chances.map((chance, index) => ({ chance, index })).sort((a, b) => a.chance - b.chance);
  return rarest.find(({ chance }) => (drawn -= chance) <= 0)?.index ?? chances.length - 1;
}

/** The remainder that is never negative: of -1 by 5 it is 4. */
export function get_positive_mode(value: number, modulus: number) {
  return ((value % modulus) + modulus) % modulus;
}

export function do_delay(seconds: number) {
  return new Promise<void>(done => timers.once(() => done(), seconds));
}

const is = (kind: string) => (value: unknown) => typeof value === kind;
export const is_string = is('string');
export const is_number = is('number');
export const is_boolean = is('boolean');
export const is_function = is('function');
export const is_undefined = is('undefined');
export const is_symbol = is('symbol');
export const is_bigint = is('bigint');
/** lists and null as well */
export const is_object = is('object');
export const is_array = Array.isArray;
