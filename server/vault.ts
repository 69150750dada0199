// The secret vault: every day another one of three stands open, and its first draw is free.
import { VAULT_CHANCES } from '@content/draws';
import { functionOf } from '@content/functions';
import { gift } from '@content/goods';
import { rowsOf, settings } from '@content/tables';
import { ActId } from '@script/names/enums/activities';
import { CCYID } from '@script/names/enums/goods';
import { redDotType } from '@script/names/enums/redDots';
import { Tunable } from '@script/names/enums/tunables';
import {
  TradeGetGodLotteryInfoOkPro,
  TradeGetGodLotteryInfoPro,
  TradeGodLotteryItemsOkPro,
  TradeGodLotteryItemsPro,
  TradeReceiveGodLotteryTaskOkPro,
  TradeReceiveGodLotteryTaskPro,
} from '@script/proto/trade';
import { atEndOf, festival, isRunning } from './activities';
import { type Goods, type Player, draw, on, part, pick, refuse, reply, sum, today } from './frame';
import { rumours } from './luck';
import { redDot } from './reddots';
import { pieces } from './shops';

/**
 * The goal of draws and the price in jade come as text from the settings, which is why they are
 * converted with a plus sign wherever they are used.
 */
const FUNCTION = 40,
  POOLS = rowsOf('GodLotteryPoolConfig'),
  { value1: goal, value2: price } = settings(Tunable.LuckyDraw),
  REWARD = gift('求仙令 10, 幸运石 10'),
  /** places of the prizes that others hear of */
  RARE = 3;

/**
 * The day's number modulo the number of pools turns them in order: with three pools, day 7 opens
 * index 1 and day 8 index 2.
 */
const poolToday = () => POOLS[today() % POOLS.length]!,
  prizesOf = ({ drop_id }: (typeof POOLS)[number]) =>
    rowsOf('DropCellConfig').filter(row => row.drop_id === drop_id);
/** percent for each of so many prizes */
export function chancesOf(count: number) {
  // The first places have fixed chances and the others share the remainder equally. If the fixed
  // ones were 1, 2 and 7, each of ten further prizes would get 90 / 10 = 9 percent.
  const rest = 100 - sum(VAULT_CHANCES);
  return Array.from({ length: count }, (_, i) => VAULT_CHANCES[i] ?? rest / (count - VAULT_CHANCES.length));
}

/**
 * Draws count for the festival, the free draw for the day. The picker given to the rumours chooses
 * among the first six places, whereas a player's own finds are told for the first three.
 */
const visits = festival('vault', ActId.LuckDrawCard, () => ({ draws: 0 })),
  free = part('vaultFree', () => ({ isUsed: false }), 'daily'),
  winners = rumours(
    'vaultNews',
    chance => pick(prizesOf(poolToday()).slice(0, 2 * RARE), chance).shop_item_id,
  );

on(TradeGetGodLotteryInfoPro, player =>
  reply(TradeGetGodLotteryInfoOkPro, {
    godLotteryPoolId: poolToday().id,
    freeLottery: free(player).isUsed,
    lotteryNum: visits(player).draws,
    message: winners.list(),
  }),
);
on(TradeGodLotteryItemsPro, (player, { lotteryId, num, diamond }) => {
  // The free draw takes one off the bill: ten draws cost nine and a single one nothing, until it
  // is used.
  const pool = poolToday(),
    prizes = prizesOf(pool),
    paid = free(player).isUsed ? num : num - 1;
  // A player may still have yesterday's vault before him; he is stopped before he pays for a pool
  // that has closed.
  if (lotteryId !== pool.id) refuse('秘库已经轮换，请重新进入');
  if (num !== 1 && num !== 10) refuse('开启次数有误');
  if (paid && diamond) player.pay(CCYID.JADE, +price, paid);
  else if (paid) player.pay(pool.cost_id, pool.cost_num, paid);
  // Marked after the payment, so that a refusal there leaves the free draw and the count as they
  // were.
  free(player).isUsed = true;
  visits(player).draws += num;
  const found = Array.from({ length: num }, () => {
    // The place drawn is an index into the prizes, so the order of the rows decides both the
    // chance and what counts as rare.
    const place = draw(chancesOf(prizes.length)),
      { shop_item_id: id, shop_item_num: count } = prizes[place]!;
    if (place < RARE) winners.tell(player.name, id);
    player.grant(id, count);
    return { id, count };
  });
  player.grant(CCYID.LuckStone, 1, num);
  return reply(TradeGodLotteryItemsOkPro, {
    itemId: found.map(({ id }) => id),
    itemNum: found.map(({ count }) => `${count}`),
  });
});
/**
 * Takes the price of one chest off the count and returns its goods without granting them; that is
 * left to the caller.
 */
function openChest(player: Player): Goods {
  if (visits(player).draws < +goal) refuse('开启秘宝的次数不足，无法领取。');
  visits(player).draws -= +goal;
  return [REWARD.ids, REWARD.nums];
}
on(TradeReceiveGodLotteryTaskPro, player =>
  reply(TradeReceiveGodLotteryTaskOkPro, player.grant(...openChest(player))),
);
atEndOf(ActId.LuckDrawCard, player => {
  // Counted before any chest is opened, as opening lowers the draws. With 25 draws and a goal of
  // 10 that makes two chests.
  const chests = Math.floor(visits(player).draws / +goal);
  return Array.from({ length: chests }, () => openChest(player));
});

// Pools may share a key, so the set registers each one once, at the same jade price as a draw paid
// directly.
for (const key of new Set(POOLS.map(({ cost_id }) => cost_id)))
  pieces.set(key, (player, num) => player.pay(CCYID.JADE, +price, num));

// Shown from the required level on, while the festival runs, for a free draw or a chest that
// waits.
redDot(
  redDotType.AllPeopleTreasure,
  player =>
    player.level >= functionOf(FUNCTION).player_level &&
    isRunning(player, ActId.LuckDrawCard) &&
    (!free(player).isUsed || visits(player).draws >= +goal),
);
