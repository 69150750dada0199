// The memory that the page's process has for itself, as Linux counts it, after ten pages and after sixty
//   npm run bench -- memory      BROWSER=webkit for Safari's engine, of which an empty page with WebGL takes 190 MB here
import { readFileSync } from 'node:fs';
import { openWebKit } from '../drivers.mjs';
import { openLab } from '../lab.mjs';

const PAGES = [
    'UIEmployeeLotteryView',
    'UIbazaarView',
    'UITaskView',
    'UIMail',
    'UIrankingListMainView',
    'UIBasilikaManorView',
    'UIlordMansionMainView',
    'UIWelfare',
    'UIHongYanMainView',
    'UIMountView',
  ],
  ROUNDS = 6,
  isWebKit = process.env.BROWSER === 'webkit',
  lab = await openLab(isWebKit ? { open: () => openWebKit({ webgl: true }) } : {}),
  me = await lab.newcomer('甲');

/** runs in the page before anything else: it is to draw as on a phone, where this machine has no graphics card */
function pretend() {
  const { getExtension } = WebGLRenderingContext.prototype;
  WebGLRenderingContext.prototype.getExtension = function (name) {
    return name === 'WEBGL_debug_renderer_info' ? null : getExtension.call(this, name);
  };
}
/** the largest of Chromium's pages is the game's */
async function processOf({ process }) {
  if (process) return process();
  const session = await lab.browser.newBrowserCDPSession(),
    { processInfo } = await session.send('SystemInfo.getProcessInfo'),
    pages = processInfo.filter(({ type }) => type === 'renderer');
  return pages.sort((one, other) => other.cpuTime - one.cpuTime)[0].id;
}
async function say(what) {
  if (!isWebKit) await me.page.requestGC();
  await me.page.waitForTimeout(2000);
  const parts = readFileSync(`/proc/${await processOf(me.page)}/smaps_rollup`, 'utf8').matchAll(
      /^Private_\w+: +(\d+)/gm,
    ),
    kilobytes = [...parts].reduce((sum, [, part]) => sum + Number(part), 0);
  console.log(
    `the page's memory after ${what}`.padEnd(42),
    `${Math.round(kilobytes / 1024)} MB`.padStart(9),
    '  (goal: at most 250 MB, flat)',
  );
}

if (!isWebKit) await me.page.addInitScript(pretend);
await lab.server(`boost(player('甲'), { houses: 10 })`);
await lab.back(me);
await me.settle();
for (let round = 1; round <= ROUNDS; round++) {
  for (const page of PAGES) {
    await me.open(page);
    await me.shut(page);
  }
  if (round === 1) await say('ten pages');
}
await say('sixty');
await lab.close();
