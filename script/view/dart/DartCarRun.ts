import { Component, ref } from '@engine';
import { dart } from '../../data/dart/DartModel';
import { TsLayout } from '../../ui/widgets';
import { dartCarItem } from './dartCarItem';

const LANES = 3,
  /** the first cart takes the middle one */
  ORDER = [2, 3, 1],
  /** seconds in which a cart crosses the screen */
  CROSSING = 10,
  /** so much of that the column has behind it when the player comes */
  AHEAD = 0.8;

/** The carts pass from left to right in three lanes, as one column that sets out anew when its last cart has passed. */
export class DartCarRun extends Component {
  private runNode = ref(TsLayout);
  /** how far the column has come */
  private way = 0;
  private isFresh = true;
  private isStop = false;
  /** who drives in the column */
  private ids = '';
  /** runs each time the column has passed */
  onPassed = () => {};

  onLoad() {
    this.runNode.renderEvent = (cart, record) => (cart.get(dartCarItem)!.data = record);
  }
  private get carts() {
    return this.runNode.node.children.filter(({ active }) => active);
  }
  setdata() {
    const { playDarList } = dart(),
      ids = playDarList.map(({ playerId }) => playerId).join();
    this.runNode.data = playDarList;
    this.stopCar(this.isStop);
    // the same column goes on
    if (ids === this.ids) return this.place();
    this.ids = ids;
    this.refreshCar();
    if (this.isFresh) this.way = AHEAD * this.runNode.node.w;
    this.isFresh = false;
    this.place();
  }
  refreshCar() {
    this.way = 0;
    this.place();
  }
  stopCar(isStop: boolean) {
    this.isStop = isStop;
    for (const cart of this.carts) cart.get(dartCarItem)!.stopCar(isStop);
  }

  update(seconds: number) {
    const { w } = this.runNode.node,
      [first] = this.runNode.node.children;
    if (this.isStop || !first) return;
    this.way += ((w + first.w / 2) / CROSSING) * seconds;
    this.place();
    if (this.carts.some(cart => cart.x < w + cart.w / 2)) return;
    this.refreshCar();
    this.onPassed();
  }
  /** Who has arrived leaves a gap. */
  private place() {
    const { children, h } = this.runNode.node;
    children.forEach((cart, k) => {
      const lane = ORDER[k % LANES]!;
      cart.x = this.way - cart.w / 2 - (k * cart.w) / 1.5;
      cart.y = (lane * h) / LANES;
      cart.z = -lane;
    });
  }
}
