import { appear, Component, Hole, Node, ref, RichText, tween, type Point } from '@engine';
import { bringIntoView } from './targets';

/** of the dark: the game is still a pleasure to look at */
const OPACITY = 100,
  /** seconds in which it comes and goes */
  FADE = 0.25,
  /** seconds for which it still keeps touches away after it has been left: until the next screen is there */
  GRACE = 0.7,
  /** seconds of a way to what lies out of sight, and of a beat of the light around it */
  WAY = 0.3,
  BEAT = 0.6,
  /** how much larger than what it shows the opening is */
  RIM = 6,
  /** from the opening to the words, with the hand between them and without it */
  HAND = 110,
  GAP = 40,
  /** from the words to the screen's foot */
  FOOT = 24,
  /** so near to the edge the hand comes from the other side */
  EDGE = 150;

/** Darkens the screen around one node, points a hand at it and says a few words. */
export class Spotlight extends Component {
  private btn_bg = ref(Node);
  private opening = ref(Node);
  private light = ref(Node);
  private pointer = ref(Node);
  private tip = ref(Node);
  private said = ref(RichText);
  /** where the words stand, if not beside what it shows */
  tipAt?: Point;
  private target: Node | null = null;
  private shift = { x: 0, y: 0 };
  /** seconds since it has shown something */
  private idle = 0;

  onLoad() {
    this.btn_bg.get(Hole)!.around = this.opening;
    tween(this.light).to(BEAT, { opacity: 120 }).to(BEAT, { opacity: 255 }).forever();
    this.point(null);
  }

  /** what it shows from now on; nothing lets the player be */
  point(target: Node | null, words = '', shift = { x: 0, y: 0 }) {
    if (target === this.target && words === this.said.text) return;
    this.target = target;
    this.shift = shift;
    for (const node of [this.opening, this.pointer, this.tip]) {
      const isThere = node.active;
      node.active = !!target;
      if (target && !isThere) appear(node);
    }
    if (!target) return;
    this.said.text = words;
    bringIntoView(target, WAY);
    this.lateUpdate();
  }
  update(seconds: number) {
    const { btn_bg, target } = this,
      change = (seconds / FADE) * OPACITY;
    this.idle = target ? 0 : this.idle + seconds;
    btn_bg.active = this.idle < GRACE;
    btn_bg.opacity = Math.min(OPACITY, Math.max(0, btn_bg.opacity + (target ? change : -change)));
  }
  /** the opening stays over what it shows */
  lateUpdate() {
    if (!this.target) return;
    const { left, bottom, right, top } = this.target.boxIn(this.node),
      x = (left + right) / 2 + this.shift.x,
      y = (bottom + top) / 2 + this.shift.y;
    this.opening.resize(right - left + 2 * RIM, top - bottom + 2 * RIM);
    for (const node of [this.opening, this.pointer]) Object.assign(node, { x, y });
    this.place(x, y);
  }
  /** the hand comes from where there is room, and the words stand below, if they fit there */
  private place(x: number, y: number) {
    const { w, h } = this.node,
      isLow = y < EDGE - h / 2,
      isRight = x > w / 2 - EDGE,
      half = (this.opening.h + this.tip.h) / 2,
      below = y - half - HAND;
    this.pointer.angle = isLow ? (isRight ? 180 : 90) : isRight ? -90 : 0;
    this.tip.y = below - this.tip.h / 2 > FOOT - h / 2 ? below : y + half + (isLow ? HAND : GAP);
    if (this.tipAt) Object.assign(this.tip, this.tipAt);
  }
}
