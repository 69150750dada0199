// What a player sees of a screen, as lines of text: two looks at the same thing are the same.
import {
  Button,
  EditBox,
  Label,
  Progress,
  RichText,
  Sprite,
  Toggle,
  type Component,
  type Node,
} from '@engine';
import { RedDotControl } from '@script/data/redDot/RedDotControl';
import { redDotType } from '@script/names/enums/redDots';

/** effects come and go: names of their nodes, and of their pictures */
const EFFECT = 'effect-',
  PARTICLE = 'fx:';

const plain = (text: string) => text.replace(/<[^>]*>/g, '').trim();

/** what a component tells the eye */
function wordsOf(part: Component) {
  if (part instanceof Label || part instanceof RichText) return plain(part.text);
  if (part instanceof EditBox) return part.text && `written: ${part.text}`;
  if (part instanceof Toggle) return part.checked ? 'on' : 'off';
  if (part instanceof Button) return part.gray ? 'gray' : '';
  if (part instanceof Progress) return `${Math.round(100 * part.progress)}%`;
  if (part instanceof Sprite && part.frame && !part.frame.startsWith(PARTICLE))
    return `[${part.frame}${part.gray ? ' gray' : ''}]`;
  return '';
}

const isSeen = ({ active, veiled, opacity, name }: Node) =>
  active && !veiled && opacity >= 5 && !name.startsWith(EFFECT);
/** every node that can be seen, with its path: names, and a number for the second and further ones of a name */
export function* seen(node: Node, path = ''): Generator<[path: string, node: Node]> {
  if (!isSeen(node)) return;
  yield [path, node];
  const counts = new Map<string, number>();
  for (const kid of node.ordered.filter(isSeen)) {
    const count = (counts.get(kid.name) ?? 0) + 1;
    counts.set(kid.name, count);
    yield* seen(kid, `${path}/${kid.name}${count > 1 ? `#${count}` : ''}`);
  }
}

export type Look = Map<string, string>;
export function lookAt(screen: Node): Look {
  const look: Look = new Map();
  for (const [path, node] of seen(screen)) {
    const words = node.components.map(wordsOf).filter(Boolean).join(' ');
    if (words) look.set(path, words);
  }
  return look;
}
/** seconds by which one countdown may be ahead of another */
const TIME = /(?:\d+:)?\d+:\d\d/g,
  SLACK = 60,
  secondsOf = (time: string) => time.split(':').reduce((sum, part) => 60 * sum + Number(part), 0),
  timesIn = (words: string) => (words.match(TIME) ?? []).map(secondsOf);
function alike(one = '', other = '') {
  if (one === other) return true;
  const [times, others] = [timesIn(one), timesIn(other)];
  return (
    times.length === others.length &&
    one.replace(TIME, '') === other.replace(TIME, '') &&
    times.every((time, i) => time && others[i] && Math.abs(time - others[i]) <= SLACK)
  );
}
/** paths at which two looks differ */
export const changed = (one: Look, other: Look) =>
  [...new Set([...one.keys(), ...other.keys()])].filter(path => !alike(one.get(path), other.get(path)));

/** red dots that are lit by themselves, and not for one below them */
export const litDots = () =>
  Object.entries(redDotType).flatMap(([name, id]) => {
    const dot = typeof id === 'number' && RedDotControl.interest.getRedMessage(id);
    return dot && !dot.children.length && dot.vary ? name : [];
  });
