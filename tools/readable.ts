// How well a text stands out from what is behind it.
import { Label, RichText, Sprite, type Node } from '@engine';
import { toneOf } from '../art/surfaces/grounds';
import type { Seen } from './seen';

const GOLD = '#f3d28a',
  /** a surface that lets more through does not count */
  SOLID = 0.6,
  /** the least contrast of texts: large, small, and of words that a text sets off by a colour of its own */
  LARGE = 2.4,
  SMALL = 3,
  ACCENT = 1.8;

interface Ink {
  color: string;
  outline?: string;
  least: number;
}
const leastOf = (size: number) => (size >= 24 ? LARGE : SMALL);
/** the colours in which a node's words are written */
function inksOf(node: Node): Ink[] {
  const label = node.get(Label),
    rich = node.get(RichText);
  if (label?.text) return [{ color: label.color, outline: label.outline, least: leastOf(label.size) }];
  return (rich?.pieces ?? [])
    .filter(piece => piece.text.trim())
    .map(({ color, outline, size }) => ({
      color: color ?? rich!.color,
      outline,
      least: color ? ACCENT : leastOf(size),
    }));
}

/** the contrast of words that are hard to read, against their outline or the front-most surface behind them */
export function tooPale(text: Seen, seen: Seen[]): number | undefined {
  const ground = groundOf(text, seen);
  for (const { color, outline, least } of inksOf(text.node)) {
    const against = outline || ground,
      contrast = against ? ratio(color, against) : least;
    if (contrast < least) return contrast;
  }
}
function groundOf({ node, box }: Seen, seen: Seen[]) {
  const x = (box.left + box.right) / 2,
    y = (box.top + box.bottom) / 2,
    behind = seen.slice(0, seen.findIndex(it => it.node === node) + 1),
    surface = behind.findLast(it => it.opacity > SOLID && it.box.holds(x, y) && toneOf(frameOf(it.node)));
  return surface && toneOf(frameOf(surface.node));
}
export const frameOf = (node: Node) => node.get(Sprite)?.frame ?? '';

function ratio(a: string, b: string) {
  const [dark, bright] = [light(a), light(b)].sort((one, other) => one - other) as [number, number];
  return (bright + 0.05) / (dark + 0.05);
}
/** 0 to 1 */
export function light(colour: string) {
  const hex = colour === 'gold' ? GOLD : colour,
    digits = hex.length === 4 ? hex.replace(/[^#]/g, '$&$&') : hex;
  return [1, 3, 5]
    .map(i => Number.parseInt(digits.slice(i, i + 2), 16) / 255)
    .map(part => (part <= 0.03928 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4))
    .reduce((total, part, i) => total + part * [0.2126, 0.7152, 0.0722][i]!, 0);
}
