// Format, types, lint and tests, on a fresh clone too: npm test, or npm test -- engine for the tests of one folder
import { installBrowser, installPackages, run } from './install.mjs';

installPackages();
installBrowser();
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
