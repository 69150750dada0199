// What a player owns of the goods that are no disciples, mounts or treasures.
import { rowsById } from '@content/tables';
import { CCYID, ItemType } from '@script/names/enums/goods';
import { refuse } from './answer';
import { type Document, part } from './document';
import { change, growing, grown } from './growing';
import type { Player } from './player';
import { now } from './time';

export interface Item {
  id: number;
  num: number;
  /** what the game wants to know of this one, as JSON */
  extra: string;
}
const goods = rowsById('ShopItemConfig');
export const goodOf = (id: number) => goods.get(id) ?? refuse('没有这种物品');

export const COINS = CCYID.DIAMONDS;
/** every currency but the coins, which grow by themselves */
export const CURRENCIES = [...goods.values()]
  .filter(({ id, type }) => type === ItemType.Currency && id !== COINS)
  .map(({ id }) => id);

export const coins = part('coins', () => growing());
export const purse = part('purse', (): Record<number, number> => ({}));
/** By the id of the entry: that of the good. Boxes that wait for their time have entries of their own. */
export const bag = part('bag', (): Record<number, Item> => ({}));
const TIMED_BOX = 5,
  WAIT = 3600,
  OWN_ENTRIES = 1000;
/** the good of an entry, even of one that is gone */
export const goodIn = (entry: number) => (goods.has(entry) ? entry : Math.floor(entry / OWN_ENTRIES));

function entriesOf(player: Document, id: number): [entry: string | number, Item][] {
  const entries = bag(player);
  if (goodOf(id).type === ItemType.Box) return Object.entries(entries).filter(([, item]) => item.id === id);
  return entries[id] ? [[id, entries[id]]] : [];
}

export function owned(player: Document, id: number): number {
  if (id === COINS) return Math.floor(grown(coins(player)));
  if (goodOf(id).type === ItemType.Currency) return purse(player)[id] ?? 0;
  return entriesOf(player, id).reduce((sum, [, item]) => sum + item.num, 0);
}

/** amounts travel and are kept as whole numbers of 32 bits, currencies as texts */
const MOST = 2_000_000_000;
function putIntoBag(player: Document, id: number, num: number) {
  const entries = bag(player);
  if (goodOf(id).type !== ItemType.Box || goodOf(id).sub_type !== TIMED_BOX) {
    const item = (entries[id] ??= { id, num: 0, extra: '' });
    item.num = Math.min(MOST, item.num + num);
    return;
  }
  let entry = id * OWN_ENTRIES;
  while (entries[entry]) entry++;
  entries[entry] = { id, num, extra: JSON.stringify({ updateTime: now(), restSec: WAIT }) };
}
function takeFromBag(player: Document, id: number, num: number) {
  for (const [entry, item] of entriesOf(player, id)) {
    const taken = Math.min(num, item.num);
    num -= taken;
    item.num -= taken;
    if (!item.num) delete bag(player)[+entry];
  }
}

type Keeper = (player: Player, id: number, num: number) => void;
const keepers: Record<number, Keeper> = {};
/** A service that keeps goods of a kind of its own, such as disciples, takes in what the player is given. */
export const keeps = (kind: ItemType, keeper: Keeper) => void (keepers[kind] = keeper);

export function add(player: Player, id: number, num: number) {
  const { type } = goodOf(id);
  if (id === COINS) change(coins(player), num);
  else if (type === ItemType.Currency) purse(player)[id] = owned(player, id) + num;
  else if ([ItemType.Disciple, ItemType.Pet, ItemType.Treasure].includes(type)) {
    const keeper = keepers[type];
    if (!keeper) throw new Error(`nobody keeps goods of the kind ${ItemType[type]}`);
    keeper(player, id, num);
  } else putIntoBag(player, id, num);
}
export function take(player: Player, id: number, num: number) {
  const { name, type } = goodOf(id);
  if (owned(player, id) < num) refuse(`${name}不足`);
  if (type === ItemType.Currency) add(player, id, -num);
  else takeFromBag(player, id, num);
}

/** goods or amounts as tables and messages name them: 10002, '10001|10002' or [10001, 10002] */
export type Column = string | number | readonly number[];
const listOf = (column: Column) =>
  typeof column === 'object' ? column : column === '' ? [] : String(column).split('|').map(Number);
/** each good once, with its whole amount */
export function amountsOf(ids: Column, nums: Column, times: number) {
  const amounts = new Map<number, number>(),
    counts = listOf(nums);
  // the number of times often comes from a request
  if (!Number.isInteger(times) || times < 1) refuse('数量有误');
  listOf(ids).forEach((id, place) => {
    const num = (counts[place] ?? 0) * times;
    if (!(num >= 0)) throw new Error(`no amount: ${counts[place]} of ${id}`);
    if (num) amounts.set(id, (amounts.get(id) ?? 0) + Math.round(num));
  });
  return amounts;
}
/** what stands in two columns of a row */
export type Goods = readonly [ids: string | number, nums: string | number];
/** all of them as two columns, each good once */
export function together(goods: Goods[]) {
  const amounts = amountsOf(goods.map(([ids]) => ids).join('|'), goods.map(([, nums]) => nums).join('|'), 1);
  return { ids: [...amounts.keys()].join('|'), nums: [...amounts.values()].join('|') };
}
