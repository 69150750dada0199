/*
 * Switches between the three panels of the stable and keeps the currencies on top in step with
 * them. Opening, changing the tab and a mount update all end in `initialize`, which reads the
 * current tab and refreshes its panel alone; the others are filled when they are chosen.
 */
import { ref, refs } from '@engine';
import { TabGroup } from '@kit';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { CCYID, redDotType, RuleExplain } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { addTabDot } from '../../ui/redPoints';
import { CommonCCYPart } from '../../ui/widgets';
import { MountPanel } from './MountPanel';

/**
 * The values are also the places in `panels`, so the panels must stand on the screen in this
 * order.
 */
export enum MountTab {
  Mount,
  Bazaar,
  Breed,
}

/** The stable: the player's mounts, the mount market, and the breeding of better ones. */
export class MountView extends UIView {
  rules = RuleExplain.MountExplain;
  private tgTab = ref(TabGroup);
  private panels = refs(MountPanel);
  private ccyPart = ref(CommonCCYPart);

  init() {
    this.tgTab.onChange = () => this.initialize();
    addTabDot(this.tgTab, MountTab.Breed, redDotType.MountBreeding);
  }
  onOpen(below: UIID | 0, args?: { type: MountTab }) {
    EventMgr.addEventListener(GameEvent.PET_UPDATE, this.initialize, this);
    this.tgTab.value = args?.type ?? MountTab.Mount;
    // Called outright, so that filling the panel does not depend on whether setting the tab
    // counted as a change.
    this.initialize();
  }
  private initialize() {
    const tab: MountTab = this.tgTab.value;
    // The second currency is the one that differs: jade in the market, diamonds in the other two
    // tabs.
    this.ccyPart.init([CCYID.JINGPO, tab === MountTab.Bazaar ? CCYID.JADE : CCYID.DIAMONDS]);
    this.panels[tab]!.setInfo();
  }
}
