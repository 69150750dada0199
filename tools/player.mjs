// A player at the game's page: reads what stands there, taps it, and types.
//   const game = await serveGame(),
//     player = await visit(await openBrowser(), game.address, PHONE);
//   await player.type('请输入你的名号', '云中鹤');
//   await player.tap('登录');
import { mkdirSync, rmSync } from 'node:fs';
import { build } from 'vite';
import { PATIENCE } from './browser.mjs';
import { root, scratch } from './install.mjs';

export const PHONE = { width: 390, height: 844 },
  DESK = { width: 1280, height: 800 };
/** for how many frames something stands still before a hand trusts it */
const REST = 4,
  /** and milliseconds until an eye has found it: what has just come hears no touch before */
  GLANCE = 250;

/** Builds the page and its server into a folder of their own. */
export async function buildGame({ server = 'server/main.ts', plugins = [] } = {}) {
  const page = scratch('game'),
    shared = { root, logLevel: 'error', plugins };
  await build({ ...shared, build: { outDir: page, emptyOutDir: true } });
  await build({ ...shared, build: { ssr: server, outDir: page + '/.server' } });
  return page;
}
/** Builds the game as players get it, and serves it on a free port. It keeps nobody's progress. */
export async function serveGame() {
  const page = await buildGame(),
    { serve } = await import(page + '/.server/main.js'),
    { port, close } = await serve({ port: 0, host: 'localhost', page });
  return {
    address: `http://localhost:${port}/`,
    async close() {
      await close();
      rmSync(page, { recursive: true });
    },
  };
}

/** Runs in the page: where words stand that can be read and touched, in its pixels. */
function placeOf(words) {
  const { scene, canvas } = window.game,
    { root } = scene,
    isSeen = node => !node || (node.active && !node.veiled && node.opacity > 99 && isSeen(node.parent)),
    opacityOf = node => (node ? (node.opacity / 255) * opacityOf(node.parent) : 1),
    textOf = part => (typeof part.text === 'string' ? part.text.replace(/<[^>]*>/g, '') : ''),
    says = node => node.components.map(textOf).find(text => text.includes(words));
  const found = [];
  const walk = node => {
    if (!node.active) return;
    if (says(node) && isSeen(node)) found.push(node);
    for (const kid of node.children) walk(kid);
  };
  walk(root);
  // a button's '重试' comes before a text that ends with it
  found.sort((one, other) => says(one).length - says(other).length);
  const chain = node => (node ? [...chain(node.parent), node] : []);
  /** what is touched at a place hides all that is drawn before it, but for what stands on it */
  function isHidden(node, hit) {
    const [own, other] = [chain(node), chain(hit)],
      fork = other.findIndex((step, depth) => step !== own[depth]);
    if (fork < 1 || !own[fork]) return false;
    const { ordered } = own[fork - 1];
    return ordered.indexOf(own[fork]) < ordered.indexOf(other[fork]);
  }
  for (const node of found) {
    const [x, y] = node.toScene(node.w * (0.5 - node.ax), node.h * (0.5 - node.ay));
    if (isHidden(node, scene.pick(x, y))) continue;
    const { left, top, width, height } = canvas.getBoundingClientRect();
    return {
      x: left + (0.5 + x / root.w) * width,
      y: top + (0.5 - y / root.h) * height,
      opacity: opacityOf(node),
    };
  }
}

/** runs in the page */
async function rest(frames) {
  for (let frame = 0; frame < frames; frame++) await new Promise(requestAnimationFrame);
}

export class Player {
  errors = [];
  constructor(page, name) {
    this.page = page;
    this.name = name;
    page.on('pageerror', error => this.errors.push(String(error.stack ?? error)));
    page.on('console', message => message.type() === 'error' && this.errors.push(message.text()));
  }
  /** waits until these words can be read, and tells where */
  async see(words, timeout = PATIENCE) {
    try {
      const place = await this.page.waitForFunction(
        ([find, words]) => window.game?.scene && new Function(`return (${find})`)()(words),
        [placeOf.toString(), words],
        { timeout },
      );
      return await place.jsonValue();
    } catch (error) {
      await this.shot('missing');
      throw new Error(`'${words}' is nowhere to be seen: look at shots/${this.name}-missing.png`, {
        cause: error,
      });
    }
  }
  /** taps where these words stand, once they rest there: windows grow or fade in when they open */
  async tap(words) {
    let before,
      place = await this.see(words);
    const seen = Date.now();
    do {
      before = place;
      await this.page.evaluate(rest, REST);
      place = await this.see(words);
    } while (Math.hypot(place.x - before.x, place.y - before.y) > 1 || place.opacity !== before.opacity);
    await this.page.waitForTimeout(Math.max(0, seen + GLANCE - Date.now()));
    await this.page.mouse.click(place.x, place.y);
  }
  /** writes into the field that shows these words; the next tap ends that */
  async type(shown, text) {
    await this.tap(shown);
    await this.page.locator('.field').fill(text);
  }
  /** a picture of the page, in shots/, as soon as all that it shows is drawn */
  async shot(step) {
    await this.page.waitForFunction('game.screen.settled').catch(() => {});
    mkdirSync(root + 'shots', { recursive: true });
    await this.page.screenshot({ path: `${root}shots/${this.name}-${step}.png` });
  }
  leave = () => this.page.context().close();
}

/** opens the game in a browser of its own, with nothing kept from earlier visits */
export async function visit(browser, address, size, name = 'player', Type = Player) {
  const context = await browser.newContext({ viewport: size, deviceScaleFactor: size === PHONE ? 2 : 1 }),
    player = new Type(await context.newPage(), name);
  context.setDefaultTimeout(PATIENCE);
  await player.page.goto(address);
  return player;
}
