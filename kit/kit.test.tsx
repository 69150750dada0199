/*
 * Checks the kit's widgets by driving them as a player would: tests put nodes into a Scene, send
 * touches and read the state that results. They move time themselves with scene.tick, so no test
 * waits on a clock. on() mounts nodes and lets one tick of zero length pass, and press() touches a
 * node at its own origin, for as long as asked.
 */
import { Button, comp, Label, List, Node, prefab, RichText, Scene, Toggle } from '@engine';
import { expect, test } from 'vitest';
import {
  BAD,
  Btn,
  Cost,
  CostLine,
  DropDown,
  Each,
  Filter,
  GOOD,
  ItemCell,
  ListView,
  Panning,
  Pic,
  Row,
  RowOf,
  Story,
  StoryBox,
  TabGroup,
  Tabs,
  Text,
} from '.';

/**
 * The node's place is read once, at the start, so a layout that is due needs a tick before this
 * call.
 */
const press = (scene: Scene, node: Node, seconds = 0) => {
  const [x, y] = node.toScene(0, 0);
  scene.touch('down', x, y);
  for (let time = 0; time < seconds; time += 0.02) scene.tick(0.02);
  scene.touch('up', x, y);
};
const on = (...nodes: unknown[]) => {
  const scene = new Scene();
  scene.root.add(...(nodes as Node[]));
  scene.tick(0);
  return scene;
};

test('rows close up over hidden children, share free room and follow their texts', () => {
  const row = (
      <Row w={400} gap={10}>
        <Pic w={50} h={50} />
        <Pic name="mid" w={50} h={50} />
        <Text name="t" text="四个汉字" />
        <Pic name="rest" h={20} grow={1} />
      </Row>
    ) as Node,
    scene = new Scene();
  scene.root.add(row);
  scene.tick(0);
  // x runs from the row's middle to the node's middle, so half the row, 200, is added and half the
  // node taken off.
  const left = (name: string) => {
    const n = row.find(name)!;
    return Math.round(n.x + 200 - n.w / 2);
  };
  // t starts after two pictures and two gaps, 50 + 10 + 50 + 10 = 120. Its text is 88 wide, which
  // puts rest at 218 and leaves it 400 - 218 = 182.
  expect([left('t'), left('rest'), row.find('rest')!.w]).toEqual([120, 218, 182]);
  row.find('mid')!.active = false;
  scene.tick(0);
  // Hiding mid frees its 50 and one gap of 10, so t moves back by 60 and rest grows by 60.
  expect([left('t'), row.find('rest')!.w]).toEqual([60, 242]);
});

const Errand = prefab('errand', () => (
  <Row h={100}>
    <Text name="title" />
    <Btn name="go" text="前往" />
  </Row>
));
test('a drag that starts on a button scrolls and cancels the click', () => {
  const view = ListView({ name: 'list', cell: Errand, w: 400, h: 600 }),
    scene = on(view),
    list = view.find('list')!.get(List)!;
  list.value = Array.from({ length: 12 }, (_, i) => ({ title: `${i}` }));
  const button = list.cellAt(3)!.find('go')!;
  let taps = 0;
  button.get(Button)!.onTap = () => {
    taps++;
  };
  scene.tick(0);
  const [x, y] = button.toScene(0, 0);
  scene.touch('down', x, y);
  scene.touch('up', x, y);
  expect(taps).toBe(1);
  // The same start as the tap above, but the move of 30 makes it a drag: taps stays 1 and the
  // offset takes the 30.
  scene.touch('down', x, y);
  scene.touch('move', x, y + 30);
  scene.touch('up', x, y + 30);
  expect([taps, list.offset.y]).toEqual([1, 30]);
  // Only rows in view have cells, and with rows of 100 and gaps of 8 row 6 starts some 650 down,
  // out of sight until this call.
  list.scrollToIndex(6);
  expect(list.cellAt(6)!.find('title')!.get(Label)!.text).toBe('6');
});
test('a list says that it is empty only once it knows', () => {
  const view = prefab('errands', () => <ListView cell={Errand} w={400} h={600} empty="无事" />)(),
    list = view.find('list')!.get(List)!,
    isSaid = () => view.find('(empty)')!.active;
  on(view);
  expect(isSaid()).toBe(false);
  list.count = 0;
  expect(isSaid()).toBe(true);
  list.value = [{ title: '巡山' }];
  expect(isSaid()).toBe(false);
  // count is 0 as it was after list.count = 0, but forget() also takes back isTold, which Hint
  // asks for as well.
  list.forget();
  expect([list.count, isSaid()]).toEqual([0, false]);
});
test('tabs tell of taps, not of code', () => {
  const node = Tabs({ name: 'tabs', items: ['全部', '丹药', '法宝'], w: 400 }),
    scene = on(node),
    tabs = node.get(TabGroup)!,
    heard: number[] = [];
  tabs.onChange = index => heard.push(index);
  tabs.value = 2;
  scene.tap('tabs/法宝');
  scene.tap('tabs/丹药');
  // The assignment of 2 and the tap on that same tab leave one 2 between them; were both told,
  // heard would be [2, 2, 1].
  expect([heard, tabs.value]).toEqual([[2, 1], 1]);
});

