/*
 * Draws one city of the campaign according to its state: not taken, taken, or taken with a fief
 * that can be founded or already stands. The data setter stores currentId and the index, and the
 * getters row, isTaken and fief work out the state from these and the models whenever they are
 * read. A tap on the city leads to its page or, once the fief stands, to its menu. Since the data
 * setter hides the event button, setEventBtnInfo has to be called after it.
 */
import { Button, Label, Node, ref, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getReward, pictureOf } from '../../data/bag/goods';
import { buildings } from '../../data/building/BuildingModel';
import { campaign } from '../../data/mainChallenge/MainChallengeModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { AppConst } from '../../names/AppConst';
import { UIID } from '../../names/UIID';
import { getNodePosInTargetNode } from '../../res/nodes';
import { ResKeeper } from '../../res/ResKeeper';
import { canvas } from '../../screens/canvas';
import { uiManager } from '../../screens/UIManager';
import { ArchitectureView } from './ArchitectureView';
import { EarningsView } from './EarningsView';

/** A city of the campaign. Once it is taken, a large one can become a fief, which is a building of the player's. */
export class CityItem extends ResKeeper {
  private cityIcon = ref(Sprite);
  private cityName = ref(Label);
  private cityInfluence = ref(Sprite);
  private qiAward = ref(Button);
  cityEarnings = ref(EarningsView);
  private cityLevel = ref(Label);
  private generalsHead = ref(Node);
  private head = ref(Sprite);
  private fiefBtn = ref(Button);
  private menu = ref(ArchitectureView);
  private eventBtn = ref(Button);
  /** the city that the player has come to */
  private _currentId = 0;
  private _index = 0;

  onLoad() {
    this.node.get(Button)!.onTap = () => this.onCilckCity();
    this.qiAward.onTap = () => uiManager.open(UIID.UIUseItemTip, getReward(this.row.reward_icon)!);
    this.fiefBtn.onTap = () => this.constructionLand();
    // The affair's id is kept as the button node's name by setEventBtnInfo and is read back as a
    // number on the tap.
    this.eventBtn.onTap = () =>
      uiManager.open(UIID.UIBuildingsEventView, { eventId: Number(this.eventBtn.node.name) });
    EventMgr.addEventListener(GameEvent.UPDATE_CITY, this.onShowCity, this);
    EventMgr.addEventListener(GameEvent.COLSE_MQ_UPGRADE, () => this.menu.onClose(), this);
  }
  get index() {
    return this._index;
  }
  private get row() {
    return ConfigHelper.getCityConfig(this._index)!;
  }
  /** its fief, or 0 for a small city */
  getBuildId() {
    return this.row.buildId;
  }
  private get isTaken() {
    // With _currentId 10, city 9 is taken and city 10 is not; once there is no next challenge, all
    // of them count as taken.
    return this._index < this._currentId || !campaign().nextChallenge;
  }
  private get fief() {
    return buildings().getBuildingVo(this.getBuildId())?.DasicsData;
  }

  set data({ currentId, idx }: { currentId: number; idx: number }) {
    this._currentId = currentId;
    this._index = idx;
    const { name, type, icon, unlockIcon, reward_icon } = this.row,
      { isTaken } = this;
    this.setCommonSprite(this.cityIcon, isTaken ? icon : unlockIcon, 'MainChallenge');
    this.setCommonSprite(this.cityInfluence, `zx_qz${type}`, 'MainChallenge');
    this.qiAward.node.find('icon')!.get(Sprite)!.frame = pictureOf(reward_icon);
    this.cityName.text = this.cityLevel.text = name;
    for (const { node } of [this.cityName, this.cityInfluence, this.qiAward]) node.active = !isTaken;
    this.cityLevel.node.active = isTaken;
    this.eventBtn.node.active = false;
    // A menu left open must not stay when the item is given another city.
    this.menu.immediatelyClose();
    this.showFief();
    this.onShowCity();
  }
  private showFief() {
    // For a city that is not taken, or has no fief, this stays undefined, which hides the button,
    // the earnings and the governor's head alike.
    const id = this.getBuildId(),
      fief = this.isTaken && id ? this.fief : undefined,
      isBuilt = !!fief?.status,
      [governor = 0] = buildings().seatsOf(id);
    this.fiefBtn.node.active = !!fief && !isBuilt;
    this.cityEarnings.node.active = isBuilt;
    this.generalsHead.active = isBuilt && governor > 0;
    if (!isBuilt) return;
    this.cityLevel.text = `${this.row.name} Lv.${fief.buildingLevel}`;
    this.cityEarnings.templateType = id;
    this.cityEarnings.initialize();
    if (governor) this.setSprite(AppConst.empIcon + governor, this.head);
  }
  /** shows that an affair waits here */
  setEventBtnInfo(affair: string, isWaiting = true) {
    this.eventBtn.node.name = affair;
    this.eventBtn.node.active = isWaiting;
  }
  /** what cannot be seen needs no drawing */
  private onShowCity() {
    // The test takes x and y as measured from the middle of the canvas: with a canvas 1000 wide
    // and a city 200 wide, the city counts as seen while x is less than 600 to either side.
    // Changing the opacity leaves the active flags from showFief as they are.
    const { x, y } = getNodePosInTargetNode(this.node, canvas),
      isSeen = Math.abs(x) < (canvas.w + this.node.w) / 2 && Math.abs(y) < (canvas.h + this.node.h) / 2;
    this.node.opacity = isSeen ? 255 : 0;
  }

  private onCilckCity() {
    const { isTaken, _currentId: currentId, _index: cityId } = this,
      isBuild = isTaken && !!this.getBuildId();
    if (isBuild && this.fief?.status) return this.turnMenu();
    // A small city that is taken has nothing to open, so a tap on it does nothing.
    if (!isTaken || isBuild) uiManager.open(UIID.UICheckCityView, { currentId, cityId, isBuild });
  }
  private turnMenu() {
    if (this.menu.IsOpen) return this.menu.onClose();
    // Loaded city items listen to this event and close their menus, this one included, so it has
    // to be raised before the own menu opens.
    EventMgr.raiseEvent(GameEvent.COLSE_MQ_UPGRADE);
    this.menu.onOpen(this.getBuildId());
  }
  private constructionLand() {
    if (!this.fief || this.fief.status) return;
    buildings().onActiveMineBuilding(this.getBuildId());
  }
}
