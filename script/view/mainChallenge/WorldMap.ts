import {
  assets,
  type Asset,
  Graphics,
  Label,
  Node,
  owe,
  type Point,
  type Prefab,
  ref,
  refs,
  Skeleton,
  tween,
} from '@engine';
import { Panning } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import type { AffairsConfig } from '../../config/rows';
import { player } from '../../data/player/PlayerInfoModel';
import { playCoinFlyAnim } from '../../effect/Coin_fly_to_wallet';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { CCYID, HallUIID } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { receive } from '../../network/talk';
import { BuildingReceiveMineIncomeOkPro } from '../../proto/building';
import { ResKeeper } from '../../res/ResKeeper';
import { darken } from '../../screens/dusk';
import { uiManager } from '../../screens/UIManager';
import { CityItem } from '../building/CityItem';

const CITY = 'prefab/mainChallenge/CityItem',
  /** a city's picture is made for this zoom, at which the player sees the land */
  NEAR = 1.4,
  /** how far below the middle the player's city stands, on the screen */
  BELOW = 40,
  /** seconds until the clouds over a region have parted, of the figure's way, and of the flight home */
  PARTING = 9,
  WALK = 1.6,
  FLIGHT = 0.8,
  DARK = 0.7,
  ROAD = { width: 9, colour: '#c8381f', edge: 14, rim: '#ffe7a3' },
  /** pieces of the road from one city to the next */
  PIECES = 8;

/** The land of the campaign: how far the sect's banners reach, and what still lies in the clouds. */
export class WorldMap extends ResKeeper {
  /** counts from the upper left corner of the first region's land */
  private ground = ref(Node);
  private points = ref(Node);
  private road = ref(Graphics);
  private nodeFatherRole = ref(Node);
  private nodeRoleName = ref(Label);
  private cloudAnim = refs(Skeleton);
  /** by number, from 1 on; made one in a frame */
  cities: CityItem[] = [];
  private template?: Asset<Prefab>;
  /** the city to which the player has come */
  private currentId = 0;
  /** those that wait at the fiefs */
  private affairs: AffairsConfig[] = [];
  /** the player comes for one of them */
  seeksAffair = false;

  onLoad() {
    this.land.node.on('scroll', () => EventMgr.raiseEvent(GameEvent.UPDATE_CITY), this);
    receive(BuildingReceiveMineIncomeOkPro, this.playCoin, this);
    this.hideClouds();
  }
  private get land() {
    return this.node.get(Panning)!;
  }
  private get rows() {
    return ConfigManager.getConfig('CityConfig')!;
  }
  private placeOf(city: number) {
    const [x, y] = ConfigHelper.getCityConfig(city)!.point.split('|').map(Number) as [number, number];
    return { x, y };
  }

  update() {
    if (this.template && this.cities.length < this.rows.length) this.addCity(this.cities.length + 1);
  }
  private addCity(idx: number) {
    const city = this.template!.data();
    Object.assign(city, { ...this.placeOf(idx), scale: 1 / NEAR });
    this.points.add(city);
    const item = city.get(CityItem)!;
    this.cities.push(item);
    this.drawCity(item, idx);
  }
  private drawCity(city: CityItem, idx: number) {
    city.data = { currentId: this.currentId, idx };
    this.showAffair(city);
  }

