// The page as a player opens it for the first time, up to the login screen: what it loads, and how long it takes
import { openBrowser } from '../browser.mjs';
import { serveGame, visit } from '../player.mjs';

const ROUNDS = 5,
  game = await serveGame(),
  browser = await openBrowser();

/** runs in the page before anything else */
function watch() {
  window.blocks = [];
  new PerformanceObserver(list => window.blocks.push(...list.getEntries())).observe({ type: 'longtask' });
}
/** runs in the page: the moment when everything of the first screen stands there */
const whenComplete = () =>
  new Promise(done => {
    let calm = 0,
      since = 0;
    const look = () => {
      const { screen, complete } = window.game;
      calm = complete && screen.settled ? calm + 1 : 0;
      if (calm === 1) since = performance.now();
      // pictures that follow each other have some frames between them
      if (calm < 20) requestAnimationFrame(look);
      else done(since);
    };
    look();
  });

async function open() {
  const player = await visit(browser, 'about:blank', { width: 375, height: 667 }, 'bench'),
    { page } = player,
    loaded = { js: 0, woff2: 0 };
  page.on('requestfinished', async request => {
    const kind = request.url().split('.').at(-1),
      { responseBodySize } = await request.sizes();
    if (kind in loaded) loaded[kind] += responseBodySize;
  });
  await page.addInitScript(watch);
  await page.goto(game.address, { waitUntil: 'commit' });
  await page.waitForFunction('window.game');
  const complete = await page.evaluate(whenComplete),
    { firstFrame, longest } = await page.evaluate(() => ({
      firstFrame: window.game.firstFrame,
      longest: Math.max(0, ...window.blocks.map(block => block.duration)),
    }));
  await player.see('登录');
  await player.leave();
  return { ...loaded, firstFrame, complete, longest };
}

const rounds = [];
for (let round = 0; round < ROUNDS; round++) rounds.push(await open());
const middle = key => rounds.map(round => round[key]).sort((a, b) => a - b)[ROUNDS >> 1],
  say = (what, value, unit, goal) =>
    console.log(what.padEnd(34), `${Math.round(value)} ${unit}`.padStart(8), goal && `  (goal: ${goal})`);
say('JavaScript up to the login screen', middle('js') / 1024, 'KB', 'at most 250 KB');
say('fonts', middle('woff2') / 1024, 'KB', '');
say('first frame', middle('firstFrame'), 'ms', 'within 600 ms');
say('complete art', middle('complete'), 'ms', 'within 1000 ms');
say('longest block', middle('longest'), 'ms', 'at most 50 ms');
await browser.close();
await game.close();
