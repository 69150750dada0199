// What chance decides.

/** A whole number, both bounds included. */
export function random(min: number, max: number) {
  return Math.floor(min + Math.random() * (max + 1 - min));
}
/** any number */
export const between = (least: number, most: number) => least + Math.random() * (most - least);
export const oneOf = <T>(list: readonly T[]) => list[random(0, list.length - 1)];
