/*
 * Once a tick has passed, a page view with three pages counts them and rests on page 0 at offset
 * 0.
 */
import { expect, test } from 'vitest';
import { Node, PageView, Scene } from '@engine';

test('page view', () => {
  const scene = new Scene(),
    view = new Node({ w: 200, h: 100 }).add(new Node({ name: 'content' })),
    pages = view.use(new PageView());
  scene.root.add(view);
  pages.addPage(new Node(), new Node(), new Node());
  scene.tick(0.1);
  expect([pages.page, pages.pageCount, pages.offset.x]).toEqual([0, 3, 0]);
});
