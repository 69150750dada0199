import { appear, assets, endRehearsal, Node, owe, ref, rehearse, soon } from '@engine';
import { effect, play } from '@kit';
import { guides } from '../../data/guide/GuideModel';
import { chanceGiftBag } from '../../data/pay/ChanceGiftBagModel';
import { player } from '../../data/player/PlayerInfoModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { GuideBtnEnums, HallUIID, redDotParentType, RedPointCorner } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { Request } from '../../network/Request';
import { G_Audio } from '../../res/G_Audio';
import { lighten } from '../../screens/dusk';
import type { Hall } from '../../screens/hall';
import { extend } from '../../screens/notch';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIHallBase } from '../../screens/UIHallBase';
import { MISSING, uiManager } from '../../screens/UIManager';
import { swallow, UIView } from '../../screens/UIView';
import { addRedDot } from '../../ui/redPoints';
import type { UIHome } from '../home/UIHome';
import { HallTabs } from './HallTabs';
import { refusalOfTab } from './tabRule';

const { Group, Disciple, GoldUnion, Home, Bag } = redDotParentType,
  { schoolBtn, pupilBtn, MirvaleBtn, mianBtn, bagBtn } = GuideBtnEnums;
/** by tab; `guide` is what the guide calls its button */
const PANELS: Record<HallUIID, { prefab: string; redDot: redDotParentType; guide: GuideBtnEnums }> = {
  [HallUIID.Group]: { prefab: 'hall/Home', redDot: Group, guide: schoolBtn },
  [HallUIID.Disciple]: { prefab: 'hall/DiscipleUI', redDot: Disciple, guide: pupilBtn },
  [HallUIID.GoldUnion]: { prefab: 'hall/MainChallenge', redDot: GoldUnion, guide: MirvaleBtn },
  [HallUIID.Copy]: { prefab: 'hall/PVECopyUI', redDot: Home, guide: mianBtn },
  [HallUIID.Bag]: { prefab: 'hall/BagUI', redDot: Bag, guide: bagBtn },
};
/** the campaign's march, which lies over its map */
const MARCH = 'hall/ChallengeInstance',
  /** what a panel is told when its tab is tapped, where that differs from other ways to it */
  FROM_BAR = 2,
  /** seconds in which it grows light after a flight */
  DAWN = 0.25;

/** panels that the player leaves and enters with a flight over the map */
interface MapPanel extends UIHallBase {
  onOpenHome?(done: () => void): void;
}
interface March extends UIHallBase {
  onOpen(): void;
  hiden(): void;
}

interface Wish {
  tab: HallUIID;
  args?: unknown;
}

/** The screen below all others: five tabs at its foot, and the panel of the chosen one. */
export class UIHall extends UIView implements Hall {
  private lyBottom = ref(HallTabs);
  private panels = ref(Node);
  private pveAnim = ref(Node);
  private modelbg = ref(Node);
  panelNodes = new Map<HallUIID, Node>();
  /** -1 until the first panel is there */
  hallUIID = -1 as HallUIID;
  /** the tab that was asked for last, while its panel loads */
  private wanted?: Wish;
  /** where the flight between city and campaign ends: whatever is asked for meanwhile */
  private landing?: Wish;
  private challengeInstance?: Node;

