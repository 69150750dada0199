// What training and washing make of a mount: the same rows that the screens show as gains, summed up.
import { neat } from './economy';
import { rowsById, rowsOf } from './tables';

export interface RaisedMount {
  /** the good that it is */
  kind: number;
  level: number;
  /** the score of each part that can be washed */
  parts: number[];
}
const KINDS = rowsById('PetConfig'),
  SCORES = new Map(rowsOf('PetRandomConfig').map(row => [row.score, row])),
  /** what is added when all parts reach a quality, in hundredths of a percent as the parts themselves */
  HARMONY: Record<number, number> = { 4: 500, 5: 1000, 6: 1500 };
export const mountKind = (id: number) => KINDS.get(id)!;

/** by how much washing multiplies all that a mount has */
function refinement(parts: number[]) {
  // a score that the tables no longer have adds nothing
  const rows = parts.flatMap(score => SCORES.get(score) ?? []),
    lowest = Math.min(...rows.map(({ quality }) => quality));
  return 1 + (rows.reduce((sum, { hp_percent }) => sum + hp_percent, 0) + (HARMONY[lowest] ?? 0)) / 10000;
}
/** Each level adds the same, so that the gain which a screen foretells is exact. */
export function mountStats({ kind, level, parts }: RaisedMount) {
  const row = mountKind(kind),
    factor = refinement(parts),
    grown = (plain: number, gain: number) =>
      Math.round(plain * factor) + (level - row.level) * Math.round(gain * factor);
  return {
    hp: grown(row.hp, row.level_hp),
    attack: grown(row.attack, 0),
    intelligence: grown(row.intelligence, row.intelligence),
    magic: grown(row.magic, row.magic),
    speed: grown(row.speed, row.level_speed),
  };
}
/** 御兽丹 for the step from this level to the next */
export const levelCost = ({ kind, level }: RaisedMount) =>
  neat(4 + (level * (1 + mountKind(kind).quality_level)) / 8);
