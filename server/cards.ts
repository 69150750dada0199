// The month card and the lifelong card: a gift each day, and a tenth more of what the city earns, or the fiefs.
import { rowsOf } from '@content/tables';
import { redDotType } from '@script/names/enums/redDots';
import {
  ActivitiesGetMonthlyCardsOkPro,
  ActivitiesGetMonthlyCardsPro,
  ActivitiesReceiveMonthlyCardOkPro,
  ActivitiesReceiveMonthlyCardPro,
} from '@script/proto/activities';
import { type Player, on, part, refuse, reply, takeOnce, today } from './frame';
import { offer, once } from './purchase';
import { redDot } from './reddots';

const MONTH = 20,
  LIFELONG = 21,
  DAYS = 31,
  /** by the kind of a claim */
  GIFTS = [0, 201, 202].map(id => rowsOf('ActivitiesContentConfig').find(row => row.id === id));

/** the first day without the month card */
const cards = part('cards', () => ({ monthEnd: 0, isLifelong: false })),
  claimed = part('cardGifts', () => ({ kinds: [] as number[] }), 'daily');

const daysLeft = (player: Player) => Math.max(0, cards(player).monthEnd - today());
export const hasMonthCard = (player: Player) => daysLeft(player) > 0;
export const hasLifelongCard = (player: Player) => cards(player).isLifelong;
/** the share that the one adds to what an industry of the city makes, and the other to that of a fief */
export const cardBonus = (player: Player, isFief: boolean) =>
  (isFief ? hasLifelongCard(player) : hasMonthCard(player)) ? 0.1 : 0;
/** by kind */
const has = (player: Player) => [false, hasMonthCard(player), hasLifelongCard(player)];

offer([MONTH], {
  sold: player => void (cards(player).monthEnd = Math.max(cards(player).monthEnd, today()) + DAYS),
});
offer([LIFELONG], { check: once, sold: player => void (cards(player).isLifelong = true) });
redDot(redDotType.MonthCard, player =>
  has(player).some((isHeld, kind) => isHeld && !claimed(player).kinds.includes(kind)),
);

on(ActivitiesGetMonthlyCardsPro, player => {
  const { kinds } = claimed(player);
  return reply(ActivitiesGetMonthlyCardsOkPro, {
    normalCardAward: kinds.includes(1),
    normalCardExpireDays: daysLeft(player),
    advancedCardAward: kinds.includes(2),
    advancedCardExpireDays: hasLifelongCard(player) ? 1 : 0,
  });
});
on(ActivitiesReceiveMonthlyCardPro, (player, { receiveType: kind }) => {
  const gift = GIFTS[kind],
    { kinds } = claimed(player);
  if (!gift || !has(player)[kind]) return refuse('尚未拥有此卡');
  takeOnce(kinds, kind, '今日已领取');
  return reply(ActivitiesReceiveMonthlyCardOkPro, player.grant(gift.reward_item_ids, gift.reward_item_num));
});
