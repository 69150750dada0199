import { assets, Node, type Point, ref, tween, type Tween } from '@engine';
import { Panning } from '@kit';
import { basilika } from '../../data/building/BasilikaModel';
import { buildings } from '../../data/building/BuildingModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ArchitectureID, HallUIID, redDotType, RedPointCorner } from '../../names/enums';
import { ResKeeper } from '../../res/ResKeeper';
import { darken, lighten } from '../../screens/dusk';
import { TipsMgr } from '../../screens/TipsMgr';
import { leadToTab } from '../../screens/ways';
import { addRedDot } from '../../ui/redPoints';
import { ArchitectureItem } from '../building/ArchitectureItem';
import { ArchitectureView } from '../building/ArchitectureView';
import { hourOfDay, light } from './daylight';

/** what else happens in a building than that it can be raised or needs somebody */
const DOTS = [
  [ArchitectureID.Basilika, redDotType.JunWangDian],
  [ArchitectureID.Jishi, redDotType.Market],
  [ArchitectureID.Martialart, redDotType.YanWuChang],
] as const;
const HAND = 'prefabDir/common/hand',
  /** how near the city is: on each visit, in the flights to and from the campaign, and where these begin */
  USUAL = 0.8,
  DESIGN = 1,
  NEAR = 1.6,
  /** seconds of a flight, until the campaign lies in the light, and of a short way to a building */
  FLIGHT = 0.8,
  WAY = 0.1,
  MINUTE = 60,
  /** how much slower the sky moves, and how large a name becomes at most */
  FAR = 0.35,
  LARGEST = 1.35;

/** The land of the home city with its buildings. It is dragged and zoomed, and brings the player to a building. */
export class CityMap extends ResKeeper {
  private land = ref(Panning);
  private content = ref(Node);
  private heaven = ref(Node);
  private hand?: Node;
  private pointed?: Point;
  private flight?: Tween;
  /** the names of the houses */
  private signs: Node[] = [];

  onLoad() {
    // the hall's tabs hide what lies beyond it
    this.land.node.clip = false;
    this.zoom = USUAL;
    this.land.scrollTo({ x: this.land.largest.x / 2, y: -this.land.headroom });
    this.signs = this.content.children.flatMap(house => house.find('plate') ?? []);
    this.land.node.on('scroll', this.follow, this);
    for (const [id, dot] of DOTS)
      addRedDot(this.placeOf(id).find('plate'), dot, RedPointCorner.RightUp, { x: -9, y: -7 });
    EventMgr.addEventListener(GameEvent.BUILDING_INFO_UPDATE, this.architectureRefresh, this);
    EventMgr.addEventListener(GameEvent.COLSE_MAP_UPGRADE, this.closeMenus, this);
    EventMgr.addEventListener(GameEvent.HIDE_HAND, () => (this.pointed = undefined), this);
  }
  /** each time the city is shown, also while nothing is known of its houses yet */
  onEnable() {
    // one that was about to end when the player left would end now
    this.flight?.stop();
    this.zoom = USUAL;
    this.light();
    this.architectureRefresh();
    this.schedule(this.light, MINUTE);
  }
  private light() {
    light(this.content, hourOfDay());
  }

  private architectureRefresh() {
    if (!buildings().getBuildingVo(ArchitectureID.Basilika)) return;
    for (let id = ArchitectureID.Basilika; id <= ArchitectureID.Martialart; id++)
      this.placeOf(id).get(ArchitectureItem)!.data = id;
    this.light();
  }
  private placeOf(id: number) {
    return this.content.find(id === ArchitectureID.Treasury ? 'guoKuNode' : `building_${id}`)!;
  }
  /** one building unfolds its actions at a time */
  private closeMenus() {
    for (const menu of this.content.allBelow(ArchitectureView)) if (menu.IsOpen) menu.onClose();
  }

  /** The sky lies far behind the land, and names can be read from afar. */
  private follow() {
    const { land, content, heaven } = this,
      top = (content.h - land.node.h / land.zoom) / 2;
    heaven.y = (content.h - heaven.h) / 2 - (top - land.middle.y) * FAR;
    for (const sign of this.signs) sign.scale = Math.min(LARGEST, 1 / land.zoom);
  }

  get zoom() {
    return this.land.zoom;
  }
  set zoom(zoom) {
    const { x, y } = this.land.middle;
    this.land.look(x, y, zoom);
  }
  /** to shares of the whole way, from the left and from the top */
  onMoveScroll(x: number, y: number) {
    const { largest } = this.land;
    this.land.scrollTo({ x: largest.x * x, y: largest.y * y }, WAY);
  }
  onMoveArchitecture(id: number) {
    this.moveTo(this.placeOf(id));
  }
  /** to somebody who waits for a word of the master, in the city or at a fief */
  onMoveAffair() {
    basilika()
      .onGetAffairTaskInfo()
      ?.answered(({ affairIds: [affair], outAffairIds }) => {
        const sign = this.content.find(`${affair}`);
        if (sign) this.moveTo(sign);
        else if (outAffairIds.length && leadToTab(HallUIID.GoldUnion, 'affairs'))
          TipsMgr.showTips('城中无事，封地有人等候');
        else TipsMgr.showTips('眼下无事，稍后再来看看');
      }, this);
  }
  /** brings a place into the middle, and points at it */
  private moveTo({ x, y }: Point) {
    const { zoom, largest } = this.land;
    this.land.scrollTo({ x: largest.x / 2 + x * zoom, y: largest.y / 2 - y * zoom }, WAY);
    void this.point({ x, y });
  }
  private async point(place: Point) {
    this.pointed = place;
    const { data } = await assets.load(HAND);
    // he has been sent elsewhere meanwhile, or has found it by himself
    if (this.pointed !== place) return;
    if (!this.hand?.valid) this.content.add((this.hand = data()));
    Object.assign(this.hand, place);
  }

  /** dives into the land while it grows dark */
  onOpenGoldUnion(done: () => void) {
    this.onMoveScroll(0.5, 0.5);
    darken(FLIGHT, done);
    this.fly();
  }
  /** rises from the land while it grows light */
  onGoHome() {
    this.zoom = NEAR;
    this.onMoveScroll(0.5, 0.5);
    lighten(FLIGHT);
    this.fly();
  }
  private fly() {
    this.flight?.stop();
    this.flight = tween<CityMap>(this).to(FLIGHT, { zoom: DESIGN }).start();
  }
}
