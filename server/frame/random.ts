// Chance has one source, so that a test can decide it.

/** the same numbers from 0 to 1 for the same seed */
export function sequence(seed: number) {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

let next = () => Math.random();
/** for tests: from now on chance always takes the same course */
export const seed = (value: number) => void (next = sequence(value));

export const random = () => next();
/** a whole number, both ends included */
export const between = (least: number, most: number) => least + Math.floor(next() * (most - least + 1));
export const pick = <One>(list: readonly One[], chance = next) => list[Math.floor(chance() * list.length)]!;
/** the place of one of these weights, the greater the likelier */
export function draw(weights: readonly number[], chance = next) {
  let left = chance() * weights.reduce((sum, weight) => sum + weight, 0);
  const place = weights.findIndex(weight => (left -= weight) < 0);
  return place < 0 ? weights.length - 1 : place;
}
