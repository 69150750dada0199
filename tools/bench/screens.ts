// Opening a screen whose prefab is loaded, and what is left in memory when all have been opened and closed in turn
import { text } from 'node:stream/consumers';
import { getHeapSnapshot } from 'node:v8';
import { files } from '../../assets/all';
import { assets, comp, faults, Scene, type Node } from '../../engine';
import bag from '../../kit/examples/Bag';
import { UIID } from '../../script/names/UIID';
import { canvas } from '../../script/screens/canvas';
import { UICF } from '../../script/screens/UICF';
import { uiManager } from '../../script/screens/UIManager';
import { UIView } from '../../script/screens/UIView';
import { keptIn } from '../heap.mjs';

class Bag extends UIView {}
/** what is there, without the way into the game */
const screens = Object.entries(UICF).filter(
    ([id, { prefab }]) => Number(id) >= UIID.UIHall && files[`./resources/${prefab}.tsx`],
  ),
  SAMPLE = UIID.UISignDebug;
assets.add('./', {
  ...files,
  './resources/sample.tsx': async () => ({ default: () => bag().with(comp(Bag)) }),
});
await assets.loadAll(['sample', ...screens.map(([, { prefab }]) => prefab)]);
uiManager.initUIConf({ ...UICF, [SAMPLE]: { prefab: 'sample' } });

const scene = new Scene(),
  count = (node: Node): number => node.children.reduce((sum, kid) => sum + count(kid), 1),
  say = console.log;
scene.root.add(canvas);
// screens without their data complain; what counts here is what remains of them
console.log = console.warn = console.error = faults.report = () => {};
process.on('unhandledRejection', () => {});

/** opens a screen and draws it; answers how long the page was busy with it, and its size */
async function open(id: UIID) {
  const start = performance.now();
  uiManager.open(id);
  // some screens bring further code with them
  for (let turn = 0; turn < 200 && !uiManager.getUI(id); turn++)
    await (turn < 100 ? undefined : new Promise(setImmediate));
  scene.tick(1 / 60);
  const time = performance.now() - start,
    view = uiManager.getUI(id);
  return { time, size: view ? count(view.node) : 0 };
}
/** and what it has opened itself */
function close(id: UIID) {
  uiManager.close(id);
  uiManager.closeAll();
  scene.tick(1 / 60);
  scene.changed = [];
  scene.removed = [];
}

const runs = [];
for (let run = 0; run < 300; run++) {
  runs.push(await open(SAMPLE));
  close(SAMPLE);
}
const times = runs.map(({ time }) => time).sort((one, other) => one - other);
say(
  `opening a window of ${runs[0]!.size} nodes: ${times[150]!.toFixed(2)} ms, at worst ${times[298]!.toFixed(2)} ms`,
);

/** rounds until the machine has noted all that it wants to know about the code, and further ones */
const FIRST = 16,
  MORE = 8;
async function rounds(count: number) {
  for (let round = 0; round < count; round++) {
    for (const [id] of screens) {
      await open(Number(id));
      close(Number(id));
    }
    await new Promise(done => setTimeout(done, 20));
  }
  return keptIn(await text(getHeapSnapshot()));
}
const before = await rounds(FIRST),
  after = await rounds(MORE);
say(
  `${screens.length} screens opened and closed in turn: ${before.toFixed(2)} MB are kept after ${FIRST} rounds, ${after.toFixed(2)} MB after ${MORE} more  (goal: flat)`,
);
process.exit();
