// Level packs: two rewards for each such level that the sect reaches, the second for who has the month card, and
// offers for the three days after he first sees them.
import { rowsById, rowsOf } from '@content/tables';
import { redDotType } from '@script/names/enums/redDots';
import {
  PlayerGetPlayerLevelRewardListOkPro,
  PlayerGetPlayerLevelRewardListPro,
  PlayerReceivePlayerLevelRewardOkPro,
  PlayerReceivePlayerLevelRewardPro,
} from '@script/proto/player';
import { TradeBuyPlayerLevelItemOkPro, TradeBuyPlayerLevelItemPro } from '@script/proto/trade';
import { hasMonthCard } from './cards';
import { type Player, now, on, part, refuse, reply, takeOnce } from './frame';
import { redDot } from './reddots';

/**
 * Keeps for each player which level rewards he took, when the offers of each level end and which
 * of them he bought. Asking for the list starts the clocks, so buying depends on an earlier list
 * request at that level. The red dot and the taking of rewards share one test of what is open;
 * offers play no part in it.
 */
const PACKS = rowsOf('LevelRewardConfig'),
  GOODS = rowsById('ShopConfig'),
  TERM = 3 * 86400;

const packs = part('levelPacks', () => ({
  free: [] as number[],
  card: [] as number[],
  /** when the offers of each level end */
  ends: {} as Record<number, number>,
  bought: [] as number[],
}));
/**
 * Open as long as one of the two rewards is left. Whoever took the first without a month card
 * finds the level open again once he has the card.
 */
const isOpen = (player: Player, level: number) =>
  player.level >= level &&
  (!packs(player).free.includes(level) || (hasMonthCard(player) && !packs(player).card.includes(level)));
redDot(redDotType.LevelGift, player => PACKS.some(({ level }) => isOpen(player, level)));

on(PlayerGetPlayerLevelRewardListPro, player => {
  const { free, card, ends, bought } = packs(player),
    levels = PACKS.map(({ level }) => level);
  // Only the first request sets an end time, so asking again does not prolong an offer. A level
  // not yet reached gets no entry and is sent as 0.
  for (const level of levels) if (player.level >= level) ends[level] ??= now() + TERM;
  return reply(PlayerGetPlayerLevelRewardListOkPro, {
    monthlyCard: hasMonthCard(player),
    levels,
    receive1: levels.map(level => free.includes(level)),
    receive2: levels.map(level => card.includes(level)),
    endTimes: levels.map(level => ends[level] ?? 0),
    shopIds: PACKS.map(({ shop_ids }) =>
      shop_ids
        .split('|')
        .filter(id => bought.includes(+id))
        .join('|'),
    ),
  });
});
on(PlayerReceivePlayerLevelRewardPro, (player, { level }) => {
  const row = PACKS.find(pack => pack.level === level),
    { free, card } = packs(player),
    takesFree = !free.includes(level),
    takesCard = hasMonthCard(player) && !card.includes(level);
  // Past this check at least one of takesFree and takesCard is true, since isOpen tests the same
  // conditions.
  if (!row || !isOpen(player, level)) return refuse('未达到领取条件');
  if (takesFree) free.push(level);
  if (takesCard) card.push(level);
  return reply(
    PlayerReceivePlayerLevelRewardOkPro,
    player.grant(
      [takesFree && row.item1_ids, takesCard && row.item2_ids].filter(Boolean).join('|'),
      [takesFree && row.item1_nums, takesCard && row.item2_nums].filter(Boolean).join('|'),
    ),
  );
});
on(TradeBuyPlayerLevelItemPro, (player, { level, shopId }) => {
  const row = PACKS.find(pack => pack.level === level),
    goods = GOODS.get(shopId),
    { ends, bought } = packs(player);
  // The ids are compared as whole entries of the split text, so 3 does not match 34.
  if (!row?.shop_ids.split('|').includes(`${shopId}`) || !goods) return refuse('没有这件商品');
  takeOnce(bought, shopId, '已购买');
  // A level without an end time counts as ended at 0, so its offers stay shut until the list has
  // started the clock.
  if (now() >= (ends[level] ?? 0)) refuse('已超时');
  player.pay(goods.coin_item_id, goods.price_num);
  return reply(TradeBuyPlayerLevelItemOkPro, player.grant(goods.shop_item_id, goods.shop_item_num));
});
