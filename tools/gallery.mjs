// Draws prefabs with their sample data into shots/, and says what looks wrong:
//   npm run gallery -- bag/UseGridItem login   one, several or a folder (bag/); all of them if none is named
//   npm run gallery -- bag/UseGridItem:other   with the sample `other`
//   --steady       with engine, kit and art as they were committed last; by itself where they are broken just now
//   --sheet        many screens on one picture, shots/sheet-1.png and so on
//   --small        with 256 colours, for pictures that go into docs/
//   --webgl        as players with a graphics card see them
// A comment `// shot effect-slash +120 ms` in a prefab waits for that node, then so long.
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { openBrowser, PATIENCE, serveSources } from './browser.mjs';
import { root } from './install.mjs';
import { drawSheets } from './sheet.mjs';
import { saveSmall } from './small-png.mjs';

const words = process.argv.slice(2),
  named = words.filter(word => !word.startsWith('--')),
  renderer = words.includes('--webgl') ? 'webgl' : 'canvas',
  TOGETHER = 4,
  /** milliseconds for a screen with an error */
  GRACE = 1500;

/** where each prefab stands: resources/prefab/bag/UseGridItem for a screen of the game, Bag for an example */
const files = Object.fromEntries(
  ['kit/examples/', 'assets/']
    .filter(room => existsSync(root + room))
    .flatMap(room => readdirSync(root + room, { recursive: true }).map(file => [file, root + room + file]))
    .filter(
      ([file, path]) => /(?<!\.test)\.tsx$/.test(file) && /export default/.test(readFileSync(path, 'utf8')),
    )
    .map(([file, path]) => [file.replace('.tsx', ''), path]),
);
/** a name may be whole, or its last words, or a folder: bag/ */
function find(name) {
  const [path, sample] = name.replace(/^(assets|kit\/examples)\/|\.tsx/g, '').split(':'),
    wanted = path.toLowerCase().replace(/\/$/, ''),
    matches = test => Object.keys(files).filter(file => test('/' + file.toLowerCase())),
    ends = path.endsWith('/') ? [] : matches(file => file.endsWith('/' + wanted)),
    found = files[path] ? [path] : ends.length ? ends : matches(file => file.includes(`/${wanted}/`));
  if (found.length) return found.map(file => (sample ? `${file}:${sample}` : file));
  const like = matches(file => file.includes(wanted.split('/').at(-1)));
  console.log(`no prefab '${path}'${like.length ? `; there is ${like.slice(0, 8).join(', ')}` : ''}`);
  process.exitCode = 1;
  return [];
}

async function draw({ context, address }, name) {
  const [path, sample = 'sample'] = name.split(':'),
    page = await context.newPage(),
    errors = new Set(),
    broken = new Promise(give => page.on('pageerror', () => setTimeout(give, GRACE)));
  page.on('console', message => message.type() === 'error' && errors.add(message.text().slice(0, 300)));
  page.on('pageerror', error => errors.add(String(error.stack || error.message || error).slice(0, 600)));
  page.setDefaultTimeout(PATIENCE);
  try {
    await page.goto(`${address}/tools/gallery.html?renderer=${renderer}&sample=${sample}&show=${path}`);
    const ready = page.waitForFunction('window.game?.complete');
    await Promise.race([ready, broken]).catch(() => errors.add('pictures or fonts are still missing'));
    if (!(await page.evaluate('!!window.game'))) return { name, errors };
    const [, node, wait = 300] = readFileSync(files[path], 'utf8').match(/\/\/ shot (\S+) \+(\d+) ms/) ?? [];
    if (node) await page.waitForFunction(node => window.game.has(node), node);
    await page.waitForTimeout(+wait);
    const picture = await page.screenshot({ clip: await page.evaluate('game.clip()') });
    return { name, errors, picture, faults: await page.evaluate('game.check()') };
  } catch (error) {
    errors.add(String(error.message).split('\n')[0]);
    return { name, errors };
  } finally {
    await page.close();
  }
}

/** draws all names, some at a time; `done` hears each */
async function drawAll(names, steady, done) {
  const said = new Set(),
    server = await serveSources({ said: text => said.add(text), steady }),
    // all pages share what they have loaded
    context = await browser.newContext({ viewport: { width: 750, height: 1334 } }),
    waiting = [...names];
  const next = async () => {
    for (let name; (name = waiting.shift());) {
      const shot = await draw({ context, address: server.address }, name);
      for (const text of said) shot.errors.add(text);
      said.clear();
      done(shot);
    }
  };
  await Promise.all(Array.from({ length: TOGETHER }, next));
  await context.close();
  await server.close();
}
/** what the server says about a file tells more than that the page did not get it */
const causeOf = ({ errors }) =>
  [...errors].findLast(text => !text.startsWith('Failed to load')) ?? [...errors][0];
function finish(shot, note = '') {
  const { name, picture, errors, faults = [] } = shot,
    file = `shots/${name.replace(/[/:]/g, '-').toLowerCase()}.png`;
  if (picture) writeFileSync(root + file, picture);
  console.log(`${name} ${picture ? '→ ' + file : 'could not be drawn'}${note}`);
  for (const text of [...errors, ...faults]) console.log('  ' + text.trim().replaceAll('\n', '\n  '));
  shots.push({ ...shot, file });
}

const names = named.length ? [...new Set(named.flatMap(find))] : Object.keys(files),
  browser = await openBrowser(),
  shots = [],
  failed = new Map();
mkdirSync(root + 'shots', { recursive: true });
if (words.includes('--steady')) await drawAll(names, true, finish);
else await drawAll(names, false, shot => (shot.errors.size ? failed.set(shot.name, shot) : finish(shot)));
if (failed.size)
  await drawAll(failed.keys(), true, shot => {
    const first = failed.get(shot.name);
    // errors that stay are the screen's own
    if (shot.errors.size || !shot.picture) finish(first.picture ? first : shot);
    else finish(shot, `, with engine, kit and art as committed last, because of ${causeOf(first)}`);
  });
const drawn = shots.filter(shot => shot.picture);
if (words.includes('--sheet')) await drawSheets(browser, drawn);
if (words.includes('--small')) {
  const page = await browser.newPage();
  for (const { picture, file } of drawn) await saveSmall(page, picture, root + file);
}
await browser.close();
process.exit();