  init() {
    this.lyBottom.node.children.forEach((button, tab) => {
      const { redDot, guide } = PANELS[tab as HallUIID];
      addRedDot(button, redDot, RedPointCorner.RightUp, { x: -20, y: -20 });
      guides().rgMainBtn(guide, button);
    });
    this.lyBottom.onChange = tab => this.buttonClickHandler(tab);
    this.modelbg.on('swallow', swallow);
  }
  /** The tab comes from jumps that lead to one. */
  onOpen(below: UIID | 0, tab: HallUIID = HallUIID.Group) {
    EventMgr.addEventListener(GameEvent.SHOW_HALL, () => (this.node.opacity = 255), this);
    EventMgr.addEventListener(GameEvent.OPEN_CHALLENGEINSTANCE_UI, this.openMarch, this);
    if (!player().playerInfo.playerId) {
      this.node.opacity = 0;
      uiManager.open(UIID.UICutscenes);
    }
    this.setPanelNode(tab, { [HallUIID.Group]: 0, [HallUIID.Copy]: 1 }[tab as number]);
    G_Audio.audio.playMusic('main/bgm/sect');
  }
  /** the panels that are not on show end as well, with all that they hear */
  onDestroy() {
    super.onDestroy();
    for (const panel of this.panelNodes.values()) panel.destroy();
    this.challengeInstance?.destroy();
  }
  onTop(closed: UIID) {
    if (this.hallUIID === HallUIID.Disciple) this.panelOf(HallUIID.Disciple)!.open(closed);
  }

  /** from a march to its map, and from any tab to the city */
  goBack() {
    if (this.challengeInstance?.active) this.hideMarch();
    else if (this.hallUIID === HallUIID.Group) return false;
    else this.buttonClickHandler(HallUIID.Group);
  }

  setPanelNode(tab: HallUIID, args?: unknown) {
    if (this.landing) {
      const isOpen = this.interfaceIsCanOpenThe(tab);
      if (isOpen) this.landing = { tab, args };
      return isOpen;
    }
    if (tab === this.hallUIID) {
      this.wanted = undefined;
      return this.tick();
    }
    if (!this.interfaceIsCanOpenThe(tab)) {
      this.tick();
      return false;
    }
    const isLoading = this.wanted?.tab === tab;
    this.wanted = { tab, args };
    if (this.panelNodes.has(tab)) this.show();
    else if (!isLoading) void this.loadPanel(tab);
    return true;
  }
  turnTo(tab: HallUIID, args?: unknown) {
    if (tab !== this.hallUIID || this.landing) return void this.setPanelNode(tab, args);
    this.wanted = undefined;
    this.hideMarch();
    this.panelOf(tab)!.close();
    this.panelOf(tab)!.open(args);
  }
  interfaceIsCanOpenThe(tab: HallUIID) {
    const refusal = refusalOfTab(tab);
    if (refusal) TipsMgr.showTips(refusal);
    return !refusal;
  }
  onMoveArchitecture(building: number) {
    this.home?.onMoveArchitecture(building);
  }
  onMoveScroll(x: number, y: number) {
    this.home?.onMoveScroll(x, y);
  }

  /** The panel that is shown stays until the new one is there. */
  private async loadPanel(tab: HallUIID) {
    if (await this.isBrought(tab)) this.show();
  }
  /** False if the player has turned elsewhere meanwhile, or if it doesn't come. */
  private async isBrought(tab: HallUIID) {
    try {
      const { data } = await soon(owe(this.panels, assets.load(PANELS[tab].prefab)));
      if (!this.panelNodes.has(tab)) this.make(tab, data());
      return this.wanted?.tab === tab;
    } catch (error) {
      console.warn('hall panel:', error);
      if (this.wanted?.tab !== tab) return false;
      this.wanted = undefined;
      TipsMgr.showTips(MISSING);
      this.tick();
      return false;
    }
  }
  async rehearse(tab: HallUIID, isCalm: () => boolean) {
    if (refusalOfTab(tab)) return;
    const asset = await assets.load(PANELS[tab].prefab);
    if (this.isTurning) return false;
    if (!this.panelNodes.has(tab)) this.make(tab, asset.data());
    const node = this.panelNodes.get(tab)!,
      panel = this.panelOf(tab)!;
    if (node.parent) return true;
    const end = () => {
      panel.close();
      node.remove();
    };
    return rehearse(node, this.panels, { begin: () => panel.open(), end, isCalm });
  }
  private make(tab: HallUIID, panel: Node) {
    this.panelNodes.set(tab, panel);
    extend(panel);
    panel.get(UIHallBase)!.init();
  }
  private show() {
    endRehearsal();
    const { tab, args } = this.wanted!,
      panel = this.panelNodes.get(tab)!,
      isAnswered = Request.fromNow();
    this.wanted = undefined;
    this.hideMarch();
    this.panelOf(this.hallUIID)?.close();
    this.panels.add(panel);
    this.hallUIID = tab;
    this.panelOf(tab)!.open(args);
    appear(panel, () => this.clear(), isAnswered);
    this.tick();
  }
  /** the panels before the present one were seen until it had its pictures */
  private clear() {
    for (const [tab, panel] of this.panelNodes) if (tab !== this.hallUIID) panel.remove();
  }
  get isTurning() {
    return !!(this.wanted || this.landing);
  }
  private panelOf(tab: HallUIID) {
    return this.panelNodes.get(tab)?.get(UIHallBase);
  }
  private get home() {
    return this.panelOf(HallUIID.Group) as UIHome | undefined;
  }
  /** marks the tab that is shown */
  private tick() {
    this.lyBottom.value = this.hallUIID;
  }

