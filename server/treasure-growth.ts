// What raises a treasure: blows, refining and further ones of its kind. And what comes back when it is taken apart.
import { range } from '@content/economy';
import { type Raised, levelStep, refinement, starOf, treasureKind } from '@content/treasure-strength';
import { CCYID } from '@script/names/enums/goods';
import { STEPS_OF_TREASURE } from '@script/names/enums/rules';
import {
  WeaponDestroyWeaponOkPro,
  WeaponDestroyWeaponPro,
  WeaponRandomWeaponOkPro,
  WeaponRandomWeaponPro,
  WeaponSelfWeaponOkPro,
  WeaponSelfWeaponPro,
  WeaponUpStarWeaponOkPro,
  WeaponUpStarWeaponPro,
  WeaponUpWeaponLevelOkPro,
  WeaponUpWeaponLevelPro,
  WeaponUpgradeWeaponOkPro,
  WeaponUpgradeWeaponPro,
} from '@script/proto/weapon';
import { numbers, on, refuse, reply, sum } from './frame';
import { pristine, treasureOf, treasures, wearerOf } from './treasure';

/** It takes as many blows as the coins last, at most so many. */
on(WeaponUpWeaponLevelPro, (player, { id, upLevel }) => {
  const treasure = treasureOf(player, id),
    top = Math.min(treasureKind(treasure.kind).max_level, treasure.level + upLevel),
    costOf = () => levelStep(treasure.kind, treasure.level + 1),
    canPay = () => player.owns(+costOf().item_ids) >= +costOf().item_nums;
  if (treasure.level >= top) refuse('神器已强化至最高等级');
  do {
    player.pay(costOf().item_ids, costOf().item_nums);
    treasure.level++;
  } while (treasure.level < top && canPay());
  return reply(WeaponUpWeaponLevelOkPro);
});

/** the state that a refinement or a breakthrough leads on from */
function stateOf(treasure: Raised) {
  const state = refinement(treasure);
  if (treasure.level < state.limit) refuse(`请把神器强化至${state.limit}级`);
  return state;
}
on(WeaponRandomWeaponPro, (player, { id }) => {
  const treasure = treasureOf(player, id),
    { item_ids, item_nums } = stateOf(treasure);
  if (treasure.step >= STEPS_OF_TREASURE) refuse('已精炼至当前品级的极限');
  player.pay(item_ids, item_nums);
  treasure.step++;
  return reply(WeaponRandomWeaponOkPro);
});
on(WeaponUpgradeWeaponPro, (player, { id }) => {
  const treasure = treasureOf(player, id),
    { upgrade_item_ids, upgrade_item_nums } = stateOf(treasure);
  if (treasure.grade >= treasureKind(treasure.kind).max_upgrade) refuse('已精炼至最高等级');
  if (treasure.step < STEPS_OF_TREASURE) refuse('尚未到突破之时');
  player.pay(upgrade_item_ids, upgrade_item_nums);
  treasure.grade++;
  treasure.step = 0;
  return reply(WeaponUpgradeWeaponOkPro);
});

const isPristine = ({ level, grade, step, star }: Raised) => !level && grade === 1 && !step && !star;

/** A star takes further treasures of the kind, which nobody wears and nobody has raised. */
on(WeaponUpStarWeaponPro, (player, { id, materials }) => {
  const treasure = treasureOf(player, id),
    need = starOf(treasure)?.cost_num ?? 0,
    given = [...new Set(materials)].filter(material => material !== id);
  if (!need) refuse('这件神器无法再铸灵');
  if (given.length !== need || materials.length !== need) refuse('材料数量有误');
  for (const material of given) {
    const other = treasureOf(player, material);
    if (other.kind !== treasure.kind || !isPristine(other) || wearerOf(player, material))
      refuse('只能消耗未佩戴、未培养的同名神器');
    delete treasures(player).owned[material];
  }
  treasure.star++;
  return reply(WeaponUpStarWeaponOkPro, { materials: given, weaponId: treasure.kind });
});

type Amounts = Map<number, number>;
function add(amounts: Amounts, id: number, num: number) {
  if (num > 0) amounts.set(id, (amounts.get(id) ?? 0) + num);
}
const starsSpent = ({ kind, star }: Raised) =>
  sum(range(star, 0), earlier => starOf({ ...pristine(kind), star: earlier })!.cost_num);
/** the goods that have made it what it is, further treasures aside */
function spentOn({ kind, level, grade, step }: Raised) {
  const spent: Amounts = new Map(),
    pay = (ids: string, nums: string) =>
      numbers(ids).forEach((id, place) => add(spent, id, numbers(nums)[place]!));
  for (const reached of range(level))
    pay(levelStep(kind, reached).item_ids, levelStep(kind, reached).item_nums);
  for (const passed of range(grade))
    for (const taken of range(passed < grade ? STEPS_OF_TREASURE + 1 : step, 0)) {
      const state = refinement({ ...pristine(kind), grade: passed, step: taken });
      if (taken < STEPS_OF_TREASURE) pay(state.item_ids, state.item_nums);
      else pay(state.upgrade_item_ids, state.upgrade_item_nums);
    }
  return spent;
}

const REFINING_STONE = numbers(refinement(pristine(60001)).item_ids)[0]!,
  /** percent of what was spent on a treasure that is left when it is taken apart */
  LEFT = 80;
/** refining stones in a treasure and in each that it has consumed, and most of what was spent on it */
function remainsOf(all: Raised[]) {
  const remains: Amounts = new Map();
  for (const treasure of all) {
    const { aptitude } = treasureKind(treasure.kind);
    add(remains, REFINING_STONE, 2 * aptitude ** 2 * (1 + starsSpent(treasure)));
    for (const [id, num] of spentOn(treasure)) add(remains, id, Math.floor((num * LEFT) / 100));
  }
  return remains;
}
/** the columns in which goods are granted, and those by which a reply only tells of them */
const columns = (amounts: Amounts) => [[...amounts.keys()], [...amounts.values()]] as const;
const told = (amounts: Amounts) => ({
  itemId: [...amounts.keys()],
  itemNum: [...amounts.values()].map(String),
});

on(WeaponSelfWeaponPro, (player, { showItem, ids }) => {
  const wanted = [...new Set(ids)],
    remains = remainsOf(wanted.map(id => treasureOf(player, id)));
  if (!wanted.length) refuse('请先选择神器');
  if (wanted.some(id => wearerOf(player, id))) refuse('佩戴中的神器不可分解');
  if (showItem) return reply(WeaponSelfWeaponOkPro, { ...told(remains), showItem });
  for (const id of wanted) delete treasures(player).owned[id];
  return reply(WeaponSelfWeaponOkPro, { ...player.grant(...columns(remains)), showItem });
});

/** It is as it came, also to whoever wears it, and everything spent on it comes back. */
on(WeaponDestroyWeaponPro, (player, { showItem, id }) => {
  const treasure = treasureOf(player, id),
    { destroy_cost } = treasureKind(treasure.kind),
    spent = spentOn(treasure);
  if (isPristine(treasure)) refuse('初始状态的法宝不可重铸');
  add(spent, treasure.kind, starsSpent(treasure));
  if (showItem) return reply(WeaponDestroyWeaponOkPro, { ...told(spent), showItem });
  player.pay(CCYID.JADE, destroy_cost);
  Object.assign(treasure, pristine(treasure.kind));
  return reply(WeaponDestroyWeaponOkPro, { ...player.grant(...columns(spent)), showItem });
});
