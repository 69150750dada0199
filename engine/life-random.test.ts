/*
 * Changes a scene tree at random and checks that nodes and parts still agree. game() makes 150
 * moves from a seed, some fired from inside a part's own steps, and returns the scene with the
 * nodes it made. The test then holds each node against its parent, while Minder checks the order
 * of steps as they run.
 */
import { Component, Node, Scene } from '@engine';
import { expect, test } from 'vitest';

/** minds that its steps come in pairs and in order */
class Minder extends Component {
  state = 'new';
  on = false;
  /** what it does once, in the middle of one of its own steps */
  prank: (() => void) | null = null;

  private to(state: string, ...from: string[]) {
    expect(from).toContain(this.state);
    this.state = state;
    this.play();
  }
  private turn(on: boolean) {
    expect(this.on).toBe(!on);
    this.on = on;
    this.play();
  }
  /**
   * Clears the prank before calling it, because the prank may push this same part into its next
   * step and would then run again.
   */
  private play() {
    const { prank } = this;
    this.prank = null;
    prank?.();
  }
  override onLoad = () => this.to('loaded', 'new');
  override onEnable = () => this.turn(true);
  override start = () => this.to('started', 'loaded');
  override update = () => expect([this.state, this.on]).toEqual(['started', true]);
  override onDisable = () => this.turn(false);
  override onDestroy = () => this.to('over', 'loaded', 'started');
}

function game(seed: number) {
  const scene = new Scene(),
    nodes = [scene.root];
  // Seed 1 gives 48271, then 182605794. The products stay below 2^53, so the remainders are exact
  // and a failing seed replays the same moves.
  const random = (below: number) => {
    seed = (seed * 48271) % 2147483647;
    return seed % below;
  };
  const any = () => nodes[random(nodes.length)]!,
    change = () => moves[random(moves.length)]!(any());
  const moves: ((node: Node) => void)[] = [
    node => {
      const fresh = new Node({ active: random(4) > 0 }),
        minder = fresh.use(new Minder());
      if (!random(3)) minder.prank = change;
      nodes.push(fresh);
      // Below a finished node nothing is added; the fresh one stays detached, and a later insert
      // may still pick it.
      if (node.valid) node.add(fresh);
    },
    node => node !== scene.root && (node.active = !node.active),
    node => node !== scene.root && node.remove(!random(3)),
    node => {
      // A node must not land inside its own subtree, or the parents would form a loop.
      const to = any();
      if (node !== scene.root && node.valid && to.valid && !to.within(node)) to.insert(node, random(3));
    },
    node => node.components.forEach(part => (part.enabled = !part.enabled)),
    node => !random(4) && node !== scene.root && node.destroy(),
    node => !random(4) && node.get(Minder)?.destroy(),
  ];
  for (let i = 0; i < 150; i++) {
    change();
    if (!random(8)) scene.tick(0.1);
  }
  return { scene, nodes };
}

test('whatever happens to the tree, and in the middle of what, its parts follow', () => {
  for (let seed = 1; seed <= 200; seed++) {
    const { scene, nodes } = game(seed);
    // Comparing with the direct parent is enough, since that parent is in the list too.
    for (const node of nodes) {
      const { parent } = node,
        shown = node.active && node.valid && (parent ? parent.shown : node === scene.root);
      expect([node.shown, node.scene]).toEqual([
        shown,
        parent || node === scene.root ? (parent ?? node).scene : null,
      ]);
      if (parent) expect(parent.children).toContain(node);
      for (const part of node.getAll(Minder)) expect(part.on).toBe(shown && part.enabled);
      if (shown && node.dirty) expect(scene.changed).toContain(node);
    }
  }
});
