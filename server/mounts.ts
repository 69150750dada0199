// The mounts of a sect: which there are, who rides them, and how they strengthen him.
import { functionOf } from '@content/functions';
import { type RaisedMount, mountKind, mountStats } from '@content/mount-strength';
import { powerOf } from '@content/strength';
import { ItemType } from '@script/names/enums/goods';
import {
  PetGetPetInfoOkPro,
  PetGetPetInfoPro,
  PetUpdatePetEmployeeOkPro,
  PetUpdatePetEmployeePro,
} from '@script/proto/pet';
import { discipleOf, disciples, strengthens } from './disciple';
import {
  type Player,
  awake,
  columnsOf,
  figure,
  idsIn,
  keeps,
  mirror,
  on,
  part,
  refuse,
  reply,
  sum,
} from './frame';

/** FunctionConfig row: disciples ride from its level on */
const RIDING = 7,
  ridingFrom = functionOf(RIDING).player_level;

export interface Mount extends RaisedMount {
  /** what its levels have eaten */
  eaten: number;
}
const PARTS = 4;
export const untrained = (kind: number): Mount => ({
  kind,
  level: mountKind(kind).level,
  eaten: 0,
  parts: Array(PARTS).fill(0),
});
/** they are there when a sect is founded: 黄骠马, 青牛, 獠牙豕 */
const FIRST = [50101, 50102, 50103];

export const mounts = part('mounts', () => ({
  /** by an id of its own, which never comes again */
  owned: Object.fromEntries(FIRST.map((kind, i) => [i + 1, untrained(kind)])) as Record<number, Mount>,
  last: FIRST.length,
}));
awake(
  'mounts',
  player => mounts(player).owned,
  ({ kind }) => !!mountKind(kind),
  (player, sleeps) => {
    for (const disciple of Object.values(disciples(player)))
      if (sleeps(disciple.pet)) Object.assign(disciple, { pet: 0, petId: 0 });
  },
);
export const mountOf = (player: Player, id: number) => mounts(player).owned[id] ?? refuse('没有这匹坐骑');

keeps(ItemType.Pet, (player, kind, num) => {
  const all = mounts(player);
  for (let i = 0; i < num; i++) all.owned[++all.last] = untrained(kind);
});

/** the disciple who rides it, or 0 */
export function riderOf(player: Player, id: number) {
  const rider = Object.entries(disciples(player)).find(([, { pet }]) => pet === id);
  return Number(rider?.[0] ?? 0);
}
const idsOf = (player: Player) => idsIn(mounts(player).owned),
  powerOfMount = (player: Player, id: number) => powerOf(mountStats(mountOf(player, id)));

strengthens((player, disciple) => {
  const { pet } = discipleOf(player, disciple);
  return pet ? mountStats(mountOf(player, pet)) : {};
});
figure('mounts', player => idsOf(player).length);
/** of all mounts that are ridden */
export const ridingPower = (player: Player) =>
  sum(Object.values(disciples(player)), ({ pet }) => pet && powerOfMount(player, pet));

/** a mount in the list that the client knows */
function entryOf(player: Player, id: number) {
  const { kind, level, eaten, parts } = mountOf(player, id),
    { hp, attack, intelligence, magic, speed } = mountStats(mountOf(player, id));
  return {
    ids: id,
    petIds: kind,
    employeeIds: riderOf(player, id),
    combats: `${powerOfMount(player, id)}`,
    hps: hp,
    attacks: attack,
    intelligences: intelligence,
    magics: magic,
    speeds: speed,
    levels: level,
    levelCosts: eaten,
    parts: parts.join('|'),
  };
}
const listOf = (player: Player, ids: number[]) =>
  reply(PetGetPetInfoOkPro, columnsOf(ids.map(id => entryOf(player, id))));
// what is gone the client has taken from its list by itself
mirror(
  player => Object.fromEntries(idsOf(player).map(id => [id, [mountOf(player, id), riderOf(player, id)]])),
  (player, changed: number[], isEntering) => {
    const present = changed.filter(id => mounts(player).owned[id]);
    if (present.length || isEntering) return listOf(player, present);
  },
);
on(PetGetPetInfoPro, player => listOf(player, idsOf(player)));

/** what others read of the mount that a disciple rides */
export function mountCard(player: Player, disciple: number) {
  const { pet } = discipleOf(player, disciple);
  if (!pet) return { id: 0 };
  const { petIds, levels, combats, hps, attacks, magics, parts, ...more } = entryOf(player, pet);
  return {
    ...{ id: petIds, a: levels, b: combats, c: hps, d: attacks, e: magics, f: parts },
    ...{ g: more.intelligences, h: more.speeds },
  };
}

/** A disciple rides one mount, and a mount carries one disciple: both leave whom they had. */
on(PetUpdatePetEmployeePro, (player, { id, employeeId }) => {
  const { kind } = mountOf(player, id),
    rider = riderOf(player, id);
  if (player.level < ridingFrom) refuse(`主公等级${ridingFrom}级解锁坐骑上阵`);
  if (rider) Object.assign(discipleOf(player, rider), { pet: 0, petId: 0 });
  if (employeeId) Object.assign(discipleOf(player, employeeId), { pet: id, petId: kind });
  return reply(PetUpdatePetEmployeeOkPro);
});