  /** The figure never goes back; the land follows it when it moves. */
  show(currentId: number) {
    const before = this.currentId;
    if (!before) void owe(this.node, assets.load(CITY)).then(asset => (this.template = asset), console.warn);
    this.currentId = Math.max(before, currentId);
    this.nodeRoleName.text = player().playerInfo.playerName;
    for (const [i, city] of this.cities.entries()) this.drawCity(city, i + 1);
    if (currentId > before) {
      this.moveFigure(before);
      this.drawRoad();
      this.lookAtFigure();
    }
    this.lookAtAffair();
    this.updateClouds();
    EventMgr.raiseEvent(GameEvent.UPDATE_CITY);
  }
  private moveFigure(from: number) {
    const figure = this.nodeFatherRole,
      place = this.placeOf(this.currentId);
    if (!from) return void Object.assign(figure, place);
    tween(figure).to(WALK, place, 'sineInOut').start();
  }
  private lookAtFigure() {
    this.lookAt(this.currentId);
  }
  private lookAtAffair() {
    const [affair] = this.affairs;
    if (!this.seeksAffair || !this.currentId || !affair) return;
    this.seeksAffair = false;
    this.lookAt(this.rows.find(({ buildId }) => buildId === affair.location)!.id);
  }
  private lookAt(city: number) {
    const { x, y } = this.placeOf(city);
    this.land.look(this.ground.x + x, this.ground.y + y + BELOW / NEAR, NEAR);
  }
  /** the way that the player has come */
  private drawRoad() {
    const { road } = this,
      places = bent(this.rows.slice(0, this.currentId).map(({ id }) => this.placeOf(id)));
    road.clear();
    for (const [width, colour] of [
      [ROAD.edge, ROAD.rim],
      [ROAD.width, ROAD.colour],
    ] as const) {
      road.lineWidth = width;
      road.lineColor = colour;
      road.move(places[0]!.x, places[0]!.y);
      for (const { x, y } of places.slice(1)) road.line(x, y);
      road.stroke();
    }
  }

  hideClouds() {
    for (const { node } of this.cloudAnim) {
      node.stop();
      node.active = false;
    }
  }
  /** they lie over the second region and those behind it, until the player comes there */
  private updateClouds() {
    const reached = ConfigHelper.getCityConfig(this.currentId)!.type;
    this.cloudAnim.forEach((cloud, i) => {
      const { node } = cloud,
        isOpen = reached >= i + 2;
      if (node.active && isOpen && !node.tweens.length) {
        cloud.play('play_unlock');
        tween(node)
          .wait(PARTING)
          .call(() => (node.active = false))
          .start();
      } else if (!node.active && !isOpen) {
        node.active = true;
        cloud.play('play_loop', true);
      }
    });
  }

  showAffairs(ids: number[]) {
    this.affairs = ids.flatMap(id => ConfigHelper.getAffairsConfig(id) ?? []);
    for (const city of this.cities) this.showAffair(city);
    this.lookAtAffair();
  }
  private showAffair(city: CityItem) {
    const affair = this.affairs.find(({ location }) => location === city.getBuildId());
    city.setEventBtnInfo(`${affair?.id ?? ''}`, !!affair);
  }

  /** What the fiefs have earned flies into the bag. The bubbles of those that were emptied may be gone already. */
  private playCoin({ buildIds }: BuildingReceiveMineIncomeOkPro) {
    const bag = uiManager.getUI(UIID.UIHall)?.node.find('lyBottom')?.children[HallUIID.Bag];
    if (!bag || !this.node.shown) return;
    for (const city of this.cities) {
      const bubble = city.cityEarnings.propVss.node,
        fief = city.getBuildId();
      if (fief && (bubble.shown || buildIds.includes(fief)))
        playCoinFlyAnim(5, `${CCYID.DIAMONDS}`, bubble, bag, 100);
    }
  }

  get zoom() {
    return this.land.zoom;
  }
  set zoom(zoom) {
    const { x, y } = this.land.middle;
    this.land.look(x, y, zoom);
  }
  /** dives toward the home city while it grows dark */
  flyHome(done: () => void) {
    const { zoom } = this;
    this.hideClouds();
    darken(DARK);
    tween<WorldMap>(this)
      .to(FLIGHT, { zoom: zoom * 1.5 })
      .call(() => {
        this.zoom = zoom;
        done();
      })
      .start();
  }
}

/** the road bends past the cities on it */
function bent(places: Point[]): Point[] {
  const at = (i: number) => places[Math.min(places.length - 1, Math.max(0, i))]!;
  return places.flatMap((place, i) =>
    Array.from({ length: i < places.length - 1 ? PIECES : 1 }, (_, piece) => {
      const t = piece / PIECES,
        along = (axis: 'x' | 'y') => {
          const [a, b, c, d] = [at(i - 1)[axis], place[axis], at(i + 1)[axis], at(i + 2)[axis]];
          return b + (t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * b - a - 3 * c + d)))) / 2;
        };
      return { x: along('x'), y: along('y') };
    }),
  );
}
