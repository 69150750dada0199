// What a sample hides: other states of a screen, at which nobody looks in its picture. Each part is shown in turn, with words
// in the texts that have none yet.
import { Label, RichText, type Box, type Node, type Scene } from '@engine';
import { faults } from '@engine/fault';
import { inside, touches } from './seen';

/** for texts that only play fills */
const WORDS = '字迹',
  SLACK = 8;

type Text = Label | RichText;
const textsOf = (node: Node): Text[] =>
    node.active
      ? [
          ...[node.get(Label), node.get(RichText)].filter(text => text !== undefined),
          ...node.children.flatMap(textsOf),
        ]
      : [],
  isHidden = (node: Node) => !node.active || !node.opacity,
  /** the topmost ones; other prefabs inside have samples of their own */
  hiddenIn = (node: Node): Node[] =>
    node.children.flatMap(kid => (isHidden(kid) ? [kid] : kid.prefab ? [] : hiddenIn(kid)));

/** Goes through what a prefab hides; those to look at are the texts that it hands out. */
export function* unveiled(scene: Scene, prefab: Node): Generator<readonly Text[]> {
  const { report } = faults;
  // a part that wakes up may miss what only play gives it
  faults.report = () => {};
  const empty = fillIn(scene, prefab);
  if (empty.length) yield empty;
  yield* within(scene, prefab);
  for (const text of empty) text.text = '';
  faults.report = report;
}
function* within(scene: Scene, node: Node): Generator<readonly Text[]> {
  for (const part of hiddenIn(node)) {
    const { active, opacity } = part;
    Object.assign(part, { active: true, opacity: opacity || 255 });
    fillIn(scene, part);
    const others = part.parent!.children.filter(other => other !== part && isInPlaceOf(part, other));
    for (const other of others) other.active = false;
    scene.tick(0);
    yield textsOf(part);
    yield* within(scene, part);
    for (const other of others) other.active = true;
    Object.assign(part, { active, opacity });
  }
}
function fillIn(scene: Scene, node: Node) {
  const empty = textsOf(node).filter(({ text }) => !text);
  for (const text of empty) text.text = WORDS;
  scene.tick(0);
  return empty;
}

/** Another state is shown at the same place, or takes the room there: it holds words too. What doesn't is the ground of
 *  both. */
function isInPlaceOf(part: Node, other: Node) {
  const { parent } = part,
    box = part.boxIn(),
    room = parent!.boxIn(),
    isFull = parent!.children.some(kid => kid.active && !kid.free && !inside(kid.boxIn(), room, SLACK)),
    isCrowded = isFull || !!(part.grow && other.grow);
  return textsOf(other).length > 0 && (isCrowded || reaches(other, box));
}
const reaches = (node: Node, box: Box): boolean =>
  node.active && (touches(node.boxIn(), box, SLACK) || node.children.some(kid => reaches(kid, box)));
