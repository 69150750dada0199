// The page's entry: opens the scene and starts the game on it.
import './engine/browser/older';
import { assets, events, skeletons } from '@engine';
import * as pictures from './art/names';
import { fontFor } from './engine/browser/fonts';
import { openPage } from './engine/browser/page';
import { legal } from './script/data/login/agreements';
import { loadScripts } from './script/host/sdk/miniGame';
import { pictureAt } from './script/res/pictures';

// the first screen does not wait for the list of all others
assets.add('./', { './resources/prefab/LoginUI.tsx': () => import('./assets/resources/prefab/LoginUI') });
assets.add('./', async () => (await import('./assets/all')).files);
pictures.loadCommon();
const scripts = loadScripts();
// what the first screen consists of is on its way while the renderer starts
void scripts.then(() => assets.load('prefab/LoginUI'));
void pictures.load('arena');
void fontFor('title', false, 148, '凌霄');
for (const bold of [false, true]) void fontFor('body', bold, 24, '登录');
// the painters of the city come while the player is on his way in
const CITY = ['city:day:sky', 'building:', 'gi:', 'word:', 'icon:', 'run:', 'cloud', 'Home/kjz'];
events.once('loginComplete', () => CITY.forEach(name => void pictures.load(name)));
// and what is behind it while he looks around
events.once('loginComplete', () =>
  import('./script/screens/ahead').then(({ prepare }) => prepare(pictures.files), console.warn),
);
// what moves, sounds and is to be read comes when it is first wanted
skeletons.provide(async (data, animation) =>
  (await import('./art/animations')).animationOf(data, animation, pictureAt),
);
legal.texts = () => import('./content/agreements');
void import('./engine/browser/sound/speaker').then(({ listen }) =>
  listen(async clip => (await import('./art/sounds')).scoreOf(clip)),
);
const [page, { AppMain }, { canvas }] = await Promise.all([
  openPage(document.querySelector('canvas')!, pictures, { around: 'vista:dusk' }),
  scripts.then(() => import('./script/AppMain')),
  import('./script/screens/canvas'),
]);
page.scene.root.add(canvas);
canvas.use(new AppMain());
/** for tools and tests in a browser */
Object.assign(window, { game: page });
