// The built game with a server of its own, whose time, goods and players can be changed at will, and a browser.
// Write a script into shots/, which git ignores, and run it with node:
//   import { openLab, PHONE, DESK } from '../tools/lab.mjs';
//   const lab = await openLab();                     // builds the game first, about 10 s
//   const me = await lab.newcomer('甲');             // the whole way of a new player, into the city
//   await lab.server(`return boost(player('甲'))`);  // everything is open and affordable; then
//   await lab.back(me);                              // he comes again, and the page is told everything
//   await lab.server(`frame.clock.set('2027-02-10T23:59:50+08:00')`);   // it stands; frame.clock.pass(20) moves it
//   await me.open('UIbazaarView', { type: 2 });      // any screen by its id's name; me.shut(name), me.opened()
//   await me.tap('购买'); await me.press('buyBtn');   // where words stand; a node by its name
//   console.log(await me.words(), await me.tree('UIbazaarView'), await me.faults(), me.errors, lab.log);
//   await me.shot('market');                         // shots/甲-market.png
//   await lab.close();
// A second newcomer plays on the same server. `lab.restart()` ends the server and starts it again, on the same port.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { openBrowser } from './browser.mjs';
import * as inside from './lab/inside.mjs';
import { buildGame, PHONE, Player, visit } from './player.mjs';

export { DESK, PHONE } from './player.mjs';

/** runs in the page before anything else: not every browser tells a tool what went wrong */
function listenInPage() {
  const { error } = console,
    errors = (window.errors = []),
    hear = fault => errors.push(String(fault?.stack ? `${fault}\n${fault.stack}` : fault));
  console.error = (...words) => {
    words.forEach(hear);
    error(...words);
  };
  addEventListener('error', event => hear(event.error ?? event.message));
  addEventListener('unhandledrejection', event => hear(event.reason));
}
/** the page begins with the lab's own entry, which leads on to the game's */
const entry = {
  name: 'lab',
  transformIndexHtml: {
    order: 'pre',
    handler: html => ({
      html: html.replace('/main.ts', '/tools/lab/page.ts'),
      tags: [{ tag: 'script', children: `(${listenInPage})()`, injectTo: 'head-prepend' }],
    }),
  },
};
const WAY_IN = ['登录', '朕已阅，下次不再弹', '确认', '踏入山门', '同 意', '踏入山门', '跳过'],
  FOUNDING = ['点击继续', '点击继续', '点击继续', '执掌山门', '领取', '跳过', '不用引路'];

/** `open` opens the browser: tools/drivers.mjs has others than Chromium */
export async function openLab({ open = openBrowser } = {}) {
  const page = await buildGame({ server: 'tools/lab/server.ts', plugins: [entry] }),
    { serve, run } = await import(page + '/.server/server.js'),
    saves = mkdtempSync(tmpdir() + '/lab-'),
    start = port => serve({ port, host: '127.0.0.1', saves, page }),
    log = listen(),
    browser = await open();
  let game = await start(0);
  const address = `http://127.0.0.1:${game.port}/`;

  return {
    address,
    browser,
    /** what the server has complained about */
    log,
    /** runs JavaScript in the server, where frame, boost, lifeOf, rowsOf, rowsById, classOf and player(account) are at hand */
    server: async code => run(code),
    /** a page at the game's address, before any tap */
    visit: (name = 'visitor', size = PHONE) => visit(browser, address, size, name, Guest),
    async newcomer(account, size) {
      const guest = await this.visit(account, size);
      await guest.type('请输入你的名号', account);
      for (const words of [...WAY_IN, ...FOUNDING]) await guest.tap(words);
      await guest.see('赚速');
      return guest;
    },
    async back(guest) {
      await guest.page.reload();
      for (const words of ['登录', '踏入山门']) await guest.tap(words);
      await guest.see('赚速').catch(() => {});
      await guest.page.waitForTimeout(1500);
    },
    async restart(pause = 0) {
      await game.close();
      await new Promise(done => setTimeout(done, pause));
      game = await start(game.port);
    },
    async close() {
      await browser.close();
      await game.close();
      for (const folder of [saves, page]) rmSync(folder, { recursive: true, force: true });
    },
  };
}

function listen() {
  const log = [];
  for (const kind of ['warn', 'error']) {
    const say = console[kind];
    console[kind] = (...words) => {
      log.push(words.map(word => word?.stack ?? String(word)).join(' '));
      say(...words);
    };
  }
  return log;
}

/** a player for whom every door stands open */
class Guest extends Player {
  async open(name, args) {
    await this.page.evaluate(inside.openScreen, [name, args]);
    await this.page.waitForTimeout(900);
  }
  shut = name => this.page.evaluate(inside.closeScreen, name);
  opened = () => this.page.evaluate(inside.openScreens);
  /** closes what greets a player, until he stands in his city with nothing before it; the guide stays away from then on */
  async settle() {
    await this.page.evaluate(async () => ((await window.lab()).ConfigConst.isGuide = 0));
    for (let calm = 0; calm < 5; calm++) {
      const greetings = (await this.opened()).filter(name => name !== 'UIHall');
      for (const name of greetings) {
        // the guide comes again, unless he does without it
        if (name === 'UIGuideFrame') await this.press('btn_skip').catch(() => {});
        await this.shut(name);
      }
      if (greetings.length) calm = 0;
      await this.page.waitForTimeout(500);
    }
  }
  words = () => this.page.evaluate(inside.words);
  /** what is wrong with what stands there: cut off, too small, too pale */
  faults = () => this.page.evaluate(inside.faults);
  tree = (name, depth = 4) => this.page.evaluate(inside.tree, [name, depth]);
  /** taps the front-most node of this name, or one behind it */
  async press(name, behind = 0) {
    const place = await this.page.evaluate(inside.placeOfNode, [name, behind]);
    if (!place) throw new Error(`no node is called ${name}`);
    await this.page.mouse.click(place.x, place.y);
    await this.page.waitForTimeout(500);
  }
}
