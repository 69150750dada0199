// Names what is wrong with a screen's geometry, without a browser. One line a fault; an empty list is a good screen.
import { Button, EditBox, Label, RichText, Sprite, type Node, type Scene } from '@engine';
import '../art/all';
import { artOf } from '../art/registry';
import { pictureAt } from '../content/pictures';
import { Panning } from '../kit/panning';
import { toneOf } from '../art/surfaces/grounds';

interface Box {
  left: number;
  right: number;
  bottom: number;
  top: number;
}
interface Seen {
  node: Node;
  box: Box;
  clip: Box;
}
const TOUCH = 56,
  READABLE = 3,
  LARGE = 2.4;

export function check(scene: Scene): string[] {
  const seen = visible(scene.root, boxOf(scene.root)),
    faults = new Set<string>();
  const say = (node: Node, text: string) => faults.add(`${where(node)}: ${text}`);
  const texts = seen.filter(({ node }) => node.get(Label)?.text || node.get(RichText)?.text);
  const controls = seen.filter(({ node }) => node.get(Button) || node.get(EditBox));
  for (const { node } of seen) {
    const frame = node.get(Sprite)?.frame;
    if (frame && !hasArt(frame)) say(node, `no art '${frame}'`);
    if (frame && (!node.w || !node.h))
      say(node, `picture '${frame}' has no ${node.w ? 'height' : 'width: give it w, or grow'}`);
  }
  for (const it of texts) {
    const label = it.node.get(Label),
      place = holder(it.node);
    if (label?.shortened) say(it.node, `'${label.text}' does not fit and ends in …`);
    if (place && !inside(common(it.box, it.clip), boxOf(place), 3))
      say(it.node, `'${words(it.node)}' is larger than ${where(place)}`);
    const ratio = contrast(it.node, seen);
    if (ratio !== undefined && ratio < ((label?.size ?? 22) >= 24 ? LARGE : READABLE))
      say(it.node, `'${words(it.node)}' has a contrast of only ${ratio.toFixed(1)}`);
  }
  for (const it of [...texts, ...controls])
    if (!onMap(it.node) && !inside(it.box, boxOf(scene.root), 2) && cut(it.clip, scene.root))
      say(it.node, 'stands off screen');
  for (const { node } of controls) {
    const w = node.w + 2 * node.reach,
      h = node.h + 2 * node.reach;
    if (Math.min(w, h) < TOUCH - 0.5) say(node, `touch target of ${Math.round(w)} × ${Math.round(h)}`);
  }
  pairs(
    controls,
    (a, b) => {
      if (sameLayer(a.node, b.node)) say(a.node, `overlaps ${where(b.node)}`);
    },
    6,
  );
  pairs(
    texts,
    (a, b) => {
      if (sameLayer(a.node, b.node)) say(a.node, `'${words(a.node)}' runs into '${words(b.node)}'`);
    },
    5,
  );
  return [...faults];
}

/** everything shown, back to front, with its place on screen and the part that masks leave */
function visible(n: Node, clip: Box): Seen[] {
  if (!n.active || !n.opacity) return [];
  const box = boxOf(n),
    mine = n.clip ? common(clip, box) : clip;
  if (n.w && (clip.right - clip.left <= 0 || !touches(box, clip, 0)))
    return n.clip ? [] : n.children.flatMap(kid => visible(kid, mine));
  return [{ node: n, box, clip }, ...n.children.flatMap(kid => visible(kid, mine))];
}
function boxOf(n: Node): Box {
  const [l, b] = [-n.w * n.ax, -n.h * n.ay];
  const corners = [
    [l, b],
    [l + n.w, b],
    [l, b + n.h],
    [l + n.w, b + n.h],
  ].map(([x, y]) => n.toScene(x!, y!));
  const xs = corners.map(c => c[0]),
    ys = corners.map(c => c[1]);
  return { left: Math.min(...xs), right: Math.max(...xs), bottom: Math.min(...ys), top: Math.max(...ys) };
}
const common = (a: Box, b: Box): Box => ({
  left: Math.max(a.left, b.left),
  right: Math.min(a.right, b.right),
  bottom: Math.max(a.bottom, b.bottom),
  top: Math.min(a.top, b.top),
});
const touches = (a: Box, b: Box, slack: number) =>
  a.left + slack < b.right &&
  b.left + slack < a.right &&
  a.bottom + slack < b.top &&
  b.bottom + slack < a.top;
