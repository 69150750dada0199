// What raising makes of a treasure: the same rows that the screens show as gains, summed up.
import { rowsById, rowsOf } from './tables';

export interface Raised {
  /** the good that it is */
  kind: number;
  level: number;
  /** grade from 1, and the steps taken within it */
  grade: number;
  step: number;
  star: number;
}
const STATS = ['hp', 'attack', 'intelligence', 'speed'] as const;
export type TreasureStats = Record<(typeof STATS)[number], number>;

const rates: Record<number, number[]> = {},
  kinds = rowsById('WeaponConfig'),
  levels = new Map(rowsOf('WeaponLevelConfig').map(row => [`${row.aptitude} ${row.level}`, row])),
  states = new Map(
    rowsOf('WeaponUpgradeConfig').map(row => [`${row.aptitude} ${row.upgrade} ${row.level}`, row]),
  ),
  stars = new Map(rowsOf('WeaponStarConfig').map(row => [`${row.weapon_id} ${row.star}`, row]));
for (const { aptitude, level, rate } of levels.values()) (rates[aptitude] ??= [])[level] = rate;
export const treasureKind = (id: number) => kinds.get(id)!;
/** the step that leads to a level */
export const levelStep = (kind: number, level: number) =>
  levels.get(`${treasureKind(kind).aptitude} ${level}`)!;
/** what refining has given so far, and what the next step costs */
export const refinement = ({ kind, grade, step }: Raised) =>
  states.get(`${treasureKind(kind).aptitude} ${grade} ${step}`)!;
/** nothing for kinds that never gain a star */
export const starOf = ({ kind, star }: Raised) => stars.get(`${kind} ${star}`);

/** `percent` is what suits add to all that forging has given: other gains stay exact */
export function treasureStats(treasure: Raised, percent: Partial<TreasureStats> = {}): TreasureStats {
  const { kind, level } = treasure,
    growth = rates[treasureKind(kind).aptitude]!,
    refined = refinement(treasure),
    starred = starOf(treasure);
  const statOf = (name: keyof TreasureStats) => {
    const plain = treasureKind(kind)[name];
    let forged = plain;
    for (let reached = 1; reached <= level; reached++) forged += growth[reached]! * plain;
    const bonus = Math.round((forged * (percent[name] ?? 0)) / 100);
    return Math.floor(forged) + bonus + refined[name] + (starred?.[name] ?? 0);
  };
  return Object.fromEntries(STATS.map(name => [name, statOf(name)])) as TreasureStats;
}
