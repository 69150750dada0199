/*
 * Draws a building of the home city and answers taps on it. Setting data stores the id and
 * redraws, either as a finished picture through showBuild() or, for the building just put up,
 * through the animation in onBuildAction(), which ends in unveil() and then showBuild(). The flag
 * isBuilding covers that time: redraws are held back and the hall is kept on hold while the
 * building is on screen. A tap collects what has been earned, then turns the menu of a standing
 * building or opens the build screen for an empty lot.
 */
import { Animation, Button, Label, Node, ref, Skeleton, Sprite, tween, type Tween } from '@engine';
import { buildings } from '../../data/building/BuildingModel';
import { needsOfficial } from '../../data/building/offices';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ArchitectureID } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { uiManager } from '../../screens/UIManager';
import { hourOfDay, light } from '../home/daylight';
import { ArchitectureView } from './ArchitectureView';
import { EarningsView } from './EarningsView';

const PICTURES = 'images/map/map1/',
  LOTS = 'images/map/before/',
  /** height of the lock mark, how far it bobs, and seconds for each way */
  LOCK = { height: 100, way: 20, seconds: 0.8 };

/** A building of the home city: its lot, what stands there, what it earns and what can be done with it. */
export class ArchitectureItem extends ResKeeper {
  jzIcon = ref(Sprite);
  jzEffectIcon = ref(Skeleton);
  jzName = ref(Label);
  isUnlock = ref(Sprite);
  effects = ref(Animation);
  redDot = ref(Node);
  private plate = ref(Node);
  private beforeIcon = ref(Sprite);
  private main_build = ref(Skeleton);
  earnings = ref(EarningsView);
  private menu = ref(ArchitectureView);
  private _architectureId = 0;
  private isBuilding = false;
  /**
   * Set exactly while the lock mark bobs; showLock() also uses it to tell whether anything has
   * changed.
   */
  private lockTween?: Tween;

  onLoad() {
    this.node.get(Button)!.onTap = () => this.onCilckMapIn();
    EventMgr.addEventListener(GameEvent.EMPLOY_DATA_UPDATE, this.redRotRefresh, this);
  }

  /** the building's id; set again, it is drawn anew */
  set data(id: number) {
    if (!id) return;
    // Stored before the check, since the record is looked up by this id.
    this._architectureId = id;
    if (this.record) this.draw();
    else console.error(`nothing is known of building ${id}`);
  }
  private draw() {
    const id = this._architectureId;
    this.earnings.templateType = id;
    this.earnings.initialize();
    // Plays the animation only for the building marked as just built, and only once its status
    // says that it stands.
    if (buildings()._curBuildId === id && this.record!.status) this.onBuildAction();
    // builders are not disturbed
    else if (!this.isBuilding) this.showBuild();
  }
  private get record() {
    return buildings().getBuildingVo(this._architectureId)?.DasicsData;
  }

  private showBuild() {
    const { status, buildingLevel, buidingConfig } = this.record!,
      { name, iconBefore } = buidingConfig;
    this.showHouse();
    // Undoes the veil that onBuildAction() laid over the picture.
    this.jzIcon.node.veiled = false;
    this.plate.active = !!status;
    this.jzName.text = `${name} Lv${buildingLevel}`;
    this.beforeIcon.node.active = !status && !!iconBefore;
    // A lot without a picture of its own shows none, and nothing is loaded for it.
    if (iconBefore) this.setSprite(LOTS + iconBefore, this.beforeIcon);
    this.showMiners();
    this.showLock();
    this.redRotRefresh();
    light(this.node, hourOfDay());
  }
  private showHouse() {
    const { status, buidingConfig, levelConfig } = this.record!,
      { icon, isChange } = buidingConfig;
    this.jzIcon.node.active = !!status;
    // Buildings that change with their level take the picture of that level; without a level's
    // config the general icon is used.
    this.setSprite(PICTURES + (isChange && levelConfig ? levelConfig.resUrl : icon), this.jzIcon);
    light(this.jzIcon.node, hourOfDay());
  }
  /** in the mines one sees the work */
  private showMiners() {
    const { buildingId, status, buidingConfig } = this.record!,
      isMine = [ArchitectureID.Ironmine1, ArchitectureID.Ironmine2].includes(buildingId),
      { node, data } = this.jzEffectIcon;
    node.active = isMine && !!status;
    // The animation is loaded once. Later redraws find its data and leave it running instead of
    // starting it over.
    if (!node.active || data) return;
    // The last digit of the icon's name picks the animation: an icon ending in 2 gives
    // ef_scene_cj_tkc2, one without a digit gives 1.
    const [place] = buidingConfig.icon.match(/\d$/) ?? [1];
    this.setCommonSkeleton(`ironmine/ef_scene_cj_tkc${place}`, this.jzEffectIcon, true, 'play');
  }
  /** a lot shows whether it may be built on */
  private showLock() {
    const { buildingId, status, buidingConfig } = this.record!,
      { show_level, open_level } = buidingConfig,
      { node } = this.isUnlock,
      mayBuild = buildings().isBuild(buildingId);
    // The mark stays hidden on lots whose show level hasn't been reached, and goes once the
    // building stands.
    node.active = !status && buildings().isReached(show_level);
    if (open_level > 0) this.setCommonSprite(this.isUnlock, mayBuild ? 'kjz' : 'bkjz', 'Home');
    // Leaves when the bobbing already fits, so a redraw neither restarts the movement nor stacks a
    // second one on it.
    if (mayBuild === !!this.lockTween) return;
    this.lockTween?.stop();
    // Back to the resting height, from which the bobbing starts and at which a still mark stays.
    node.y = LOCK.height;
    this.lockTween = mayBuild ? this.bob(node) : undefined;
  }
  /**
   * From 100 down to 80, then up to 120, and from there between the two without end.
   */
  private bob(node: Node) {
    const { height, way, seconds } = LOCK;
    return tween(node)
      .to(seconds, { y: height - way }, 'sineInOut')
      .to(seconds, { y: height + way }, 'sineInOut')
      .forever();
  }

