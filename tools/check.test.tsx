import {
  Button,
  device,
  Label,
  RichText,
  Scene,
  ScrollView,
  skeletons,
  Sprite,
  type Node,
  type Prefab,
  type Values,
} from '@engine';
import { Btn, Card, Column, Dot, ListRow, Pic, Row, Text } from '@kit';
import { pictureAt } from '@script/res/pictures';
import { clearNotch, extend } from '@script/screens/notch';
import { UICF } from '@script/screens/UICF';
import { afterAll, expect, test, vi } from 'vitest';
import { animationOf } from '../art/animations';
import Hall from '../assets/resources/prefabDir/Hall';
import { openBrowser } from './browser.mjs';
import { check } from './check';
import { unveiled } from './hidden';
import { Album, sheetOf, type Written } from './painted';
import { groundsOf, type Sheet } from './painter';
import { present } from './present';
import { faultsOf } from './readable';
import { seenOf, type Seen } from './seen';
import './tables';

/** the longest amount that the game can write, while it stands for all others */
const longest = vi.hoisted(() => ({ text: '9999.9万', isOn: false }));
vi.mock('../engine/text', async original => {
  const text = await original<typeof import('../engine/text')>();
  return { ...text, amount: (value: number) => (longest.isOn ? longest.text : text.amount(value)) };
});
/** amounts of some size, but no colours, names of pictures or dates, nor what a story tells */
const AMOUNT = /(?<![\w/#=.-])(\d+(\.\d)?[万亿]|\d{4,}(?!\d|年|[/-]\d+[/-]))/g;
const STORY = 60;
const enlarged = (sample: unknown): unknown =>
  typeof sample === 'string'
    ? sample.length > STORY
      ? sample
      : sample.replace(AMOUNT, longest.text)
    : Array.isArray(sample)
      ? sample.map(enlarged)
      : sample?.constructor === Object
        ? Object.fromEntries(Object.entries(sample).map(([name, value]) => [name, enlarged(value)]))
        : sample;

const files = import.meta.glob<{ default: Prefab; [sample: string]: unknown }>(
  ['../assets/**/*.tsx', '../kit/examples/**/*.tsx'],
  { eager: true },
);
/** each with its sample, and with every other state that its file shows */
const screens = Object.entries(files).flatMap(([path, { default: make, ...others }]) =>
  Object.entries(others)
    .filter(
      ([name, sample]) => 'default' in files[path]! && /^[a-z]/.test(name) && sample?.constructor === Object,
    )
    .map(([name, sample]) => {
      const title = path.replace(/^\.\.\/(assets\/(resources|given)\/)?|\.tsx$/g, '');
      return [name === 'sample' ? title : `${title}:${name}`, make, sample as Values] as const;
    }),
);

skeletons.provide((data, animation) => animationOf(data, animation, pictureAt));

/** pages that paint side by side */
const PAGES = 3,
  parts = Array.from({ length: PAGES }, () => ({
    album: new Album(),
    screens: [] as { path: string; written: Written[]; sheet: Sheet }[],
  })),
  browser = openBrowser();
afterAll(async () => (await browser).close());

test.each(screens)('%s binds, has all its pictures and no faults', (path, make, sample) => {
  const scene = new Scene(),
    prefab = make();
  present(scene, prefab, sample, Hall);
  scene.tick(0);
  scene.tick(0.1);
  const { album, screens } = parts[path.length % PAGES]!;
  screens.push({ path, ...sheetOf(scene, album) });
  expect(check(scene)).toEqual([]);
  // the phones of today are taller than the design
  scene.root.resize(750, 1623);
  scene.tick(0.1);
  expect(check(scene), 'on a tall phone').toEqual([]);
  for (const texts of unveiled(scene, prefab))
    screens.push({ path: path + ' (hidden)', ...sheetOf(scene, album, texts) });
});

test.each(screens)('%s has room for the longest amounts', (_, make, sample) => {
  longest.isOn = true;
  const scene = new Scene();
  present(scene, make(), enlarged(sample) as Values, Hall);
  scene.tick(0);
  scene.tick(0.1);
  longest.isOn = false;
  expect(check(scene)).toEqual([]);
});

const NOTCH = 60,
  /** what is larger than this is touched anywhere */
  LARGE = 800,
  pages = new Set(Object.values(UICF).map(({ prefab }) => prefab as string)),
  isContent = ({ node }: Seen) =>
    !!(node.get(Button) || node.get(Label)?.text || node.get(RichText)?.text) && node.h < LARGE;
/** on a tall phone, as those with a notch are */
function besideNotch(path: string, make: Prefab, sample: Values, notch: number) {
  const scene = new Scene(),
    screen = make(),
    isGround = ({ node }: Seen) => node.within(screen) && !!(node.get(Sprite) ?? node.get(ScrollView));
  device.notch = notch;
  scene.root.resize(750, 1623);
  present(scene, screen, sample, Hall);
  clearNotch(pages.has(path) ? screen : scene.root.children[0]!);
  extend(screen);
  scene.tick(0);
  device.notch = 0;
  const { top } = scene.root.boxIn(),
    seen = seenOf(scene.root);
  return {
    hidden: seen.filter(it => isContent(it) && it.box.top > top - notch + 3).map(({ node }) => node.path),
    hasGround: seen.some(it => isGround(it) && it.box.top >= top - 1),
  };
}
test.each(screens.filter(([path]) => pages.has(path) || /^hall\/\w+$/.test(path)))(
  '%s is clear of a notch, and its ground goes on behind it',
  (path, make, sample) => {
    const { hidden, hasGround } = besideNotch(path, make, sample, NOTCH);
    expect(hidden).toEqual([]);
    expect(hasGround || !besideNotch(path, make, sample, 0).hasGround).toBe(true);
  },
);

async function paint({ pictures }: Album, sheets: Sheet[]) {
  const page = await (await browser).newPage();
  return page.evaluate(groundsOf, { pictures, sheets });
}
test('all words can be read where they stand', async () => {
  const faults = await Promise.all(
    parts.map(async ({ album, screens }) => {
      const grounds = await paint(
        album,
        screens.map(({ sheet }) => sheet),
      );
      return screens.flatMap(({ path, written }, i) =>
        faultsOf(written, grounds[i]!).map(fault => `${path}: ${fault}`),
      );
    }),
  );
  expect(faults.flat()).toEqual([]);
});
test('words that are hard to read are named', async () => {
  const scene = new Scene(),
    album = new Album();
  scene.root.add(
    (
      <Card name="bad" w={400} h={300}>
        <Text name="pale" text="太淡" kind="light" />
        <Text name="small" text="太小" size={14} />
        <Text name="outlined" kind="number" text="有边" />
        <Text name="faint" text="太薄" opacity={90} />
        <Text name="under" text="压在下面" x={0} y={0} />
        <Pic frame="plaque" w={200} h={50} x={0} y={0} />
        <Text name="veiled" text="尚未开启" x={0} y={-80} />
        <Pic frame="shade" opacity={150} w={200} h={50} x={0} y={-80} />
        <Pic frame="bar" w={100} h={30} x={100} y={100}>
          <Text name="between" text="一半在外" x={60} y={0} />
        </Pic>
      </Card>
    ) as Node,
  );
  scene.tick(0);
  const { written, sheet } = sheetOf(scene, album),
    [grounds] = await paint(album, [sheet]);
  expect(faultsOf(written, grounds!)).toEqual([
    expect.stringMatching(/^bad\/pale: '太淡' has a contrast of only 1\./),
    "bad/small: '太小' is written too small: 14.0",
    expect.stringMatching(/^bad\/faint: '太薄' has a contrast of only/),
    "bad/under: '压在下面' lies behind something",
    expect.stringMatching(/between: '一半在外' has a contrast of only/),
  ]);
});

test('words that a sample hides are looked at too, each state by itself', async () => {
  const scene = new Scene(),
    album = new Album(),
    card = (
      <Card name="states" w={400} h={300}>
        <Text text="白纸黑字" />
        <Pic name="later" frame="tooltip" w={300} h={90} x={0} y={0} active={false}>
          <Text name="dark" />
          <Text name="bright" kind="light" y={20} />
        </Pic>
        <Text name="other" text="另一种情形" x={0} y={0} active={false} />
      </Card>
    ) as Node;
  scene.root.add(card);
  scene.tick(0);
  const sheets = [];
  for (const texts of unveiled(scene, card)) sheets.push(sheetOf(scene, album, texts));
  const grounds = await paint(
    album,
    sheets.map(({ sheet }) => sheet),
  );
  expect(sheets.flatMap(({ written }, i) => faultsOf(written, grounds[i]!))).toEqual([
    expect.stringMatching(/^states\/later\/dark: '字迹' has a contrast of only/),
  ]);
  expect(card.find('later')!.active).toBe(false);
});

test('every kind of fault is named', () => {
  const scene = new Scene();
  scene.root.add(
    (
      <Column name="bad" left={0} right={0} top={0} bottom={0}>
        <Pic frame="card" w={100} h={40} self="start">
          <Text name="wide" text="这段文字比卡片宽得多" />
        </Pic>
        <Btn name="small" text="小" w={120} h={40} self="start" />
        <Pic name="gone" frame="no-such-art" w={10} h={10} />
        <ListRow w={160}>
          <Text name="long" text="放不下的一长串文字" />
        </ListRow>
        <Btn name="a" text="甲" x={0} y={-300} />
        <Btn name="b" text="乙" x={60} y={-310} />
        <Btn name="out" text="丙" x={360} y={-500} />
        <Row>
          <Btn name="no" text="取消" />
          <Btn name="yes" text="确定" />
        </Row>
        <node name="mask" w={200} h={60} x={0} y={-200} clip>
          <Text name="cut" text="上半句被切掉" x={0} y={30} />
          <Dot right={-13} top={-13} active={false} />
        </node>
      </Column>
    ) as Node,
  );
  scene.tick(0);
  expect(check(scene)).toEqual(
    expect.arrayContaining([
      "bad/(pic)/wide: '这段文字比卡片宽得多' is larger than bad/(pic)",
      'bad/small: touch target of 120 × 40',
      "bad/gone: no art 'no-such-art'",
      "bad/(row)/long: '放不下的一长串文字' does not fit and ends in …",
      'bad/a: overlaps bad/b',
      'bad/out: stands off screen',
      "bad/mask/cut: '上半句被切掉' is cut off",
      'bad/mask/dot: is cut off',
      'bad/(row)/no: stands where players consent everywhere else: left',
    ]),
  );
});
