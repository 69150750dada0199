// Colours by names that a feature gives them.
import { Label, RichText, Sprite, type Node } from '@engine';
import { ColorConst } from '../names/ColorConst';

let colours: Record<string, string> = {};

export function _init_color(table: Record<string, string>) {
  colours = { ...table };
}
/** White, and a warning, for a name that there is not. */
export function get_color(name: string) {
  if (!colours[name]) console.warn('获取color失败，key=' + name);
  return colours[name] ?? ColorConst.WHITE;
}
export function set_node_color(node: Node, name: string) {
  const part = node.get(Label) ?? node.get(RichText) ?? node.get(Sprite);
  if (part) part.color = get_color(name);
}
