/*
 * Checks how time-limited packs enter the list, which of them are announced at once, and which
 * wait for a fight to end. The helper `list` plays the server's message, so each call runs the
 * model's whole intake and returns the ids it then holds. Announcements gather in `told` and
 * opened screens in `open`; the setup before each test empties the list, the queue and `told`.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ConfigConst } from '../../config/GameConfig';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { HallUIID } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { FakeServer } from '../../network/FakeServer';
import { ActivitiesGetTimePackListOkPro } from '../../proto/activities';
import { emptyScene, pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';
import { battle } from '../battle/BattleModel';
import { type ChancePack, chanceGiftBag } from './ChanceGiftBagModel';

const server = new FakeServer(),
  open = vi.spyOn(uiManager, 'present').mockReturnValue(),
  /** the packs that were announced; 0 for the whole list */
  told: number[] = [];
EventMgr.addEventListener(GameEvent.LIMITED_DATA, (_, pack?: ChancePack) => told.push(pack?.id ?? 0));

function list(newPack: boolean, ...ids: number[]) {
  const column = ids.map(() => 9);
  // A higher id ends sooner: 1201 ends at 3799 and 1007 at 3993, so the pack that goes first can
  // be told from the ids.
  server.say(ActivitiesGetTimePackListOkPro, {
    newPack,
    ids,
    rechargeIds: column,
    timePackTypes: column,
    endTimes: ids.map(id => 5000 - id),
    createTimes: column,
  });
  return chanceGiftBag().ArrFlashGiftBag.map(({ id }) => id);
}
beforeEach(() => {
  // Payments come first, since `addPetsCache` returns before it empties its queue while they are
  // off. `told` is cleared last because `list(false)` itself announces a 0.
  ConfigConst.pay = true;
  chanceGiftBag();
  list(false);
  battle().battleEnd();
  told.length = 0;
});

test('a new pack joins the list once, and a whole list takes its place', () => {
  expect(list(false, 1007, 1100)).toEqual([1007, 1100]);
  expect(list(true, 1007)).toEqual([1007, 1100]);
  expect(list(true, 1201)).toEqual([1007, 1100, 1201]);
  // The repeated 1007 adds nothing, yet the last pack of the list, 1100, is announced again.
  expect(told).toEqual([0, 1100, 1201]);
  expect(chanceGiftBag().SearchActivity()).toBe(2);
  expect(list(false)).toEqual([]);
  expect(chanceGiftBag().SearchActivity()).toBeUndefined();
});

test('some packs wait for the end of a fight, and for payments to be open', async () => {
  emptyScene();
  // he looks at his city
  vi.spyOn(uiManager, 'getUI').mockReturnValue({ hallUIID: HallUIID.Group } as never);
  vi.spyOn(uiManager, 'isTopUI').mockReturnValue(true);
  list(true, 1004);
  battle().isBattle = true;
  list(true, 1003);
  list(true, 1103);
  // 1003 waits only because a fight is on, 1103 would wait in any case; both are in the list
  // already.
  expect(told).toEqual([1004]);
  ConfigConst.pay = false;
  battle().battleEnd();
  await pass(0.4);
  expect(open).not.toHaveBeenCalled();
  ConfigConst.pay = true;
  // The fight that ended without payments left the queue whole, so 1003, 1103 and now 1104 wait
  // together.
  expect(list(true, 1104)).toContain(1103);
  battle().battleEnd();
  await pass(0.4);
  // all of them on one screen
  expect(open.mock.calls).toEqual([[UIID.UIChanceGiftBag, undefined, true]]);
});
