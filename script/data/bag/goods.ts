// Rewards, costs and owned amounts. Currencies and items share one space of ids.
import { ConfigHelper } from '../../config/ConfigHelper';
import type { ShopItemConfig } from '../../config/rows';
import { AppConst } from '../../names/AppConst';
import { ItemType } from '../../names/enums';
import { pictureAt } from '../../res/pictures';
import { bag } from './BagModel';
import { ccy } from './CCYModel';

type Id = number | string;

/** Some of one item, granted, needed or owned: what every reward list and item cell takes. */
export interface Reward {
  base: ShopItemConfig;
  count: number;
  /** one of the player's treasures, whose star and level the cell shows */
  treasureId?: number;
  /** bonus in percent */
  extraPercent?: number;
}

/** Ids and counts come as tables hold them, joined by "|"; the lists are parallel to them. */
export function getRewards(
  ids?: string,
  counts?: string,
  treasureIds?: number[],
  extraPercents?: number[],
): Reward[] {
  if (!ids || !counts) return [];
  const amounts = counts.split('|');
  return ids.split('|').map((id, index) => ({
    base: ConfigHelper.getShopItemConfig(Number(id))!,
    count: Number(amounts[index] ?? 0),
    treasureId: treasureIds?.[index],
    extraPercent: extraPercents?.[index],
  }));
}

/** each good once, with all that there is of it */
export function addUp(rewards: readonly Reward[]): Reward[] {
  const sums = new Map<number, Reward>();
  for (const reward of rewards) {
    // what no table knows
    if (!reward.base) continue;
    const count = reward.count + (sums.get(reward.base.id)?.count ?? 0);
    sums.set(reward.base.id, { ...reward, count });
  }
  return [...sums.values()];
}

/** Without a count, or with 0, it holds the owned amount. There is none for id 0. */
export function getReward(id?: Id, count?: Id): Reward | undefined {
  if (!Number(id)) return;
  const base = ConfigHelper.getShopItemConfig(id!)!,
    owned = () =>
      base?.type === ItemType.Currency ? ccy().getCCY(Number(id)) : bag().getPropNum(Number(id));
  return { base, count: Number(count) || owned() || 0 };
}

export function getGood(id: Id) {
  return ccy().getCCY(Number(id)) || bag().getPropNum(Number(id));
}

/** the address of a good's picture */
export const pictureOf = (id: Id) =>
  pictureAt(AppConst.iconItemPath + (ConfigHelper.getShopItemConfig(id)?.icon ?? id));

/** The owned amounts of ids that are joined by "|". */
export function getCount(ids?: string) {
  return ids ? ids.split('|').map(getGood) : [];
}

/** False also for empty texts, and for texts of different length. */
export function isItemEnough(ids?: string, amounts?: string) {
  const owned = getCount(ids),
    needed = amounts?.split('|') ?? [];
  return !!amounts && owned.length === needed.length && owned.every((count, i) => count >= Number(needed[i]));
}

/** Whether the player can pay for so many of a row of the shops. */
export function isCCYEnoughToBuy(shopId: number, count = 1) {
  const row = ConfigHelper.getShopConfig(shopId);
  return !!row && getGood(row.coin_item_id) >= row.price_num * count;
}
