// What a player has chosen or written on a screen, by the path of the control.
import { Button, EditBox, List, type Node, ScrollView, Slider, Sprite, Toggle, ToggleGroup } from '@engine';
import { Stepper, TabGroup } from '@kit';
import { canvas } from '@script/screens/canvas';
import { PanelHost } from '@script/ui/widgets';
import { HallTabs } from '@script/view/hall/HallTabs';
import { seen } from './look';

export type Choices = Map<string, number | string>;

/** controls of a kind that can be seen, with their paths */
export function controls<Part>(screen: Node, Type: abstract new (...args: never[]) => Part) {
  return [...seen(screen)].flatMap(([path, node]) => {
    const part = node.components.find(part => part instanceof Type) as Part | undefined;
    return part ? [[path, part] as const] : [];
  });
}

/** where a list stands that is longer than its place */
const AT = 'at ',
  placeOf = (part: ScrollView) => AT + Math.round(part.offset[part.axes === 'x' ? 'x' : 'y']);
/** what the player has decided by this part, if anything */
function chosen(part: unknown) {
  if (part instanceof Stepper || part instanceof Slider) return part.value;
  if (part instanceof EditBox) return part.node.parent?.get(Stepper) ? undefined : part.text;
  if (part instanceof ToggleGroup) return part.value;
  if (part instanceof Sprite) return part.frame === 'chosen' ? 'marked' : undefined;
  if (part instanceof List && part.onSelect && part.selectedId >= 0) return part.selectedId;
  // a page stands for what it shows, and that may have moved
  return part instanceof ScrollView && !part.paged ? placeOf(part) : undefined;
}
/** what was decided, and not only looked at */
export const isDecided = (value?: number | string) => !`${value}`.startsWith(AT);
/** A slider may move when there is more to choose from: the amount stays. */
export const isKept = (chosen: number | string, now: number | string, choice: string) =>
  now === chosen || (choice.endsWith(Slider.name) && Number(now) > 0);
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
  const [path = '', kind] = choice.split(/ (?=\w+$)/),
    nodes = new Map(seen(screen)),
    // a mark that isn't there yet comes with a tap on its row
    node = nodes.get(path) ?? nodes.get(kind === Sprite.name ? path.replace(/\/[^/]*$/, '') : ''),
    part = node?.components.find(part => part.constructor.name === kind),
    place = Number(value);
  if (!node || chosen(part) === value) return false;
  if (part instanceof EditBox) part.enter(String(value));
  else if (part instanceof Stepper) part.onChange?.((part.value = place));
  else if (part instanceof Slider) part.onChange?.((part.value = place), part);
  else if (part instanceof ToggleGroup) return tapRow(node, place);
  else if (part instanceof ScrollView && !isDecided(value))
    part.scrollTo(Number(`${value}`.slice(AT.length)));
  else if (part instanceof List) return tapRow(node, place);
  else return tap(node);
  return true;
}
function tapRow(node: Node, place: number) {
  const rows = node.get(List);
  if (rows && !rows.cellAt(place)) rows.scrollToIndex(place);
  const toggleOf = (row: Node) => row.get(Toggle) ?? row.below(Toggle),
    row = rows ? rows.cellAt(place) : node.children.filter(toggleOf)[place];
  return !!row && tap(toggleOf(row)?.node ?? row);
}

/** looks at the end of all lists */
export function scroll(screen: Node) {
  for (const [, view] of controls(screen, ScrollView)) if (!view.paged) view.scrollTo(Infinity);
}
/** writes into all fields */
export function write(screen: Node) {
  for (const [, box] of controls(screen, EditBox)) if (!box.node.parent?.get(Stepper)) box.enter('三');
}
/** what a player may choose besides the tabs: one more, half of all, the second row */
export function* whims(screen: Node): Generator<() => void> {
  for (const [, slider] of controls(screen, Slider))
    yield () => void slider.onChange?.((slider.value = 0.5), slider);
  for (const [, { plus }] of controls(screen, Stepper)) yield () => void tap(plus.node);
  for (const [, list] of controls(screen, List))
    if (list.onSelect && list.selectedId >= 0 && list.count > 1) yield () => void tapRow(list.node, 1);
}

/** groups of tabs, and strips that turn panels */
export function turners(screen: Node) {
  const hosts = controls(screen, PanelHost).map(([, { node }]) => node),
    strips = controls(screen, List).filter(
      ([, { onSelect, selectedId, node }]) =>
        onSelect && selectedId >= 0 && hosts.some(host => !node.within(host)),
    );
  return [
    ...[...controls(screen, TabGroup), ...controls(screen, HallTabs)].map(
      ([path, group]) =>
        [`${path} ${group.constructor.name}`, group.value, group.node.children.length] as const,
    ),
    ...strips.map(
      ([path, list]) => [`${path} ${list.constructor.name}`, list.selectedId, list.count] as const,
    ),
  ];
}

/** how the player turns to something else; what he has chosen by that, or nothing if it was locked */
export type Turn = (screen: Node) => Choices | undefined;
const toNextTab: Turn = screen => {
  const groups = [...controls(screen, TabGroup), ...controls(screen, HallTabs), ...controls(screen, List)];
  for (const [path, group] of groups) {
    const choice = `${path} ${group.constructor.name}`,
      count = group instanceof List ? group.count : group.node.children.length,
      now = Number(chosen(group) ?? -1),
      next = (now + 1) % count;
    if (now >= 0 && choose(screen, choice, next) && chosen(group) === next) return new Map([[choice, next]]);
  }
};
const ARROWS = ['rightBtn', 'leftBtn', 'nextPage', 'nextBtn', 'after'],
  arrowOf = (screen: Node) => controls(screen, Button).find(([, { node }]) => ARROWS.includes(node.name)),
  toNextPage: Turn = screen => (tap(arrowOf(screen)![1].node) ? new Map() : undefined);
export const turnsOf = (screen: Node) => (arrowOf(screen) ? [toNextTab, toNextPage] : [toNextTab]);

/** rows and tabs of one kind stand for all of them */
export const MOST = 2;
/** how many of a kind have been tried */
export type Tried = Map<string, number>;
const kindOf = (path: string) => path.replace(/\d+/g, '');
/** which controls there are, whatever they say; rows come and go */
export const shapeOf = (screen: Node) =>
  [
    ...new Set([...seen(screen)].map(([path]) => kindOf(path)).filter(path => !path.includes('/content/'))),
  ].join();

const AWAY = ['back', 'close', 'help', 'btnBaCK'];
/** paths of the buttons that may do something */
export function deeds(screen: Node, tried: Tried) {
  return controls(screen, Button)
    .filter(([path, button]) => {
      const kind = kindOf(path),
        count = tried.get(kind) ?? 0;
      if (AWAY.includes(button.node.name) || button instanceof Toggle) return false;
      if (!button.enabled || button.gray || !button.taps.length || count >= MOST) return false;
      tried.set(kind, count + 1);
      return true;
    })
    .map(([path]) => path);
}
