// Boxes that place their children, and what every widget shares: placing props, a surface behind, a name.
import {
  bind,
  comp,
  Component,
  Layout,
  Node,
  PLACING,
  put,
  Sprite,
  type Child,
  type Ctor,
  type NodeProps,
  type PropsOf,
} from '@engine';

export type Place = NodeProps;
type Flow = Partial<Pick<Layout, 'gap' | 'pad' | 'align' | 'spread' | 'wrap' | 'cols'>>;
export type BoxProps = Place & Flow & { frame?: string; children?: Child };

/** parts the props of the node from those of its component */
export function split<P extends object>(props: P): [Place, Omit<P, keyof Place>] {
  const place: Record<string, unknown> = {},
    rest: Record<string, unknown> = {};
  for (const key in props) if (props[key] !== undefined) (PLACING.has(key) ? place : rest)[key] = props[key];
  return [place, rest as Omit<P, keyof Place>];
}

function flow(kind: Layout['kind'], usual: Flow, props: BoxProps): Node {
  const [place, { frame, children, ...own }] = split(props);
  const n = new Node({ name: `(${kind})`, ...place });
  if (frame) n.use(comp(Sprite, { frame }));
  n.use(comp(Layout, { kind, ...usual, ...own } as PropsOf<Layout>));
  return put(n, children);
}
/** side by side; texts shrink before anything spills */
export const Row = (props: BoxProps) => flow('row', { gap: 10 }, props);
/** one below the other, as wide as the column */
export const Column = (props: BoxProps) => flow('column', { gap: 10, align: 'stretch' }, props);
/** equal cells, `cols` a line */
export const Grid = (props: BoxProps) => flow('grid', { gap: 10, cols: 4 }, props);
/** takes the free room */
export const Space = (props: Place) => new Node({ name: '(space)', grow: 1, ...props });

/** a picture; children stand free on it, in its middle unless placed */
export function Pic(
  props: Place & { frame?: string; color?: number; fill?: number; gray?: boolean; children?: Child },
): Node {
  const [place, { children, ...sprite }] = split(props);
  return put(new Node({ name: '(pic)', ...place }).with(comp(Sprite, sprite)), children);
}

/** closes a finished widget: binds it, and keeps its inner names to itself */
export function sealed(n: Node): Node {
  n.sealed = true;
  return bind(n);
}
/** the same, with its first value, which it gets like any later one */
export function ready<V>(n: Node, type: Ctor<Component & { value: V }>, value?: V): Node {
  sealed(n);
  if (value !== undefined) n.get(type)!.value = value;
  return n;
}
/** A picture frame, golden or in the colour of a quality. It lies around a picture, whose corners it covers. */
export const Rim = ({ quality }: { quality?: number }) =>
  Pic({ frame: quality === undefined ? 'rim' : `rim:${quality}`, left: -4, right: -4, top: -4, bottom: -4 });
/** fills its parent */
export const FULL = { left: 0, right: 0, top: 0, bottom: 0 };
