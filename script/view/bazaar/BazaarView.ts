import { assets, type Component, Node, ref } from '@engine';
import { TabGroup } from '@kit';
import { CCYID, redDotType, RedPointCorner, RuleExplain } from '../../misc/enums';
import type { UIID } from '../../misc/UIID';
import { UIView } from '../../ui/UIView';
import { CommonCCYPart } from '../../ui/widgets';
import { addRedDot } from '../../utils/redPoints';

export enum BazaarTab {
  YuanbaoShop,
  PetBazaar,
  TehuiShop,
  Exchange,
  Buy,
}
const PAGES: Record<BazaarTab, string> = {
  [BazaarTab.YuanbaoShop]: 'prefab/bazaar/YuanbaoShop',
  [BazaarTab.PetBazaar]: 'prefab/pet/PetBazaarView',
  [BazaarTab.TehuiShop]: 'prefab/bazaar/TehuiShop',
  [BazaarTab.Exchange]: 'prefab/bazaar/ExchangeView',
  [BazaarTab.Buy]: 'prefab/bazaar/BuyView',
};
/** what the root of a page carries: it asks for its content each time its tab is chosen */
interface Page extends Component {
  setInfo(): void;
}

/** The market: shops, the mount market, and materials for the city. A page is made when its tab is first chosen. */
export class BazaarView extends UIView {
  rules = RuleExplain.MarketExplain;
  private tgTab = ref(TabGroup);
  private ccyPart = ref(CommonCCYPart);
  private contentNode = ref(Node);
  private closed = ref(Node);
  private pages = new Map<BazaarTab, Node>();
  private loading = new Set<BazaarTab>();

  init() {
    this.tgTab.onChange = () => this.onSelTab();
    const supplies = this.tgTab.node.children[BazaarTab.Buy];
    addRedDot(supplies, redDotType.MarketFree, RedPointCorner.RightUp);
  }
  onOpen(_below: UIID, page?: { type: BazaarTab }) {
    this.tgTab.value = page?.type || BazaarTab.YuanbaoShop;
    this.onSelTab();
  }

  private onSelTab() {
    const tab: BazaarTab = this.tgTab.value;
    this.ccyPart.init([tab === BazaarTab.PetBazaar ? CCYID.JINGPO : CCYID.DIAMONDS, CCYID.JADE]);
    if (!this.pages.has(tab)) void this.load(tab);
    this.show();
  }
  private show() {
    for (const [tab, page] of this.pages) page.active = tab === this.tgTab.value;
    const page = this.pages.get(this.tgTab.value);
    (page?.components.find(part => 'setInfo' in part) as Page | undefined)?.setInfo();
    this.closed.active = !page && !this.loading.has(this.tgTab.value);
  }
  private async load(tab: BazaarTab) {
    if (this.loading.has(tab)) return;
    this.loading.add(tab);
    const make = await assets.load(PAGES[tab]).catch(console.warn);
    this.loading.delete(tab);
    if (!this.valid) return;
    if (make) {
      const page = make();
      page.active = false;
      this.contentNode.add(page);
      this.pages.set(tab, page);
    }
    if (tab === this.tgTab.value) this.show();
  }
}
