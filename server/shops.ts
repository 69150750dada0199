// The shops: what each of them offers a player, and how often he may still buy it.
import { rowsById, rowsOf } from '@content/tables';
import type { ShopConfig } from '@script/config/rows';
import { CCYID, MarketEnum, ResetType, GoodId } from '@script/names/enums/goods';
import {
  TradeBuyItemOkPro,
  TradeBuyItemPro,
  TradeBuySingleItemOkPro,
  TradeBuySingleItemPro,
  TradeGetItemListOkPro,
  TradeGetItemListPro,
} from '@script/proto/trade';
import { type Player, deeds, midnight, now, on, part, profile, random, refuse, reply, today } from './frame';

const KINDS = rowsById('ShopTypeConfig'),
  // packs for levels are sold to those who have reached them, and nowhere else
  GOODS = rowsOf('ShopConfig').filter(({ type }) => type !== MarketEnum.WeekGift),
  VIP_LEVELS = rowsOf('VipLevelConfig');
/** seconds after which the shops renew that tell their time themselves */
const PERIOD = 8 * 3600,
  /** times in which new goods cost nothing */
  FREE_REFRESHES = 2,
  /** shops that show only some of their goods at a time */
  ROOM: Partial<Record<MarketEnum, number>> = { [MarketEnum.UnionShop]: 9, [MarketEnum.HorseBazaar]: 6 };

interface Shelf {
  /** when these goods came */
  since: number;
  /** rows that are shown; none means all of them */
  shown: number[];
  /** purchases of each row */
  bought: Record<number, number>;
  /** new goods that the player has asked for */
  refreshes: number;
}
const shelves = part('shops', (): Record<number, Shelf> => ({}));

/** A shop's last renewal and its next one; 0 for one that never renews. */
function renewalsOf(type: number): [last: number, next: number] {
  const { reset_type } = KINDS.get(type) ?? refuse('没有这家商铺');
  if (reset_type === ResetType.ZERO) return [midnight(today()), midnight(today() + 1)];
  const last = now() - (now() % PERIOD);
  return reset_type === ResetType.PERIOD ? [last, last + PERIOD] : [0, 0];
}
function shelfOf(player: Player, type: number) {
  const [since] = renewalsOf(type),
    shelf = shelves(player)[type];
  if (shelf?.since === since) return shelf;
  return (shelves(player)[type] = { since, shown: drawn(type), bought: {}, refreshes: 0 });
}
const drawn = (type: number) =>
  GOODS.filter(row => row.type === type)
    .map(({ id }) => ({ id, chance: random() }))
    .sort((one, other) => one.chance - other.chance)
    .slice(0, ROOM[type as MarketEnum] ?? 0)
    .map(({ id }) => id);
/** Shops whose pages open one after the other: how many of them are open. */
export const openPages: Partial<Record<MarketEnum, (player: Player) => number>> = {};
function offersOf(player: Player, type: number) {
  const { shown } = shelfOf(player, type),
    pages = openPages[type as MarketEnum]?.(player) ?? Infinity;
  return GOODS.filter(
    row => row.type === type && row.sub_type <= pages && (!shown.length || shown.includes(row.id)),
  );
}
/** how often he may still buy a row; -1 for as often as he likes */
export const restOf = (player: Player, { id, type, daily_count }: ShopConfig) =>
  daily_count < 0 ? -1 : Math.max(0, daily_count - (shelfOf(player, type).bought[id] ?? 0));

/** A shop that doesn't sell to everybody refuses here whoever is no customer. */
export const customers: Partial<Record<MarketEnum, (player: Player) => void>> = {};
/** What the conditions of a shop's goods speak of. A feature adds what it knows of its own shop. */
export const measures: Partial<Record<MarketEnum, (player: Player) => number>> = {
  [MarketEnum.VIP]: player => profile(player).vip,
  [MarketEnum.WeiguozhiShop]: player => player.figure('stars'),
  [MarketEnum.passBeheadingShop]: player => player.figure('floor'),
  [MarketEnum.Dart]: player => deeds(player).escort ?? 0,
};
/** the number in words such as 登上10层可购买 and 官爵达到第三阶可购买 */
const neededFor = (condition: string) =>
  Number(/\d+/.exec(condition)) || '一二三四五六七八九'.indexOf(/第(.)阶/.exec(condition)?.[1] ?? '?') + 1;
