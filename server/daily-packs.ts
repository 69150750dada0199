// The small packs of each day. A pass of seven days gives all of them for nothing.
import { rowsOf } from '@content/tables';
import { ActId } from '@script/names/enums/activities';
import { redDotType } from '@script/names/enums/redDots';
import {
  ActivitiesGetDailyRechargeGiftInfoOkPro,
  ActivitiesGetDailyRechargeGiftInfoPro,
  ActivitiesReceiveRechargeGiftOkPro,
  ActivitiesReceiveRechargeGiftPro,
} from '@script/proto/activities';
import { activityTimes } from './activities';
import { type Player, midnight, on, part, refuse, reply, today } from './frame';
import { offer } from './purchase';
import { redDot } from './reddots';

/**
 * FREE is the `sort` of the gift that needs neither payment nor pass, so PACKS holds the remaining
 * gifts of this type, the ones the pass covers.
 */
const DAILY = 1,
  FREE = 1,
  PASS = 404,
  PASS_DAYS = 7,
  GIFTS = rowsOf('RechargeGiftConfig').filter(({ type }) => type === DAILY),
  PACKS = GIFTS.filter(({ sort }) => sort !== FREE);

/** the first day without the pass */
const pass = part('dailyPass', () => ({ end: 0 })),
  /** by the `sort` of each gift */
  taken = part('dailyPacks', () => ({ sorts: [] as number[] }), 'daily'),
  hasPass = (player: Player) => pass(player).end > today(),
  /** a pass that was bought today may begin tomorrow */
  hasBegun = (player: Player) => pass(player).end <= today() + PASS_DAYS,
  isFree = (player: Player) => hasPass(player) && hasBegun(player),
  isTaken = (player: Player, sort: number) => taken(player).sorts.includes(sort);

offer([PASS], {
  check: player => void (hasPass(player) && refuse('已购买')),
  // Bought on day 100 with no pack taken, the pass ends at 107 and covers days 100 to 106. With a
  // pack taken today it ends at 108, which is more than 100 + 7, so hasBegun is false until day
  // 101 and the packs are free from 101 to 107.
  sold(player) {
    // who has paid for a pack of today begins tomorrow: seven days bring all three
    const hasPaid = PACKS.some(({ sort }) => isTaken(player, sort));
    pass(player).end = today() + PASS_DAYS + Number(hasPaid);
  },
});
for (const { recharge_id, sort } of PACKS)
  offer([recharge_id], {
    // Packs received through the pass are noted in the same list as those paid for, so neither way
    // gives a pack a second time on one day.
    check: player => void (isTaken(player, sort) && refuse('今日已购买')),
    sold: player => void taken(player).sorts.push(sort),
  });
// Lights up for the free gift, and for packs only when a pass is already in force.
redDot(
  redDotType.EverydayDiscount,
  player => !isTaken(player, FREE) || (isFree(player) && PACKS.some(({ sort }) => !isTaken(player, sort))),
);

// `buyFlag` follows the order of GIFTS. Without a pass `end` is 0 or past, so `todayBuy` is false
// and `packEndTime` 0.
on(ActivitiesGetDailyRechargeGiftInfoPro, player =>
  reply(ActivitiesGetDailyRechargeGiftInfoOkPro, {
    buyFlag: GIFTS.map(({ sort }) => isTaken(player, sort)),
    todayBuy: !hasBegun(player),
    packEndTime: hasPass(player) ? midnight(pass(player).end) : 0,
    endTime: activityTimes(player, ActId.oneYuanGift).end,
  }),
);
on(ActivitiesReceiveRechargeGiftPro, (player, { rechargeGiftType, sort, isAuto }) => {
  // The automatic request gathers the packs still open and leaves the free gift out; otherwise
  // `sort` names a single gift. An empty result is refused below.
  const wanted = isAuto
    ? PACKS.filter(pack => !isTaken(player, pack.sort))
    : GIFTS.filter(gift => gift.sort === sort);
  if (rechargeGiftType !== DAILY || !wanted.length || wanted.some(gift => isTaken(player, gift.sort)))
    refuse('请明天再来');
  // The free gift passes without a pass. For packs the message tells a pass that begins tomorrow
  // from none at all.
  if (!isFree(player) && wanted.some(gift => gift.sort !== FREE))
    refuse(hasPass(player) ? '请明天再来' : '未购买');
  taken(player).sorts.push(...wanted.map(gift => gift.sort));
  // Ids and numbers are joined in the same order, so they still match when a gift holds several
  // goods itself.
  return reply(
    ActivitiesReceiveRechargeGiftOkPro,
    player.grant(wanted.map(gift => gift.item_id).join('|'), wanted.map(gift => gift.item_num).join('|')),
  );
});
