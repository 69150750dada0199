/*
 * Shows the lucky stone shop by pages. `ask` fetches the whole list once, `entries` keeps it, and
 * changing the tab only filters it again. A purchase or the end of the countdown asks for a new
 * list, whose answer draws the goods and the stones owned.
 */
import { clock, Countdown, List, ref } from '@engine';
import { TabGroup } from '@kit';
import { bag } from '../../data/bag/BagModel';
import { byStock, entriesOf, type ShopEntry } from '../../data/shop/entries';
import { shop } from '../../data/shop/ShopModel';
import { CCYID, MarketEnum } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import type { TradeGetItemListOkPro } from '../../proto/trade';
import { UIView } from '../../screens/UIView';
import { PriceTag } from '../../ui/widgets';
import { LuckDrawShopListItem } from './LuckDrawShopListItem';

/** Disciples, mounts and gifts for beauties, in exchange for lucky stones. */
export class LuckDrawShop extends UIView {
  private tabs = ref(TabGroup);
  private owned = ref(PriceTag);
  private renewal = ref(Countdown);
  private goods = ref(List);
  private entries?: ShopEntry[];

  init() {
    this.tabs.onChange = () => this.draw();
    this.renewal.onEnd = () => this.ask();
  }
  onOpen(_below: UIID) {
    this.tabs.value = 0;
    this.showOwned();
  }
  ask() {
    shop().onGetItemList(MarketEnum.LuckDraw, false)?.answered(this.onGetItemListOk, this);
  }

  private onGetItemListOk(list: TradeGetItemListOkPro) {
    // Sorted once for all pages, since the filter in `draw` keeps the order.
    this.entries = entriesOf(list).sort(byStock);
    this.renewal.until = list.refreshSeconds * 1000;
    // `refreshSeconds` is a point in time, not a duration. If it has passed, the countdown is
    // hidden.
    this.renewal.node.active = this.renewal.until > clock.now();
    this.draw();
  }
  showOwned() {
    this.owned.value = { id: CCYID.LuckStone, num: bag().getPropNum(CCYID.LuckStone) };
  }
  private draw() {
    // Tabs count from 0 and pages from 1, so tab 0 shows page 1. Before the first answer there is
    // nothing to draw.
    const shown = this.entries?.filter(({ page }) => page === this.tabs.value + 1);
    if (!shown) return;
    this.showOwned();
    this.goods.idOf = index => shown[index]!.shopId;
    this.goods.onCell = (cell, index) => {
      const card = cell.get(LuckDrawShopListItem)!;
      card.data = shown[index]!;
      card.onBought = () => this.ask();
    };
    this.goods.count = shown.length;
  }
}
