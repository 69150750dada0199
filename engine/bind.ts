import { isRef, refType, type Component, type Ctor } from './component';
import { Node } from './node';

export class BindError extends Error {}

/** Fills every ref() field of the components on a node and below it, and reports all that are missing together. */
export function bind(root: Node, where = root.name): Node {
  const faults: string[] = [];
  const walk = (node: Node) => {
    for (const part of node.components) bindPart(part, root, faults);
    // prefabs and widgets inside have been bound already
    if (node === root || !node.sealed) for (const kid of node.children) if (!kid.prefab) walk(kid);
  };
  walk(root);
  complainOf(faults, where);
  return root;
}
/** the same for one component that joins a finished node */
export function bindLate(part: Component) {
  const faults: string[] = [];
  bindPart(part, part.node, faults);
  complainOf(faults, part.node.name);
}
function complainOf(faults: string[], where: string) {
  if (faults.length) throw new BindError(faults.map(fault => `${where}: ${fault}`).join('\n'));
}

function bindPart(part: Component, root: Node, faults: string[]) {
  for (const field in part) {
    const wanted = part[field as keyof Component] as unknown;
    if (!isRef(wanted)) continue;
    const type = refType(wanted),
      names = part.lifecycle.names?.[field] ?? field;
    const complain = (name: string, node?: Node) =>
      faults.push(
        `${part.constructor.name}.${field} wants ${type.name} on node '${name}' ` +
          `(${node ? 'node has none' : 'no such node'})`,
      );
    const one = (name: string) => {
      const node = find(part.node, root, name),
        found = take(node, type);
      if (!found && !wanted.optional) complain(name, node);
      return found ?? null;
    };
    const children = (name: string) => {
      const node = find(part.node, root, name),
        found = node?.children.map(kid => take(kid, type)).filter(it => it !== undefined) ?? [];
      if (!found.length) complain(name, node);
      return found;
    };
    (part as any)[field] = Array.isArray(names) ? names.map(one) : wanted.many ? children(names) : one(names);
  }
}
/** below the component's node, that node itself, else anywhere in the prefab */
const find = (node: Node, root: Node, name: string) =>
  node.find(name) ?? (node.name === name ? node : root.find(name));
const take = (node: Node | undefined, type: Ctor<any>) =>
  type === (Node as Ctor<Node>) ? node : (node?.get(type) as Component | undefined);
