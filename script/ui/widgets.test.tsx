/*
 * Builds single widgets from tags, puts each on a scene of its own and drives them through their
 * components or by touches. `onScene` binds the tags, ticks once and hands back the scene, the
 * node and the component under test. What a widget would open is read from a spy on the screen
 * manager, while prices come from the game's tables.
 */
import { bind, Label, Scene, type Node } from '@engine';
import { Pic, Row, Text } from '@kit';
import { expect, test, vi } from 'vitest';
import '../../tools/tables';
import { ConfigManager } from '../config/ConfigManager';
import { ConfigConst } from '../config/GameConfig';
import { ccy } from '../data/bag/CCYModel';
import { CCYID } from '../names/enums';
import { UIID } from '../names/UIID';
import { uiManager } from '../screens/UIManager';
import {
  CloseType,
  CommonCCYNode,
  CommonCCYPart,
  CommonCountEditor,
  CurrencyBar,
  GoodsCount,
  GoodsRow,
  GridItem,
  TouchOutBgClose,
  TsLayout,
} from './widgets';

/**
 * The mocked `open` returns nothing and shows no screen. Amounts below are multiples of this row's
 * price, so the expected counts hold whatever the table says.
 */
const { DIAMONDS, JADE, XIUWEI, JINGPO } = CCYID,
  open = vi.spyOn(uiManager, 'open').mockReturnValue(),
  SHOP = ConfigManager.getConfig('ShopConfig')!.find(row => row.coin_item_id === JADE)!;

function onScene<Part>(built: unknown, type?: new () => Part) {
  const scene = new Scene(),
    node = bind(built as Node);
  scene.root.add(node);
  scene.tick(0);
  return { scene, node, part: node.get(type as never)! as Part };
}

test('a layout has a child for each entry, also for one without anything to say', () => {
  const { node, part } = onScene(
      <Row>
        <TsLayout />
        <Text text="" />
      </Row>,
      TsLayout,
    ),
    texts = () => node.children.filter(child => child.active).map(child => child.get(Label)!.text);
  part.data = ['a', 'b', 'c'];
  expect(texts()).toEqual(['a', 'b', 'c']);
  part.data = ['d'];
  // Children that are no longer needed stay as inactive ones: one entry is shown, but three nodes
  // remain. That is why `texts` filters by `active`.
  expect([texts(), node.children.length]).toEqual([['d'], 3]);
  part.renderEvent = (child, entry, i) => (child.get(Label)!.text = `${entry}${i}`);
  // A null entry still gets its child and reaches `renderEvent` with its place.
  part.data = ['e', null];
  expect(texts()).toEqual(['e0', 'null1']);
});

test('copies of a cell are cells of their own', () => {
  const { scene, node, part } = onScene(<GoodsRow />, TsLayout);
  part.data = [{ id: DIAMONDS, count: 1 }];
  part.of = null;
  part.data = [
    { id: JADE, count: 2 },
    { id: XIUWEI, count: 3 },
  ];
  expect(node.children.map(cell => cell.get(GridItem)!.data!.count)).toEqual([2, 3]);
  // The middle of the second cell in scene coordinates. Only the tip with count 3 may open, so a
  // copy that kept the data or the handler of the first cell would fail here.
  const [x, y] = node.children[1]!.toScene(0, 0);
  scene.touch('down', x, y);
  scene.touch('up', x, y);
  expect(open.mock.calls.map(call => call.slice(0, 2))).toMatchObject([[UIID.UIUseItemTip, { count: 3 }]]);
});

test('the currency bar shows what its screen asks for, and what has changed', () => {
  const { node, part } = onScene(<CurrencyBar name="bar" ids={[JINGPO]} />, CommonCCYPart),
    counts = () => node.children.map(counter => counter.find('count')!.get(Label)!.text);
  expect(part.data).toEqual([JINGPO]);
  // Replaces the ids given in the tag, so JINGPO has no counter from here on and `iconOf` finds no
  // icon for it.
  part.init([DIAMONDS, JADE]);
  ccy().initCCY([DIAMONDS, JADE], [5, 6]);
  expect(counts()).toEqual(['5', '6']);
  // The counters follow a change without another `init`, and large amounts are abridged: 120000
  // becomes 12万.
  ccy().initCCY([DIAMONDS, JADE], [7, 120000]);
  expect(counts()).toEqual(['7', '12万']);
  expect([part.iconOf(JADE), part.iconOf(JINGPO)]).toEqual([node.children[1]!.find('icon'), undefined]);
  // With paying switched off, the add button of jade leads to the item tip as well, though it
  // passes an item with a `base` where diamonds pass a plain id.
  ConfigConst.pay = false;
  node.children.forEach(counter => counter.get(CommonCCYNode)!.onBtnAdd());
  expect(open.mock.calls.map(call => call.slice(0, 2))).toMatchObject([
    [UIID.UIUseItemTip, { id: DIAMONDS }],
    [UIID.UIUseItemTip, { base: { id: JADE } }],
  ]);
});

