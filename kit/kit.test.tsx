import { expect, test } from 'vitest';
import { Button, comp, Label, List, Node, parse, RichText, Scene } from '@engine';
import { Column, Pic, Rich, Row, Panning, TabGroup, Text } from '.';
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

test.each([
  [
    '<color = #78C14A >绿< /c>白',
    [
      ['绿', '#78C14A'],
      ['白', undefined],
    ],
  ],
  [
    '<color=78C14A>绿</c ></c></c>白',
    [
      ['绿', '#78C14A'],
      ['白', undefined],
    ],
  ],
  [
    "<color='red'>红<br/>",
    [
      ['红', 'red'],
      ['\n', 'red'],
    ],
  ],
  ['甲<col', [['甲', undefined]]],
  ['a &lt;b&gt; &amp;', [['a <b> &', undefined]]],
])('rich text %s', (source, parts) => {
  expect(parse(source).map(part => [part.text, part.color])).toEqual(parts);
});
test('sloppy outline', () => {
  expect(parse('<outline color=#0D192Awidth=1>字')[0]).toMatchObject({ outline: '#0D192A', outlineWidth: 1 });
});
test('a long text wraps at the room it gets', () => {
  const column = (
      <Column w={220}>
        <Rich text="一二三四五六七八九十一二三四五" />
      </Column>
    ) as Node,
    scene = new Scene();
  scene.root.add(column);
  scene.tick(0);
  expect(column.children[0]!.get(RichText)!.pieces.map(piece => piece.text)).toEqual([
    '一二三四五六七八九十',
    '一二三四五',
  ]);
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

test('a link in a text is tapped; other texts leave the tap to their button', () => {
  const scene = new Scene(),
    heard: string[] = [];
  scene.root.add(
    (
      <node w={300} h={60}>
        {comp(Button, {
          onTap: () => {
            heard.push('button');
          },
        })}
        <Rich name="plain" text="无链接" x={-100} />
        <Rich name="link" text="<on click=visit param=7>拜访</on>" x={60} />
      </node>
    ) as Node,
  );
  scene.tick(0);
  scene.root.find('link')!.get(RichText)!.onLink = (click, param) => heard.push(click + param);
  scene.tap('plain');
  scene.tap('link');
  expect(heard).toEqual(['button', 'visit7']);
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
