/*
 * Renders one container by itself into a texture and returns the pixels with their rows in reverse
 * order. The subject is lent to a container that repeats its parent's transform, shifted so that
 * the area's top left corner falls on the texture's. Afterwards it goes back where it was.
 */
import { Container, Matrix, RenderTexture, type Renderer } from 'pixi.js';
import type { Box, Shot } from '..';

/** Draws one container of the stage, at one pixel for a unit. */
export function take(renderer: Renderer, { x, y }: Container, subject: Container, area: Box): Shot {
  const parent = subject.parent!,
    place = parent.getChildIndex(subject),
    studio = new Container(),
    width = Math.round(area.right - area.left),
    height = Math.round(area.top - area.bottom),
    target = RenderTexture.create({ width, height, resolution: 1 }),
    shift = new Matrix().translate(-x - area.left, area.top - y);
  studio.setFromMatrix(shift.append(parent.getGlobalTransform()));
  studio.addChild(subject);
  renderer.render({ container: studio, target, clearColor: [0, 0, 0, 0] });
  // Joining the studio took the subject from its parent; the old index restores what it is drawn
  // over.
  parent.addChildAt(subject, place);
  const { pixels } = renderer.extract.pixels(target);
  target.destroy(true);
  return { w: width, h: height, pixels: upsideDown(pixels, width, height) };
}
function upsideDown(pixels: Uint8ClampedArray, width: number, height: number) {
  const rows = new Uint8ClampedArray(pixels.length),
    row = width * 4;
  // Of three rows, row 0 lands in place 2 and row 2 in place 0.
  for (let y = 0; y < height; y++) rows.set(pixels.subarray(y * row, (y + 1) * row), (height - 1 - y) * row);
  return rows;
}