test('the chosen count stays within what can be paid for, used or still bought', () => {
  const { scene, part } = onScene(<GoodsCount name="amount" />, CommonCountEditor),
    changed = vi.fn(),
    counts = (...buttons: string[]) =>
      buttons.map(button => {
        scene.tap('amount/' + button);
        return part.getCount();
      }),
    buy = (owned: number, limit?: number, isCapped?: boolean) => () => {
      // The balance is set before the editor gets its data, as the highest count depends on it.
      ccy().initCCY([JADE], [owned]);
      part.setData(1, JADE, SHOP.id, limit, isCapped);
    },
    cases: [start: () => void, most: number, possible: number][] = [
      [buy(2.5 * SHOP.price_num, 3), 2, 2],
      [buy(0.5 * SHOP.price_num, 3), 1, 0],
      [buy(10 * SHOP.price_num, 3), 3, 3],
      [buy(1e6 * SHOP.price_num), 9999, 9999],
      [buy(0, 4 * SHOP.price_num, true), 4, 4],
      [() => part.drugSetData(1, 36), 36, 36],
      [() => part.drugSetData(1, 0), 1, 0],
      [() => part.setData(0, JADE), 1, 0],
    ];
  part.valueChangeEvent = changed;
  // Owning 2.5 prices allows 2 even with a limit of 3, and owning 10 prices allows 3. Without a
  // limit the count ends at 9999. A capped limit is itself an amount of currency: 4 prices allow
  // 4, though nothing is owned. Where nothing is possible the editor still shows 1, while
  // `getOwnCount2` tells 0.
  for (const [start, most, possible] of cases) {
    start();
    // `plus` after `most` must change nothing, which proves the upper bound.
    expect([...counts('most', 'plus'), part.getOwnCount2()]).toEqual([most, most, possible]);
  }
  ccy().initCCY([JADE], [200]);
  part.price = 300;
  // 200 jade do not pay for one at 300, so `most` gives 0. `plus` still goes up to 1, but no
  // further.
  expect(counts('most', 'plus', 'plus', 'least', 'plus')).toEqual([0, 1, 1, 0, 1]);
  part.price = 5;
  const box = part.count;
  // At a price of 5 the 200 jade allow 40, so 100 is cut to 40. Text that is no number keeps the
  // last count, fractions are cut, and -3 is raised to 1. The box is rewritten to match.
  for (const [typed, count] of [
    ['100', 40],
    ['abc', 40],
    ['2.5', 2],
    ['', 2],
    ['-3', 1],
  ] as const) {
    box.enter(typed);
    expect([part.getCount(), box.text]).toEqual([count, String(count)]);
  }
  // the price follows while he still writes
  changed.mockClear();
  // Each number typed is reported at once; the emptied box reports nothing and leaves the count at
  // 36.
  for (const typed of ['3', '36', '']) box.type(typed);
  expect([part.getCount(), changed.mock.calls]).toEqual([36, [[3], [36]]]);
});

test('a panel closes with a tap beside it', () => {
  const { scene, node, part } = onScene(
      <node w={700} h={700}>
        <Pic name="panel" w={200} h={200} x={0} y={0} />
        <TouchOutBgClose bgNode="panel" closeType={CloseType.NODE_ACTIVE} />
      </node>,
      TouchOutBgClose,
    ),
    own = vi.fn(),
    isOpenAfterTap = (x: number) => {
      scene.touch('down', x, 0);
      scene.touch('up', x, 0);
      return node.active;
    };
  part.customEvent = own;
  // The panel is 200 wide around 0, so 50 lies on it and 150 beside it. Only the second tap calls
  // the custom event, which takes the place of closing.
  expect([isOpenAfterTap(50), isOpenAfterTap(150), own.mock.calls.length]).toEqual([true, true, 1]);
  part.customEvent = null;
  expect(isOpenAfterTap(150)).toBe(false);
});
test.each([true, false])('without a panel it closes with any tap or with none: %s', isAnyPosClose => {
  const { scene, node } = onScene(
    <node w={700} h={700}>
      <TouchOutBgClose isAnyPosClose={isAnyPosClose} closeType={CloseType.NODE_ACTIVE} />
    </node>,
    TouchOutBgClose,
  );
  scene.touch('down', 0, 0);
  scene.touch('up', 0, 0);
  expect(node.active).toBe(!isAnyPosClose);
});
