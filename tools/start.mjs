// Starts the game on this machine, from a fresh clone too: npm start
//   PORT=5305      HOST=127.0.0.1, or 0.0.0.0 for players in the same network      SAVES=./saves
import { existsSync, readdirSync, statSync, utimesSync } from 'node:fs';
import { pathToFileURL } from 'node:url';
import { installPackages, root } from './install.mjs';
import { claimSaves, Hindrance } from './saves.mjs';

const { PORT = 5305, HOST = '127.0.0.1', SAVES = root + 'saves' } = process.env,
  address = `http://${HOST === '0.0.0.0' ? 'localhost' : HOST}:${PORT}/`,
  SOURCES = ['engine', 'art', 'kit', 'script', 'assets', 'content', 'server'],
  page = root + 'dist',
  server = root + 'dist/.server/main.js';

/** when the newest source was changed */
function newest() {
  // Plain files beside the folders count, but folders outside SOURCES, such as dist, do not. The
  // recursive listing names subfolders too, so deleting a source shows in its folder's time.
  const beside = readdirSync(root, { withFileTypes: true }).filter(file => file.isFile()),
    inside = SOURCES.filter(room => existsSync(root + room)).flatMap(room =>
      readdirSync(root + room, { recursive: true }).map(file => `${room}/${file}`),
    );
  return Math.max(
    ...[...inside, ...beside.map(file => file.name)].map(file => statSync(root + file).mtimeMs),
  );
}
/**
 * The newest time is read before building and stamped on the server file afterwards, so an edit
 * during the build is newer and the next start builds again. Rounding up keeps 1000.4 from
 * becoming 1000, which would look out of date.
 */
async function build() {
  const { build } = await import('vite'),
    changed = newest();
  console.log('正在准备游戏……');
  await build({ root, logLevel: 'warn' });
  await build({ root, logLevel: 'warn', build: { ssr: 'server/main.ts', outDir: 'dist/.server' } });
  // what was changed meanwhile counts as newer
  utimesSync(server, new Date(), new Date(Math.ceil(changed)));
}

/** somebody else has the port: another copy of the game, perhaps */
async function explain(error) {
  if (error.code !== 'EADDRINUSE') return `无法在 ${address} 开放游戏：${error.message}`;
  // A failed request counts as a page without the title, and so leads to the plain message about
  // the port.
  const there = await fetch(address).then(
    answer => answer.text(),
    () => '',
  );
  return there.includes('<title>凌霄</title>')
    ? `另一份凌霄已在 ${address} 运行。要同时开这一份，可用 PORT=… 另选端口`
    : `端口${PORT}已被占用，可用 PORT=… 另选一个`;
}
async function start() {
  // The folder is claimed before anything is installed or built, so a refusal comes early; the
  // packages must be there before build() imports vite.
  claimSaves(SAVES, address);
  installPackages();
  if (!existsSync(server) || statSync(server).mtimeMs < newest()) await build();
  const { serve } = await import(pathToFileURL(server).href);
  // Only a failure to listen is put into words; other errors pass unchanged and are printed whole
  // below.
  return serve({ port: Number(PORT), host: HOST, saves: SAVES, page }).catch(async error => {
    throw error.syscall === 'listen' ? new Hindrance(await explain(error)) : error;
  });
}

try {
  const { close } = await start();
  console.log(`请在浏览器中打开 ${address}`);
  for (const signal of ['SIGINT', 'SIGTERM'])
    process.once(signal, async () => {
      await close();
      process.exit();
    });
} catch (error) {
  console.error(error instanceof Hindrance ? error.message : error);
  process.exit(error.running ? 0 : 1);
}
