// What parts of the game cost, measured on the code as a build makes it:
// npm run bench, or npm run bench -- messages for one file of tools/bench
import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build } from 'vite';

const root = new URL('..', import.meta.url).pathname,
  wanted = process.argv.slice(2),
  files = readdirSync(root + 'tools/bench').filter(file => wanted.every(name => file.startsWith(name))),
  outDir = mkdtempSync(join(tmpdir(), 'bench-'));

for (const file of files) {
  await build({
    root,
    logLevel: 'error',
    ssr: { noExternal: true },
    build: { ssr: `tools/bench/${file}`, outDir, emptyOutDir: false },
  });
  await import(join(outDir, file.replace(/\.ts$/, '.js')));
}
rmSync(outDir, { recursive: true });
