// Names what is wrong with a screen's geometry, without a browser. One line a fault; an empty list is a good screen.
import { Button, EditBox, Label, type Node, type Scene } from '@engine';
import '../art/all';
import { drawingOf, frameOf, isSurface } from './painted';
import { common, inside, lineOf, onMap, sameLayer, seenOf, touches, where, wordsOf, type Seen } from './seen';

/** the least side of what is touched */
const TOUCH = 56;

export function check({ root }: Scene): string[] {
  const seen = seenOf(root),
    texts = seen.filter(({ node }) => wordsOf(node)),
    controls = seen.filter(({ node }) => node.get(Button) || node.get(EditBox)),
    faults = new Set<string>(),
    say = ({ node }: Seen, text?: string | number | false) => text && faults.add(`${where(node)}: ${text}`);
  for (const it of seen) say(it, pictureFault(it.node));
  for (const it of texts) {
    say(it, it.node.get(Label)?.shortened && `'${wordsOf(it.node)}' does not fit and ends in …`);
    say(it, spill(it));
  }
  for (const it of [...texts, ...controls]) say(it, isOff(it, root) && 'stands off screen');
  for (const it of controls) say(it, narrow(it.node));
  for (const [a, b] of pairs(controls, 6)) say(a, `overlaps ${where(b.node)}`);
  for (const [a, b] of pairs(texts, 5)) say(a, `'${wordsOf(a.node)}' runs into '${wordsOf(b.node)}'`);
  return [...faults];
}

function pictureFault(node: Node) {
  const frame = frameOf(node);
  if (!frame) return;
  if (!drawingOf(frame)) return `no art '${frame}'`;
  if (!node.w || !node.h)
    return `picture '${frame}' has no ${node.w ? 'height' : 'width: give it w, or grow'}`;
}
/** a text stays on the surface that holds it */
function spill({ node, box, clip }: Seen) {
  const holder = lineOf(node)
    .slice(0, -1)
    .findLast(above => isSurface(frameOf(above)));
  if (holder && !inside(common(box, clip), holder.boxIn(), 3))
    return `'${wordsOf(node)}' is larger than ${where(holder)}`;
}
/** what a list cuts off, or a map has beside the screen, can be reached */
function isOff({ node, box, clip }: Seen, root: Node) {
  const screen = root.boxIn();
  return !onMap(node) && !inside(box, screen, 2) && inside(screen, clip, 0);
}
function narrow({ w, h, reach }: Node) {
  const [wide, high] = [w + 2 * reach, h + 2 * reach];
  if (Math.min(wide, high) < TOUCH - 0.5) return `touch target of ${Math.round(wide)} × ${Math.round(high)}`;
}

/** which of them overlap, though neither belongs to the other */
function* pairs(list: Seen[], slack: number): Generator<[Seen, Seen]> {
  const sorted = [...list].sort((a, b) => b.box.top - a.box.top);
  for (const [i, a] of sorted.entries())
    for (let k = i + 1; k < sorted.length && sorted[k]!.box.top > a.box.bottom; k++) {
      const b = sorted[k]!,
        related = (onMap(a.node) && onMap(b.node)) || a.node.within(b.node) || b.node.within(a.node);
      if (
        !related &&
        touches(common(a.box, a.clip), common(b.box, b.clip), slack) &&
        sameLayer(a.node, b.node)
      )
        yield [a, b];
    }
}
