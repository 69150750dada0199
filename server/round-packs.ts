// The packs of each week and of each month.
import { rowsOf } from '@content/tables';
import { ActId } from '@script/names/enums/activities';
import {
  ActivitiesGetRoundPackListOkPro,
  ActivitiesGetRoundPackListPro,
  ActivitiesReceiveFreeRoundPackOkPro,
  ActivitiesReceiveFreeRoundPackPro,
} from '@script/proto/activities';
import { callsFor } from './activities';
import { type Player, on, part, refuse, reply, thisMonth, thisWeek } from './frame';
import { offer } from './purchase';

/** `type` of its gifts, how often each is sold, and the round that is running */
const ROUNDS: Record<number, { type: number; most: number; round: () => number | string }> = {
  [ActId.WeekGift]: { type: 3, most: 2, round: thisWeek },
  [ActId.MonthGift]: { type: 4, most: 2, round: thisMonth },
};
/**
 * An activity that isn't in ROUNDS has no type here, so no row with a type matches and the list
 * stays empty instead of throwing.
 */
const packsOf = (activity: number) =>
  rowsOf('RechargeGiftConfig').filter(({ type }) => type === ROUNDS[activity]?.type);

/** by activity: its last round, and the purchases of each pack in it */
const shelves = part(
  'roundPacks',
  (): Record<number, { round: number | string; bought: Record<number, number> }> => ({}),
);
/**
 * Nothing clears the purchases when a round ends. The first look in a new round finds another
 * `round` on the shelf and puts an empty one in its place, so even reading may write. Purchases
 * must be read through here, or those of an old round would still count.
 */
function boughtOf(player: Player, activity: number) {
  const round = ROUNDS[activity]!.round(),
    shelf = shelves(player)[activity];
  return (shelf?.round === round ? shelf : (shelves(player)[activity] = { round, bought: {} })).bought;
}
/**
 * With 2 as the most and one bought, 1 is left. The activity must be one of ROUNDS.
 */
const restOf = (player: Player, activity: number, pack: number) =>
    ROUNDS[activity]!.most - (boughtOf(player, activity)[pack] ?? 0),
  check = (player: Player, activity: number, pack: number) =>
    void (restOf(player, activity, pack) > 0 || refuse('购买次数不足'));
/**
 * Goes through `boughtOf` as well, so that the purchase lands on the shelf of the running round.
 */
function count(player: Player, activity: number, pack: number) {
  const bought = boughtOf(player, activity);
  bought[pack] = (bought[pack] ?? 0) + 1;
}

for (const activity of [ActId.WeekGift, ActId.MonthGift]) {
  // Only packs without a `recharge_id` call for the player: something free is waiting until each
  // of them is used up.
  callsFor(activity, player =>
    packsOf(activity).some(({ id, recharge_id }) => !recharge_id && restOf(player, activity, id) > 0),
  );
  // Packs with a `recharge_id` are sold through `offer`, with the same limit and the same counter
  // as the free ones.
  for (const { id, recharge_id } of packsOf(activity))
    if (recharge_id)
      offer([recharge_id], {
        check: player => check(player, activity, id),
        sold: player => count(player, activity, id),
      });
}
on(ActivitiesReceiveFreeRoundPackPro, (player, { activityId, packId }) => {
  // A pack that costs money isn't found here, so its id can't be used to get it for free.
  const pack = packsOf(activityId).find(({ id, recharge_id }) => id === packId && !recharge_id),
    { item_id, item_num } = pack ?? refuse('没有这份礼包');
  // The check has to come before the count, which knows no limit of its own.
  check(player, activityId, packId);
  count(player, activityId, packId);
  return reply(ActivitiesReceiveFreeRoundPackOkPro, player.grant(item_id, item_num));
});

on(ActivitiesGetRoundPackListPro, (player, { activityId }) => {
  if (!ROUNDS[activityId]) refuse('没有这项活动');
  const packs = packsOf(activityId);
  // The ids and the remaining numbers share the order of `packs`.
  return reply(ActivitiesGetRoundPackListOkPro, {
    activityId,
    packIds: packs.map(({ id }) => id),
    restNums: packs.map(({ id }) => restOf(player, activityId, id)),
  });
});
