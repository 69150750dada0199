// Tests load the game as a few files, which are made once, when they begin: to fetch a thousand modules one by one takes
// longer than most tests. Each module still runs when it is first needed, but none can be replaced by another.
import { readdirSync, rmSync } from 'node:fs';
import { build } from 'vite';
import { root, scratch } from './install.mjs';

const ROOMS = ['engine', 'art', 'kit', 'script', 'assets', 'content', 'server'],
  ROOM = /^script\/\w+|^\w+/,
  nameOf = path => path.replace(root, '').replace(/\.tsx?$/, '');

/** all but what only a browser has */
const sources = () =>
  ROOMS.flatMap(room =>
    readdirSync(root + room, { recursive: true }).map(file => `${room}/${file}`.replaceAll('\\', '/')),
  ).filter(file => /\.tsx?$/.test(file) && !/\.test\.|^engine\/browser/.test(file));

/** A test loads only the rooms that it needs. What imports nothing lies apart, for it needs no other room. */
function fileOf(id, context) {
  const [room = 'other'] = ROOM.exec(nameOf(id)) ?? [],
    isAlone = !context.getModuleInfo(id).importedIds.length;
  return room.replace('/', '-') + (isAlone ? '-alone' : '');
}

async function pack(outDir) {
  const names = sources().map(nameOf),
    output = {
      entryFileNames: '[name].mjs',
      chunkFileNames: '.rooms/[name]-[hash].mjs',
      strictExecutionOrder: true,
      codeSplitting: { groups: [{ name: fileOf, includeDependenciesRecursively: false }] },
    };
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
        input: Object.fromEntries(names.map(name => [name, root + name])),
        treeshake: false,
        output,
      },
    },
  });
  return new Set(names);
}

export function packed() {
  let folder, names;
  return {
    name: 'packed',
    enforce: 'pre',
    configureVitest({ vitest }) {
      // who watches changes the sources meanwhile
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
