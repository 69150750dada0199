// Opens a prefab, filled with its sample: ?show=hall/Home, or several, one over the other.
import { device, skeletons, type Node, type Prefab, type Values } from '@engine';
import * as pictures from '../art/names';
import { openPage, type Page } from '../engine/browser/page';
import { pictureAt } from '../script/res/pictures';
import { present } from './present';

interface Screen {
  default: Prefab;
  sample?: Values;
}
const files = {
    ...import.meta.glob<Screen>('../assets/**/*.tsx'),
    ...import.meta.glob<Screen>('../kit/examples/**/*.tsx'),
  },
  query = new URLSearchParams(location.search),
  wanted = (query.get('show') ?? 'Widgets').split(','),
  sample = query.get('sample') ?? 'sample';

/** Bag is an example, resources/prefab/bag/UseGridItem a screen of the game */
async function load(path: string): Promise<Screen & { hall?: Prefab }> {
  const own = files[`../assets/${path}.tsx`],
    file = own ?? files[`../kit/examples/${path}.tsx`];
  if (!file) throw new Error(`no prefab '${path}'`);
  const isPanel = /^\w+\/hall\//.test(path),
    [screen, hall] = await Promise.all([
      file(),
      isPanel ? import('../assets/resources/prefabDir/Hall') : undefined,
      own && import('./tables'),
    ]);
  if (sample !== 'sample' && !(sample in screen)) throw new Error(`'${path}' exports no '${sample}'`);
  return { ...screen, hall: hall?.default };
}
/** where a node stands in the window, in its pixels */
function placeOf(node: Node, { canvas }: Page, margin = 0) {
  const { left, top } = canvas.getBoundingClientRect(),
    { scale, visible } = device,
    box = node.boxIn();
  return {
    x: left + (box.left + visible.w / 2) * scale - margin,
    y: top + (visible.h / 2 - box.top) * scale - margin,
    width: (box.right - box.left) * scale + 2 * margin,
    height: (box.top - box.bottom) * scale + 2 * margin,
  };
}
skeletons.provide(async (data, animation) =>
  (await import('../art/animations')).animationOf(data, animation, pictureAt),
);
// the first screen, the pictures of every screen and the renderer load side by side
pictures.loadCommon();
try {
  const screens = wanted.map(load),
    renderer = (query.get('renderer') || undefined) as 'webgl',
    page = await openPage(document.querySelector('canvas')!, pictures, { renderer });
  const shown = (await Promise.all(screens)).map(({ default: prefab, hall, ...samples }) => {
    const node = prefab();
    present(page.scene, node, samples[sample as 'sample'], hall);
    return node;
  });
  const find = (path: string) => page.scene.root.find(path);
  /** for tools and tests in a browser */
  Object.assign(window, {
    game: Object.assign(page, {
      /** of a row only its own part of the page */
      clip: () => find('alone') && placeOf(find('alone')!, page, 24),
      /** also deep inside widgets */
      has(name: string) {
        const holds = (node: Node): boolean => node.name === name || node.children.some(holds);
        return holds(page.scene.root);
      },
      async check() {
        const [{ check }, { unreadable }] = await Promise.all([import('./check'), import('./readable')]);
        return [...check(page.scene), ...(await unreadable(page.scene, shown))];
      },
    }),
  });
} catch (error) {
  Object.assign(window, { game: { failed: String((error as Error).stack ?? error) } });
  throw error;
}
