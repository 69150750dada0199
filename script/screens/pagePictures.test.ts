/*
 * Shows a few pictures on a page, has them remembered and compares the nodes that are made from
 * the memory.
 */
import { Node, Scene, Sprite } from '@engine';
import { expect, test } from 'vitest';
import { UIID } from '../names/UIID';
import { pictureAt } from '../res/pictures';
import { picturesOf, remember } from './pagePictures';

test('a page remembers the pictures that it has shown, each once and in its size', () => {
  const page = new Scene().root;
  const show = (frame: string, more: object = {}, gray = false) => {
    // The width of 80.4 is kept as 80, since sizes are rounded before they are stored.
    const node = new Node({ w: 80.4, h: 80, ...more });
    Object.assign(node.use(new Sprite()), { frame, gray });
    page.add(node);
  };
  const [coin, jade] = [pictureAt('images/icon/item/coin'), pictureAt('images/icon/item/jade')];
  show(coin);
  show(coin);
  show(jade, {}, true);
  // Neither an empty frame nor the hidden node below may be remembered.
  show('');
  show(pictureAt('images/icon/item/hidden'), { active: false });
  remember(UIID.UIMail, page);

  const kept = picturesOf(UIID.UIMail).map(node => {
    const { frame, gray } = node.get(Sprite)!;
    return { frame, gray, w: node.w };
  });
  // The second coin is gone, as frame, gray and size are all equal; the order is that of the page.
  expect(kept).toEqual([
    { frame: coin, gray: false, w: 80 },
    { frame: jade, gray: true, w: 80 },
  ]);
  // Nothing was kept for this page, and it has no first pictures either.
  expect(picturesOf(UIID.UIFriend)).toEqual([]);
});
