// What a treasure becomes by the next step of each kind, and what that step costs.
import { ConfigHelper } from '../../config/ConfigHelper';
import type { SkillConfig } from '../../config/rows';
import { STEPS_OF_TREASURE } from '../../names/enums';
import { numbersIn } from '../disciple/lists';
import { growthOfStars } from '../disciple/skills';
import type { TreasureVo } from './TreasureVo';

export const STATS = [
  ['hp', '统率', 'gi:rally-the-troops/jade'],
  ['attack', '武力', 'gi:broadsword/red'],
  ['intelligence', '智力', 'gi:scroll-unfurled/violet'],
  ['speed', '速度', 'gi:wingfoot/blue'],
] as const;
export type Stats = Record<(typeof STATS)[number][0], number>;
const each = (statOf: (name: keyof Stats) => number) =>
  Object.fromEntries(STATS.map(([name]) => [name, statOf(name)])) as Stats;

export type Cost = readonly [good: number, amount: number];
const costsIn = (ids: string, amounts: string): Cost[] =>
  numbersIn(ids).map((id, place) => [id, numbersIn(amounts)[place]!]);

// forging
/** no several blows at once lead beyond this level */
export const HIGHEST = 300;

/** what forging alone makes of it */
export const forged = ({ weaponConfig }: TreasureVo, level: number) =>
  each(name => {
    const plain = weaponConfig[name];
    let sum = plain;
    for (let reached = 1; reached <= level; reached++)
      sum += (ConfigHelper.getWeaponLevelConfig(weaponConfig.aptitude, reached)?.rate ?? 0) * plain;
    return Math.floor(sum);
  });
/** levels that so many blows bring */
export const levelsOf = ({ level, weaponConfig }: TreasureVo, blows: number) =>
  Math.min(blows, weaponConfig.max_level - level);
/** The material of all blows is the same. Nothing at the highest level. */
export function forgingCost(treasure: TreasureVo, blows: number): Cost | undefined {
  const { level, weaponConfig } = treasure,
    steps = Array.from({ length: levelsOf(treasure, blows) }, (_, step) => {
      const row = ConfigHelper.getWeaponLevelConfig(weaponConfig.aptitude, level + step + 1);
      return row ? costsIn(row.item_ids, row.item_nums)[0]! : ([0, 0] as Cost);
    });
  return steps.length ? [steps[0]![0], steps.reduce((sum, [, amount]) => sum + amount, 0)] : undefined;
}

// refining
const refinement = ({ weaponConfig }: TreasureVo, grade: number, step: number) =>
  ConfigHelper.getWeaponUpgradeConfig(weaponConfig.aptitude, step, grade);
/** nothing when it is refined as far as it can be */
export function nextRefinement(treasure: TreasureVo) {
  const { upgrade, upLevel, weaponConfig } = treasure,
    { max_upgrade, max_upgrade_level } = weaponConfig,
    state = refinement(treasure, upgrade, upLevel);
  if (!state || (upgrade >= max_upgrade && upLevel >= max_upgrade_level)) return;
  const isBreakthrough = upLevel >= STEPS_OF_TREASURE,
    next = isBreakthrough ? refinement(treasure, upgrade + 1, 0) : refinement(treasure, upgrade, upLevel + 1);
  return {
    isBreakthrough,
    /** the forging level that it needs first */
    limit: state.limit,
    costs: isBreakthrough
      ? costsIn(state.upgrade_item_ids, state.upgrade_item_nums)
      : costsIn(state.item_ids, state.item_nums),
    stats: each(name => treasure[name] + (next?.[name] ?? state[name]) - state[name]),
  };
}

// stars
export const STARS = 5;

/** Nothing for kinds that gain no stars; `next` is missing at the highest. */
export function starsOf(treasure: TreasureVo) {
  const { weaponId, star } = treasure,
    state = ConfigHelper.getWeaponStarConfig(weaponId, star),
    next = star < STARS ? ConfigHelper.getWeaponStarConfig(weaponId, star + 1) : undefined;
  if (!state) return;
  return {
    /** its bonds, with their levels */
    skills: numbersIn(state.skill_ids).map(
      (id, place) => [id, numbersIn(state.skill_levels)[place] ?? 0] as const,
    ),
    next: next && {
      /** how many others of its kind it takes */
      need: state.cost_num,
      skills: numbersIn(next.skill_ids),
      stats: each(name => treasure[name] + next[name] - state[name]),
    },
  };
}
/** What each effect of a bond reaches with so many stars, and by how much the next one raises it. */
export function bondLines({ effect_ids, effect_nums }: SkillConfig, star: number) {
  const shares = numbersIn(effect_nums);
  return numbersIn(effect_ids).map((effect, place) => {
    const reached = (stars: number) => (growthOfStars(stars) * shares[place]!) / 1000 + 1,
      now = reached(star),
      gain = star < STARS ? `(${Math.floor(100 * (reached(star + 1) - now))})` : '',
      { remark = '' } = ConfigHelper.getEffectConfig(effect) ?? {};
    return remark.replace('{0}', `${Math.floor(100 * now)}${gain}`);
  });
}
