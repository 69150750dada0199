import type { Axis, ScrollView } from './scroll-view';
import type { Touch } from './touch';

/** a finger may tremble so far before it scrolls */
const SLACK = 10;

/** One finger that scrolls what lies under it. Of views inside one another, the innermost that can follow a direction
 *  gets it. */
export class Swipe {
  private static present: Swipe | null = null;
  private views: { x?: ScrollView; y?: ScrollView } = {};
  private moving: ScrollView | null = null;
  private last: { x: number; y: number };

  private constructor(
    private touch: Touch,
    private outermost: ScrollView,
  ) {
    this.last = { x: touch.x, y: touch.y };
  }
  /** views join from the outermost inwards */
  static join(view: ScrollView, touch: Touch) {
    if (this.present?.touch !== touch) this.present = new Swipe(touch, view);
    for (const axis of ['x', 'y'] as const) if (view.follows(axis)) this.present.views[axis] = view;
  }
  static move(view: ScrollView, touch: Touch) {
    if (this.present?.outermost === view) this.present.follow(touch);
  }
  static end(view: ScrollView) {
    if (this.present?.outermost !== view) return;
    this.present.moving?.release();
    this.present = null;
  }

  private follow({ x, y }: Touch) {
    const dx = this.last.x - x,
      dy = y - this.last.y,
      { views } = this;
    if (!this.moving && Math.hypot(dx, dy) > SLACK) this.begin(Math.abs(dx) > Math.abs(dy) ? 'x' : 'y');
    if (!this.moving) return;
    this.last = { x, y };
    this.moving.drag(this.moving === views.x ? dx : 0, this.moving === views.y ? dy : 0);
  }
  /** the first direction decides, unless one view follows both */
  private begin(axis: Axis) {
    const view = this.views[axis];
    if (!view || this.views.x !== this.views.y) this.views = { [axis]: view };
    this.moving = view ?? null;
    view?.hold();
  }
}
