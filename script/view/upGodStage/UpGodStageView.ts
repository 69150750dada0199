import { List, type Node, ref } from '@engine';
import { TabGroup } from '@kit';
import { entriesOf, type ShopEntry } from '../../data/shop/entries';
import { shop } from '../../data/shop/ShopModel';
import { CCYID, MarketEnum, RecruitProps } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import type { TradeGetItemListOkPro } from '../../proto/trade';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { CommonCCYPart } from '../../ui/widgets';
import { RefreshBar } from './RefreshBar';
import { UpGodStageItem } from './UpGodStageItem';

const STAR_TOKEN = 70003,
  /** the shops that a tab lists, one after the other, and its currencies */
  TABS = [
    { shops: [MarketEnum.UnionShop], coins: [CCYID.JADE, CCYID.xmgx] },
    { shops: [MarketEnum.GuideCard1, MarketEnum.GuideCard2], coins: [RecruitProps.high, STAR_TOKEN] },
  ],
  /** what the guide lets a new player buy */
  FIRST_PURCHASE = 3001;

/** Goods for what union and campaign bring in. The first tab gets new ones when the player wants. */
export class UpGodStageView extends UIView {
  private tabs = ref(TabGroup);
  private ccyPart = ref(CommonCCYPart);
  private refreshBar = ref(RefreshBar);
  private goods = ref(List);
  private lists = new Map<number, ShopEntry[]>();
  private entries: ShopEntry[] = [];
  /** the button that the guide points at, once its card has been drawn */
  buyCS: Node | null = null;

  init() {
    this.tabs.onChange = tab => {
      this.turnTo(tab);
      this.ask();
    };
    this.goods.onCell = (card, index) => this.onListRender(card, this.entries[index]!);
    // it keeps its place until the server has told the times
    this.refreshBar.node.opacity = 0;
  }
  onOpen(_below: UIID, args?: { type?: number }) {
    this.tabs.value = args?.type ?? 0;
    this.turnTo(this.tabs.value);
  }
  getTab2() {
    return this.tabs.node.children[1];
  }

  private turnTo(tab: number) {
    const { coins } = TABS[tab]!;
    this.refreshBar.node.active = tab === 0;
    this.ccyPart.init(coins);
    this.lists.clear();
    this.draw();
    this.goods.scrollTo(0);
  }
  ask() {
    for (const type of TABS[this.tabs.value]!.shops) this.askFor(type, false);
  }
  private askFor(type: MarketEnum, isRefresh: boolean) {
    shop()
      .onGetItemList(type, isRefresh)
      ?.answered(list => this.take(type, list), this);
  }
  private take(type: MarketEnum, list: TradeGetItemListOkPro) {
    // the player may have turned to the other tab
    if (!TABS[this.tabs.value]!.shops.includes(type)) return;
    this.lists.set(type, entriesOf(list));
    this.draw();
    if (!this.refreshBar.node.active) return;
    this.refreshBar.node.opacity = 255;
    this.refreshBar.show(type, list, isRefresh => this.askFor(type, isRefresh));
  }
  private draw() {
    const { shops } = TABS[this.tabs.value]!;
    this.entries = shops.flatMap(type => this.lists.get(type) ?? []);
    this.goods.count = this.entries.length;
  }
  private onListRender(node: Node, entry: ShopEntry) {
    const card = node.get(UpGodStageItem)!;
    card.data = entry;
    card.onBought = () => this.onBuyItemOk();
    if (entry.shopId === FIRST_PURCHASE) this.buyCS ??= card.buyNode;
  }

  private onBuyItemOk() {
    TipsMgr.showTips('购买成功！');
    this.ask();
  }
}
