// What parts of the game cost, each measured in a process of its own:
// npm run bench, or npm run bench -- messages for one file of tools/bench
import { spawnSync } from 'node:child_process';
import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build } from 'vite';
import { root } from './install.mjs';

const wanted = process.argv.slice(2),
  files = readdirSync(root + 'tools/bench').filter(file => wanted.every(name => file.startsWith(name))),
  outDir = mkdtempSync(join(tmpdir(), 'bench-'));

/** the code as a build makes it */
async function compile(file) {
  await build({
    root,
    logLevel: 'error',
    ssr: { noExternal: true },
    build: { ssr: `tools/bench/${file}`, outDir, emptyOutDir: false },
  });
  return join(outDir, file.replace(/\.ts$/, '.js'));
}

for (const file of files) {
  try {
    const script = file.endsWith('.ts') ? await compile(file) : `${root}tools/bench/${file}`,
      { status } = spawnSync(process.execPath, [script], { cwd: root, stdio: 'inherit' });
    if (status) process.exitCode = status;
  } catch (error) {
    // the others can still be measured
    console.error(`${file}: ${error.message}`);
    process.exitCode = 1;
  }
}
rmSync(outDir, { recursive: true });
