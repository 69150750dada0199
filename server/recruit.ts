// Recruitment: two pools, each with a token of its own, and a wish that patience fulfils.
import { RECRUITS, isAround } from '@content/draws';
import { minutes, range } from '@content/economy';
import { rowsOf, settings } from '@content/tables';
import { CCYID, RecruitProps } from '@script/names/enums/goods';
import { redDotType } from '@script/names/enums/redDots';
import { Tunable } from '@script/names/enums/tunables';
import { GiftKind } from '@script/names/enums/wire';
import {
  TradeGetEmployeeLotteryInfoOkPro,
  TradeGetEmployeeLotteryInfoPro,
  TradeLotteryEmployeeHighOkPro,
  TradeLotteryEmployeeHighPro,
  TradeLotteryEmployeeNormalOkPro,
  TradeLotteryEmployeeNormalPro,
  TradeLotteryEmployeeWishOkPro,
  TradeLotteryEmployeeWishPro,
  TradePreviewLotteryOkPro,
  TradePreviewLotteryPro,
} from '@script/proto/trade';
import { disciples, personOf } from './disciple';
import { type Player, COINS, draw, now, on, part, pick, refuse, reply, thisMonth } from './frame';
import { redDot } from './reddots';
import { onReward } from './rewards';
import { pieces } from './shops';

/** seconds from one free draw to the next */
const FREE_EVERY = 8 * 3600,
  WISHES_A_MONTH = 2,
  MOST_AT_ONCE = 990,
  /** a weight of the preview that stands for every draw */
  CERTAIN = 1_000_000;

const PEOPLE = rowsOf('EmployeeConfig'),
  QUALITIES = 6,
  WISHES = rowsOf('LotteryWish'),
  LIMITS = settings(Tunable.TokensADay);

interface Pool {
  token: RecruitProps;
  /** percent of the draws by quality - 1 */
  chances: number[];
  /** after so many draws one is certain to find somebody of that quality */
  round: number;
  certain: number;
  /** jade for a token, and how many may be bought a day */
  price: number;
  limit: number;
  /** minutes of the sect's earnings that come with each draw */
  coins: number;
}
function poolOf(row: number, rest: Pick<Pool, 'token' | 'certain' | 'limit' | 'coins'>): Pool {
  const { type_floor_num: round, cost_diamond_num: price } = rowsOf('LotteryPoolConfig').find(
    ({ id }) => id === row,
  )!;
  return { ...rest, chances: RECRUITS[row]!, round, price };
}
const NORMAL = poolOf(1, { token: RecruitProps.normal, certain: 3, limit: +LIMITS.value1, coins: 1 }),
  HIGH = poolOf(2, { token: RecruitProps.high, certain: 4, limit: +LIMITS.value2, coins: 5 });

const recruitment = part('recruitment', () => ({
    nextFree: 0,
    /** draws from each pool so far, by its token */
    draws: {} as Record<number, number>,
    points: 0,
    wish: 0,
    fulfilled: { month: '', times: 0 },
  })),
  bought = part('recruitTokens', (): Record<number, number> => ({}), 'daily');

/** whom a draw may find: a sect becomes known to more as it rises */
const peopleAround = ({ level }: Player, quality: number) =>
  PEOPLE.filter(({ id, quality_level }) => quality_level === quality && isAround(id, level));
/** Who comes. In a player's first round of a pool everybody is new to him, and the certain one is better still. */
function find(player: Player, { token, chances, round, certain }: Pool) {
  const { draws } = recruitment(player),
    number = (draws[token] = (draws[token] ?? 0) + 1),
    isFirstRound = number <= round,
    least = number % round ? 1 : certain + Number(isFirstRound),
    quality = 1 + draw(chances.map((chance, place) => (place + 1 < least ? 0 : chance))),
    strangersOf = (wanted: number) => peopleAround(player, wanted).filter(({ id }) => !disciples(player)[id]),
    // rather somebody better than somebody known
    strangers = isFirstRound ? range(QUALITIES, quality).map(strangersOf) : [];
  return pick(strangers.find(({ length }) => length) ?? peopleAround(player, quality)).id;
}
/** Each draw is named by itself, in its order, and the coins after them. */
function recruit(player: Player, pool: Pool, num: number) {
  const isFree = pool === NORMAL && num === 1 && now() >= recruitment(player).nextFree,
    isWhole = num === 1 || (num % 10 === 0 && num <= MOST_AT_ONCE);
  if (!isWhole) refuse('招募次数有误');
  if (isFree) recruitment(player).nextFree = now() + FREE_EVERY;
  else player.pay(pool.token, 1, num);
  const found = Array.from({ length: num }, () => {
    const id = find(player, pool);
    player.grant(id, 1);
    return id;
  });
  const coins = player.grant(COINS, minutes(pool.coins, player.level), num);
  player.did('recruit', num);
  return { itemId: [...found, ...coins.itemId], itemNum: [...found.map(() => '1'), ...coins.itemNum] };
}

