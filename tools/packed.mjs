// Tests load the sources of the game as a few large files, which are made once as they begin: a thousand small ones for
// each test take longer than most tests. What a test stands for is the same, only that modules can't be replaced.
import { readdirSync, rmSync } from 'node:fs';
import { build } from 'vite';
import { root, scratch } from './install.mjs';

const ROOMS = ['engine', 'art', 'kit', 'script', 'assets', 'content', 'server'],
  /** a test loads only the rooms that it needs */
  ROOM = /^script\/\w+|^\w+/,
  nameOf = path => path.replace(root, '').replace(/\.tsx?$/, '');

function sources() {
  const files = ROOMS.flatMap(room =>
    readdirSync(root + room, { recursive: true }).map(file => `${room}/${file}`.replaceAll('\\', '/')),
  );
  // what only a browser has is tested there
  return files.filter(file => /\.tsx?$/.test(file) && !/\.test\.|^engine\/browser/.test(file));
}
async function pack(outDir) {
  const files = sources();
  await build({
    root,
    mode: 'test',
    logLevel: 'warn',
    build: {
      ssr: true,
      outDir,
      minify: false,
      sourcemap: true,
      rollupOptions: {
        input: Object.fromEntries(files.map(file => [nameOf(file), root + file])),
        treeshake: false,
        output: {
          // each module still runs when it is first needed
          strictExecutionOrder: true,
          entryFileNames: '[name].mjs',
          chunkFileNames: '.rooms/[name]-[hash].mjs',
          codeSplitting: {
            groups: [
              {
                name: id => ROOM.exec(nameOf(id))?.[0].replace('/', '-') ?? 'other',
                test: /./,
                includeDependenciesRecursively: false,
              },
            ],
          },
        },
      },
    },
  });
  return new Set(files.map(nameOf));
}

export function packed() {
  let folder = '',
    names;
  return {
    name: 'packed',
    enforce: 'pre',
    configureVitest({ vitest }) {
      // who watches changes sources all the time
      if (vitest.config.watch) return;
      folder = scratch('packed');
      names = pack(folder);
      vitest.onClose(() => rmSync(folder, { recursive: true }));
    },
    async resolveId(source, importer, options) {
      if (!names) return;
      const found = await this.resolve(source, importer, { ...options, skipSelf: true }),
        name = found && nameOf(found.id);
      return name && (await names).has(name) ? `${folder}/${name}.mjs` : found;
    },
  };
}
