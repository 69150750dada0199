/*
 * Checks the scene tree from outside: geometry, search, sibling order, margins, leaving and
 * returning, change reports and copies. Where time matters, a test moves it by hand with
 * scene.tick, so half a second passes in one call. The expected numbers rest on anchors that are
 * centred unless given, angles that turn anticlockwise and y running upwards.
 */
import { Component, Node, register, Scene, Sprite, tween } from '@engine';
import { expect, test, vi } from 'vitest';

/**
 * Adding 0 turns -0 into 0, which toEqual would otherwise tell apart.
 */
const rounded = (values: readonly number[]) => values.map(value => Math.round(value * 1000) / 1000 + 0);

test('points go into any space, through scaled, turned and mirrored parents', () => {
  const scene = new Scene(),
    map = new Node({ x: 100, y: 50, scale: 2, angle: 90 }),
    pin = new Node({ x: 10, y: 20, sx: -1, w: 40, h: 20, ax: 0 }),
    other = new Node({ x: -30, scale: 0.5 });
  scene.root.add(map.add(pin), other);
  // From pin outwards: 5 is mirrored to -5, pin's place makes it (5, 20), the scale (10, 40), the
  // quarter turn (-40, 10), and map's place (60, 60).
  expect(rounded(pin.toScene(5, 0))).toEqual([60, 60]);
  expect(rounded(pin.toLocal(60, 60))).toEqual([5, 0]);
  expect(rounded(other.toLocal(...pin.toScene(0, 0)))).toEqual([180, 140]);
  const { left, bottom, right, top } = pin.box;
  // The box is in the parent's space: with ax 0 and sx -1 the 40 units run left from x = 10 to
  // -30.
  expect(rounded([left, bottom, right, top])).toEqual([-30, 10, 10, 30]);
  expect([pin.box.holds(10, 30), pin.box.holds(10.5, 30)]).toEqual([true, false]);
});

test('nodes are found by name, path and component, however deep and hidden', () => {
  class Dot extends Component {}
  register({ RedDot: Dot });
  const deep = new Node({ name: 'dot' }).with(new Dot()),
    near = new Node({ name: 'dot', active: false }).with(new Dot(), new Dot()),
    tree = new Node().add(new Node({ name: 'a' }).add(new Node({ name: 'b' }).add(deep)), near);
  // By name the search goes level by level, so the shallow near wins; by component it goes depth
  // first, so deep comes before it.
  expect([tree.find('dot'), tree.find('a/dot'), tree.find('b/dot/x')]).toEqual([near, deep, undefined]);
  expect(tree.below(Dot)!.node).toBe(deep);
  expect(tree.allBelow<Dot>('RedDot').map(dot => dot.node)).toEqual([deep, near, near]);
  near.name = 'last';
  expect([tree.find('last'), near.get('Other')]).toEqual([near, undefined]);
});

test('siblings are drawn by their number, then in order', () => {
  const [a, b, c, d] = ['a', 'b', 'c', 'd'].map(name => new Node({ name })) as [Node, Node, Node, Node],
    parent = new Node().add(a, b, c),
    order = () => parent.ordered.map(kid => kid.name).join('');
  a.z = 1;
  c.z = -1;
  parent.insert(d, 0);
  // The children now stand as d, a, b, c; c goes first with -1, a last with 1, and d and b keep
  // their order.
  expect(order()).toBe('cdba');
  parent.insert(b, 0);
  expect(order()).toBe('cbda');
  new Node().add(b);
  expect([order(), b.parent === parent]).toEqual(['cda', false]);
});