const inside = (a: Box, b: Box, slack: number) =>
  a.left >= b.left - slack &&
  a.right <= b.right + slack &&
  a.bottom >= b.bottom - slack &&
  a.top <= b.top + slack;
/** a mask smaller than the screen excuses what it cuts off */
const cut = (clip: Box, root: Node) => {
  const all = boxOf(root);
  return clip.left <= all.left && clip.right >= all.right && clip.top >= all.top && clip.bottom <= all.bottom;
};

function pairs(list: Seen[], found: (a: Seen, b: Seen) => void, slack: number) {
  const sorted = [...list].sort((a, b) => b.box.top - a.box.top);
  sorted.forEach((a, i) => {
    for (let k = i + 1; k < sorted.length && sorted[k]!.box.top > a.box.bottom; k++) {
      const b = sorted[k]!;
      if (touches(common(a.box, a.clip), common(b.box, b.clip), slack) && !related(a.node, b.node))
        found(a, b);
    }
  });
}
const line = (n: Node): Node[] => (n.parent ? [...line(n.parent), n] : [n]);
const related = (a: Node, b: Node) => (onMap(a) && onMap(b)) || line(a).includes(b) || line(b).includes(a);
/** a window over a page, or a stamp over a card, covers on purpose: only equal layers can collide */
function sameLayer(a: Node, b: Node) {
  const up = line(a),
    down = line(b),
    fork = up.findIndex((n, i) => n !== down[i]);
  const covers = (n: Node | undefined) =>
    !!n &&
    (n.z > 0 || n.angle !== 0 || n.listens('swallow') || n.children.some(kid => kid.listens('swallow')));
  return !covers(up[fork]) && !covers(down[fork]) && !up.some(n => n.angle) && !down.some(n => n.angle);
}

/** the nearest thing with a surface that a text must stay on */
function holder(n: Node): Node | undefined {
  for (let p = n.parent; p; p = p.parent) if (p.get(Sprite)?.frame && toneOf(p.get(Sprite)!.frame)) return p;
}
const hasArt = (frame: string) => {
  // the server draws what stands at a path
  const [, path] = frame.match(/\/resources\/(.+)\.png$/) ?? [],
    name = path ? pictureAt(path) : frame;
  try {
    return !!name && !!artOf(name);
  } catch {
    return false;
  }
};
const words = (n: Node) => {
  const text = n.get(Label)?.text ?? n.get(RichText)!.text;
  return text.length > 12 ? text.slice(0, 12) + '…' : text;
};
/** on a map that moves under the finger, things may stand off screen and close together */
const onMap = (n: Node) => line(n).some(above => above.get(Panning));
/** the path from the last named node, as an author would look for it */
const where = (n: Node) => n.path.replace(/\/?content\//, '/');

/** colour against an outline, else against the front-most known surface behind the text's middle */
function contrast(n: Node, seen: Seen[]) {
  const label = n.get(Label),
    rich = n.get(RichText),
    colour = label?.color ?? rich!.color;
  const x = (boxOf(n).left + boxOf(n).right) / 2,
    y = (boxOf(n).top + boxOf(n).bottom) / 2;
  if (label?.outline) return ratio(colour === 'gold' ? '#f3d28a' : colour, label.outline);
  if (rich?.text.includes('<outline')) return;
  for (let i = seen.findIndex(it => it.node === n); i >= 0; i--) {
    const { node, box } = seen[i]!,
      frame = node.get(Sprite)?.frame,
      tone = frame && toneOf(frame);
    if (tone && x > box.left && x < box.right && y > box.bottom && y < box.top)
      return ratio(colour === 'gold' ? '#f3d28a' : colour, tone);
  }
}
function ratio(a: string, b: string) {
  const light = (hex: string) =>
    [1, 3, 5]
      .map(i => Number.parseInt(hex.slice(i, i + 2), 16) / 255)
      .map(v => (v <= 0.03928 ? v / 12.92 : ((v + 0.055) / 1.055) ** 2.4))
      .reduce((total, v, i) => total + v * [0.2126, 0.7152, 0.0722][i]!, 0);
  const [hi, lo] = [light(a), light(b)].sort((p, q) => q - p);
  return (hi! + 0.05) / (lo! + 0.05);
}
