// Endless resources: two gifts that come each day once they are bought, cheaper together in the first week.
import { rowsOf } from '@content/tables';
import { ActId } from '@script/names/enums/activities';
import {
  ActivitiesGetUnlimitedOkPro,
  ActivitiesGetUnlimitedPro,
  ActivitiesUnlimitedRewardOkPro,
  ActivitiesUnlimitedRewardPro,
} from '@script/proto/activities';
import { callsFor } from './activities';
import { type Player, dayOf, midnight, now, on, part, profile, refuse, reply, takeOnce } from './frame';
import { offer } from './purchase';

/** gifts by the product that buys them */
const GIFTS: Record<number, number> = { 46: 47, 47: 48 },
  TOGETHER = 48,
  /** of the sect's life: it grows for some days before this is open to it */
  DISCOUNT_DAYS = 10,
  gifts = Object.values(GIFTS);

/**
 * What was bought stays, while what was taken is a daily part and empties with the day. For a
 * player created on day 100 the discount runs until midnight of day 110; after that the difference
 * would be negative and is held at 0.
 */
const bought = part('unlimited', () => ({ gifts: [] as number[] })),
  taken = part('unlimitedGifts', () => ({ gifts: [] as number[] }), 'daily'),
  discountTime = (player: Player) =>
    Math.max(0, midnight(dayOf(profile(player).created) + DISCOUNT_DAYS) - now());

// Keys of an object are strings, hence the plus sign. Each product refuses a second purchase of
// its own gift.
for (const product in GIFTS)
  offer([+product], {
    check: player => void (bought(player).gifts.includes(GIFTS[product]!) && refuse('已购买')),
    sold: player => void bought(player).gifts.push(GIFTS[product]!),
  });
// The joint offer is closed to whoever owns either gift already, as well as after the discount has
// run out. It adds both gifts in one go.
offer([TOGETHER], {
  check: player => void ((bought(player).gifts.length || !discountTime(player)) && refuse('合购优惠已结束')),
  sold: player => void bought(player).gifts.push(...gifts),
});

// Both flag arrays follow the order of the gifts in rechargeGiftId.
on(ActivitiesGetUnlimitedPro, player =>
  reply(ActivitiesGetUnlimitedOkPro, {
    buyFlag: gifts.map(gift => bought(player).gifts.includes(gift)),
    rechargeGiftId: gifts,
    rewardFlag: gifts.map(gift => taken(player).gifts.includes(gift)),
    discountTime: discountTime(player),
  }),
);
// Calls for attention while a gift that was bought has not been taken today.
callsFor(ActId.UnlimitedRes, player =>
  bought(player).gifts.some(gift => !taken(player).gifts.includes(gift)),
);
on(ActivitiesUnlimitedRewardPro, (player, { rechargeGiftId: gift }) => {
  const row = rowsOf('RechargeGiftConfig').find(({ id }) => id === gift);
  if (!row || !bought(player).gifts.includes(gift)) return refuse('未购买');
  // Taking is recorded before the goods are granted, so a second request on the same day ends
  // here.
  takeOnce(taken(player).gifts, gift, '今日已经领取过了。');
  return reply(ActivitiesUnlimitedRewardOkPro, player.grant(row.item_id, row.item_num));
});
