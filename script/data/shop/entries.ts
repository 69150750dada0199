import { ConfigHelper } from '../../config/ConfigHelper';
import type { ShopConfig } from '../../config/rows';
import type { TradeGetItemListOkPro } from '../../proto/trade';
import { getRewards, type Reward } from '../bag/goods';

/** One thing that a shop sells. */
export interface ShopEntry {
  shopId: number;
  row: ShopConfig;
  /** page of the shop, from 1 */
  page: number;
  rewards: Reward[];
  /** the good that is paid with */
  coin: number;
  price: number;
  /** before the discount */
  fullPrice: number;
  /** purchases left; -1 without limit */
  left: number;
  /** false until its condition is met */
  isOpen: boolean;
}

/** what can be bought, what is still closed, what is sold out */
const rankOf = ({ left, isOpen }: ShopEntry) => (!isOpen ? 1 : left ? 0 : 2);
/** sorts by that alone: the rest keeps its order while the player buys */
export const byStock = (one: ShopEntry, other: ShopEntry) => rankOf(one) - rankOf(other);

/** What a shop lists, in its order. Goods that this game does not know are left out. */
export function entriesOf(list: TradeGetItemListOkPro): ShopEntry[] {
  return list.shopId.flatMap((shopId, index) => {
    const row = ConfigHelper.getShopConfig(shopId),
      rewards = getRewards(list.shopItemId[index], list.shopItemNum[index]);
    if (!row || !rewards.length || rewards.some(({ base }) => !base)) {
      console.error(`下标${index}不存在`);
      return [];
    }
    return {
      shopId,
      row,
      rewards,
      page: list.shopSubType[index]!,
      coin: list.coinItemId[index]!,
      price: list.priceNum[index]!,
      fullPrice: list.predictPrice[index]!,
      left: row.daily_count < 0 ? -1 : list.restNum[index]!,
      isOpen: list.condition[index]!,
    };
  });
}
