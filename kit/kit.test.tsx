import { expect, test } from 'vitest';
import { Button, Label, List, Scene, type Node } from '@engine';
import { Panning, Pic, Row, TabGroup, Text } from '.';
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
