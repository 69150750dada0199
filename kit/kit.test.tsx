import { expect, test } from 'vitest';
import { Button, Label, List, RichText, Scene, type Node } from '@engine';
import {
  BAD,
  Btn,
  Cost,
  CostLine,
  DropDown,
  Each,
  Filter,
  GOOD,
  Items,
  Panning,
  Pic,
  Row,
  Story,
  StoryBox,
  TabGroup,
  Text,
} from '.';
import { show } from './show';
import shop, { sample as shopSample } from './examples/shop/Shop';
import city, { sample as citySample } from './examples/city/City';
import tasks, { sample as taskSample } from './examples/tasks/Tasks';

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
  const left = (name: string) => {
    const n = row.find(name)!;
    return Math.round(n.x + 200 - n.w / 2);
  };
  expect([left('t'), left('rest'), row.find('rest')!.w]).toEqual([120, 218, 182]);
  row.find('mid')!.active = false;
  scene.tick(0);
  expect([left('t'), row.find('rest')!.w]).toEqual([60, 242]);
});

test('a drag that starts on a button scrolls and cancels the click', () => {
  const scene = open(tasks(), taskSample),
    list = scene.root.find('list')!.get(List)!,
    button = list.cellAt(3)!.find('go')!;
  let taps = 0;
  button.get(Button)!.onTap = () => {
    taps++;
  };
  const [x, y] = button.toScene(0, 0);
  scene.touch('down', x, y);
  scene.touch('up', x, y);
  expect(taps).toBe(1);
  scene.touch('down', x, y);
  scene.touch('move', x, y + 30);
  scene.touch('up', x, y + 30);
  expect([taps, list.offset.y]).toEqual([1, 30]);
  list.scrollToIndex(6);
  expect(list.cellAt(6)!.find('title')!.get(Label)!.text).toBe('喂养坐骑');
});
test('tabs tell of taps, not of code', () => {
  const scene = open(shop(), shopSample),
    tabs = scene.root.find('tabs')!.get(TabGroup)!,
    heard: number[] = [];
  tabs.onChange = index => heard.push(index);
  tabs.value = 2;
  scene.tap('tabs/法宝');
  scene.tap('tabs/丹药');
  expect([heard, tabs.value]).toEqual([[2, 1], 1]);
});

function open(screen: Node, sample: object) {
  const scene = new Scene();
  show(scene, screen, sample as never);
  scene.tick(0);
  scene.tick(0.1);
  return scene;
}

test('the city follows the finger and the wheel within its borders', () => {
  const scene = open(city(), citySample),
    map = scene.root.find('map')!.get(Panning)!,
    { x } = map.middle;
  scene.touch('down', 0, 0);
  scene.touch('move', 40, 0);
  scene.touch('up', 40, 0);
  expect(map.middle.x).toBeCloseTo(x - 40 / map.zoom);
  scene.zoom(0.01, 0, 0);
  expect(map.zoom).toBe(0.61);
  map.look(9999, 9999);
  expect(map.middle.x).toBeCloseTo((1500 - 750 / 0.61) / 2);
  expect(map.middle.y).toBeCloseTo((2200 - 1334 / 0.61) / 2);
});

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

test('a held button goes on tapping, and letting go is no further tap', () => {
  let taps = 0;
  const button = Btn({ hold: true, onTap: () => taps++ }),
    scene = on(button);
  press(scene, button);
  expect(taps).toBe(1);
  press(scene, button, 1);
  expect(taps).toBeGreaterThan(6);
  const before = taps;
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
  expect([many.open, many.chosen]).toEqual([true, [0, 2]]);
  scene.touch('down', 300, -600);
  expect(many.open).toBe(false);
  press(scene, order);
  scene.tick(0);
  press(scene, one.options.node.children[1]!);
  expect([one.open, one.label.text, heard]).toEqual([false, '降', [[2], [0, 2], [1]]]);
  many.value = ['甲'];
  expect(many.chosen).toEqual([]);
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
  expect(said()).toBe('一二');
  press(scene, box);
  expect([said(), asked]).toEqual(['一二三四五', 0]);
  press(scene, box);
  expect(asked).toBe(1);
});
test('rewards take as many cells as there are, and hide the rest', () => {
  const items = Items({ items: [{ name: '剑' }] }),
    shown = () => items.children.filter(cell => cell.active).length;
  on(items);
  const value = (count: number) =>
    (items.get(Each)!.value = Array.from({ length: count }, () => ({ name: '剑' })));
  value(4);
  expect(shown()).toBe(4);
  value(2);
  expect([shown(), items.children.length]).toEqual([2, 4]);
});
test('a cost is red while there is too little', () => {
  const cost = Cost({ cost: { have: 30, need: 50 } }),
    colour = () => cost.find('have')!.get(Label)!.color;
  expect(colour()).toBe(BAD);
  cost.get(CostLine)!.value = { have: 50, need: 50 };
  expect(colour()).toBe(GOOD);
});
