/*
 * Runs the shops of several ways to play, told apart by `shopType`. `onOpen` asks for the player's
 * progress if the page shows it, and `ask` fetches the goods, which `draw` lists whole or by the
 * chosen tab. The list is kept in `entries`, so changing tabs needs no request, while a purchase
 * fetches it anew.
 */
import { Label, List, ref } from '@engine';
import { TabGroup } from '@kit';
import { dart } from '../../data/dart/DartModel';
import { tower } from '../../data/passBeheading/PassBeheadingModel';
import { byStock, entriesOf, type ShopEntry } from '../../data/shop/entries';
import { shop } from '../../data/shop/ShopModel';
import { starChart } from '../../data/Weiguozi/WuiguoziModel';
import { MarketEnum } from '../../names/enums';
import type { TradeGetItemListOkPro } from '../../proto/trade';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { leaveWithUnion } from '../union/door';
import { ShopCard } from './ShopCard';

/** Asks how far the player has come, where that is what opens a shop's goods. */
const PROGRESS: Partial<Record<MarketEnum, (tell: (text: string) => void, screen: UIView) => void>> = {
  [MarketEnum.WeiguozhiShop]: (tell, screen) =>
    starChart()
      .onGetTowerPoint()
      ?.answered(({ starNum }) => tell(`累计星数：${starNum}`), screen),
  // The answer itself is not read here: the highest layer comes from the model once the answer has
  // arrived.
  [MarketEnum.passBeheadingShop]: (tell, screen) =>
    tower()
      .onGetPassBeheadingInfo()
      ?.answered(() => tell(`当前最高层数${tower().getMaxLayers()}层`), screen),
  [MarketEnum.Dart]: (tell, screen) =>
    dart()
      .onGetPvpDefendPlaceList()
      ?.answered(({ allDefendNum }) => tell(`累计护送数：${allDefendNum}`), screen),
};

/** The shop of one way to play, which takes what is won there. */
export class ModeShop extends UIView {
  /**
   * Only a default; the page sets the type of its own shop.
   */
  shopType = MarketEnum.UnionShop;
  /**
   * Pages without progress or tabs leave these two empty, so every use checks them first.
   */
  private progress = ref(Label, true);
  private tabs = ref(TabGroup, true);
  private goods = ref(List);
  private entries?: ShopEntry[];

  onOpen() {
    const { progress } = this;
    if (this.shopType === MarketEnum.UnionShop) leaveWithUnion(this);
    // A page with a progress label must have a type listed in `PROGRESS`, or this call throws.
    if (progress) PROGRESS[this.shopType]!(text => (progress.text = text), this);
    if (this.tabs) this.tabs.onChange = () => this.draw();
  }
  ask() {
    shop().onGetItemList(this.shopType, false)?.answered(this.onGetItemListOk, this);
  }
  private onGetItemListOk(list: TradeGetItemListOkPro) {
    this.entries = entriesOf(list);
    // Only shops that show progress are sorted by stock; the others keep the order of `entriesOf`.
    if (this.progress) this.entries.sort(byStock);
    this.draw();
  }
  private draw() {
    // With tabs, tab 1 shows the entries of page 2; without them everything is shown. Before the
    // first answer `shown` is undefined and the list stays untouched.
    const { tabs, entries } = this,
      shown = tabs ? entries?.filter(({ page }) => page === tabs.value + 1) : entries;
    if (!shown) return;
    this.goods.idOf = index => shown[index]!.shopId;
    this.goods.onCell = (cell, index) => {
      const card = cell.get(ShopCard)!;
      card.data = shown[index]!;
      card.onBought = () => this.onBuyItemOk();
    };
    this.goods.count = shown.length;
  }
  private onBuyItemOk() {
    TipsMgr.showTips('购买成功！');
    this.ask();
  }
}
