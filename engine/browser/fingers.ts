import { device, type Scene } from '..';
import type { Page } from './page';

type Point = [x: number, y: number];

/** One finger touches; two of them, or the wheel, zoom. */
export function listen({ canvas, scene }: Page) {
  const fingers = new Map<number, Point>();
  /** where the scene has the finger that touches, and how far from there the one is that has gone on for another */
  let told: Point = [0, 0],
    shift: Point = [0, 0];
  const at = ({ clientX, clientY }: MouseEvent): Point => {
    const { left, top } = canvas.getBoundingClientRect(),
      { scale, visible } = device;
    return [(clientX - left) / scale - visible.w / 2, visible.h / 2 - (clientY - top) / scale];
  };
  const tell = (type: 'down' | 'move' | 'up', [x, y]: Point) => {
    told = [x + shift[0], y + shift[1]];
    scene.touch(type, ...told);
  };
  canvas.onpointerdown = event => {
    if (event.button) return;
    // the touch goes on outside the canvas
    canvas.setPointerCapture(event.pointerId);
    fingers.set(event.pointerId, at(event));
    if (fingers.size > 1) return scene.cancel();
    shift = [0, 0];
    tell('down', at(event));
  };
  canvas.onpointermove = event => {
    if (!fingers.has(event.pointerId)) return;
    if (fingers.size > 1) return spread(scene, fingers, event.pointerId, at(event));
    fingers.set(event.pointerId, at(event));
    tell('move', at(event));
  };
  canvas.onpointerup = canvas.onpointercancel = event => {
    if (!fingers.delete(event.pointerId)) return;
    const [rest] = fingers.values();
    // what follows the finger stays where it is when another one goes on
    if (rest) shift = [told[0] - rest[0], told[1] - rest[1]];
    else {
      if (event.type === 'pointercancel') scene.cancel();
      tell('up', at(event));
    }
  };
  canvas.onwheel = event => {
    event.preventDefault();
    scene.zoom(Math.exp(-event.deltaY / 600), ...at(event));
  };
  canvas.oncontextmenu = event => event.preventDefault();
}
function spread(scene: Scene, fingers: Map<number, Point>, moved: number, to: Point) {
  const before = apart(fingers);
  fingers.set(moved, to);
  const [[x, y], [otherX, otherY]] = [...fingers.values()] as [Point, Point];
  scene.zoom(apart(fingers) / before, (x + otherX) / 2, (y + otherY) / 2);
}
function apart(fingers: Map<number, Point>) {
  const [[x, y], [otherX, otherY]] = [...fingers.values()] as [Point, Point];
  return Math.hypot(x - otherX, y - otherY) || 1;
}
