// Format, types, lint and tests, on a fresh clone too: npm test, or npm test -- engine for the tests of one folder
import { execFileSync } from 'node:child_process';
import { installBrowser, installPackages, root, run } from './install.mjs';

const files = process.argv.slice(2);

function check(...command) {
  try {
    run('npx', ...command);
  } catch (error) {
    process.exit(error.status ?? 1);
  }
}
/** how many of the files play in a browser */
function countPlayed() {
  const words = ['node_modules/vitest/vitest.mjs', 'list', '--filesOnly', '--project', 'browser', ...files];
  return execFileSync(process.execPath, words, { cwd: root, encoding: 'utf8' }).split('\n').length - 1;
}

installPackages();
await (await import('./fonts.mjs')).cutFonts({ exact: false });
check('oxfmt', '--check');
check('tsc');
check('oxlint');
const hindrance = await installBrowser(),
  projects = hindrance ? ['--project', '!browser'] : [];
if (hindrance) {
  const leftOut = `Left out for want of a browser: ${countPlayed()} test files.`,
    advice = 'Install Chromium or Chrome for them, or name its program in CHROMIUM.';
  process.once('exit', () => console.log(`${hindrance}\n${leftOut} ${advice}`));
}
check('vitest', 'run', ...projects, ...files);
