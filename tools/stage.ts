// Runs in a page for the measures of tools/bench/drawing.mjs.
import { comp, fill, Label, Node, Sprite, type Prefab, type Values } from '@engine';
import type { Page } from '../engine/browser/page';
import './tables';
import { time } from './time';

const files = {
  ...import.meta.glob<{ default?: Prefab; sample?: Values }>('../assets/**/*.tsx'),
  ...import.meta.glob<{ default?: Prefab; sample?: Values }>('../kit/examples/**/*.tsx'),
};

/** what a frame of 1,500 nodes costs beside the renderer's own drawing: while nothing changes, and with 100 moving */
export function frames({ scene, screen }: Page) {
  const ground = new Node(),
    nodes = Array.from({ length: 1500 }, (_, i) =>
      new Node({ x: i % 300, w: 20, h: 20 }).with(
        i % 5 ? comp(Sprite, { frame: 'panel' }) : comp(Label, { text: '云' }),
      ),
    ),
    frame = () => {
      scene.tick(1 / 60);
      screen.frame();
    },
    drawing = (screen as any).renderer,
    { render } = drawing;
  scene.root.add(ground.add(...nodes));
  for (let i = 0; i < 100; i++) frame();
  drawing.render = () => {};
  // clocks of browsers are too coarse for one frame
  const many = (run: () => void) => time(50, () => Array.from({ length: 100 }, run)) / 100,
    idle = many(frame);
  let round = 0;
  const busy = many(() => {
    round++;
    for (let i = 0; i < 100; i++) nodes[i * 15]!.x = round + i;
    frame();
  });
  drawing.render = render;
  ground.destroy();
  return { idle, busy };
}

const frame = () => new Promise(requestAnimationFrame);
/** opens and closes every prefab in turn, with its sample */
export async function openAll({ scene, screen }: Page) {
  let count = 0;
  for (const load of Object.values(files)) {
    const { default: prefab, sample } = await load().catch(() => ({ default: undefined, sample: {} }));
    if (!prefab) continue;
    try {
      const node = prefab();
      scene.root.add(node);
      fill(node, sample ?? {});
      for (let i = 0; i < 40 && (i < 3 || !screen.settled); i++) await frame();
      node.destroy();
      count++;
    } catch {
      // a screen that fails is a matter of the tests
    }
    for (const rest of scene.root.children) rest.destroy();
    await frame();
  }
  return count;
}
