/** one that is shown, and how many there are of it */
export type Pile<Thing> = [Thing, number];

/**
 * Things that are all alike stand in one pile, in the place of the first. What is like no other has no kind.
 */
export function stacked<Thing>(things: Iterable<Thing>, kindOf: (thing: Thing) => number | false) {
  const firsts = new Map<number, Thing>(),
    piles = new Map<Thing, number>();
  for (const thing of things) {
    const kind = kindOf(thing),
      first = (kind && firsts.get(kind)) || thing;
    if (kind) firsts.set(kind, first);
    piles.set(first, (piles.get(first) ?? 0) + 1);
  }
  return piles;
}
/** 霜星剑 ×12 */
export const pileName = (name: string, count: number) => (count > 1 ? `${name} ×${count}` : name);
