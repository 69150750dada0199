// What is used, opened and chosen from the bag.
import { potency } from '@content/economy';
import { held } from '@content/goods';
import { rowsById } from '@content/tables';
import { ItemType } from '@script/names/enums/goods';
import { redDotType } from '@script/names/enums/redDots';
import {
  PlayerSelectItemOkPro,
  PlayerSelectItemPro,
  PlayerUpdateItemInfoPro,
  PlayerUseItemOkPro,
  PlayerUseItemPro,
} from '@script/proto/player';
import {
  type Player,
  COINS,
  bag,
  between,
  goodIn,
  goodOf,
  mirror,
  now,
  on,
  profile,
  refuse,
  reply,
  sum,
} from './frame';
import { redDot } from './reddots';

// An entry that was used up is no longer in the bag, so it goes out with count 0 and an empty
// extra, while goodIn still tells its good from the entry key.
mirror(bag, (player, entries) => {
  const items = entries.map(entry => bag(player)[entry]);
  return reply(PlayerUpdateItemInfoPro, {
    playerItemIds: entries,
    itemIds: entries.map(goodIn),
    itemNums: items.map(item => item?.num ?? 0),
    extraJsons: items.map(item => item?.extra ?? ''),
  });
});

/** some boxes open only after a while */
function isRipe(extra: string) {
  // A box with updateTime 1000 and restSec 3600 opens from 4600 on, that second included.
  const { updateTime, restSec } = JSON.parse(extra);
  return updateTime + restSec <= now();
}
redDot(redDotType.Bag, player => Object.values(bag(player)).some(({ extra }) => extra && isRipe(extra)));

/** says what has come of it */
type Use = (player: Player, num: number) => string;
/**
 * Asked by good id before the general rules in open; registering an id again replaces the earlier
 * use.
 */
const uses = new Map<number, Use>();
/** A service does with a good what only it understands. */
export const useOf = (id: number, use: Use) => void uses.set(id, use);

/** how a good may be opened, as its use_effect says: useLevel=10 */
const CONDITIONS: Record<string, (player: Player, value: number) => boolean> = {
  useLevel: (player, level) => player.level >= level,
  useVipLevel: (player, level) => profile(player).vip >= level,
};
/**
 * The order of the cases decides: the condition comes first, then a registered use, then income,
 * and only then the contents from the tables.
 */
function open(player: Player, id: number, num: number) {
  const [effect = '', value] = goodOf(id).use_effect.split('='),
    contents = held(id);
  // Only a plain false refuses. An effect without a condition gives undefined and passes on to the
  // cases below.
  if (CONDITIONS[effect]?.(player, Number(value)) === false) refuse('未达到使用条件');
  if (uses.has(id)) return { effectMsg: uses.get(id)!(player, num) };
  if (effect === 'time') {
    // With an income of 3 and a value of 100, one order brings 300 coins, and num multiplies that.
    // A result of zero refuses instead of granting nothing.
    const coins = Math.floor(player.figure('income') * Number(value));
    return player.grant(COINS, coins || refuse('赚速为零，先营建工坊再来征收'), num);
  }
  if (!contents) refuse('此物不能直接使用');
  const { ids, nums, single } = contents;
  // The amount is rounded for one pill and then multiplied by num. It has to be a single number,
  // since a list joined by | would turn into NaN.
  if (goodOf(id).type === ItemType.Drug)
    return player.grant(ids, Math.round(+nums * potency(player.level)), num);
  if (!single) return player.grant(ids, nums, num);
  // Both columns run in the same order, so one drawn place gives a good and its amount. Places may
  // repeat.
  const [goods, amounts] = [ids, nums].map(column => column.split('|').map(Number)) as [number[], number[]],
    places = Array.from({ length: num }, () => between(0, goods.length - 1));
  return player.grant(
    places.map(place => goods[place]!),
    places.map(place => amounts[place]!),
  );
}

/** one use empties an entry by 999 at most */
const MOST = 999,
  choices = rowsById('SelectShopItemConfig');

on(PlayerUseItemPro, (player, { playerItemId, itemId, useNum }) => {
  const entry = playerItemId || itemId,
    item = bag(player)[entry];
  if (useNum < 1 || useNum > MOST) refuse('数量有误');
  // Comparing the id keeps an entry from being used as another good, and also catches an entry
  // that does not exist.
  if (item?.id !== itemId || item.num < useNum) refuse(`${goodOf(itemId).name}不足`);
  if (choices.has(itemId)) refuse('请选择奖励！');
  if (item.extra && !isRipe(item.extra)) refuse('还未到开启时间');
  // The goods leave the bag before they are opened, so a refusal inside open comes after the count
  // has changed.
  item.num -= useNum;
  if (!item.num) delete bag(player)[entry];
  return reply(PlayerUseItemOkPro, { ...open(player, itemId, useNum), realUseNum: useNum });
});

on(PlayerSelectItemPro, (player, { itemId, selectNum }) => {
  const { select_id, select_num } = choices.get(itemId) ?? refuse('此物无需选择'),
    counts = selectNum.split('|').map(Number),
    boxes = sum(counts),
    amounts = select_num.split('|').map((amount, place) => Number(amount) * (counts[place] ?? 0));
  // Written as !(count >= 0) so that NaN from unreadable text is refused too. Without this check a
  // negative count could lower the number of boxes paid.
  if (counts.some(count => !(count >= 0) || !Number.isInteger(count))) refuse('数量有误');
  player.pay(itemId, 1, boxes);
  return reply(PlayerSelectItemOkPro, player.grant(select_id, amounts));
});