test('margins hold when sizes change, until one is switched off', () => {
  const scene = new Scene(),
    panel = new Node({ w: 100, h: 40, right: -10, top: 5 }),
    bar = new Node({ left: 10, right: 10, h: 4 }),
    place = () => [panel.x, panel.y, bar.w];
  scene.root.add(panel.add(bar));
  // The root is 750 by 1334 around its middle, so x = 375 + 10 - 50 and y = 667 - 5 - 20; the bar
  // gets 100 - 10 - 10.
  expect(place()).toEqual([335, 642, 80]);
  panel.w = 200;
  panel.h = 60;
  expect(place()).toEqual([285, 632, 180]);
  // With neither left nor right set, realign leaves x alone. Otherwise the resize below would undo
  // the tween and put x at 310.
  panel.align!.right = undefined;
  tween(panel).to(0.1, { x: 0 }).start();
  scene.tick(0.1);
  scene.root.resize(800, 1400);
  expect(place()).toEqual([0, 665, 180]);
});

test('a node that leaves keeps its handlers and its place in a tween; cleaned, it forgets outsiders', () => {
  const scene = new Scene(),
    [own, outside] = [vi.fn(), vi.fn()],
    screen = new Node(),
    inside = screen.use(new (class extends Component {})());
  // The owner decides what a clean removal keeps: inside sits on a node within screen, while the
  // bare object has no node and counts as an outsider.
  screen.on('rows', own, inside).on('rows', outside, {});
  scene.root.add(screen);
  tween(screen).to(1, { x: 10 }, 'linear').start();
  scene.tick(0.5);
  screen.remove();
  scene.tick(0.5);
  scene.root.add(screen);
  scene.tick(0.2);
  // Half a second before leaving and 0.2 after returning make 7; the time spent outside doesn't
  // count.
  expect(screen.x).toBeCloseTo(7);
  screen.remove(true);
  scene.root.add(screen);
  scene.tick(0.5);
  screen.emit('rows');
  expect([screen.x, own.mock.calls.length, outside.mock.calls.length]).toEqual([7, 1, 0]);
});

test('only what changed and can be seen is drawn again', () => {
  const scene = new Scene(),
    [open, closed] = [new Node(), new Node({ active: false })],
    inside = new Node();
  scene.root.add(open, closed.add(inside));
  const drawn = () => {
    const changed = scene.changed.splice(0).filter(node => node.dirty);
    // As a renderer would, it clears only shown nodes; a hidden one stays dirty.
    for (const node of changed) if (node.shown) node.dirty = 0;
    return new Set(changed);
  };
  drawn();
  open.x = open.x + 0;
  inside.x = 5;
  expect(drawn()).toEqual(new Set());
  open.x = 1;
  open.y = 1;
  expect(drawn()).toEqual(new Set([open]));
  closed.active = true;
  expect(drawn()).toEqual(new Set([closed, inside]));
  inside.active = false;
  closed.active = false;
  // This empties the list while inside is hidden and still dirty, so showing its parent must
  // report it again.
  drawn();
  closed.active = true;
  expect(drawn()).toContain(inside);
});

test('a live node is copied in its present state, and the copies know each other', () => {
  class Fish extends Component {
    eaten = 0;
    mouth: Sprite | null = null;
    friends: Component[] = [];
    override onInit() {
      this.node.add(new Node({ name: 'shadow' }));
    }
  }
  const scene = new Scene(),
    mouth = new Sprite(),
    fish = new Node({ name: 'fish', w: 40, x: 3, angle: 20 }).add(new Node({ name: 'mouth' }).with(mouth)),
    part = fish.use(new Fish());
  scene.root.add(fish);
  Object.assign(part, { eaten: 2, mouth, friends: [mouth, part] });
  mouth.frame = 'open';
  fish.opacity = 100;
  const twin = fish.copy(),
    copied = twin.get(Fish)!;
  scene.root.add(twin);
  mouth.frame = 'shut';
  expect(twin).toMatchObject({ name: 'fish', w: 40, x: 3, angle: 20, opacity: 100, shown: true });
  // Fish adds a shadow in onInit, yet the copy must have one, not two.
  expect(twin.children.map(kid => kid.name)).toEqual(['mouth', 'shadow']);
  expect([copied.eaten, copied.mouth!.frame, copied.mouth!.node.parent === twin]).toEqual([2, 'open', true]);
  expect(copied.friends).toEqual([copied.mouth, copied]);
});
