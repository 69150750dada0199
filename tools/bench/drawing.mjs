// What frames cost beside the renderer's own drawing, and what stays in memory of screens that were open
import { openBrowser, serveSources } from '../browser.mjs';
import { keptIn } from '../heap.mjs';

const server = await serveSources(),
  browser = await openBrowser(),
  page = await browser.newPage({ viewport: { width: 375, height: 667 } }),
  session = await page.context().newCDPSession(page),
  stage = call => page.evaluate(`import('/tools/stage.ts').then(stage => stage.${call}(game))`);
await page.goto(server.address + '/tools/gallery.html?show=Widgets');
// Loading has to be over before frames are timed, or it would count as their cost.
await page.waitForFunction('window.game?.complete');

const { idle, busy } = await stage('frames'),
  say = (what, value, goal = '') =>
    console.log(what.padEnd(42), value.padStart(9), goal && `  (goal: ${goal})`);
say('an idle frame of 1,500 nodes', `${idle.toFixed(4)} ms`, 'at most 0.05 ms');
say('a frame with 100 of them changed', `${busy.toFixed(4)} ms`, 'at most 0.1 ms');

/** the page's memory with the garbage gone */
async function snapshot() {
  // The browser sends the snapshot as events, piece by piece, while takeHeapSnapshot runs. The
  // listener must therefore be there before the command, and the pieces make one text only when
  // joined in order.
  const parts = [],
    take = ({ chunk }) => parts.push(chunk);
  session.on('HeapProfiler.addHeapSnapshotChunk', take);
  await session.send('HeapProfiler.takeHeapSnapshot');
  // Without this, listeners of earlier rounds would go on filling their own arrays with later
  // snapshots.
  session.off('HeapProfiler.addHeapSnapshotChunk', take);
  return parts.join('');
}
// The first round also fills caches, so growth from the second to the third is what points to
// screens that stay in memory. Textures and the browser's own objects are shown apart from the
// kept heap.
for (const round of ['first', 'second', 'third']) {
  const count = await stage('openAll'),
    kept = keptIn(await snapshot()),
    textures = await page.evaluate('game.screen.textures.shelf.megabytes'),
    { embedderHeapUsedSize: browsers } = await session.send('Runtime.getHeapUsage');
  say(
    `kept after the ${round} round of ${count} prefabs`,
    `${kept.toFixed(2)} MB`,
    `flat; textures ${Math.round(textures)} MB, and the browser's own things ${Math.round(browsers / 1e6)} MB`,
  );
}
await browser.close();
await server.close();
