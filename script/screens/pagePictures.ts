// Which pictures a page shows. Many depend on what the player owns and whom he knows, so that its prefab doesn't tell.
import { Node, Sprite, storage } from '@engine';
import { ConfigManager } from '../config/ConfigManager';
import { AppConst } from '../names/AppConst';
import { UIID } from '../names/UIID';
import { pictureAt } from '../res/pictures';

type Shown = [frame: string, gray: boolean, w: number, h: number];

const keyOf = (page: UIID) => `pictures-${page}`,
  /** for one page */
  MOST = 60;

const shown = (path: string, w: number, h = w): Shown => [pictureAt(path), false, w, h],
  /** what other players wear, by the type of a decoration: head, frame and title */
  WORN: Record<number, (image: string) => Shown> = {
    1: image => shown(AppConst.headIcon + image, 75),
    2: image => shown(AppConst.headFrameIcon + image, 97),
    3: image => shown('images/icon/title/' + image, 120, 32),
  },
  /** for whoever has not been to a page yet, in about the size that they have there */
  FIRST: Partial<Record<UIID, () => Shown[]>> = {
    [UIID.UIMountView]: () =>
      ConfigManager.getConfig('PetConfig')!.map(({ id }) => shown(AppConst.petHalf + id, 211, 222)),
    [UIID.UIChitchat]: () =>
      ConfigManager.getConfig('DecorationConfig')!
        .filter(({ type }) => type in WORN)
        .map(({ type, image }) => WORN[type]!(image)),
  };

/** keeps what a page shows for the next visit */
export function remember(page: UIID, node: Node) {
  const seen = node
    .allBelow(Sprite)
    .filter(({ frame, node }) => node.shown && frame)
    .map(({ frame, gray, node: { w, h } }): Shown => [frame, gray, Math.round(w), Math.round(h)]);
  const different = new Map(seen.map(picture => [String(picture), picture]));
  storage.set(keyOf(page), JSON.stringify([...different.values()].slice(0, MOST)));
}
/** nodes with the pictures that a page will probably show */
export function picturesOf(page: UIID): Node[] {
  const kept = storage.get(keyOf(page)),
    pictures = kept ? (JSON.parse(kept) as Shown[]) : (FIRST[page]?.() ?? []);
  return pictures.map(([frame, gray, w, h]) => {
    const node = new Node({ w, h });
    Object.assign(node.use(new Sprite()), { frame, gray });
    return node;
  });
}
