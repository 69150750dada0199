/*
 * A page that stands in no scene is laid out and listed as nodes, without starting the components
 * that play the game.
 */
import { comp, Component, Label, Layout, List, Node, node, prefab, Sprite, stillLife } from '@engine';
import { expect, test, vi } from 'vitest';

test('a tree shows its pictures where they will stand, and nothing in it lives', () => {
  const live = vi.fn();
  class Game extends Component {
    onLoad = live;
    onEnable = live;
  }
  const picture = (frame: string) => comp(Sprite, { frame }),
    row = prefab('row', () =>
      node('row', { h: 40 }, comp(Layout, { kind: 'row' }), picture('row'), comp(Game)),
    ),
    page = node(
      'page',
      { left: 0, right: 0, top: 0, bottom: 0 },
      comp(Layout, { align: 'stretch', pad: 10 }),
      picture('ground'),
      comp(Game),
      node('head', { h: 100 }, picture('head')),
      node('hidden', { active: false, h: 50 }, picture('hidden')),
      node('words', {}, comp(Label, { text: '云' })),
      node('rows', { grow: 1 }, comp(List, { cell: row })),
    );
  // The parent gives the page its 300 by 500. The padding of 10 on each side leaves 280 for what
  // is stretched inside.
  new Node({ w: 300, h: 500 }).add(page);
  const seen = stillLife(page),
    pictures = seen.flatMap(it => (it.get(Sprite) ? [[it.get(Sprite)!.frame, it.w, it.h]] : []));
  // The inactive node is left out, and the list adds one row made from its cell, though it has no
  // data.
  expect(pictures).toEqual([
    ['ground', 300, 500],
    ['head', 280, 100],
    ['row', 280, 40],
  ]);
  expect(seen.some(it => it.get(Label))).toBe(true);
  expect(live).not.toHaveBeenCalled();
});
