import { device } from '..';
import { cursorOver } from './cursor';
import { endWriting } from './field';
import type { Page } from './page';

type Point = [x: number, y: number];

/** by how much two fingers part or meet before they mean to zoom, in design pixels */
const TREMBLE = 12;

/** One finger touches at a time. The next has its turn when that one is lifted, as quick thumbs expect; but two that part
 *  or meet zoom, as the wheel does. */
export function listen({ canvas, scene }: Page) {
  const fingers = new Map<number, Point>();
  /** where the scene has the finger that touches, and how far from there the one is that has gone on for another */
  let told: Point = [0, 0],
    shift: Point = [0, 0],
    /** how far apart the fingers are for which the scene was zoomed last */
    width = 0,
    isZooming = false;
  const at = ({ clientX, clientY }: MouseEvent): Point => {
    const { left, top } = canvas.getBoundingClientRect(),
      { scale, visible } = device;
    return [(clientX - left) / scale - visible.w / 2, visible.h / 2 - (clientY - top) / scale];
  };
  const tell = (type: 'down' | 'move' | 'up', [x, y]: Point) => {
    told = [x + shift[0], y + shift[1]];
    scene.touch(type, ...told);
  };
  function begin(place: Point) {
    shift = [0, 0];
    isZooming = false;
    tell('down', place);
  }
  function spread() {
    if (!isZooming) scene.cancel();
    isZooming = true;
    const [[x, y], [otherX, otherY]] = [...fingers.values()] as [Point, Point],
      before = width;
    width = apart(fingers);
    scene.zoom(width / before, (x + otherX) / 2, (y + otherY) / 2);
  }

  canvas.onpointerdown = event => {
    if (event.button) return;
    // the touch goes on outside the canvas
    canvas.setPointerCapture(event.pointerId);
    fingers.set(event.pointerId, at(event));
    if (fingers.size > 1) width = apart(fingers);
    else begin(at(event));
  };
  canvas.onpointermove = event => {
    if (event.pointerType === 'mouse' && !event.buttons)
      canvas.style.cursor = cursorOver(scene.pick(...at(event)));
    if (!fingers.has(event.pointerId)) return;
    const [first] = fingers.keys();
    fingers.set(event.pointerId, at(event));
    if (fingers.size > 1 && (isZooming || Math.abs(apart(fingers) - width) > TREMBLE)) spread();
    else if (first === event.pointerId) tell('move', at(event));
  };
  canvas.onpointerup = canvas.onpointercancel = event => {
    const [first] = fingers.keys();
    if (!fingers.delete(event.pointerId)) return;
    const [rest] = fingers.values();
    if (fingers.size > 1) width = apart(fingers);
    // what follows the finger stays where it is when another one goes on
    if (isZooming && rest) shift = [told[0] - rest[0], told[1] - rest[1]];
    else if (first === event.pointerId) {
      const touched = rest && scene.pick(...rest);
      endWriting();
      if (event.type === 'pointercancel') scene.cancel();
      tell('up', at(event));
      // unless the first tap has put something else there
      if (rest && scene.pick(...rest) === touched) begin(rest);
    }
  };
  canvas.onwheel = event => {
    event.preventDefault();
    scene.zoom(Math.exp(-event.deltaY / 600), ...at(event));
  };
  // Safari has events of its own for a pinch on a trackpad, and of fingers on the screen it sends them as well
  let pinched = 1;
  for (const type of ['gesturestart', 'gesturechange'])
    canvas.addEventListener(type, event => {
      event.preventDefault();
      const { scale } = event as MouseEvent & { scale: number };
      if (!fingers.size && type === 'gesturechange') scene.zoom(scale / pinched, ...at(event as MouseEvent));
      pinched = scale;
    });
  canvas.oncontextmenu = event => event.preventDefault();
}
function apart(fingers: Map<number, Point>) {
  const [[x, y], [otherX, otherY]] = [...fingers.values()] as [Point, Point];
  return Math.hypot(x - otherX, y - otherY) || 1;
}
