import { device, type Scene } from '..';
import type { Page } from './page';

type Point = [x: number, y: number];

/** One finger touches; two of them, or the wheel, zoom. */
export function listen({ canvas, scene }: Page) {
  const fingers = new Map<number, Point>();
  const at = ({ clientX, clientY }: MouseEvent): Point => {
    const { left, top } = canvas.getBoundingClientRect(),
      { scale, visible } = device;
    return [(clientX - left) / scale - visible.w / 2, visible.h / 2 - (clientY - top) / scale];
  };
  canvas.onpointerdown = event => {
    if (event.button) return;
    // the touch goes on outside the canvas
    canvas.setPointerCapture(event.pointerId);
    fingers.set(event.pointerId, at(event));
    if (fingers.size === 1) scene.touch('down', ...at(event));
    else scene.cancel();
  };
  canvas.onpointermove = event => {
    if (!fingers.has(event.pointerId)) return;
    const [first] = fingers.keys();
    if (fingers.size > 1) spread(scene, fingers, event.pointerId, at(event));
    else if (first === event.pointerId) scene.touch('move', ...at(event));
  };
  canvas.onpointerup = canvas.onpointercancel = event => {
    if (!fingers.delete(event.pointerId) || fingers.size) return;
    if (event.type === 'pointercancel') scene.cancel();
    scene.touch('up', ...at(event));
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
