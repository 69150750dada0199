// What may be done to any part of a scene.
import { DESIGN, device, Node, RichText, tween, type Component, type Kind, type Point } from '@engine';
import { RichTextEvent } from './ui/RichTextEvent';

/** The design's height fits into a wide window, its width into a narrow one. */
export function adjust_canvas() {
  const { w, h } = device.frame;
  device.fit = w / h >= DESIGN.w / DESIGN.h ? 'height' : 'width';
}

/** Lays a node out at once, not only for the next frame. */
export function do_widget(node: Node) {
  node.layout?.now();
  node.realign();
}
export function do_widget_all(node: Node) {
  do_widget(node);
  for (const child of node.children) do_widget_all(child);
}

/**
 * Calls with 0, 1, 2 and so on, each after so many seconds of the node's time, the first at once if asked. Completes
 * after the last call; with a count of 0 it completes now, and the calls go on for ever.
 */
export function do_schedule(
  node: Node,
  seconds: number,
  count: number,
  isImmediate: boolean,
  call: (index: number) => void,
) {
  return new Promise<void>(done => {
    const last = count > 0 ? count : Infinity;
    let index = 0;
    const beat = tween(node)
      .wait(seconds)
      .call(() => step());
    function step() {
      call(index++);
      if (index < last) return;
      beat.stop();
      done();
    }
    if (isImmediate) step();
    if (index < last) beat.forever();
    if (last === Infinity) done();
  });
}

/** where a node stands on the scene */
export function get_node_wp(node: Node): Point {
  const [x, y] = node.toScene(0, 0);
  return { x, y };
}
/** A place on the scene, as the node's parent sees it; `apply` moves the node there. */
export function set_node_by_wp(node: Node, place: Point, apply = false): Point {
  const [x, y] = node.parent!.toLocal(place.x, place.y);
  if (apply) Object.assign(node, { x, y });
  return { x, y };
}

/** the name of a file, without folders and ending */
export const get_filename = (path: string) => path.replace(/^.*\//, '').replace(/\.[^.]*$/, '');
export const to_editor_url = (path: string) => 'assets/resources/' + path;

/** What is below a node, by keys: nodes, or their components of the types that are given. A key is also the path, unless `paths` has another. */
export function get_node_childs(
  root: Node,
  types: Record<string, typeof Node | Kind<Component>>,
  paths: Record<string, string> = {},
) {
  const found: Record<string, Node | Component | null | undefined> = { self: root };
  for (const [key, type] of Object.entries(types)) {
    const path = paths[key] ?? key,
      child = root.find(path);
    if (!child) console.log('获取子节点失败，path=' + path);
    found[key] = type === Node ? child : child?.get(type as Kind<Component>);
  }
  return found;
}

/** Taps on the links of a text call the target's methods of their names. */
export function createRichTextCallback(node: Node, target: object) {
  if (!node.get(RichText)) return console.log('node must have RichText component!');
  const links = new RichTextEvent();
  links.setObject(target);
  node.use(links);
}
