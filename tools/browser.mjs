// Serves the sources and opens a browser of its own: free port, fresh profile, so that any number of tools run at once.
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync, rmSync } from 'node:fs';
import { delimiter, dirname, resolve } from 'node:path';
import { chromium } from 'playwright-core';
import { createLogger, createServer } from 'vite';
import { root, scratch } from './install.mjs';

const packages = Object.keys(JSON.parse(readFileSync(root + 'package.json', 'utf8')).dependencies),
  libraries = packages.filter(name => !name.includes('font'));

/** milliseconds until something must have come; tests have more of it */
export const PATIENCE = Number(process.env.PATIENCE ?? 30_000);

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
/** the browser named by CHROMIUM, the one that Playwright has fetched, or one on the PATH */
function findBrowser() {
  const { CHROMIUM, PATH } = process.env,
    places = PATH.split(delimiter).flatMap(folder => NAMES.map(name => `${folder}/${name}`));
  return [CHROMIUM, chromium.executablePath(), ...places].find(place => place && existsSync(place));
}
/** without any of these it is Chrome, from where each system keeps it */
export const openBrowser = () =>
  chromium.launch({ executablePath: findBrowser(), channel: 'chrome', timeout: PATIENCE });

const SHARED = ['engine', 'kit', 'art'];
/** leads every import of the shared rooms to a copy of their last commit */
function committed(folder) {
  execFileSync('sh', ['-c', `git archive HEAD ${SHARED.join(' ')} | tar -x -C "$0"`, folder], { cwd: root });
  return {
    name: 'committed',
    enforce: 'pre',
    resolveId(source, importer) {
      const path = source.startsWith('.') && importer ? resolve(dirname(importer), source) : source,
        shared = SHARED.some(room => path.startsWith(`${root}${room}/`));
      if (shared) return this.resolve(`${folder}/${path.slice(root.length)}`, importer, { skipSelf: true });
    },
  };
}

/** `said` hears what the server complains about, such as a file that can't be read; `steady` takes the shared rooms
 *  as they were committed last, while somebody is rebuilding them */
export async function serveSources({ said = console.error, steady = false } = {}) {
  const folder = scratch('serve'),
    customLogger = { ...createLogger(), info: () => {}, warn: () => {}, error: said };
  const server = await createServer({
    root,
    mode: 'tools',
    appType: 'mpa',
    customLogger,
    cacheDir: folder + '/cache',
    plugins: steady ? [committed(folder)] : [],
    // found by a scan of all sources otherwise, which stops at anybody's half-written file
    optimizeDeps: { noDiscovery: true, include: [...libraries, 'pixi.js/graphics'] },
    server: { port: 0, hmr: false, ws: false },
  });
  await server.listen();
  return {
    address: `http://localhost:${server.httpServer.address().port}`,
    async close() {
      await server.close();
      rmSync(folder, { recursive: true, force: true });
    },
  };
}

/** a page of that server with nothing but a canvas on it, for tests */
export async function openEmpty(browser, { address }, viewport = { width: 750, height: 1334 }) {
  const page = await browser.newPage({ viewport }),
    body = '<link rel="stylesheet" href="/page.css"><canvas></canvas>';
  page.setDefaultTimeout(PATIENCE);
  await page.route('**/empty', route => route.fulfill({ contentType: 'text/html', body }));
  await page.goto(address + '/empty');
  return page;
}
