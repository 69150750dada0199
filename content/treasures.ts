// Treasures: what forging, refining and stars cost and give.
import type {
  WeaponConfig,
  WeaponLevelConfig,
  WeaponStarConfig,
  WeaponUpgradeConfig,
} from '@script/config/rows';
import { minutes, range } from './economy';
import { gift, goodId } from './goods';
import type { Content } from './tables';
import { SUITS, TREASURES, bondsOf, type Treasure } from './treasure-list';

const MAX_LEVEL = 200,
  GRADES = 6,
  STEPS = 10,
  STARS = 5;
/** chips that make one treasure, by aptitude */
const CHIPS = [10, 10, 20, 30, 50, 80];
/** The three chests of a chapter together hold one treasure in pieces, the humble kinds first. */
export function shardsOf(chapter: number) {
  // the two before these are heirlooms of the sect
  const { name, aptitude } = TREASURES[chapter + 1]!;
  return `${name}残片 ${Math.ceil(CHIPS[aptitude - 1]! / 3)}`;
}
/** the sect level at which a treasure usually reaches a level, of which there are 200 for 60 */
const sectAt = (level: number) => Math.max(1, level * 0.3);
/** by what a treasure of that level surpasses an unforged one */
const forged = (level: number) => (1 + 0.1 * level) ** 1.45;

const kind = (treasure: Treasure): WeaponConfig => ({
  id: treasure.id,
  name: treasure.name,
  aptitude: treasure.aptitude,
  quality: Math.min(5, treasure.aptitude),
  description: treasure.description,
  type: 0,
  skills: bondsOf(treasure)
    .map(({ id }) => id)
    .join('|'),
  max_level: MAX_LEVEL,
  max_upgrade: GRADES,
  max_upgrade_level: STEPS,
  destroy_cost: 20 * treasure.aptitude,
  piece_num: CHIPS[treasure.aptitude - 1]!,
  reward: 10 * treasure.aptitude ** 2,
  hp: treasure.hp,
  attack: treasure.attack,
  intelligence: treasure.intelligence,
  speed: treasure.speed,
});
const levels = (): WeaponLevelConfig[] =>
  range(6).flatMap(aptitude =>
    // the cost of five levels at once is read beyond the last one
    range(MAX_LEVEL + 4).map(level => ({
      aptitude,
      level,
      rate: +(forged(level) - forged(level - 1)).toFixed(4),
      item_ids: `${goodId('铜币')}`,
      item_nums: `${minutes(2 + aptitude, sectAt(level))}`,
    })),
  );

/** every refinement up to a state together gives these shares of a plain treasure of the aptitude */
function refinements(): WeaponUpgradeConfig[] {
  const rows = range(6).flatMap(aptitude =>
    range(GRADES).flatMap(grade => range(STEPS + 1, 0).map(step => ({ aptitude, grade, step }))),
  );
  return rows.map(({ aptitude, grade, step }) => {
    const done = (grade - 1) * (STEPS + 1) + step,
      level = Math.min(MAX_LEVEL, 3 * (done + 1)),
      gain = (aptitude + 1) * 6 * (forged(3 * done) - 1),
      coins = minutes(5 + aptitude, sectAt(level)),
      stones = Math.ceil((1 + aptitude / 2) * (1 + done / 6));
    const next = gift(`淬灵石 ${stones}, 铜币 ${coins}`),
      through = gift(`淬灵石 ${4 * stones}, 铜币 ${4 * coins}`);
    return {
      aptitude,
      level: step,
      upgrade: grade,
      limit: level,
      item_ids: next.ids,
      item_nums: next.nums,
      upgrade_item_ids: through.ids,
      upgrade_item_nums: through.nums,
      hp: Math.round(gain * 1.2),
      attack: Math.round(gain),
      intelligence: Math.round(gain),
      speed: Math.round(gain * 0.5),
      max_hp: 300 * (step + 1) * aptitude,
      max_attack: 200 * (step + 1) * aptitude,
      cost_num: 2 + aptitude,
      level_limit: 15 * (step + 1),
      upgrade_cost: 5 * (step + 1),
    };
  });
}
/** stars come from giving further treasures of the kind */
const starsOf = (treasure: Treasure): WeaponStarConfig[] =>
  range(STARS + 1, 0).map(star => {
    const share = 0.6 * star * (star + 1),
      [first, second] = bondsOf(treasure);
    return {
      weapon_id: treasure.id,
      star,
      cost_num: [1, 1, 2, 2, 3, 0][star]!,
      hp: Math.round(treasure.hp * share),
      attack: Math.round(treasure.attack * share),
      intelligence: Math.round(treasure.intelligence * share),
      speed: Math.round(treasure.speed * share),
      skill_ids: `${first!.id}|${second!.id}`,
      skill_levels: `${star + 1}|${Math.max(0, star - 1)}`,
    };
  });

export const treasureTables = {
  WeaponConfig: TREASURES.map(kind),
  WeaponLevelConfig: levels,
  WeaponUpgradeConfig: refinements,
  WeaponStarConfig: TREASURES.filter(({ aptitude }) => aptitude >= 4).flatMap(starsOf),
  WeaponRelationConfig: SUITS.map(({ name, members, percent }, i) => ({
    id: i + 1,
    name,
    weapon_ids: members.split(',').map(goodId).join('|'),
    attack_percent: +percent,
    hp_percent: +percent,
  })),
} satisfies Content;
