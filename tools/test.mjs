// Format, types, lint and tests, on a fresh clone too: npm test, or npm test -- engine for the tests of one folder
import { findBrowser, installPackages, run } from './install.mjs';

installPackages();
if (!findBrowser()) {
  console.error('The tests play in Chromium: install it, or name its program in CHROMIUM.');
  process.exit(1);
}
await (await import('./fonts.mjs')).cutFonts({ exact: false });
for (const command of [
  ['oxfmt', '--check'],
  ['tsc'],
  ['oxlint'],
  ['vitest', 'run', ...process.argv.slice(2)],
])
  try {
    run('npx', ...command);
  } catch (error) {
    process.exit(error.status ?? 1);
  }
