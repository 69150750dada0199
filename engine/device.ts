import { events } from './emitter';
import { DESIGN } from './scene';

export type Fit = 'width' | 'height' | 'both';
interface Size {
  w: number;
  h: number;
}

/** What the program runs on. The page fills it in; without a page, as in tests, it is as large as the design. */
class Device {
  /** the window, in its own pixels */
  frame: Size = { ...DESIGN };
  /** how much of the window's top a camera or a status bar covers, in design pixels */
  notch = 0;
  #fit: Fit = 'both';

  /** The design's width, its height, or both always fit into the window. Whoever chooses by the window's shape hears
   *  'window' when that changes. */
  get fit() {
    return this.#fit;
  }
  set fit(fit) {
    if (fit === this.#fit) return;
    this.#fit = fit;
    events.emit('fit');
  }
  /** the window's pixels for one of the design */
  get scale() {
    const { frame } = this,
      across = frame.w / DESIGN.w,
      down = frame.h / DESIGN.h;
    return { width: across, height: down, both: Math.min(across, down) }[this.fit];
  }
  /** what is seen of the scene, in design pixels: more or less than the design, unless both sides fit */
  get visible(): Size {
    const { frame, scale, fit } = this;
    return {
      w: fit === 'height' ? frame.w / scale : DESIGN.w,
      h: fit === 'width' ? frame.h / scale : DESIGN.h,
    };
  }
  /** Begins the whole program anew, which then finds this `errand`. The page says how. False if it can't be loaded now. */
  restart = async (_errand = '') => true;
  errand = '';
  /** Leads one step back within the program; false where there is none. The program says how. */
  goBack = () => false;
  /** whether only a page that begins anew can load what is missing, as when it comes in another build by now */
  isOutdated = async () => false;
}
export const device = new Device();
