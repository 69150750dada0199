import { Label, List, ref } from '@engine';
import { TabGroup } from '@kit';
import { tower } from '../../data/passBeheading/PassBeheadingModel';
import { entriesOf, type ShopEntry } from '../../data/shop/entries';
import { shop } from '../../data/shop/ShopModel';
import { MarketEnum } from '../../names/enums';
import { TipsMgr } from '../../screens/TipsMgr';
import type { UIID } from '../../names/UIID';
import { eachDay, messageOf } from '../../network/talk';
import { PvpGetPvpDefendPlaceListOkPro } from '../../proto/pvp';
import type { TradeGetItemListOkPro } from '../../proto/trade';
import { UIView } from '../../screens/UIView';
import { ShopCard } from './ShopCard';

interface Opening {
  /** stars won in all chapters */
  starNum?: number;
}
/** How far the player has come, where that is what opens a shop's goods. */
const PROGRESS: Partial<Record<MarketEnum, (opening: Opening) => string>> = {
  [MarketEnum.WeiguozhiShop]: ({ starNum = 0 }) => `累计星数：${starNum}`,
  [MarketEnum.passBeheadingShop]: () => `当前最高层数${tower().getMaxLayers()}层`,
  [MarketEnum.Dart]: () => `累计护送数：${messageOf(PvpGetPvpDefendPlaceListOkPro).allDefendNum}`,
};
/** what can be bought, what is still closed, what is sold out */
const rankOf = ({ left, isOpen }: ShopEntry) => (!isOpen ? 1 : left ? 0 : 2);

/** The shop of one way to play, which takes what is won there. */
export class ModeShop extends UIView {
  shopType = MarketEnum.UnionShop;
  private progress = ref(Label, true);
  private tabs = ref(TabGroup, true);
  private goods = ref(List);
  private entries: ShopEntry[] = [];

  onOpen(_below: UIID, opening: Opening = {}) {
    if (this.progress) this.progress.text = PROGRESS[this.shopType]!(opening);
    if (this.tabs) this.tabs.onChange = () => this.draw();
    eachDay(this.ask, this);
    this.ask();
  }
  private ask() {
    shop().onGetItemList(this.shopType, false)?.answered(this.onGetItemListOk, this);
  }
  private onGetItemListOk(list: TradeGetItemListOkPro) {
    this.entries = entriesOf(list);
    if (this.progress) this.entries.sort((one, other) => rankOf(one) - rankOf(other));
    this.draw();
  }
  private draw() {
    const { tabs, entries } = this,
      shown = tabs ? entries.filter(({ page }) => page === tabs.value + 1) : entries;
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
