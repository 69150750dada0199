import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { AddressInfo } from 'node:net';
import { resolve } from 'node:path';
import type { Plugin } from 'vite';
import { defineConfig } from 'vitest/config';
import type { TestSpecification, Vitest } from 'vitest/node';
import { cutFonts } from './tools/fonts.mjs';
import { root } from './tools/install.mjs';
import { packed } from './tools/packed.mjs';
import { claimSaves } from './tools/saves.mjs';

const room = (name: string) => root + name;
const ICON_NAMES = /gi:([a-z0-9-]+)/g,
  /** the first screen comes with its own few icons, and things come with theirs */
  ICON_FILES: Record<string, (file: string) => boolean> = {
    'virtual:first-icons': file => file === 'assets/resources/prefab/LoginUI.tsx',
    'virtual:icons': file => !file.startsWith('art/things'),
    'virtual:thing-icons': file => file.startsWith('art/things'),
  };

/** only the icons that the sources name, as 'gi:<name>', reach the bundle */
function icons(): Plugin {
  return {
    name: 'icons',
    resolveId: id => (ICON_FILES[id] ? '\0' + id : undefined),
    load(id) {
      const wanted = ICON_FILES[id.slice(1)];
      if (!wanted) return;
      const source = createRequire(import.meta.url).resolve('@iconify-json/game-icons/icons.json'),
        all = JSON.parse(readFileSync(source, 'utf8')).icons;
      const names = ['art', 'kit', 'script', 'assets']
        .filter(folder => existsSync(room(folder)))
        .flatMap(folder =>
          (readdirSync(room(folder), { recursive: true }) as string[]).map(file => `${folder}/${file}`),
        )
        .filter(file => /\.tsx?$/.test(file) && wanted(file))
        .flatMap(file => [...readFileSync(room(file), 'utf8').matchAll(ICON_NAMES)].map(match => match[1]!));
      const bodies = [...new Set(names)].filter(name => all[name]).map(name => [name, all[name].body]);
      return `export const ICONS = ${JSON.stringify(Object.fromEntries(bodies))}`;
    },
  };
}
/** Who paints a name, by its first word: the file of art that says `rule(/^word…`. Surfaces come together. */
function painters(): Plugin {
  const RULE = /^rule\(\s*\/\^\(?([\w|-]+)/gm;
  return {
    name: 'painters',
    resolveId: id => (id === 'virtual:painters' ? '\0' + id : undefined),
    load(id) {
      if (id !== '\0virtual:painters') return;
      const files = (readdirSync(room('art'), { recursive: true }) as string[]).filter(
          file => file.endsWith('.ts') && (!file.startsWith('surfaces') || file.endsWith('emoji.ts')),
        ),
        lines = files.flatMap(file =>
          [...readFileSync(room('art/' + file), 'utf8').matchAll(RULE)]
            .flatMap(([, words]) => words!.split('|'))
            .map(word => `'${word}': () => import('${room('art/' + file)}')`),
        );
      return `export const PAINTERS = { ${[...new Set(lines)].join(',\n')} }`;
    },
  };
}
/** what belongs to the page needs no game server */
const SOURCE = /^\/(@|node_modules|$|\?)|\.([jt]sx?|mjs|css|html)(\?|$)/;
/** the fonts with the characters that the texts use, and with those that players may write besides */
function fonts(): Plugin {
  const FILES: Record<string, string> = { 'virtual:fonts': '/index.js', 'virtual:rare-fonts': '/rare.css' };
  let exact = false,
    folder: Promise<string> | undefined;
  return {
    name: 'fonts',
    config: (_, { command }) => void (exact = command === 'build'),
    resolveId: async id => FILES[id] && (await (folder ??= cutFonts({ exact }))) + FILES[id],
  };
}
/** what the licences of icons and fonts ask for goes along with them */
function credits(): Plugin {
  const licence = 'node_modules/@fontsource/lxgw-wenkai/LICENSE';
  return {
    name: 'credits',
    apply: (_, { command, isSsrBuild }) => command === 'build' && !isSsrBuild,
    generateBundle() {
      const source = ['CREDITS.md', licence].map(file => readFileSync(room(file), 'utf8')).join('\n\n');
      this.emitFile({ type: 'asset', fileName: 'credits.txt', source });
    },
  };
}
/** Long tests begin first, also where nobody has measured them yet: otherwise one core works on while the others wait. */
function longTestsFirst(): Plugin {
  const LONG = /\/(tools|browser)\/|\/(way|buttons|journal|guide|midnight|month)\.test/;
  return {
    name: 'long-tests-first',
    configureVitest({ vitest: { config } }) {
      config.sequence.sequencer = class extends config.sequence.sequencer {
        constructor(vitest: Vitest) {
          super(vitest);
          const { sort } = this,
            isLong = ({ moduleId }: TestSpecification) => Number(LONG.test(moduleId));
          this.sort = async files =>
            (await sort.call(this, files)).sort((one, other) => isLong(other) - isLong(one));
        }
      };
    },
  };
}
type LocalServer = typeof import('./server/main');
/** The local server on the page's own port. It begins anew, with what was saved, when its sources change. */
function gameServer(): Plugin {
  let game: Promise<LocalServer> | undefined, closed: Promise<void> | undefined;
  const close = () => {
    closed = game?.then(main => main.closeGame()).catch(console.error);
    game = undefined;
    return closed;
  };
  return {
    name: 'game-server',
    apply: 'serve',
    config(config, { mode }) {
      // a source saved while a tool draws would part the art's painters from its registry; null can't be given from outside
      if (mode === 'tools') config.server!.watch = null;
    },
    configureServer({ config, httpServer, middlewares, moduleGraph, ssrLoadModule, watcher }) {
      // tools look at pictures and keep nothing
      const saves = config.mode === 'tools' ? undefined : resolve(root, process.env.SAVES ?? 'saves');
      httpServer?.once('listening', () => {
        if (!saves) return;
        const { port } = httpServer.address() as AddressInfo;
        try {
          claimSaves(saves, `http://localhost:${port}/`);
        } catch (error) {
          console.error((error as Error).message);
          process.exit(1);
        }
      });
      async function open() {
        await closed;
        moduleGraph.invalidateAll();
        const main = (await ssrLoadModule('/server/main.ts')) as LocalServer;
        main.openGame(saves);
        return main;
      }
      const opened = () => (game ??= open());
      watcher.on('change', file => {
        if (/^(server|content|art|script\/proto)\//.test(file.replace(root, ''))) void close();
      });
      middlewares.use((request, response, next) => {
        if (SOURCE.test(request.url!)) return next();
        opened()
          .then(main => main.answer(request, response))
          .then(answered => answered || next(), next);
      });
      httpServer?.on('upgrade', (request, socket, head) => {
        if (request.url !== '/ws') return;
        opened().then(
          main => main.upgrade(request, socket, head),
          () => socket.destroy(),
        );
      });
      httpServer?.on('close', () => void close());
    },
  };
}

/** milliseconds until something must have come for which a test waits */
const PATIENCE = 300_000,
  /** of the order in which the tests of a file run, and of chance in them: what fails with it fails again; SEED=2 tries another */
  SEED = Number(process.env.SEED ?? 1);
/** Files that only offer something: a screen loads of them what it uses, not all that there is. */
const PURE = /^(kit|art\/effects|script\/names)\/(?!parts)/;

/** tests that play in a browser */
const PLAYED = [
    'engine/browser/{page,screen}.test.ts',
    'engine/browser/sound/speaker.test.ts',
    'script/view/login/way.test.ts',
    'tools/check.test.tsx',
  ],
  /** replaces modules, and so loads each by itself, as those in a browser do */
  LOOSE = ['script/view/home/midnight.test.ts'];

export default defineConfig({
  plugins: [icons(), painters(), fonts(), credits(), gameServer()],
  server: { port: 5305 },
  resolve: {
    alias: [
      { find: /^@engine$/, replacement: room('engine/index.ts') },
      { find: /^@engine\//, replacement: room('engine/') },
      { find: /^@kit$/, replacement: room('kit/index.ts') },
      { find: /^@(art|script|content)\//, replacement: room('$1/') },
    ],
  },
  oxc: { target: 'es2022', jsx: { runtime: 'automatic', importSource: '@engine', development: false } },
  build: {
    target: 'es2022',
    rollupOptions: {
      // cutting the fonts takes its time, and whoever starts the game can't change that
      checks: { pluginTimings: false, ineffectiveDynamicImport: false },
      treeshake: { moduleSideEffects: id => !PURE.test(id.replace(root, '')) },
      output: {
        chunkFileNames: chunk =>
          chunk.moduleIds.every(id => id.startsWith(room('art/')) || id.endsWith('icons'))
            ? 'art/[name]-[hash].js'
            : 'assets/[name]-[hash].js',
      },
    },
  },
  test: {
    environment: 'node',
    setupFiles: 'tools/strict.ts',
    exclude: ['node_modules'],
    // room for what lives only for a moment: it is cleared away less often
    execArgv: ['--max-semi-space-size=64'],
    projects: [
      {
        extends: true,
        plugins: [packed(), longTestsFirst()],
        test: { name: 'game', include: ['**/*.test.{ts,tsx}'], exclude: [...PLAYED, ...LOOSE] },
      },
      { extends: true, test: { name: 'browser', include: PLAYED } },
      { extends: true, test: { name: 'loose', include: LOOSE } },
    ],
    // Only what hangs ends here: a machine may be slow and busy. No test has a limit of its own.
    testTimeout: 4 * PATIENCE,
    hookTimeout: 4 * PATIENCE,
    expect: { poll: { timeout: PATIENCE } },
    env: { PATIENCE: `${PATIENCE}`, SEED: `${SEED}` },
    sequence: { shuffle: { tests: true }, seed: SEED },
    // no test knows of another: what tools/strict.ts doesn't begin anew for each of them ends here
    clearMocks: true,
    unstubGlobals: true,
    unstubEnvs: true,
    silent: 'passed-only',
  },
});
