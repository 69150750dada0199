// Where the project lies, and what it needs: packages, and for tests a browser. Runs on Node alone.
import { execFileSync, execSync } from 'node:child_process';
import { existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

/** as bundlers write it, on Windows too */
export const root = fileURLToPath(new URL('..', import.meta.url)).replaceAll('\\', '/');
// npm is a script there, which only a shell runs
const shell = process.platform === 'win32';
export const run = (command, ...words) =>
  execFileSync(command, words, { cwd: root, stdio: 'inherit', shell });

/** installs the packages, again whenever their list has changed */
export function installPackages() {
  const wanted = readFileSync(root + 'package-lock.json', 'utf8'),
    mark = root + 'node_modules/.installed';
  if (existsSync(mark) && readFileSync(mark, 'utf8') === wanted) return;
  // 'ci' would take away what a running server is using
  const how = existsSync(root + 'node_modules') ? 'install' : 'ci';
  // a machine for production would be given no tools, and the game is built here
  run('npm', how, '--include=dev', '--no-audit', '--no-fund');
  writeFileSync(mark, readFileSync(root + 'package-lock.json', 'utf8'));
}

const HOUR = 3_600_000;
/** A folder for what a tool builds, where packages are found from. Those of tools that were broken off go after a while. */
export function scratch(name) {
  const place = root + 'node_modules/',
    mark = `.${name}-`;
  for (const old of readdirSync(place).filter(folder => folder.startsWith(mark))) {
    const { mtimeMs = Date.now() } = statSync(place + old, { throwIfNoEntry: false }) ?? {};
    if (Date.now() - mtimeMs > HOUR) rmSync(place + old, { recursive: true, force: true });
  }
  return mkdtempSync(place + mark);
}

const FETCH = 'npx playwright-core install --no-shell chromium',
  DEBIAN = 'apt-get install -qq --no-install-recommends chromium',
  // only root may install what a browser needs of the system
  WAYS =
    process.getuid?.() === 0
      ? [`apt-get update -qq && DEBIAN_FRONTEND=noninteractive ${DEBIAN}`, FETCH + ' --with-deps']
      : [FETCH];
/** Installs a browser for the tests where none opens. Gives the reason if there is none after that. */
export async function installBrowser() {
  const { openBrowser } = await import('./browser.mjs'),
    hindrance = () =>
      openBrowser().then(
        browser => browser.close(),
        error => error.message,
      );
  for (const way of WAYS) {
    if (!(await hindrance())) return;
    console.log(`Some tests play in a browser, and none opens here. Installing one: ${way}`);
    try {
      execSync(way, { cwd: root, stdio: 'inherit' });
    } catch {
      // another way may work here
    }
  }
  return hindrance();
}
