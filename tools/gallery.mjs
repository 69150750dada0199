// Draws screens with their sample data into shots/: npm run gallery -- city/City shop/Shop
// All of them if none is named; city/City:night takes the sample `night`. --webgl draws as players see it.
// A comment `shot effect-slash +120 ms` in a prefab waits for that node, then so long.
import { existsSync, mkdirSync, readdirSync, readFileSync } from 'node:fs';
import { chromium } from 'playwright-core';
import { createServer } from 'vite';
import { saveSmall } from './small-png.mjs';

const root = new URL('..', import.meta.url).pathname,
  named = process.argv.slice(2).filter(word => !word.startsWith('--')),
  renderer = process.argv.includes('--webgl') ? 'webgl' : 'canvas';
/** screens of the game stand below their bundle, resources/prefab/bag/UseGridItem; examples of the kit as bag/Bag */
const ROOMS = ['assets/', 'kit/examples/'].filter(room => existsSync(root + room));
function sourceOf(name) {
  const room = ROOMS.find(room => existsSync(`${root}${room}${name.split(':')[0]}.tsx`));
  if (!room) throw new Error(`no prefab '${name}'`);
  return readFileSync(`${root}${room}${name.split(':')[0]}.tsx`, 'utf8');
}
const all = ROOMS.flatMap(room => readdirSync(root + room, { recursive: true }))
  .filter(file => file.endsWith('.tsx'))
  .map(file => file.replace('.tsx', ''))
  .filter(name => sourceOf(name).includes('export const sample'));

mkdirSync(root + 'shots', { recursive: true });
const server = await createServer({ root, logLevel: 'error', server: { port: 5400, hmr: false } });
await server.listen();
const browser = await chromium.launch({ executablePath: '/usr/bin/chromium', args: ['--no-sandbox'] });

async function draw(name) {
  const [path, sample = 'sample'] = name.split(':'),
    behind = /<(Window|Dialog)\b/.test(sourceOf(name)) ? 'city/City,' : '',
    page = await browser.newPage({ viewport: { width: 750, height: 1334 } }),
    said = [];
  page.on('console', message => message.type() === 'error' && said.push(message.text().slice(0, 300)));
  page.on('pageerror', error => said.push(String(error.stack).slice(0, 500)));
  const address = `http://localhost:${server.httpServer.address().port}`;
  await page.goto(`${address}/tools/gallery.html?renderer=${renderer}&sample=${sample}&show=${behind}${path}`);
  await page
    .waitForFunction('window.game?.complete', null, { timeout: 40000 })
    .catch(() => said.push('not settled'));
  const [, node, wait = 300] = sourceOf(name).match(/\/\/ shot (\S+) \+(\d+) ms/) ?? [];
  if (node) await page.waitForFunction(node => window.game.scene.root.find(node), node);
  await page.waitForTimeout(+wait);
  const target = `${root}shots/${name.replace(/[/:]/g, '-').toLowerCase()}.png`;
  await saveSmall(page, await page.screenshot(), target, 1);
  console.log(name, await page.evaluate('window.game?.complete'), 'ms', said.join('\n  '));
  await page.close();
}
const names = named.length ? named : all;
for (let i = 0; i < names.length; i += 4) await Promise.all(names.slice(i, i + 4).map(draw));
await browser.close();
await server.close();
process.exit(0);
