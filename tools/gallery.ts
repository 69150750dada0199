// Opens a prefab, filled with its sample: ?show=city/City, or several, one over the other.
import type { Prefab, Values } from '@engine';
import { openPage } from '../engine/browser/page';
import * as pictures from '../art/names';
import { show } from '../kit/show';

interface Screen {
  default: Prefab;
  sample?: Values;
}
const files = {
  ...import.meta.glob<Screen>('../assets/**/*.tsx'),
  ...import.meta.glob<Screen>('../kit/examples/**/*.tsx'),
};
/** bag/Bag is an example, resources/prefab/bag/UseGridItem a screen of the game */
const fileOf = (path: string) =>
  files[`../assets/${path}.tsx`] ?? files[`../kit/examples/${path}.tsx`] ?? missing(path);
function missing(path: string): never {
  throw new Error(`no prefab '${path}'`);
}
const query = new URLSearchParams(location.search),
  wanted = (query.get('show') ?? 'login/Login').split(',');

// the first screen, the pictures of every screen and the renderer load side by side
pictures.loadCommon();
const screens = wanted.map(path => fileOf(path)()),
  canvas = document.querySelector('canvas')!,
  page = await openPage(canvas, pictures, {
    renderer: (query.get('renderer') || undefined) as 'webgl',
  });
const sampleOf = (file: Screen) =>
  (file[(query.get('sample') ?? 'sample') as 'sample'] ?? file.sample) as Values;
for (const file of await Promise.all(screens)) show(page.scene, file.default(), sampleOf(file));
/** for tools and tests in a browser */
Object.assign(window, { game: page });
