// Nodes with named looks, between which they move: "open" and "closed", "near" and "far".
import { tween, type Ease, type Node, type Numbers } from '@engine';

interface Motion {
  /** in seconds */
  delay?: number;
  time?: number;
  ease?: Ease;
}
type States = Record<string, Numbers<Node>>;

const nodes = new WeakMap<Node, { states: States; settings: Motion & { now: string } }>();

/** The node takes the look named by `now` at once. */
export function set_node_anima(node: Node, states: States, settings: Motion & { now: string }) {
  nodes.set(node, { states, settings: { ...settings } });
  node_anima_not(node, settings.now);
}
export function get_node_anima_now(node: Node) {
  return nodes.get(node)?.settings.now;
}

function become(node: Node, name: string) {
  const { states, settings } = nodes.get(node)!;
  settings.now = name;
  return { look: states[name] ?? {}, settings };
}
/** Changes the look without any movement. */
export function node_anima_not(node: Node, name: string) {
  Object.assign(node, become(node, name).look);
}
/** Moves to another look, and completes when it is there. */
export function node_anima(node: Node, name: string, options: Motion = {}) {
  const { look, settings } = become(node, name),
    { delay = 0, time = 0.3, ease = 'linear' } = { ...settings, ...options };
  return new Promise<void>(done => tween(node).wait(delay).to(time, look, ease).call(done).start());
}
