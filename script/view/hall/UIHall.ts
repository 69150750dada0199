import { assets, Node, ref } from '@engine';
import { effect, play } from '@kit';
import { guides } from '../../data/guide/GuideModel';
import { chanceGiftBag } from '../../data/pay/ChanceGiftBagModel';
import { player } from '../../data/player/PlayerInfoModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { GuideBtnEnums, HallUIID, redDotParentType, RedPointCorner } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { G_Audio } from '../../res/G_Audio';
import type { Hall } from '../../screens/hall';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIHallBase } from '../../screens/UIHallBase';
import { MISSING, uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { appear } from '../../screens/whenDrawn';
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
  FROM_BAR = 2;

/** panels that the player leaves and enters with a flight over the map */
interface MapPanel extends UIHallBase {
  onOpenHome?(done: () => void): void;
}
interface March extends UIHallBase {
  onOpen(): void;
  hiden(): void;
}

/** The screen below all others: five tabs at its foot, and the panel of the chosen one. */
export class UIHall extends UIView implements Hall {
  private lyBottom = ref(HallTabs);
  private panels = ref(Node);
  private pveAnim = ref(Node);
  panelNodes = new Map<HallUIID, Node>();
  /** -1 until the first panel is there */
  hallUIID = -1 as HallUIID;
  /** the tab that was asked for last, while its panel loads */
  private wanted?: { tab: HallUIID; args?: unknown };
  private challengeInstance?: Node;

  init() {
    this.lyBottom.node.children.forEach((button, tab) => {
      const { redDot, guide } = PANELS[tab as HallUIID];
      addRedDot(button, redDot, RedPointCorner.RightUp, { x: -20, y: -20 });
      guides().rgMainBtn(guide, button);
    });
    this.lyBottom.onChange = tab => void this.buttonClickHandler(tab);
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
  onTop(closed: UIID) {
    if (this.hallUIID === HallUIID.Disciple) this.panelOf(HallUIID.Disciple)!.open(closed);
  }

  setPanelNode(tab: HallUIID, args?: unknown) {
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
    if (tab !== this.hallUIID) return void this.setPanelNode(tab, args);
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
    try {
      const asset = await assets.load(PANELS[tab].prefab);
      if (!this.panelNodes.has(tab)) this.make(tab, asset.data());
      if (this.wanted?.tab === tab) this.show();
    } catch (error) {
      console.warn('hall panel:', error);
      if (this.wanted?.tab !== tab) return;
      this.wanted = undefined;
      TipsMgr.showTips(MISSING);
      this.tick();
    }
  }
  private make(tab: HallUIID, panel: Node) {
    this.panelNodes.set(tab, panel);
    panel.get(UIHallBase)!.init();
  }
  private show() {
    const { tab, args } = this.wanted!,
      panel = this.panelNodes.get(tab)!;
    this.wanted = undefined;
    this.hideMarch();
    this.panelOf(this.hallUIID)?.close();
    this.panels.add(panel);
    appear(panel, () => this.clear());
    this.hallUIID = tab;
    this.panelOf(tab)!.open(args);
    this.tick();
  }
  /** the panels before the present one were seen until it had its pictures */
  private clear() {
    for (const [tab, panel] of this.panelNodes) if (tab !== this.hallUIID) panel.remove();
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

  private async buttonClickHandler(tab: HallUIID) {
    const { hallUIID: from } = this;
    this.hideMarch();
    if (tab === HallUIID.GoldUnion && from !== tab) play(this.pveAnim, { ...effect('siege'), loop: false });
    if (tab === HallUIID.GoldUnion && from === HallUIID.Group) return this.flyOut();
    if (tab === HallUIID.Group && from === HallUIID.GoldUnion) return this.flyHome();
    this.setPanelNode(tab, { [HallUIID.Group]: 0, [HallUIID.GoldUnion]: FROM_BAR }[tab as number]);
  }
  /** From the city to the campaign the view dives into the land, if there is a campaign to see. */
  private async flyOut() {
    const { GoldUnion } = HallUIID,
      go = () => this.setPanelNode(GoldUnion, FROM_BAR),
      asset = !refusalOfTab(GoldUnion) && (await assets.load(PANELS[GoldUnion].prefab).catch(() => null));
    if (!asset) return go();
    if (!this.panelNodes.has(GoldUnion)) this.make(GoldUnion, asset.data());
    this.drawBehind(GoldUnion);
    this.home!.onOpenGoldUnion(() => {
      this.home!.node.remove();
      go();
    });
  }
  /** while the view dives into one panel, the other one gets its pictures */
  private drawBehind(tab: HallUIID) {
    const panel = this.panelNodes.get(tab);
    if (panel) this.panels.insert(panel, 0);
  }
  private flyHome() {
    this.drawBehind(HallUIID.Group);
    const arrive = () => {
        campaign.node.remove();
        this.setPanelNode(HallUIID.Group, 0);
        this.home!.onGoHome();
        chanceGiftBag().checkNewTimerGift();
      },
      campaign = this.panelOf(HallUIID.GoldUnion) as MapPanel;
    if (campaign.onOpenHome) campaign.onOpenHome(arrive);
    else arrive();
  }

  private async openMarch() {
    if (this.hallUIID !== HallUIID.GoldUnion) return;
    if (!this.challengeInstance) {
      const asset = await assets.load(MARCH);
      this.challengeInstance ??= asset.data();
    }
    // in front of its map, whichever panel has come last
    this.panels.add(this.challengeInstance);
    this.challengeInstance.active = true;
    appear(this.challengeInstance);
    this.march!.onOpen();
  }
  private hideMarch() {
    if (this.challengeInstance?.active) this.march!.hiden();
  }
  private get march() {
    return this.challengeInstance?.get(UIHallBase) as March | undefined;
  }
}
