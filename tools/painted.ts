// What the painter has to know of a screen: its pictures from back to front, and where its words stand among them.
import { Box, Label, RichText, Sprite, type Component, type Node, type Scene } from '@engine';
import { artOf, type Art } from '../art/registry';
import { pictureAt } from '../content/pictures';
import type { Run } from '../engine/browser/ink';
import { runsOf } from '../engine/browser/runs';
import type { Picture, Place, Sheet, Words } from './painter';
import { common, onMap, sameLayer, seenOf, touches, type Seen } from './seen';

export const frameOf = (node: Node) => node.get(Sprite)?.frame ?? '';
/** the drawing to which a picture's name leads */
export function drawingOf(frame: string): Art | undefined {
  // the server draws what stands at a path
  const [, path] = frame.match(/\/resources\/(.+)\.png/) ?? [],
    name = path ? pictureAt(path) : frame;
  try {
    return name ? artOf(name) : undefined;
  } catch {
    return;
  }
}
/** a picture of any size is made to hold something */
export function isSurface(frame: string) {
  const art = frame ? drawingOf(frame) : undefined;
  return !!art && !art.w;
}

/** a stretch of words as it is written */
export interface Written {
  node: Node;
  run: Run;
  /** how high its letters are, in units of the screen */
  size: number;
  opacity: number;
}
/** Pictures that several screens share are painted once. */
export class Album {
  readonly pictures: Picture[] = [];
  private places = new Map<string, number>();

  placeOf(node: Node) {
    const frame = frameOf(node),
      art = drawingOf(frame);
    if (!art || !node.w || !node.h) return;
    const w = art.w ?? stepAbove(node.w),
      h = art.h ?? stepAbove(node.h),
      key = `${frame}|${w}|${h}`;
    if (!this.places.has(key)) this.places.set(key, this.pictures.push({ svg: fileOf(art, w, h), w, h }) - 1);
    return this.places.get(key);
  }
}
/** surfaces of about the same size look alike */
const stepAbove = (size: number) => Math.ceil(2 ** (Math.ceil(Math.log2(size) * 3) / 3));
const SPACE = 'xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink"';
const fileOf = ({ svg }: Art, w: number, h: number) =>
  `<svg ${SPACE} width="${w}" height="${h}" viewBox="0 0 ${w} ${h}">` +
  `${typeof svg === 'string' ? svg : svg(w, h)}</svg>`;

/** The words of a screen, or of some texts on it, and for each of them what the painter is asked. */
export function sheetOf(
  { root }: Scene,
  album: Album,
  texts?: readonly Component[],
): { written: Written[]; sheet: Sheet } {
  const seen = seenOf(root),
    { w, h } = root,
    placeOf = ({ left, top, right, bottom }: Box): Place => [
      left + w / 2,
      h / 2 - top,
      right - left,
      top - bottom,
    ],
    isAsked = ({ node }: Seen) => !texts || texts.some(text => text.node === node),
    written = seen.flatMap((it, order) =>
      isAsked(it) ? wordsIn(it).map(words => ({ ...words, order })) : [],
    ),
    drawn = seen.flatMap(({ node, opacity, ...it }, order) => {
      const box = common(it.box, it.clip),
        picture = written.some(words => touches(words.box, box)) ? album.placeOf(node) : undefined;
      if (picture === undefined) return [];
      return {
        node,
        box,
        order,
        stroke: { picture, at: placeOf(it.box), clip: placeOf(it.clip), alpha: opacity },
      };
    });
  const words = written.map(({ node, box, order }): Words => {
    const after = drawn.filter(picture => picture.order <= order).length,
      // what stands before a text that is usually hidden gives way to it then
      above = texts
        ? after
        : drawn.findIndex(
            (picture, i) =>
              i >= after && touches(picture.box, box) && (onMap(node) || !sameLayer(picture.node, node)),
          );
    return { at: placeOf(box), after, until: above < 0 ? drawn.length : above };
  });
  return { written, sheet: { w, h, strokes: drawn.map(({ stroke }) => stroke), words } };
}
/** the words of a node, each stretch with its place in the scene */
export function wordsIn({ node, clip, opacity }: Seen) {
  const zoom = node.toScene(1, 0)[0] - node.toScene(0, 0)[0];
  return [node.get(Label), node.get(RichText)]
    .flatMap(text => (text ? runsOf(text) : []))
    .map(run => {
      // letters leave a little of their line free
      const half = run.size * 0.4,
        [left, top] = node.toScene(run.x, half - run.y),
        [right, bottom] = node.toScene(run.x + run.w, -half - run.y),
        box = common(new Box(left, bottom, right, top), clip);
      return { node, run, size: run.size * zoom, opacity, box };
    })
    .filter(({ box }) => box.left < box.right && box.bottom < box.top);
}
