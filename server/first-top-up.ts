// The first top-up: four sizes, each with a gift on three days, the first on the day of the purchase.
import { rowsOf } from '@content/tables';
import { redDotType } from '@script/names/enums/redDots';
import { GiftDay } from '@script/names/enums/wire';
import {
  ActivitiesGetFirstRechargeInfoOkPro,
  ActivitiesGetFirstRechargeInfoPro,
  ActivitiesReceiveFirstRechargeOkPro,
  ActivitiesReceiveFirstRechargePro,
} from '@script/proto/activities';
import { type Player, on, part, refuse, reply, today } from './frame';
import { offer, once } from './purchase';
import { redDot } from './reddots';

/**
 * A size's id is the `type` of its gifts, and the order of those rows is the order of the days:
 * the first row is day 1.
 */
const TIER = 4,
  TIERS = rowsOf('RechargeConfig').filter(({ type }) => type === TIER),
  giftsOf = (tier: number) => rowsOf('RechargeRewardsConfig').filter(({ type }) => type === tier);
/** the day of each purchase, and the days whose gifts are taken */
const bought = part('firstTopUp', (): Record<number, { since: number; taken: number[] }> => ({}));
/**
 * Without a purchase every gift is still to come. Bought on day 100, gift 1 is due on 100, gift 2
 * on 101 and gift 3 on 102, and one not taken stays ready. An unknown tier gives an empty list.
 */
function daysOf(player: Player, tier: number): GiftDay[] {
  const purchase = bought(player)[tier];
  return giftsOf(tier).map((_, i) => {
    if (!purchase || today() < purchase.since + i) return GiftDay.ToCome;
    return purchase.taken.includes(i + 1) ? GiftDay.Taken : GiftDay.Ready;
  });
}

// A sale writes a fresh record, so selling a size again would make its taken gifts due once more.
offer(
  TIERS.map(({ id }) => id),
  { check: once, sold: (player, { id }) => void (bought(player)[id] = { since: today(), taken: [] }) },
);
redDot(redDotType.FirstRecharge, player =>
  TIERS.some(({ id }) => daysOf(player, id).includes(GiftDay.Ready)),
);

on(ActivitiesGetFirstRechargeInfoPro, player =>
  reply(ActivitiesGetFirstRechargeInfoOkPro, {
    rechargeIds: TIERS.map(({ id }) => id),
    rechargeSigns: TIERS.map(({ id }) => !!bought(player)[id]),
    fistRewards: TIERS.map(({ id }) => daysOf(player, id).join('|')),
  }),
);
on(ActivitiesReceiveFirstRechargePro, (player, { rechargeId, day }) => {
  // An unknown size, or a day such as 0 or 4, finds nothing here and is refused too; the `!` below
  // rely on that.
  if (daysOf(player, rechargeId)[day - 1] !== GiftDay.Ready) refuse('未达到领取天数');
  // Should the grant throw, this mark is undone with the rest of the request.
  bought(player)[rechargeId]!.taken.push(day);
  const { item_id, item_num } = giftsOf(rechargeId)[day - 1]!;
  return reply(ActivitiesReceiveFirstRechargeOkPro, player.grant(item_id, item_num));
});
