// Names what is wrong with a screen's geometry, without a browser. One line a fault; an empty list is a good screen.
import { Box, Button, EditBox, Label, List, RichText, ScrollView, type Node, type Scene } from '@engine';
import '../art/all';
import { drawingOf, frameOf, isSurface, wordsIn } from './painted';
import { common, inside, lineOf, onMap, sameLayer, seenOf, touches, where, wordsOf, type Seen } from './seen';

/** the least side of what is touched */
const TOUCH = 56,
  /** how much of a text and of a red dot may lie beyond an edge */
  SLACK = 4,
  /** the border of a surface stays free */
  EDGE = -4,
  CARD = 120,
  DOT = 8,
  DOTS = ['dot', 'Common/red_dian'],
  REFUSAL = /^(取消|拒绝(入盟|联姻)?|不同意)$/;

export function check({ root }: Scene): string[] {
  const seen = seenOf(root),
    texts = seen.filter(({ node }) => wordsOf(node)),
    controls = seen.filter(({ node }) => node.get(Button) || node.get(EditBox)),
    faults = new Set<string>(),
    say = ({ node }: Seen, text?: string | number | false) => text && faults.add(`${where(node)}: ${text}`);
  for (const it of seen) say(it, pictureFault(it.node));
  for (const it of texts) {
    say(
      it,
      (it.node.get(Label) ?? it.node.get(RichText))?.shortened &&
        `'${wordsOf(it.node)}' does not fit and ends in …`,
    );
    say(it, spill(written(it)));
    say(it, isCut(it.node, SLACK) && `'${wordsOf(it.node)}' is cut off`);
  }
  for (const dot of dotsOf(root)) if (isCut(dot, DOT)) faults.add(`${where(dot)}: is cut off`);
  for (const it of [...texts, ...controls]) say(it, isOff(it, root) && 'stands off screen');
  for (const it of controls) {
    say(it, narrow(it.node));
    say(it, refusesFirst(it.node) && 'stands where players consent everywhere else: left');
    say(it, spill(it));
  }
  for (const [a, b] of pairs(controls, 6)) say(a, `overlaps ${where(b.node)}`);
  for (const [a, b] of pairs(texts.map(written), 5))
    say(a, `'${wordsOf(a.node)}' runs into '${wordsOf(b.node)}'`);
  return [...faults];
}

function pictureFault(node: Node) {
  const frame = frameOf(node);
  if (!frame) return;
  if (!drawingOf(frame)) return `no art '${frame}'`;
  if (!node.w || !node.h)
    return `picture '${frame}' has no ${node.w ? 'height' : 'width: give it w, or grow'}`;
  if (isStretched(frame, node)) return `'${frame}' is stretched`;
}
/** the faces and bodies of people keep their proportions */
function isStretched(frame: string, { w, h }: Node) {
  const art = drawingOf(frame);
  return !!art && /^(full|half|head|avatar):/.test(frame) && Math.abs((w * art.h!) / (h * art.w!) - 1) > 0.05;
}
/** a text stays on the surface that holds it, an amount on its cell, and so does all that a layout has put there */
function spill({ node, box, clip }: Seen) {
  const words = wordsOf(node),
    line = lineOf(node).slice(0, -1),
    place = node.name === 'count' ? line.length - 1 : line.findLastIndex(above => isSurface(frameOf(above))),
    holder = line[place];
  if (
    !holder ||
    (!words &&
      line
        .slice(place + 1)
        .concat(node)
        .some(below => below.free))
  )
    return;
  if (!inside(common(box, clip), holder.boxIn(), words || holder.h < CARD ? 3 : EDGE))
    return words ? `'${words}' is larger than ${where(holder)}` : `hangs out of ${where(holder)}`;
}
/** what a list cuts off, or a map has beside the screen, can be reached */
function isOff({ node, box, clip }: Seen, root: Node) {
  const screen = root.boxIn();
  return !onMap(node) && !inside(box, screen, 2) && inside(screen, clip, 0);
}
/** no scrolling brings all of it into view */
function isCut(node: Node, slack: number) {
  const box = node.boxIn();
  return !onMap(node) && lineOf(node).some(above => above.clip && !inside(box, reachOf(above), slack));
}
const EVERYWHERE = new Box(-Infinity, -Infinity, Infinity, Infinity);
/** what can be seen there, sooner or later */
function reachOf(mask: Node) {
  const view = mask.boxIn(),
    scroll = mask.get(ScrollView);
  if (!scroll) return view;
  const all = scroll instanceof List && scroll.endless ? EVERYWHERE : scroll.content.boxIn(),
    [x, y] = [scroll.axes.includes('x'), scroll.axes.includes('y')];
  return new Box(
    x ? Math.min(view.left, all.left) : view.left,
    y ? Math.min(view.bottom, all.bottom) : view.bottom,
    x ? Math.max(view.right, all.right) : view.right,
    y ? Math.max(view.top, all.top) : view.top,
  );
}
/** those that are dark just now too */
const dotsOf = (node: Node): Node[] => [
  ...(DOTS.includes(frameOf(node)) ? [node] : []),
  ...(node.active ? node.children.flatMap(dotsOf) : []),
];
function narrow({ w, h, reach }: Node) {
  const [wide, high] = [w + 2 * reach, h + 2 * reach];
  if (Math.min(wide, high) < TOUCH - 0.5) return `touch target of ${Math.round(wide)} × ${Math.round(high)}`;
}

const refusesFirst = (node: Node) =>
  REFUSAL.test(node.below(Label)?.text ?? '') &&
  node.parent!.children.some(
    other => other.active && other.get(Button) && other.y === node.y && other.x > node.x,
  );

/** the place that the words take, in a box that may be wider */
function written(text: Seen): Seen {
  const boxes = wordsIn(text).map(({ box }) => box);
  if (!boxes.length) return text;
  const ends = (end: 'left' | 'bottom' | 'right' | 'top') => boxes.map(box => box[end]),
    box = new Box(
      Math.min(...ends('left')),
      Math.min(...ends('bottom')),
      Math.max(...ends('right')),
      Math.max(...ends('top')),
    );
  return { ...text, box };
}
/** which of them overlap, though neither belongs to the other */
function* pairs(list: Seen[], slack: number): Generator<[Seen, Seen]> {
  const sorted = [...list].sort((a, b) => b.box.top - a.box.top);
  for (const [i, a] of sorted.entries())
    for (let k = i + 1; k < sorted.length && sorted[k]!.box.top > a.box.bottom; k++) {
      const b = sorted[k]!,
        related = onMap(a.node) || onMap(b.node) || a.node.within(b.node) || b.node.within(a.node);
      if (
        !related &&
        touches(common(a.box, a.clip), common(b.box, b.clip), slack) &&
        sameLayer(a.node, b.node)
      )
        yield [a, b];
    }
}
