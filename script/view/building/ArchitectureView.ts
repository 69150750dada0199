import { Button, Component, ref, tween } from '@engine';
import { buildings } from '../../data/building/BuildingModel';
import { needsOfficial } from '../../data/building/offices';
import { ArchitectureID, redDotType, RedPointCorner } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { getNodePosInTargetNode } from '../../res/nodes';
import { canvas } from '../../screens/canvas';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { addRedDot, addRedPoint } from '../../ui/redPoints';
import { EarningsView } from './EarningsView';

/** where the first actions stand, beside the building's upper right */
const PLACES = [
    { x: 75, y: -60 },
    { x: 23, y: 28 },
    { x: -70, y: 65 },
  ],
  SECONDS = 0.2,
  MOST = 1.6,
  /** how far they reach to one side */
  REACH = 230,
  /** how high above the building's middle they unfold, and what the home screen's icons take from the top */
  HEIGHT = 40,
  ICONS = 400,
  CORNER = { x: -14, y: -10 };

/** What can be done with a building that is there: its actions unfold beside it. */
export class ArchitectureView extends Component {
  private upgradeBtn = ref(Button);
  private appointBtn = ref(Button);
  private recruitBtn = ref(Button);
  private manageBtn = ref(Button);
  private tradeBtn = ref(Button);
  private trainingBtn = ref(Button);
  private _architectureId = 0;

  onInit() {
    this.node.active = false;
    this.node.scale = 0;
  }
  onLoad() {
    this.upgradeBtn.onTap = () => this.onUpgrade();
    this.appointBtn.onTap = () =>
      this.leaveFor(UIID.UIGeneralsAppointView, { architectureId: this._architectureId });
    this.recruitBtn.onTap = () => this.leaveFor(UIID.UIRecruitLaborView, { type: this._architectureId });
    this.manageBtn.onTap = () => this.leaveFor(UIID.UIBasilika);
    this.tradeBtn.onTap = () => this.leaveFor(UIID.UIbazaarView);
    this.trainingBtn.onTap = () =>
      this.leaveFor(UIID.UIMartialArtsView, { architectureId: this._architectureId });
  }
  get IsOpen() {
    return this.node.scale > 0;
  }

  onOpen(id: number) {
    this._architectureId = id;
    this.node.active = true;
    this.initialize();
    this.grow(1);
  }
  onClose() {
    if (this.IsOpen) this.grow(0);
  }
  immediatelyClose() {
    this.node.stop();
    this.node.scale = 0;
    this.node.active = false;
    this.giveRoom(0);
  }
  /** the neighbours stand behind it, and what the building earns does not run through it */
  private giveRoom(isOpen: 0 | 1) {
    const building = this.node.parent!;
    building.z = isOpen;
    building.below(EarningsView)!.node.active = !isOpen;
  }
  private grow(to: 0 | 1) {
    this.giveRoom(to);
    this.node.stop();
    tween(this.node)
      .to(SECONDS, { scale: to && this.fullSize }, to ? 'backOut' : 'quadIn')
      .call(() => (this.node.active = to > 0))
      .start();
  }
  /** large enough for fingers, however far away the land is */
  private get fullSize() {
    const { parent } = this.node,
      [left] = parent!.toScene(0, 0),
      [right] = parent!.toScene(1, 0);
    return Math.min(MOST, Math.max(1, 1 / (right - left)));
  }

  private initialize() {
    const { shengji, weiren, worker, jinru, maoyi } = this.record!.buidingConfig,
      actions: [Button, number][] = [
        [this.upgradeBtn, shengji],
        [this.appointBtn, weiren],
        [this.recruitBtn, worker],
        [this.manageBtn, jinru],
        [this.tradeBtn, maoyi],
      ];
    for (const [{ node }, isOffered] of actions) node.active = isOffered > 0;
    const { side } = this,
      shown = actions.filter(([, isOffered]) => isOffered > 0);
    this.node.x = side * Math.abs(this.node.x);
    this.node.y = this.heightFor(Math.min(shown.length, PLACES.length));
    shown.slice(0, PLACES.length).forEach(([{ node }], index) => {
      const { x, y } = PLACES[index]!;
      Object.assign(node, { x: side * x, y });
    });
    this.redRotRefresh();
  }
  /** -1 near the right edge, where the actions unfold to the left */
  private get side() {
    const { x } = getNodePosInTargetNode(this.node.parent!, canvas);
    return x > canvas.w / 2 - REACH ? -1 : 1;
  }
  /** lower than usual where the topmost action would lie beneath the icons */
  private heightFor(actions: number) {
    const { y } = getNodePosInTargetNode(this.node.parent!, canvas),
      top = (PLACES[actions - 1]?.y ?? 0) + HEIGHT;
    return Math.min(HEIGHT, (canvas.h / 2 - ICONS - top - y) * this.fullSize);
  }
  private get record() {
    return buildings().getBuildingVo(this._architectureId)?.DasicsData;
  }
  private redRotRefresh() {
    const id = this._architectureId;
    addRedPoint(this.upgradeBtn.node, buildings().isUpLevel(id), RedPointCorner.RightUp, CORNER);
    addRedPoint(this.appointBtn.node, needsOfficial(id), RedPointCorner.RightUp, CORNER);
    if (id === ArchitectureID.Basilika)
      addRedDot(this.manageBtn.node, redDotType.JunWangDian, RedPointCorner.RightUp, { x: -12.5, y: -12.5 });
  }

  private onUpgrade() {
    const { buildingLevel, buidingConfig } = this.record!;
    if (buildingLevel >= buidingConfig.max_level) return TipsMgr.showTips('建筑已经满级了!');
    this.leaveFor(UIID.UIArchitectureUpView, { type: this._architectureId });
  }
  private leaveFor(screen: UIID, args?: object) {
    uiManager.open(screen, args);
    this.onClose();
  }
}
