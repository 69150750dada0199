// What a player has chosen or written on a screen, by the path of the control.
import { Button, EditBox, List, type Node, ScrollView, Sprite, Toggle, ToggleGroup } from '@engine';
import { Stepper } from '@kit';
import { canvas } from '@script/screens/canvas';
import { seen } from './look';

export type Choices = Map<string, number | string>;

/** controls of a kind that can be seen, with their paths */
export function controls<Part>(screen: Node, Type: abstract new (...args: never[]) => Part) {
  return [...seen(screen)].flatMap(([path, node]) => {
    const part = node.components.find(part => part instanceof Type) as Part | undefined;
    return part ? [[path, part] as const] : [];
  });
}

/** of a list that is longer than its place: where it stands */
const scrolled = (part: ScrollView) => Math.round(part.offset[part.axes === 'x' ? 'x' : 'y']);
/** what the player has decided by this part, if anything */
function chosen(part: unknown) {
  if (part instanceof Stepper) return part.value;
  if (part instanceof EditBox) return part.node.parent?.get(Stepper) ? undefined : part.text;
  if (part instanceof ToggleGroup) return part.value;
  if (part instanceof Sprite) return part.frame === 'chosen' ? 'marked' : undefined;
  if (part instanceof List && part.onSelect && part.selectedId >= 0) return part.selectedId;
  return part instanceof ScrollView ? scrolled(part) : undefined;
}
export function choicesOf(screen: Node): Choices {
  const choices: Choices = new Map();
  for (const [path, node] of seen(screen))
    for (const part of node.components) {
      const value = chosen(part);
      if (value !== undefined) choices.set(`${path} ${part.constructor.name}`, value);
    }
  return choices;
}

/** as a finger does it; false when something covers it, or it is out of view */
export function tap(node: Node) {
  const { scene } = canvas,
    place = node.toScene(node.w * (0.5 - node.ax), node.h * (0.5 - node.ay)),
    hit = scene!.pick(...place);
  if (!hit || !(hit.within(node) || node.within(hit))) return false;
  scene!.touch('down', ...place);
  scene!.touch('up', ...place);
  return true;
}

/** makes one choice; false when it stands already, or can't be made */
export function choose(screen: Node, choice: string, value: number | string) {
  const [path, kind] = choice.split(/ (?=\w+$)/),
    node = [...seen(screen)].find(([other]) => other === path)?.[1],
    part = node?.components.find(part => part.constructor.name === kind),
    place = Number(value);
  if (!node || chosen(part) === value) return false;
  if (part instanceof EditBox) part.enter(String(value));
  else if (part instanceof Stepper) part.onChange?.((part.value = place));
  else if (part instanceof ToggleGroup) return tapRow(node, place);
  else if (part instanceof List && part.onSelect) return tapRow(node, place);
  else if (part instanceof ScrollView) part.scrollTo(place);
  else return tap(node);
  return true;
}
function tapRow(node: Node, place: number) {
  const rows = node.get(List),
    toggleOf = (row: Node) => row.get(Toggle) ?? row.below(Toggle);
  rows?.scrollToIndex(place);
  const row = rows ? rows.cellAt(place) : node.children.filter(toggleOf)[place];
  return !!row && tap(toggleOf(row)?.node ?? row);
}

/** writes into all fields */
export function write(screen: Node) {
  for (const [, box] of controls(screen, EditBox)) if (!box.node.parent?.get(Stepper)) box.enter('三');
}
/** what a player may choose besides the tabs: one more, the second row */
export function* whims(screen: Node): Generator<() => void> {
  for (const [, { plus }] of controls(screen, Stepper)) yield () => void tap(plus.node);
  for (const [, list] of controls(screen, List))
    if (list.onSelect && list.selectedId >= 0 && list.count > 1) yield () => void tapRow(list.node, 1);
}

const AWAY = ['back', 'close', 'help', 'btnBaCK'],
  /** rows of one kind stand for all of them */
  SAME_ROWS = 2;
/** paths of the buttons that may do something */
export function deeds(screen: Node) {
  const kinds = new Map<string, number>();
  return controls(screen, Button)
    .filter(([path, button]) => {
      const kind = path.replace(/#\d+/g, ''),
        count = kinds.get(kind) ?? 0;
      if (AWAY.includes(button.node.name) || button instanceof Toggle) return false;
      if (!button.enabled || button.gray || !button.taps.length) return false;
      kinds.set(kind, count + 1);
      return count < SAME_ROWS;
    })
    .map(([path]) => path);
}
