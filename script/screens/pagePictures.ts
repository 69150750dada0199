// Which files a page has shown. They depend on what the player owns and whom he knows, so that its prefab doesn't tell.
import { Node, Sprite, storage } from '@engine';
import { AppConst } from '../names/AppConst';
import type { UIID } from '../names/UIID';

type Shown = [frame: string, gray: boolean, w: number, h: number];

const keyOf = (page: UIID) => `pictures-${page}`,
  /** for one page */
  MOST = 40;

/** keeps what a page shows for the next visit */
export function remember(page: UIID, node: Node) {
  const shown = node
    .allBelow(Sprite)
    .filter(({ frame, node: { shown } }) => shown && frame.startsWith(AppConst.loadUrl + 'resources/'))
    .map(({ frame, gray, node: { w, h } }): Shown => [frame, gray, Math.round(w), Math.round(h)]);
  const different = new Map(shown.map(picture => [String(picture), picture]));
  storage.set(keyOf(page), JSON.stringify([...different.values()].slice(0, MOST)));
}
/** nodes with the pictures that a page has shown the last time */
export function picturesOf(page: UIID): Node[] {
  const shown = JSON.parse(storage.get(keyOf(page)) ?? '[]') as Shown[];
  return shown
    .filter(([frame]) => frame.startsWith(AppConst.loadUrl))
    .map(([frame, gray, w, h]) => {
      const node = new Node({ w, h });
      Object.assign(node.use(new Sprite()), { frame, gray });
      return node;
    });
}
