import { device, events } from '..';
import { DESIGN } from '../scene';
import type { Page } from './page';
import type { Gallery } from './pictures';
import { drawing } from './sheets';

/** A window wider than this, by its height, is a desk: the game stands on it as on a phone. Where its height decides,
 *  any window is that has room beside it. */
const WIDEST = 0.8,
  /** pixels above and below it there */
  MARGIN = 18,
  /** pixels at the edge of a landscape that stay outside: it is drawn as a card with round corners */
  EDGE = 8,
  /** pixels per design unit that are worth their memory: the largest tablets have 2.05, and a large desk 2.1 */
  SHARPEST = 2.2,
  /** milliseconds without a further change until a new size counts */
  CALM = 150,
  /** the same after writing: so long the keyboard of a phone takes to go */
  KEYBOARD = 400;

/** puts a landscape around the game, as soon as it leaves room: a phone may be unfolded */
export function surround({ canvas }: Page, gallery: Gallery, name: string) {
  const paint = async () => {
    const { width, height } = canvas.getBoundingClientRect();
    if (innerWidth - width < 2 && innerHeight - height < 2) return;
    await gallery.load(name);
    const picture = gallery.of(name),
      [w, h] = [innerWidth, innerHeight];
    if (!picture) return;
    const card = drawing(picture.svg, w, h, w, h),
      inside = card.replace(/viewBox="[^"]+/, `viewBox="${EDGE} ${EDGE} ${w - 2 * EDGE} ${h - 2 * EDGE}`);
    document.body.style.backgroundImage = `url("data:image/svg+xml,${encodeURIComponent(inside)}")`;
  };
  new ResizeObserver(paint).observe(canvas);
}

/** gives the game its place in the window, now and after each change of its size */
export function settle(page: Page) {
  const { canvas, screen, scene } = page;
  const place = () => {
    // some phones leave the page where the keyboard has pushed it
    scrollTo(0, 0);
    const wide = innerWidth / innerHeight > (device.fit === 'height' ? DESIGN.w / DESIGN.h : WIDEST),
      h = innerHeight - (wide ? 2 * MARGIN : 0);
    device.frame = { w: wide ? (h * DESIGN.w) / DESIGN.h : innerWidth, h };
    events.emit('window');
    const { scale, visible } = device;
    document.body.classList.toggle('desk', wide);
    canvas.style.width = `${visible.w * scale}px`;
    canvas.style.height = `${visible.h * scale}px`;
    scene.root.resize(visible.w, visible.h);
    const [across, down] = pixelsOf(canvas),
      density = Math.max(across / visible.w, down / visible.h);
    screen.fit(across / density, down / density, Math.min(SHARPEST, density));
  };
  let timer = 0;
  const look = (pause: number) => {
    clearTimeout(timer);
    timer = window.setTimeout(() => {
      const field = document.querySelector('.field');
      // the keyboard takes room only while the player writes
      if (field) field.scrollIntoView({ block: 'center' });
      else place();
    }, pause);
  };
  addEventListener('resize', () => look(CALM));
  addEventListener('focusout', () => look(KEYBOARD));
  events.on('fit', place);
  place();
  // another screen may have other pixels, and a window of the same size there
  const watch = () =>
    matchMedia(`(resolution: ${devicePixelRatio}dppx)`).addEventListener(
      'change',
      () => {
        look(CALM);
        watch();
      },
      { once: true },
    );
  watch();
}
/** The pixels of the device that it covers, from edge to edge: with one more or less the browser would blur all that is
 *  drawn. */
function pixelsOf(canvas: HTMLCanvasElement) {
  const { left, right, top, bottom } = canvas.getBoundingClientRect(),
    pixel = (edge: number) => Math.round(edge * devicePixelRatio);
  return [pixel(right) - pixel(left), pixel(bottom) - pixel(top)] as const;
}