  /** dust and hammers, then the building stands there */
  private onBuildAction() {
    // Cleared first, so that the next redraw doesn't play the animation again.
    buildings()._curBuildId = 0;
    // With the manor screen open the animation is skipped and the finished building appears at
    // once.
    if (uiManager.isOpenUI(UIID.UIBasilikaManorView)) return this.unveil();
    this.isBuilding = true;
    // A building out of sight doesn't hold the hall; onEnable() does it when the building comes
    // into view.
    if (this.node.shown) this.holdView(true);
    this.earnings.node.active = this.isUnlock.node.active = false;
    this.sound('main/build');
    // its picture comes meanwhile
    this.jzIcon.node.veiled = true;
    this.showHouse();
    // Set before the animation is started, so its end finds the handler in place.
    this.main_build.onComplete = () => this.unveil();
    this.setCommonSkeleton('ef_main_build', this.main_build, false, 'play');
  }
  /** nobody steps in front of the builders: neither news nor the guide */
  private holdView(isHeld: boolean) {
    const hall = uiManager.getUI(UIID.UIHall);
    // The hall may not be open, in which case there is nothing to hold.
    if (hall) hall.holds = isHeld;
  }
  onEnable() {
    if (this.isBuilding) this.holdView(true);
  }
  /** they rest while nobody looks */
  onDisable() {
    // Releases the hall without ending the construction: isBuilding stays set, so onEnable() can
    // take the hold again.
    if (this.isBuilding) this.holdView(false);
  }
  private unveil() {
    // Reset before showBuild(), so later redraws are let through again. Also reached without any
    // animation, when onBuildAction() skips it.
    this.isBuilding = false;
    this.holdView(false);
    this.main_build.stop();
    this.earnings.node.active = true;
    this.showBuild();
    this.playEffect('unlockBuildAnim');
  }
  private playEffect(name: string) {
    this.effects.play(name);
  }

  showOwned() {
    this.redRotRefresh();
  }
  redRotRefresh() {
    // The event can come before an id has been set or its record is known.
    if (!this.record) return;
    // Where a building can have officials the dot speaks of them and not of upgrades; elsewhere it
    // tells that an upgrade is possible. A lot never shows it.
    const { buildingId, status, buidingConfig } = this.record,
      hasWork = buidingConfig.weiren > 0 ? needsOfficial(buildingId) : buildings().isUpLevel(buildingId);
    this.redDot.active = !!status && hasWork;
  }

  private onCilckMapIn() {
    if (!this.record) return;
    // Earnings on display are collected with the same tap, before the menu or the build screen
    // opens.
    if (this.earnings.propVss.node.shown) this.earnings.onCilckGetAward(false);
    if (this.record.status) this.turnMenu();
    else uiManager.open(UIID.UIBuildView, { type: this._architectureId });
    EventMgr.raiseEvent(GameEvent.HIDE_HAND);
  }
  private turnMenu() {
    this.playEffect('clickBuildAnim');
    // A second tap folds the menu; the event below goes out only when it is about to unfold.
    if (this.menu.IsOpen) return this.menu.onClose();
    EventMgr.raiseEvent(GameEvent.COLSE_MAP_UPGRADE);
    this.menu.onOpen(this._architectureId);
  }
}
