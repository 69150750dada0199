// Packs that are offered for a day, at their moment: when the sect has come so far, or has lost a battle.
import { rowsOf } from '@content/tables';
import { ActivitiesGetTimePackListOkPro, ActivitiesGetTimePackListPro } from '@script/proto/activities';
import { type Player, deeds, mirror, now, on, part, refuse, reply } from './frame';
import { offer, timesBought } from './purchase';

const TERM = 86400,
  PACKS = rowsOf('TimePackConfig');
/** by pack; the others are offered by whoever sees their moment */
const MOMENTS: Record<number, (player: Player) => boolean> = {
  1001: player => player.level >= 3,
  1002: player => player.figure('points') >= 20,
  1003: player => (deeds(player).recruit ?? 0) >= 50,
  1004: player => player.figure('mounts') >= 4,
  1201: player => player.level >= 10,
  1202: player => player.figure('floor') >= 10,
};
/** When each pack was offered. Each is offered once. */
const offered = part('timedPacks', (): Record<number, number> => ({}));
export const offerPack = (player: Player, id: number) => void (offered(player)[id] ??= now());

const isLive = (player: Player, id: number, rechargeId: number) =>
    (offered(player)[id] ?? 0) + TERM > now() && !timesBought(player, rechargeId),
  liveFor = (player: Player) => PACKS.filter(({ id, recharge_id }) => isLive(player, id, recharge_id));

for (const { id, recharge_id } of PACKS)
  offer([recharge_id], {
    check: player => void (isLive(player, id, recharge_id) || refuse('礼包已失效')),
  });

const listOf = (player: Player, packs: typeof PACKS, newPack = false) =>
  reply(ActivitiesGetTimePackListOkPro, {
    newPack,
    ids: packs.map(({ id }) => id),
    rechargeIds: packs.map(({ recharge_id }) => recharge_id),
    timePackTypes: packs.map(() => 1),
    endTimes: packs.map(({ id }) => offered(player)[id]! + TERM),
    createTimes: packs.map(({ id }) => offered(player)[id]!),
  });
on(ActivitiesGetTimePackListPro, player => listOf(player, liveFor(player)));
mirror(
  player => {
    for (const id in MOMENTS) if (MOMENTS[id]!(player)) offerPack(player, +id);
    return offered(player);
  },
  (player, changed, isEntering) =>
    isEntering
      ? []
      : listOf(
          player,
          PACKS.filter(({ id }) => changed.includes(id)),
          true,
        ),
);
