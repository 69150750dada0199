// Washing a treasure: what a wash has brought is kept, or given up.
import { assets } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { tap, textOf } from '../../../tools/local';
import { treasures } from '../../data/treasure/TreasureModel';
import { TreasureVo } from '../../data/treasure/TreasureVo';
import { UIID } from '../../names/UIID';
import { FakeServer } from '../../network/FakeServer';
import { messageOf } from '../../network/talk';
import { PlayerUpdateItemInfoPro } from '../../proto/player';
import { WeaponRandomWeaponOkPro, WeaponRecordWeaponRandomOkPro } from '../../proto/weapon';
import { canvas } from '../../screens/canvas';
import { emptyScene, pass } from '../../screens/testing';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { TreasureAddSoulPart } from './TreasureAddSoulPart';

/**
 * `showTips` and `open` are replaced, so no tip or screen appears and their calls can be read.
 * `sent` empties the server's record while reading it: each call gives only the messages since the
 * one before, with `operation` undefined where a message has none.
 */
const FROST_STAR = 60015,
  STONES = 70011,
  toast = vi.spyOn(TipsMgr, 'showTips').mockReturnValue(),
  ask = vi.spyOn(uiManager, 'open').mockReturnValue(),
  server = new FakeServer(),
  sent = () =>
    server.heard
      .splice(0)
      .map(({ ClsName, ...fields }) => [ClsName, (fields as { operation?: number }).operation]);

let treasure: TreasureVo;
/**
 * Builds the part anew in an empty scene. It is handed the treasure as it stands at that moment,
 * so a test sets its values before calling this.
 */
async function part() {
  emptyScene();
  const node = (await assets.load('prefab/treasure/parts/TreasureAddSoulPart')).data();
  canvas.add(node);
  node.get(TreasureAddSoulPart)!.setInfo(treasure);
  await pass(0.1);
  return node;
}
/** the answer to a wash, with what the sample server does not tell */
function washed(wash: object) {
  // The fields go into the message before the server says it, so that they are there when it is
  // heard.
  Object.assign(messageOf(WeaponRandomWeaponOkPro), wash);
  server.say(WeaponRandomWeaponOkPro);
}

beforeEach(() => {
  // The combat of 100 is the measure for the washes below: 90 weakens the treasure, 110
  // strengthens it.
  treasure = Object.assign(new TreasureVo(FROST_STAR), { id: 1, combat: '100', level: 1 });
  server.say(PlayerUpdateItemInfoPro, { playerItemIds: [501], itemIds: [STONES], itemNums: [1000] });
});

test('a wash that weakens is given up at once, one that strengthens only after a question', async () => {
  const node = await part();
  tap(node, 'giveUpBtn');
  expect(toast).toHaveBeenCalledWith('请先请求洗炼！');
  tap(node, 'recordBtn');
  // Attack rises by 4, yet combat falls from 100 to 90, and it is combat that decides: giving up
  // sends operation 0 without a question.
  washed({ randomHp: -3, randomAttack: 4, randomCombat: 90 });
  expect(
    ['hp/change', 'attack/change', 'combat/from', 'combat/to', 'recordBtn'].map(name => textOf(node, name)),
  ).toEqual(['(-3)', '(+4)', '100', '90', '保存']);
  tap(node, 'giveUpBtn');
  expect(sent()).toEqual([
    ['WeaponRandomWeaponPro', undefined],
    ['WeaponRecordWeaponRandomPro', 0],
  ]);
  server.say(WeaponRecordWeaponRandomOkPro);

  tap(node, 'recordBtn');
  washed({ randomHp: 3, randomAttack: 4, randomCombat: 110 });
  // Clears the request for the wash from the record, so that the empty list below speaks of
  // `giveUpBtn` alone.
  sent();
  tap(node, 'giveUpBtn');
  expect(sent()).toEqual([]);
  const [screen, question] = ask.mock.lastCall as [UIID, Record<'callback1' | 'callback2', () => void>];
  expect(screen).toBe(UIID.UICommonWarningTip);
  // This answer sends nothing and leaves the wash waiting: the only message afterwards is
  // operation 1, from the tap on `recordBtn` that keeps it.
  question.callback2();
  expect(treasures().giveUpTip).toBe(false);
  tap(node, 'recordBtn');
  expect(sent()).toEqual([['WeaponRecordWeaponRandomPro', 1]]);
});

test('with nothing more to win it breaks through, if it is forged well enough', async () => {
  const { max_hp, max_attack, level_limit } = treasures().getAddSoulDataByQualityAndLevel(
    treasure.weaponConfig.aptitude,
    0,
  )!;
  // Both stats stand at the most their tier allows, while the level is one short of the limit. The
  // first tap is therefore refused with a tip, and raising the level by one lets the second
  // through.
  Object.assign(treasure, { randomHp: max_hp, randomAttack: max_attack, level: level_limit - 1 });
  const node = await part();
  tap(node, 'rankUpBtn');
  expect(toast).toHaveBeenCalledWith('破升等级不足！');
  treasure.level++;
  tap(node, 'rankUpBtn');
  expect(sent()).toEqual([['WeaponUpgradeWeaponPro', undefined]]);
});