  private buttonClickHandler(tab: HallUIID) {
    const { hallUIID: from } = this;
    this.hideMarch();
    if (tab === HallUIID.GoldUnion && from !== tab) play(this.pveAnim, { ...effect('siege'), loop: false });
    const args = { [HallUIID.Group]: 0, [HallUIID.GoldUnion]: FROM_BAR }[tab as number];
    if (this.landing) this.setPanelNode(tab, args);
    else if (tab === HallUIID.GoldUnion && from === HallUIID.Group) void this.flyOut({ tab, args });
    else if (tab === HallUIID.Group && from === HallUIID.GoldUnion) this.flyHome({ tab, args });
    else this.setPanelNode(tab, args);
  }
  /** From the city to the campaign the view dives into the land, if there is a campaign to see. */
  private async flyOut(wish: Wish) {
    const { tab, args } = wish;
    if (refusalOfTab(tab)) return void this.setPanelNode(tab, args);
    this.wanted = wish;
    if (!(await this.isBrought(tab))) return;
    this.wanted = undefined;
    this.drawBehind(tab);
    this.landing = wish;
    this.home!.onOpenGoldUnion(() => this.land());
  }
  private flyHome(wish: Wish) {
    const campaign = this.panelOf(HallUIID.GoldUnion) as MapPanel;
    this.drawBehind(wish.tab);
    this.landing = wish;
    if (campaign.onOpenHome) campaign.onOpenHome(() => this.land());
    else this.land();
  }
  /** while the view dives into one panel, the other one gets its pictures */
  private drawBehind(tab: HallUIID) {
    endRehearsal();
    const panel = this.panelNodes.get(tab);
    if (panel) this.panels.insert(panel, 0);
  }
  /** it is dark: nobody sees how the panels change */
  private land() {
    const { tab, args } = this.landing!;
    this.landing = undefined;
    if (tab === this.hallUIID) this.clear();
    else this.panelNodes.get(this.hallUIID)!.remove();
    // the city calls the guide, who comes after what waits
    if (tab === HallUIID.Group) chanceGiftBag().checkNewTimerGift();
    this.setPanelNode(tab, args);
    if (tab === HallUIID.Group) this.home!.onGoHome();
    else lighten(DAWN);
  }

  private async openMarch() {
    const asset = await soon(assets.load(MARCH)).catch(console.warn);
    // he may have gone home meanwhile
    if (this.hallUIID !== HallUIID.GoldUnion || this.isTurning) return;
    if (!asset) return TipsMgr.showTips(MISSING);
    this.challengeInstance ??= extend(asset.data());
    // in front of its map, whichever panel has come last
    this.panels.add(this.challengeInstance);
    this.challengeInstance.active = true;
    this.march!.onOpen();
    appear(this.challengeInstance);
  }
  private hideMarch() {
    if (this.challengeInstance?.active) this.march!.hiden();
  }
  private get march() {
    return this.challengeInstance?.get(UIHallBase) as March | undefined;
  }
}