test('a ground follows the finger and the wheel within its borders', () => {
  const ground = { w: 3000, h: 2600 },
    map = comp(Panning),
    scene = on(
      new Node({ w: 750, h: 1334 }).add(new Node({ name: 'content', ...ground, x: 0, y: 0 })).with(map),
    ),
    { x } = map.middle;
  scene.touch('down', 0, 0);
  scene.touch('move', 40, 0);
  scene.touch('up', 40, 0);
  // The ground goes right with the finger, so the middle goes left, by the finger's way divided by
  // the zoom.
  expect(map.middle.x).toBeCloseTo(x - 40 / map.zoom);
  scene.zoom(0.01, 0, 0);
  // Zooming out stops while the ground still covers the view: 1334 / 2600 is about 0.51, and the
  // 750 / 3000 = 0.25 that would do for the width leaves the height uncovered.
  expect(map.zoom).toBeCloseTo(1334 / ground.h);
  map.look(9999, 9999, 1);
  expect(map.middle.x).toBeCloseTo((ground.w - 750) / 2);
  expect(map.middle.y).toBeCloseTo((ground.h - 1334) / 2);
  map.headroom = 100;
  map.look(9999, 9999);
  expect(map.middle.y).toBeCloseTo((ground.h - 1334) / 2 + 100);
});

