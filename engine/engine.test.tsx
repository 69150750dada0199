/*
 * Drives small scenes without a page, finding nodes by name and moving time by tick. open() passes
 * one frame of no length, so the bag's panel is still seen at its first scale, 0.8.
 */
import { Button, Component, Label, Node, prefab, ref, Scene, tween } from '@engine';
import { expect, test } from 'vitest';
import bagScreen, { Bag } from '../kit/examples/Bag';

const open = (screen: Node) => {
  const scene = new Scene();
  scene.root.add(screen);
  scene.tick(0);
  return scene;
};
test('a bag is used by names, time by hand', () => {
  const s = open(bagScreen()),
    bag = s.root.find('bag')!.get(Bag)!;
  expect(bag.panel.scale).toBeCloseTo(0.8);
  s.tick(0.3);
  expect(bag.panel.scale).toBe(1);
  expect(bag.grid.cells.length).toBeLessThan(40);
  s.tap('bag/tabs/丹药');
  expect(bag.room.text).toBe('4 / 120');
  s.tap('bag/use');
  expect(bag.itemKind.text).toBe('丹药　持有 35');
  s.tap('bag/close');
  expect(s.root.find('bag')).toBeUndefined();
});
test('a covered button cannot be pressed', () => {
  const s = open(new Node({ name: 'gate', w: 80, h: 60 }).with(new Button()));
  s.root.add(bagScreen());
  s.tick(0.3);
  expect(() => s.tap('gate')).toThrow(/covered by/);
});
test('a missing node is named', () => {
  class Needs extends Component {
    titel = ref(Label);
  }
  // ref goes by the field's name, so titel does not find the node title, and building the prefab
  // throws.
  expect(() =>
    prefab('p', () => (
      <node>
        <Needs />
        <node name="title">
          <Label text="x" />
        </node>
      </node>
    ))(),
  ).toThrow("p: Needs.titel wants Label on node 'titel' (no such node)");
});
test('a tween may start another when it ends', () => {
  const node = new Node(),
    scene = open(node);
  const next = () => tween(node).to(1, { y: 10 }).start();
  tween(node).to(0.1, { x: 5 }).call(next).start();
  // The tweens take 0.1 and 1 seconds, 11 frames of 0.1; 13 leave room for the change from one to
  // the other.
  for (let i = 0; i < 13; i++) scene.tick(0.1);
  expect([node.x, node.y]).toEqual([5, 10]);
});
