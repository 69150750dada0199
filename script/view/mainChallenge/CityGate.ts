import { Node, Progress, ref, Skeleton, Sprite, tween } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { PointsConfig } from '../../config/rows';
import { AppConst } from '../../names/AppConst';
import { pictureAt } from '../../res/pictures';
import { ResKeeper } from '../../res/ResKeeper';
import { Landscape } from './Landscape';

/** how far the gate is left of its pictures' middle, as painted, and where its defenders stand beside it */
const GATE = 46,
  BEFORE_IT = 30,
  /** seconds in which they flee */
  FLIGHT = 0.6;

/** The gate at the end of the way, with those who defend it. The column runs in between its two walls. */
export class CityGate extends ResKeeper {
  private behind = ref(Sprite);
  private before = ref(Sprite);
  /** who and what stands on the road before the gate */
  private front = ref(Node);
  private defenders = ref(Node);
  private leader = ref(Sprite);
  private health = ref(Progress);
  private fire = ref(Skeleton);
  /** how far it still is from its place */
  private away = 0;

  onLoad() {
    this.node.on('resize', () => (this.distance = this.away), this);
    this.distance = 0;
  }
  private get land() {
    return this.node.get(Landscape)!;
  }
  /** where the column runs to, on the road */
  get x() {
    const { zoom, near } = this.land;
    return (this.node.w / 2 - GATE * zoom) / near;
  }
  get distance() {
    return this.away;
  }
  set distance(distance) {
    const { zoom, near } = this.land;
    this.away = distance;
    for (const { node } of [this.behind, this.before]) {
      node.scale = zoom;
      node.x = this.node.w / 2 + distance * near;
    }
    this.front.x = this.x + distance;
  }

  set point({ wall, npc_id }: PointsConfig) {
    const [leader = 0] = ConfigHelper.getNpcConfig(npc_id)?.employee_ids.split('|') ?? [],
      icon = ConfigHelper.getNpcEmployeeConfig(leader)?.icon;
    this.setCommonSprite(this.behind, `${wall}_1`, AppConst.gameBgPath);
    this.setCommonSprite(this.before, `${wall}_2`, AppConst.gameBgPath);
    this.leader.node.active = !!icon;
    if (icon) this.leader.frame = pictureAt(`${AppConst.empFigure}idle/${icon}`);
  }
  get shown() {
    return this.front.active;
  }
  set shown(isShown) {
    this.behind.node.active = this.before.node.active = this.front.active = isShown;
  }
  /** as if nobody had ever attacked */
  restore() {
    this.node.stop();
    this.distance = 0;
    this.health.progress = 1;
    this.fire.node.active = false;
    this.defenders.stop();
    Object.assign(this.defenders, { opacity: 255, x: -BEFORE_IT });
  }
  /** it comes into view */
  approach(distance: number, seconds: number) {
    tween<CityGate>(this).set({ distance }).to(seconds, { distance: 0 }, 'linear').start();
  }
  /** the gate burns, and whoever stood before it flees */
  burn() {
    this.health.progress = 0;
    this.fire.node.active = true;
    this.setCommonSkeleton('ef_cj_fire2', this.fire, true, 'play');
    tween(this.defenders).by(FLIGHT, { x: 180, opacity: -255 }, 'quadIn').start();
  }
}
