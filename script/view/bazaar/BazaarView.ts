/*
 * Switches between the pages of the market. The value of the tab group is used directly as a
 * BazaarTab, which selects both the prefab to show and the currencies above it. A wanted good
 * travels from onOpen through onSelTab to the page.
 */
import { ref } from '@engine';
import { TabGroup } from '@kit';
import { CCYID, redDotType, RuleExplain } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { addTabDot } from '../../ui/redPoints';
import { CommonCCYPart, PanelHost } from '../../ui/widgets';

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

/** The market: shops, the mount market, and materials for the city. */
export class BazaarView extends UIView {
  rules = RuleExplain.MarketExplain;
  private tgTab = ref(TabGroup);
  private ccyPart = ref(CommonCCYPart);
  private contentNode = ref(PanelHost);

  init() {
    this.tgTab.onChange = () => this.onSelTab();
    addTabDot(this.tgTab, BazaarTab.Buy, redDotType.MarketFree);
  }
  /** `good` is what the player comes for */
  onOpen(_below: UIID, page?: { type: BazaarTab; good?: number }) {
    // The first tab has the value 0, so a missing page and a request for that tab end up alike.
    this.tgTab.value = page?.type || BazaarTab.YuanbaoShop;
    // Called directly to hand over the wanted good, which a change of tab by the player does not
    // carry.
    this.onSelTab(page?.good);
  }

  private onSelTab(good?: number) {
    const tab: BazaarTab = this.tgTab.value;
    // The mount market puts JINGPO in the first place instead of diamonds; JADE stays second.
    this.ccyPart.init([tab === BazaarTab.PetBazaar ? CCYID.JINGPO : CCYID.DIAMONDS, CCYID.JADE]);
    void this.contentNode.show(tab, PAGES[tab], good);
  }
}
