// What the engine itself costs, without drawing
import { Label, Node, Scene, Sprite } from '../../engine';
import bag from '../../kit/examples/Bag';
import { time } from '../time';

const count = (node: Node): number => node.children.reduce((sum, kid) => sum + count(kid), 1);

const scene = new Scene(),
  nodes = Array.from({ length: 1350 }, (_, i) =>
    new Node({ x: i, w: 10, h: 10 }).with(i % 3 ? new Sprite() : new Label()),
  );
// 150 groups of nine hold the 1,350 nodes; with the groups and the root that makes 1,501.
for (let i = 0; i < 150; i++) scene.root.add(new Node().add(...nodes.slice(i * 9, i * 9 + 9)));
/**
 * Clears the marks and lists as a renderer would after drawing; otherwise changes would pile up
 * from frame to frame.
 */
function frame() {
  scene.tick(1 / 60);
  for (const node of scene.changed) node.dirty = 0;
  scene.changed = [];
  scene.removed = [];
}
// Takes the cost of the new nodes out of the idle measurement.
frame();
const all = count(scene.root),
  idle = time(5000, frame);
let round = 0;
const busy = time(5000, () => {
  round++;
  // Steps of 13 spread the changes over the tree, up to index 1,287, and round gives each node a
  // new x every time.
  for (let i = 0; i < 100; i++) nodes[i * 13]!.x = round + i;
  frame();
});
let size = 0;
const opened = time(300, () => {
  const screen = bag();
  scene.root.add(screen);
  frame();
  size = count(screen);
  screen.destroy();
});
console.log(`a frame of ${all} nodes: ${idle.toFixed(4)} ms, with 100 changed ${busy.toFixed(4)} ms`);
console.log(`building and opening a window of ${size} nodes: ${opened.toFixed(2)} ms`);
