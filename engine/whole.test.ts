/*
 * Checks that a veiled page waits for a part owed to its own panel, but not for one owed to a node
 * beside it.
 */
import { appear, Node, owe, Scene } from '@engine';
import { expect, test } from 'vitest';

test('a page is seen when its own parts are there, whatever others wait for', async () => {
  const scene = new Scene(),
    [page, other] = [new Node(), new Node()],
    panel = new Node(),
    look = () => scene.watches.forEach(watch => watch());
  let bring = () => {};
  scene.root.add(page.add(panel), other);
  void owe(other, new Promise(() => {}));
  void owe(panel, new Promise<void>(done => (bring = done)));
  scene.isDrawn = () => false;
  appear(page);
  scene.isDrawn = () => true;
  look();
  expect(page.veiled).toBe(true);
  bring();
  // The debt is cleared in a promise callback, which must run before the next look.
  await Promise.resolve();
  look();
  expect(page.veiled).toBe(false);
});
