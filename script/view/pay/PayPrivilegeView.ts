/*
 * Switches between three panels under one title, with chosen as the tab that counts. Taps on the
 * tabs and the VIP_VIEW_SKIP event both go through turnTo, which may send the player to the first
 * top-up screen instead of the Pay tab. Opening takes another way: the tab is shown first, and the
 * same check follows once the view is seen.
 */
import { Label, ref } from '@engine';
import { TabGroup } from '@kit';
import { vipPay } from '../../data/pay/VipPayModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { redDotType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { isFirstTopUp } from '../../screens/cost';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { addTabDot } from '../../ui/redPoints';
import { PanelHost } from '../../ui/widgets';

export enum PayTab {
  Pay,
  Privilege,
  VipWelfare,
}
/**
 * TITLES and PANELS are read by the number of the tab, so their order must follow PayTab.
 */
const TITLES = ['充值', '尊享特权', '尊享特权'],
  PANELS = ['prefab/vipPay/VipPayView', 'prefab/vip/vipViewUI', 'prefab/vip/VipWelfare'],
  DOTS = { [PayTab.Privilege]: redDotType.VipGiftBag, [PayTab.VipWelfare]: redDotType.VipWelfare };

/** Where jade is bought, and what the levels of VIP bring. It is opened on a tab: { type: PayTab.Pay }. */
export class PayPrivilegeView extends UIView {
  private screenTitle = ref(Label);
  private tabs = ref(TabGroup);
  private panels = ref(PanelHost);
  private chosen = PayTab.Pay;

  init() {
    this.tabs.onChange = tab => this.turnTo(tab);
    // Object.entries gives the keys as strings, hence the plus.
    for (const [tab, dot] of Object.entries(DOTS)) addTabDot(this.tabs, +tab, dot);
  }
  onOpen(below: UIID | 0, args?: { type?: PayTab }) {
    EventMgr.addEventListener(GameEvent.VIP_VIEW_SKIP, (_, tab) => this.turnTo(tab), this);
    // Pay is 0, so || would drop a request for it and keep the former tab.
    this.show(args?.type ?? this.chosen);
    this.whenSeen(() => this.leadsToFirst(this.chosen));
  }
  ask() {
    vipPay().GetVipList();
  }

  private turnTo(tab: PayTab) {
    // The tap has moved the mark already; this puts it back on the panel that still shows.
    if (this.leadsToFirst(tab)) this.tabs.value = this.chosen;
    else this.show(tab);
  }
  private leadsToFirst(tab: PayTab) {
    if (tab !== PayTab.Pay || !isFirstTopUp()) return false;
    uiManager.open(UIID.UIfirstTopUp);
    return true;
  }
  private show(tab: PayTab) {
    this.chosen = this.tabs.value = tab;
    this.screenTitle.text = TITLES[tab]!;
    void this.panels.show(tab, PANELS[tab]!);
  }
}
