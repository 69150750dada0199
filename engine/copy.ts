import { Component, type Ctor } from './component';
import { Node } from './node';

/** A part of the tree once more, in its present state and without a parent. What its components know of each other,
 *  the copies know of each other. What one of them builds for itself, as a list its rows, is built anew, and #private
 *  fields begin anew. */
export function copy(top: Node): Node {
  const twins = new Map<unknown, unknown>(),
    copied = copyNode(top, twins);
  for (const [old, part] of twins) if (old instanceof Component) connect(old, part as Component, top, twins);
  return copied;
}

// prettier-ignore
const STATE = [
  'name', 'prefab', 'clip', 'sealed', 'free', 'grow', 'self', 'reach', 'align', 'fixedW', 'fixedH',
  'x', 'y', 'ax', 'ay', 'sx', 'sy', 'angle', 'opacity', 'z', 'active',
] as const;

function copyNode(old: Node, twins: Map<unknown, unknown>): Node {
  const node = new Node();
  twins.set(old, node);
  node.resize(old.w, old.h);
  for (const key of STATE) (node as any)[key] = old[key];
  for (const kid of old.children) if (!kid.builtIn) node.add(copyNode(kid, twins));
  for (const part of old.components) {
    const twin = new (part.constructor as Ctor<Component>)();
    twins.set(part, twin);
    for (const [key, value] of fieldsOf(part)) if (!(value instanceof Object)) (twin as any)[key] = value;
    twin.enabled = part.enabled;
    node.use(twin);
  }
  return node;
}

const ENGINE = new Set(['node', 'lifecycle', 'valid']);
const fieldsOf = (part: Component) => Object.entries(part).filter(([key]) => !ENGINE.has(key));

/** copies the fields that point to something */
function connect(old: Component, part: Component, top: Node, twins: Map<unknown, unknown>) {
  const ownPart = (value: unknown) =>
    !twins.has(value) &&
    ((value instanceof Node && value.within(top)) ||
      (value instanceof Component && !!value.node?.within(top)));
  const twinOf = (value: unknown) => twins.get(value) ?? value,
    twinsOf = (values: Iterable<unknown>) => [...values].filter(value => !ownPart(value)).map(twinOf);
  for (const [key, value] of fieldsOf(old)) {
    if (!(value instanceof Object) || ownPart(value)) continue;
    (part as any)[key] = Array.isArray(value)
      ? twinsOf(value)
      : value instanceof Set
        ? new Set(twinsOf(value))
        : value instanceof Map
          ? new Map([...value].filter(([, it]) => !ownPart(it)).map(([name, it]) => [name, twinOf(it)]))
          : twinOf(value);
  }
}
