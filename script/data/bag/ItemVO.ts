import { ConfigHelper } from '../../config/ConfigHelper';
import type { ShopItemConfig } from '../../config/rows';

/** One owned item of the bag, or an item that is only shown somewhere. */
export class ItemVO {
  /** names the item in the bag; 0 for one that is only shown */
  playerItemId = 0;
  /** the amount that is shown or used */
  count = 0;
  /** the owned amount, as the server last sent it */
  itemNnm = 0;
  /** above 0 the cell shows "count/needcount" */
  needcount = 0;
  extraJson = '';
  readonly base: ShopItemConfig;

  constructor(readonly id: number) {
    this.base = ConfigHelper.getShopItemConfig(id)!;
  }
}