const isOpen = (player: Player, { type, condition_des }: ShopConfig) =>
  !condition_des || (measures[type as MarketEnum]?.(player) ?? 0) >= neededFor(condition_des);

/** the refreshes for which a shop takes its price; only the mount market counts them */
const paidRefreshesOf = (player: Player) => VIP_LEVELS[profile(player).vip]!.item_refresh_shop5;
function refresh(player: Player, type: number) {
  customers[type as MarketEnum]?.(player);
  const shelf = shelfOf(player, type),
    { reset_cost_item, reset_cost_num } = KINDS.get(type)!,
    paid = shelf.refreshes - FREE_REFRESHES;
  if (type === MarketEnum.HorseBazaar && paid >= paidRefreshesOf(player)) refuse('刷新次数不足！');
  if (paid >= 0) player.pay(reset_cost_item, reset_cost_num);
  Object.assign(shelf, { shown: drawn(type), bought: {}, refreshes: shelf.refreshes + 1 });
}

on(TradeGetItemListPro, (player, { shopType, isRefresh }) => {
  if (isRefresh) refresh(player, shopType);
  const rows = offersOf(player, shopType),
    { refreshes } = shelfOf(player, shopType),
    column = <Key extends keyof ShopConfig>(key: Key) => rows.map(row => row[key]);
  return reply(TradeGetItemListOkPro, {
    shopId: column('id'),
    shopSubType: column('sub_type'),
    shopItemId: column('shop_item_id'),
    shopItemNum: column('shop_item_num'),
    coinItemId: column('coin_item_id'),
    priceNum: column('price_num'),
    predictPrice: column('predict_price'),
    condition: rows.map(row => isOpen(player, row)),
    restNum: rows.map(row => restOf(player, row)),
    expireTime: rows.map(() => 0),
    productId: rows.map(() => 0),
    rechargeId: rows.map(() => 0),
    refreshTimes: Math.max(0, FREE_REFRESHES - refreshes),
    itemRefreshTimes: Math.max(0, paidRefreshesOf(player) - Math.max(0, refreshes - FREE_REFRESHES)),
    refreshSeconds: renewalsOf(shopType)[1],
  });
});

/** purchases here count as errands in the market */
const MARKETS = [MarketEnum.YuanbaoShengpu, MarketEnum.YuanbaoTehui, MarketEnum.HorseBazaar];

on(TradeBuyItemPro, (player, { shopType, shopId, itemId, itemNum, buyCount }) => {
  customers[shopType as MarketEnum]?.(player);
  const row = offersOf(player, shopType).find(({ id }) => id === shopId) ?? refuse('商品已经下架'),
    { shop_item_id, shop_item_num, coin_item_id, price_num } = row,
    left = restOf(player, row);
  if (itemId !== shop_item_id || itemNum !== shop_item_num) refuse('商品已经更换，请重新进店');
  if (!isOpen(player, row)) refuse(row.condition_des);
  if (left >= 0 && buyCount > left) refuse('购买次数不足');
  player.pay(coin_item_id, price_num, buyCount);
  const { bought } = shelfOf(player, shopType);
  bought[shopId] = (bought[shopId] ?? 0) + buyCount;
  if (MARKETS.includes(shopType)) player.did('trade', buyCount);
  return reply(TradeBuyItemOkPro, {
    ...player.grant(shop_item_id, shop_item_num, buyCount),
    shopType,
    shopId,
    restNum: restOf(player, row),
  });
});

/** What is sold by the piece, and how it is paid. A feature adds its own goods. */
export const pieces = new Map<number, (player: Player, num: number) => void>([
  [CCYID.JADE, (player, num) => player.pay(GoodId.PremiumJade, 1, num)],
]);
on(TradeBuySingleItemPro, (player, { itemId, itemNum }) => {
  const pay = pieces.get(itemId) ?? refuse('此物不单独出售');
  pay(player, itemNum);
  return reply(TradeBuySingleItemOkPro, player.grant(itemId, 1, itemNum));
});
