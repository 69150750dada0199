// How a treasure strengthens whoever wears it: with all that it has itself, and by the bonds that its stars tie.
import { rowsById } from '@content/tables';
import { type Raised, starOf } from '@content/treasure-strength';
import { type Strength, discipleOf, strengthens } from './disciple';
import { numbers } from './frame';
import { statsOf, treasureOf } from './treasure';

type Name = keyof Strength;
const BONDS = rowsById('SkillConfig'),
  /** by the effects of a bond */
  RAISED: Record<number, Name[]> = {
    101: ['attack'],
    102: ['intelligence'],
    103: ['hp'],
    105: ['speed'],
    106: ['critical'],
    107: ['guard'],
    108: ['attack', 'intelligence'],
  };
/** by how much the stars of a treasure multiply what its bonds add */
const growthOfStars = (stars: number) =>
  (stars * (stars + 1)) / 2 - 0.2 * Math.floor(stars / 4) - 0.9 * Math.floor(stars / 5);

/** what the bonds add, in percent */
function bondsOf(treasure: Raised): [Name, number][] {
  const { skill_ids = '', skill_levels = '' } = starOf(treasure) ?? {},
    levels = numbers(skill_levels),
    bonds = numbers(skill_ids).filter((_, place) => levels[place]! > 0);
  return bonds.flatMap(id => {
    const { effect_ids, effect_nums } = BONDS.get(id)!,
      shares = numbers(effect_nums);
    return numbers(effect_ids).flatMap((effect, place) =>
      RAISED[effect]!.map((name): [Name, number] => [
        name,
        (growthOfStars(treasure.star) * shares[place]!) / 10,
      ]),
    );
  });
}

strengthens((player, disciple, grown) => {
  const gains: Partial<Strength> = {},
    own = { ...grown, critical: 100, guard: 100 },
    add = (name: Name, gain: number) => (gains[name] = (gains[name] ?? 0) + Math.round(gain));
  for (const id of discipleOf(player, disciple).weapons.filter(Boolean)) {
    for (const [name, gain] of Object.entries(statsOf(player, id))) add(name as Name, gain);
    for (const [name, percent] of bondsOf(treasureOf(player, id))) add(name, (own[name] * percent) / 100);
  }
  return gains;
});