test('a held button goes on tapping, and letting go is no further tap', () => {
  let taps = 0;
  const button = Btn({ hold: true, onTap: () => taps++ }),
    scene = on(button);
  press(scene, button);
  expect(taps).toBe(1);
  press(scene, button, 1);
  // One second held gives repeats from 0.4 on, 0.08 apart, so about 8 on top of the first tap; the
  // bound leaves room for rounding to ticks.
  expect(taps).toBeGreaterThan(6);
  const before = taps;
  // These 1.2 seconds outlast the first wait of 0.4, so a repeat still scheduled after letting go
  // would show.
  for (let i = 0; i < 60; i++) scene.tick(0.02);
  expect(taps).toBe(before);
});
test('a filter ticks several choices, or lets one be chosen, and closes beside them', () => {
  const heard: number[][] = [],
    filter = Filter({ items: ['剑', '丹', '体'], y: 300 }),
    order = Filter({ items: ['升', '降'], single: true, y: -300 }),
    scene = on(filter, order),
    [many, one] = [filter.get(DropDown)!, order.get(DropDown)!];
  many.onChange = one.onChange = places => heard.push(places);
  press(scene, filter);
  scene.tick(0);
  const choices = [...many.options.node.children];
  press(scene, choices[2]!);
  press(scene, choices[0]!);
  // Choice 2 was ticked first, yet chosen follows the order of the items.
  expect([many.open, many.chosen]).toEqual([true, [0, 2]]);
  scene.touch('down', 300, -600);
  expect(many.open).toBe(false);
  press(scene, order);
  scene.tick(0);
  press(scene, one.options.node.children[1]!);
  expect([one.open, one.label.text, heard]).toEqual([false, '降', [[2], [0, 2], [1]]]);
  many.value = ['甲'];
  expect(many.chosen).toEqual([]);
  // a screen that stays ready for the next time leaves the scene, open or not
  press(scene, filter);
  for (const one of [filter, order]) one.remove();
  expect([many.open, many.options.node.parent]).toEqual([false, filter]);
});
test('a story is written letter by letter; a tap finishes the line, the next asks for more', () => {
  let asked = 0;
  const box = StoryBox({ line: { who: '', text: '<color=#ff0000>一二三</color>四五' } }),
    scene = on(box),
    story = box.get(Story)!,
    said = () =>
      box
        .find('words')!
        .get(RichText)!
        .pieces.map(piece => piece.text)
        .join('');
  story.onNext = () => asked++;
  scene.tick(0.07);
  // The color tag does not count as letters: the two written so far are both from inside it.
  expect(said()).toBe('一二');
  press(scene, box);
  expect([said(), asked]).toEqual(['一二三四五', 0]);
  press(scene, box);
  expect(asked).toBe(1);
});
test('rewards take as many cells as there are, and hide the rest', () => {
  const items = RowOf({ of: () => ItemCell({}) }),
    shown = () => items.children.filter(cell => cell.active).length;
  on(items);
  const value = (count: number) =>
    (items.get(Each)!.value = Array.from({ length: count }, () => ({ name: '剑' })));
  value(4);
  expect(shown()).toBe(4);
  value(2);
  // The two cells left over are switched off, not removed, so the row still has 4 children.
  expect([shown(), items.children.length]).toEqual([2, 4]);
});
test('a cost is red while there is too little', () => {
  const cost = Cost({ cost: { have: 30, need: 50 } }),
    colour = () => cost.find('have')!.get(Label)!.ink;
  expect(colour()).toBe(BAD);
  cost.get(CostLine)!.value = { have: 50, need: 50 };
  // Having just what is needed is enough, since red depends on have < need.
  expect(colour()).toBe(GOOD);
});

const Leaf = prefab('leaf', () => (
  <Row>
    <Text name="words" />
  </Row>
));
test('copies of widgets live on their own', () => {
  const goods = RowOf({ of: () => ItemCell({}) }),
    widgets = [
      goods,
      Tabs({ items: ['甲', '乙'], w: 300 }),
      ListView({ name: 'list', cell: Leaf, w: 300, h: 200 }),
    ],
    scene = on(...widgets),
    rows = (...words: string[]) => words.map(word => ({ words: word }));
  goods.get(Each)!.value = [{ name: '剑' }];
  widgets[2]!.find('list')!.get(List)!.value = rows('甲', '乙');
  // Copied once filled, so a copy that still pointed into its original would change it when given
  // other values below; the originals must keep their one item, first tab and two rows.
  const copies = widgets.map(widget => widget.copy());
  scene.root.add(...copies);
  scene.tick(0);
  copies[0]!.get(Each)!.value = [{ name: '枪' }, { name: '刀' }];
  copies[1]!.get(TabGroup)!.value = 1;
  copies[2]!.find('list')!.get(List)!.value = rows('丙');
  const state = ([items, tabs, list]: Node[]) => [
    items!.children.length,
    tabs!.children.map(tab => tab.get(Toggle)!.checked),
    list!
      .find('list')!
      .get(List)!
      .cells.map(([, cell]) => cell.find('words')!.get(Label)!.text),
  ];
  expect(state(widgets)).toEqual([1, [true, false], ['甲', '乙']]);
  expect(state(copies)).toEqual([2, [false, true], ['丙']]);
});
