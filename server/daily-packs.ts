// Small packs: the daily ones, of which a pass of seven days gives all for nothing, and the rush that one yuan opens.
import { activityGoals } from '@content/activities';
import { rowsOf } from '@content/tables';
import { ActId } from '@script/misc/enums/activities';
import { redDotType } from '@script/misc/enums/redDots';
import { TaskStatus } from '@script/misc/enums/tasks';
import {
  ActivitiesGetDailyRechargeGiftInfoOkPro,
  ActivitiesGetDailyRechargeGiftInfoPro,
  ActivitiesGetOneDollarContentOkPro,
  ActivitiesGetOneDollarContentPro,
  ActivitiesReceiveRechargeGiftOkPro,
  ActivitiesReceiveRechargeGiftPro,
} from '@script/proto/activities';
import { activityTimes, checkRunning, onContent } from './activities';
import { type Player, columnsOf, midnight, on, part, refuse, reply, today } from './frame';
import { progressOf } from './goals';
import { offer, once, timesBought } from './purchase';
import { redDot } from './reddots';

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
  isTaken = (player: Player, sort: number) => taken(player).sorts.includes(sort);

offer([PASS], {
  check: player => void (hasPass(player) && refuse('已购买')),
  sold: player => void (pass(player).end = today() + PASS_DAYS),
});
for (const { recharge_id, sort } of PACKS)
  offer([recharge_id], {
    check: player => void (isTaken(player, sort) && refuse('今日已购买')),
    sold: player => void taken(player).sorts.push(sort),
  });
redDot(
  redDotType.EverydayDiscount,
  player => !isTaken(player, FREE) || (hasPass(player) && PACKS.some(({ sort }) => !isTaken(player, sort))),
);

on(ActivitiesGetDailyRechargeGiftInfoPro, player =>
  reply(ActivitiesGetDailyRechargeGiftInfoOkPro, {
    buyFlag: GIFTS.map(({ sort }) => isTaken(player, sort)),
    packEndTime: hasPass(player) ? midnight(pass(player).end) : 0,
    endTime: activityTimes(player, ActId.oneYuanGift).end,
  }),
);
on(ActivitiesReceiveRechargeGiftPro, (player, { rechargeGiftType, sort, isAuto }) => {
  const wanted = isAuto
    ? PACKS.filter(pack => !isTaken(player, pack.sort))
    : GIFTS.filter(gift => gift.sort === sort);
  if (rechargeGiftType !== DAILY || !wanted.length || wanted.some(gift => isTaken(player, gift.sort)))
    refuse('请明天再来');
  if (!hasPass(player) && wanted.some(gift => gift.sort !== FREE)) refuse('未购买');
  taken(player).sorts.push(...wanted.map(gift => gift.sort));
  return reply(
    ActivitiesReceiveRechargeGiftOkPro,
    player.grant(wanted.map(gift => gift.item_id).join('|'), wanted.map(gift => gift.item_num).join('|')),
  );
});

const RUSH = 45,
  contents = rowsOf('ActivitiesContentConfig').filter(row => row.activities_id === ActId.oneRush),
  claimed = part('rush', () => ({ ids: [] as number[] }));
const stepOf = (player: Player, id: number) =>
  progressOf(player, activityGoals.get(id)!, claimed(player).ids.includes(id));

offer([RUSH], {
  check(player, product) {
    checkRunning(player, ActId.oneRush);
    once(player, product);
  },
});
on(ActivitiesGetOneDollarContentPro, player =>
  reply(ActivitiesGetOneDollarContentOkPro, {
    buyFlag: timesBought(player, RUSH) > 0,
    contentId: contents.map(({ id }) => id),
    ...columnsOf(contents.map(({ id }) => stepOf(player, id))),
  }),
);
onContent(ActId.oneRush, (player, { id }) => {
  if (!timesBought(player, RUSH)) refuse('请先购买一元礼包。');
  if (stepOf(player, id).status !== TaskStatus.Completed) refuse('未达到领取条件');
  claimed(player).ids.push(id);
});
