// VIP levels: they rise with what is bought, and bring a gift each day, and goods at a discount.
import { VIP_EXP } from '@content/payments';
import { rowsById, rowsOf } from '@content/tables';
import { redDotType } from '@script/names/enums/redDots';
import {
  ActivitiesBuyVipWealOkPro,
  ActivitiesBuyVipWealPro,
  ActivitiesGetVipRewardListOkPro,
  ActivitiesGetVipRewardListPro,
  ActivitiesReceiveVipRewardOkPro,
  ActivitiesReceiveVipRewardPro,
} from '@script/proto/activities';
import {
  PlayerUpdateVipInfoPro,
  PlayerVipExpFirstLoginOkPro,
  PlayerVipExpFirstLoginPro,
} from '@script/proto/player';
import { type Player, on, part, profile, refuse, reply } from './frame';
import { redDot } from './reddots';
import { restOf } from './shops';

/**
 * Rows are found by position: LEVELS[vip] is the row of that level, so the table has to run from
 * level 0 upwards without gaps.
 */
const LEVELS = rowsOf('VipLevelConfig'),
  GOODS = rowsById('ShopConfig'),
  NOT_YET = 0,
  ON_SALE = 1,
  BOUGHT = 2;

/**
 * A daily gift and a daily purchase each have one flag for all levels, so rising a level after
 * claiming brings no second gift that day.
 */
const gained = part('vip', () => ({ exp: 0 })),
  welfare = part('vipWelfare', () => ({ isTaken: false, isBought: false }), 'daily');

/** a level that was given away counts as if its exp had been gained */
const expOf = (player: Player) => Math.max(gained(player).exp, VIP_EXP[profile(player).vip - 1] ?? 0);

/**
 * Only ever raises. An equal or lower level returns before the push, so the client hears of real
 * rises alone.
 */
function raiseVip(player: Player, vipLevel: number) {
  const oldVipLevel = profile(player).vip;
  if (vipLevel <= oldVipLevel) return;
  profile(player).vip = vipLevel;
  player.push(PlayerUpdateVipInfoPro, { oldVipLevel, vipLevel });
}
/**
 * Starts from expOf, not from the stored exp, so that a level given away is not lost. With
 * thresholds of 10, 50 and 100, a player given level 2 who gains 20 stands at 50 + 20 = 70.
 */
export function addVipExp(player: Player, exp: number) {
  const total = (gained(player).exp = expOf(player) + exp);
  // The number of thresholds reached is the level: 70 reaches two of 10, 50 and 100. The cap keeps
  // LEVELS[vip] an existing row.
  raiseVip(player, Math.min(LEVELS.length - 1, VIP_EXP.filter(full => total >= full).length));
}

// Open only to level 0. No exp is stored here, since expOf makes up for it.
on(PlayerVipExpFirstLoginPro, player => {
  if (profile(player).vip) refuse('已领取');
  raiseVip(player, 1);
  return reply(PlayerVipExpFirstLoginOkPro);
});

on(ActivitiesGetVipRewardListPro, player => {
  // At VIP 3, the goods of level 4 are NOT_YET; those of level 2 are ON_SALE while restOf leaves
  // any, and BOUGHT at 0.
  const { vip } = profile(player),
    { isTaken, isBought } = welfare(player),
    giftOf = ({ vip_level, shop_id }: (typeof LEVELS)[number]) =>
      vip_level > vip ? NOT_YET : restOf(player, GOODS.get(shop_id)!) ? ON_SALE : BOUGHT;
  return reply(ActivitiesGetVipRewardListOkPro, {
    vipLevelNow: vip,
    vipExpNow: expOf(player),
    vipLevel: LEVELS.map(({ vip_level }) => vip_level),
    receiveStatus: LEVELS.map(giftOf),
    vipExp: VIP_EXP,
    wealStatus: isTaken,
    wealPayStatus: isBought,
  });
});

redDot(redDotType.VipWelfare, player => !welfare(player).isTaken);
on(ActivitiesReceiveVipRewardPro, player => {
  const { item_ids, item_nums } = LEVELS[profile(player).vip]!;
  if (welfare(player).isTaken) refuse('已领取');
  welfare(player).isTaken = true;
  return reply(ActivitiesReceiveVipRewardOkPro, player.grant(item_ids, item_nums));
});
on(ActivitiesBuyVipWealPro, player => {
  const pack = GOODS.get(LEVELS[profile(player).vip]!.day_shop_id)!;
  if (welfare(player).isBought) refuse('已购买');
  // Paying comes before the flag, so a payment that throws leaves the pack unbought and open to
  // another try.
  player.pay(pack.coin_item_id, pack.price_num);
  welfare(player).isBought = true;
  return reply(ActivitiesBuyVipWealOkPro, player.grant(pack.shop_item_id, pack.shop_item_num));
});
