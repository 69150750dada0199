// What becomes of mounts: they are trained, washed, bred into better ones, made new again and let go.
import { levelCost, mountKind } from '@content/mount-strength';
import { rowsOf } from '@content/tables';
import { CCYID } from '@script/names/enums/goods';
import {
  PetDestroyPetOkPro,
  PetDestroyPetPro,
  PetRandomPetPartOkPro,
  PetRandomPetPartPro,
  PetSelfPetOkPro,
  PetSelfPetPro,
  PetUpGradePetOkPro,
  PetUpGradePetPro,
  PetUpPetLevelOkPro,
  PetUpPetLevelPro,
} from '@script/proto/pet';
import { type Player, goodOf, numbers, on, random, refuse, reply, sum } from './frame';
import { mountOf, mounts, riderOf } from './mounts';

const FEED = 70009,
  DEW = 70008,
  FULL = 30;

/** Without `isUpLevel` it only tells what the next level takes. */
on(PetUpPetLevelPro, (player, { id, isUpLevel }) => {
  const mount = mountOf(player, id),
    { max_level } = mountKind(mount.kind),
    costOf = () => (mount.level < max_level ? levelCost(mount) : 0);
  if (isUpLevel) {
    if (mount.level >= max_level) refuse('坐骑已满级');
    player.pay(FEED, costOf());
    mount.eaten += costOf();
    mount.level++;
  }
  return reply(PetUpPetLevelOkPro, { costNum: costOf(), upLevel: isUpLevel });
});

/** Any score may come, also a lower one; the highest are rare. */
const rolled = () => 1 + Math.floor(FULL * random() ** 2);
on(PetRandomPetPartPro, (player, { id, partIndex }) => {
  const { kind, level, parts } = mountOf(player, id),
    { random_level, random_count } = mountKind(kind),
    score = parts[partIndex] ?? refuse('没有这个部位');
  if (!random_level) refuse('传说以上的坐骑方可洗炼');
  if (level < random_level) refuse(`坐骑等级达到${random_level}级解锁`);
  if (score >= FULL) refuse('当前部位已经满级了!');
  player.pay(DEW, random_count);
  parts[partIndex] = rolled();
  return reply(PetRandomPetPartOkPro, { randomId: parts[partIndex] });
});

/** Takes away mounts that nobody rides and nobody has trained or washed. */
function takeAway(player: Player, ids: number[]) {
  if (!ids.length) refuse('请先选择坐骑');
  if (new Set(ids).size < ids.length) refuse('坐骑重复');
  return ids.map(id => {
    const { kind, level, parts } = mountOf(player, id);
    if (riderOf(player, id) || level > mountKind(kind).level || parts.some(Boolean))
      refuse('只能选择未上阵、未培养的坐骑');
    delete mounts(player).owned[id];
    return kind;
  });
}

/** the kind that is bred from another one */
const BRED = new Map(rowsOf('PetConfig').map(row => [row.upgrade_id, row]));
on(PetUpGradePetPro, (player, { ids, petIds }) => {
  if (!ids.length) refuse('请选择进阶数量!');
  const bred = ids.map((group, place) => {
    const material = mountKind(petIds[place]!) ?? refuse('没有这种坐骑'),
      { id, upgrade_num } = BRED.get(material.id) ?? refuse('这种坐骑无法进阶'),
      taken = takeAway(player, numbers(group));
    if (taken.length !== upgrade_num || taken.some(kind => kind !== material.id)) refuse('材料有误');
    player.pay(material.upgrade_ids, material.upgrade_nums);
    player.pay(material.upgrade_item_ids, material.upgrade_item_nums);
    return id;
  });
  return reply(
    PetUpGradePetOkPro,
    player.grant(
      bred,
      bred.map(() => 1),
    ),
  );
});

/** Its levels are gone, and all that they have eaten comes back; what washing has done stays. */
on(PetDestroyPetPro, (player, { id }) => {
  const mount = mountOf(player, id),
    { level } = mountKind(mount.kind);
  if (riderOf(player, id)) refuse('上阵坐骑不可重塑');
  if (mount.level === level) refuse('未培养的坐骑不可重塑');
  const returned = player.grant(FEED, mount.eaten);
  Object.assign(mount, { level, eaten: 0 });
  return reply(PetDestroyPetOkPro, returned);
});

on(PetSelfPetPro, (player, { ids }) => {
  const petIds = takeAway(player, ids),
    left = sum(petIds, kind => goodOf(kind).recycle_price);
  return reply(PetSelfPetOkPro, { ...player.grant(CCYID.JINGPO, left), ids, petIds });
});