on(TradeLotteryEmployeeNormalPro, (player, { lotteryNum }) =>
  reply(TradeLotteryEmployeeNormalOkPro, recruit(player, NORMAL, lotteryNum)),
);
on(TradeLotteryEmployeeHighPro, (player, { lotteryNum }) => {
  const found = recruit(player, HIGH, lotteryNum);
  recruitment(player).points += lotteryNum;
  player.did('highRecruit', lotteryNum);
  return reply(TradeLotteryEmployeeHighOkPro, found);
});

function wishesLeft(player: Player) {
  const { fulfilled } = recruitment(player);
  return WISHES_A_MONTH - (fulfilled.month === thisMonth() ? fulfilled.times : 0);
}
on(TradeGetEmployeeLotteryInfoPro, player => {
  const { nextFree, draws, points, wish } = recruitment(player);
  return reply(TradeGetEmployeeLotteryInfoOkPro, {
    nextFreeTime: nextFree,
    highNum: (draws[HIGH.token] ?? 0) % HIGH.round,
    normalBuyNum: bought(player)[NORMAL.token] ?? 0,
    highBuyNum: bought(player)[HIGH.token] ?? 0,
    highScore: points,
    wishId: wish,
    wishNum: wishesLeft(player),
  });
});

on(TradeLotteryEmployeeWishPro, (player, { wishId }) => {
  if (!WISHES.some(({ id }) => id === wishId)) refuse('无法祈愿这名弟子');
  recruitment(player).wish = wishId;
  return reply(TradeLotteryEmployeeWishOkPro);
});
onReward(GiftKind.Wish, player => {
  const mine = recruitment(player),
    { item_id, cost } = WISHES.find(({ id }) => id === mine.wish) ?? refuse('尚未设定祈愿弟子'),
    { piece_item, piece_count } = personOf(item_id),
    left = wishesLeft(player);
  if (left < 1) refuse('祈愿次数不足');
  if (mine.points < cost) refuse('祈愿值不足');
  mine.points -= cost;
  mine.fulfilled = { month: thisMonth(), times: WISHES_A_MONTH - left + 1 };
  return disciples(player)[item_id] ? player.grant(piece_item, piece_count) : player.grant(item_id, 1);
});

/** everybody whom a pool may bring, each with his share of its draws; coins come with all of them */
on(TradePreviewLotteryPro, (player, { lotteryType }) => {
  const pool = [NORMAL, HIGH].find(({ token }) => token === lotteryType) ?? refuse('没有这个奖池'),
    all = pool.chances.flatMap((chance, place) => {
      const found = chance > 0 ? peopleAround(player, place + 1) : [];
      return found.map(({ id }) => ({ id, weight: Math.round((CERTAIN * chance) / 100 / found.length) }));
    });
  return reply(TradePreviewLotteryOkPro, {
    itemIds: [...all.map(({ id }) => id), COINS],
    itemNums: [...all.map(() => 1), minutes(pool.coins, player.level)],
    weight: [...all.map(({ weight }) => weight), CERTAIN],
  });
});

for (const { token, price, limit } of [NORMAL, HIGH])
  pieces.set(token, (player, num) => {
    const count = (bought(player)[token] ?? 0) + num;
    if (count > limit) refuse('今日可购买的招募令已达上限');
    player.pay(CCYID.JADE, price, num);
    bought(player)[token] = count;
  });

redDot(redDotType.FreeRecruitment, player => now() >= recruitment(player).nextFree);
