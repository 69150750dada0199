import { clock, Label, RichText, Scene, Sprite, type Node } from '@engine';
import { expect, test, vi } from 'vitest';
import '../../tools/tables';
import { ConfigHelper } from '../config/ConfigHelper';
import { bag } from '../data/bag/BagModel';
import { ItemVO } from '../data/bag/ItemVO';
import { player } from '../data/player/PlayerInfoModel';
import { treasures } from '../data/treasure/TreasureModel';
import { GameEvent } from '../events/EventConst';
import { EventMgr } from '../events/EventMgr';
import { UIID } from '../names/UIID';
import { uiManager } from '../screens/UIManager';
import { Goods, GridItem } from './widgets';

const open = vi.spyOn(uiManager, 'open').mockReturnValue(),
  COINS = 10001,
  SWORD = 60004,
  TIMED_BOX = 80401,
  EXPIRING = 1;

function cellOnScene(props = {}) {
  const scene = new Scene(),
    node = Goods({ name: 'cell', named: true, ...props });
  scene.root.add(node);
  return { scene, node, cell: node.get(GridItem)! };
}
const MARKS = ['chip', 'privilege', 'border', 'pass', 'box', 'grade', 'chosen', 'dot'];
/** the marks and texts of a cell */
function seen(node: Node): string[] {
  if (!node.active) return [];
  if (MARKS.includes(node.name)) return [node.name];
  if (node.name === 'stars') return ['*'.repeat(node.children.filter(star => star.active).length)];
  const text = node.get(Label)?.text || node.get(RichText)?.text.replace(/<[^#>]*>/g, '');
  return [...(text ? [text] : []), ...node.children.flatMap(seen)];
}

test('a cell that is used again shows what its new record says, and nothing else', () => {
  const { node, cell } = cellOnScene(),
    cases: [good: GridItem['value'], ...shown: string[]][] = [
      [{ id: COINS, count: 99999 }, '99999', '铜币'],
      [{ id: COINS, count: 100000 }, '10万', '铜币'],
      [{ id: 10002, count: 0 }, 'border', '仙玉'],
      [{ id: COINS, count: 3, needcount: 5 }, '<color=#ff0000>3/5', '铜币'],
      [{ id: COINS, count: 5, needcount: 5 }, '<color=#00ff00>5/5', '铜币'],
      [{ id: COINS, count: 0, needcount: 5 }, '<color=#ff0000>0/5', '铜币'],
      [{ id: SWORD, treasureId: 7 }, '**', '9', '青锋剑'],
      [{ id: SWORD, treasureId: 7, star: 0, level: 0, upgrade: 2 }, 'grade', '青锋剑'],
      [{ id: SWORD, treasureId: 8 }, '青锋剑'],
      [{ id: SWORD, count: 50 }, '50', '青锋剑'],
      [{ id: 36004, count: 12 }, '12', 'chip', '青锋剑残片'],
      [{ id: 80201 }, '1', 'box', '百宝囊'],
      [{ id: 80013 }, '1', 'border', 'privilege', '国士锦匣'],
      [{ id: COINS, count: 8, extraPercent: 120 }, '+120%', '8', '铜币'],
      [{ id: 12006, count: 8 }, '8', 'border', 'pass'],
      [null],
    ];
  vi.spyOn(treasures(), 'getAllMap').mockReturnValue(
    new Map([[7, { star: 2, level: 9, upgrade: 1 }]]) as never,
  );
  for (const [good, ...shown] of cases) {
    cell.value = good;
    expect(seen(node).sort(), JSON.stringify(good)).toEqual(shown);
  }
});

test('switches work at once, or from the next record on', () => {
  const { node, cell } = cellOnScene({ isShowName: false }),
    frame = () => [node.find('frame')!, node.find('icon')!].map(part => part.get(Sprite)!);
  cell.value = { id: 10002, count: 5 };
  expect(seen(node)).toEqual(['border', '5']);
  Object.assign(cell, { isShowCount: false, isShowEff: false, isShowSelected: true, isShowRedDout: true });
  expect(seen(node)).toEqual(['chosen', 'dot']);
  cell.isShowBg = false;
  cell.isShowShade = true;
  expect(frame().map(({ frame, color }) => [frame.split('/').at(-1), color])).toEqual([
    ['', '#ffffff'],
    ['10002.png', '#ffffff'],
  ]);
  cell.isShowBg = true;
  expect(frame()[0]).toMatchObject({ frame: 'Common/kuang5', color: '#6f6660' });
});

test('a tap does what the screen wants, else it tells more about the good', () => {
  player().playerInfo.playerLevel = 1;
  const { scene, node, cell } = cellOnScene(),
    around = vi.fn(),
    own = vi.fn(),
    tap = () => scene.tap('cell/frame');
  node.on('tap', around);
  tap();
  cell.value = { id: 20101 };
  tap();
  cell.value = { id: COINS, count: 5 };
  tap();
  cell.isShowTip = false;
  tap();
  expect(around).toHaveBeenCalledTimes(2);
  cell.value = { id: 12006, count: 5 };
  tap();
  cell.touchEvent = own;
  tap();
  cell.isFunction = own;
  tap();
  expect(open.mock.calls.map(call => call.slice(0, 2))).toMatchObject([
    [UIID.UINotHave, { generalsId: 20101 }],
    [UIID.UIUseItemTip, { count: 5, base: { id: COINS } }],
    [UIID.UIStageRewardView, undefined],
  ]);
  expect(own.mock.calls).toMatchObject([[{ count: 5 }], []]);
});

test('a timed box counts down, and what has expired leaves the bag', () => {
  clock.set('2024-05-01T12:00Z');
  const { scene, node, cell } = cellOnScene({ named: false, isShowCount: false, isShowEff: false }),
    now = clock.now() / 1000,
    items = bag().getAllBagList(),
    told = vi.fn();
  function hold(id: number, note: object) {
    const item = new ItemVO(id);
    items.set(1, Object.assign(item, { playerItemId: 1, count: 1, extraJson: JSON.stringify(note) }));
    cell.data = item;
    return seen(node);
  }
  expect(hold(TIMED_BOX, { updateTime: now - 10, restSec: 100 })).toEqual(['00:01:30']);
  scene.tick(1);
  expect(seen(node)).toEqual(['00:01:29']);
  cell.value = { id: COINS, count: 3 };
  expect(seen(node)).toEqual([]);
  expect(hold(TIMED_BOX, { updateTime: now, restSec: 0 })).toEqual([]);
  items.get(1)!.extraJson = '{';
  cell.updateInfo();

  EventMgr.addEventListener(GameEvent.UPDATE_BAG, told);
  vi.spyOn(ConfigHelper, 'getShopItemConfig').mockReturnValue({
    ...items.get(1)!.base,
    type: 7,
    sub_type: 7,
  });
  expect(hold(EXPIRING, { expireTime: now + 3 })).toEqual(['00:00:02']);
  scene.tick(1.9);
  expect([items.size, told.mock.calls.length]).toEqual([1, 0]);
  for (let frame = 0; frame < 2; frame++) scene.tick(0.2);
  expect([items.size, told.mock.calls.length]).toEqual([0, 1]);
  // a list that is being drawn can't be drawn anew
  hold(EXPIRING, { expireTime: now });
  expect([items.size, told.mock.calls.length]).toEqual([0, 1]);
  scene.tick(0.1);
  expect(told).toHaveBeenCalledTimes(2);
});
