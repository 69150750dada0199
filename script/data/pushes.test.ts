/*
 * Raises made-up server messages through the event manager and checks what follows: windows
 * opened, events raised, records and red dots changed. The shared handlers are registered once,
 * before the tests run. Calls that open a window or report a role are caught instead of carried
 * out, and their arguments are compared. Windows that have to wait are looked for only after time
 * has been moved on.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ConfigManager } from '../config/ConfigManager';
import type { Tables } from '../config/rows';
import { GameEvent } from '../events/EventConst';
import { EventMgr } from '../events/EventMgr';
import { SdkManager } from '../host/SdkManager';
import { HallUIID, HintType, redDotType, UpLoadRole } from '../names/enums';
import { UIID } from '../names/UIID';
import { NetNode } from '../network/NetNode';
import { type MessageClass, messageOf } from '../network/talk';
import { AccountRedPointPushPro, AccountRoleActorRepeatPro } from '../proto/account';
import type { AbstractData } from '../proto/Base/AbstractData';
import { ErrorProtocolErrorPro } from '../proto/error';
import { PlayerUpdateItemInfoPro, PlayerUpdatePlayerInfoPro, PlayerUpdateVipInfoPro } from '../proto/player';
import { emptyScene, pass } from '../screens/testing';
import { TipsMgr } from '../screens/TipsMgr';
import { uiManager } from '../screens/UIManager';
import { bag } from './bag/BagModel';
import { offspring } from './offspring/OffspringModel';
import { player } from './player/PlayerInfoModel';
import { RedDotControl } from './redDot/RedDotControl';
import { hearSharedPushes } from './SharedPushes';

const open = vi.spyOn(uiManager, 'open').mockReturnValue(),
  upLoadRole = vi.spyOn(SdkManager.instance, 'upLoadRole').mockReturnValue(),
  raised: string[] = [];
// who opens it doesn't matter here
vi.spyOn(uiManager, 'present').mockImplementation((screen, args) => uiManager.open(screen, args as never));

/** what the server sends: fields that are left out keep their last value */
function push<Message extends AbstractData>(
  Class: MessageClass<Message>,
  fields: Partial<Omit<Message, keyof AbstractData>>,
) {
  EventMgr.raiseEvent(Class.id, Object.assign(messageOf(Class), fields));
}
const opened = () => open.mock.calls.map(([id, args]) => [UIID[id], args]);

/**
 * A red dot needs its row here: without one its lookup gives false and it can't count as lit. Tier
 * 1 makes it a root, with an empty path above it.
 */
const tables: { [Table in keyof Tables]?: object[] } = {
  ShopItemConfig: [
    { id: 1, type: 8, sub_type: 1 },
    { id: 2, type: 7, sub_type: 5 },
    { id: 3, type: 7, sub_type: 6 },
  ],
  RedDotConfig: [
    { id: redDotType.CanReceive, red_tier: 1 },
    { id: redDotType.Bag, red_tier: 1 },
    { id: redDotType.Marriage, red_tier: 1 },
  ],
};
vi.spyOn(ConfigManager, 'getConfig').mockImplementation(table => tables[table] as never);
hearSharedPushes();
for (const name of [
  'PLAYER_LAVEL_UPDATE',
  'QUIT_SOCIATY',
  'PLAYER_INFO_UPDATE',
  'GET_FRIENDLIST_DATA',
] as const)
  EventMgr.addEventListener(GameEvent[name], () => raised.push(name));

beforeEach(() => {
  // Emptied in place, because the listeners above push into this very array.
  raised.length = 0;
});

test('boxes that are new or have become more are offered, other goods are not', async () => {
  emptyScene();
  vi.spyOn(uiManager, 'getUI').mockReturnValue({ hallUIID: HallUIID.Group } as never);
  vi.spyOn(uiManager, 'isTopUI').mockReturnValue(true);
  const items = (...entries: [playerItemId: number, itemId: number, amount: number][]) =>
    push(PlayerUpdateItemInfoPro, {
      playerItemIds: entries.map(([id]) => id),
      itemIds: entries.map(([, itemId]) => itemId),
      itemNums: entries.map(([, , amount]) => amount),
      extraJsons: entries.map(() => ''),
    });
  // Only 11 and 13 are to be offered: 12 is of sub type 5, and 14 comes with an amount of 0.
  items([11, 1, 1], [12, 2, 5], [13, 3, 1], [14, 1, 0]);
  expect(bag().getPropNum(2)).toBe(5);
  items([13, 3, 1], [11, 1, 2]);
  await pass(0.4);
  expect(opened()).toEqual([11, 13].map(id => ['UIFastUserItemView', id]));
});

test("the player's record follows the server, and what changed is told", async () => {
  emptyScene();
  const { playerInfo } = player();
  SdkManager.instance.upLoadRoleEvent = UpLoadRole.CREATE;
  // A first level, coming from 0, is no promotion: updateLevel leaves CREATE pending and asks for
  // no UIAdvanced. Income is 90 + 10 = 100, and joining union 5 raises no QUIT_SOCIATY.
  push(PlayerUpdatePlayerInfoPro, {
    level: 10,
    combat: '10000',
    mineIncome: 90,
    childrenIncome: 10,
    consortiaId: 5,
  });
  expect(opened()).toEqual([]);
  expect(raised).toEqual(['PLAYER_LAVEL_UPDATE', 'PLAYER_INFO_UPDATE']);
  expect(player().mineIncome).toBe(100);

  // childrenIncome is left out and stays 10, so income becomes 140 + 10 = 150. A union id of 0 or
  // less means no union, hence QUIT_SOCIATY.
  push(PlayerUpdatePlayerInfoPro, { level: 11, combat: '9500', mineIncome: 140, consortiaId: -1 });
  expect(raised.slice(2)).toEqual(['PLAYER_LAVEL_UPDATE', 'QUIT_SOCIATY', 'PLAYER_INFO_UPDATE']);
  expect(playerInfo).toMatchObject({ playerLevel: 11, combat: '9500', consortiaId: -1 });

  // Income falls to 1 + 10 = 11 and the level stays, so there is no new tip and no third report:
  // reportRole has already set the pending event back to NONE.
  push(PlayerUpdatePlayerInfoPro, { mineIncome: 1 });
  expect(upLoadRole.mock.calls.map(([{ event, roleLevel }]) => [UpLoadRole[event], roleLevel])).toEqual([
    ['CREATE', 10],
    ['LEVELUP', 11],
  ]);

  push(PlayerUpdateVipInfoPro, { oldVipLevel: 0, vipLevel: 1 });
  expect(playerInfo).toMatchObject({ playerVipLevel: 1, playerIsVip: true });
  // these wait for their turn
  vi.spyOn(uiManager, 'isOpenUI').mockReturnValue(false);
  await pass(1.5);
  // This is the order of showing, not of asking: the money tip was asked for before the power
  // change, and the VIP push came last. Power went from 10000 to 9500, hence -500.
  expect(opened()).toEqual([
    ['UIAdvanced', [10, 11]],
    ['UIVipLVPromote', { oldVipLevel: 0, vipLevel: 1 }],
    ['UIPowerChange', -500],
    ['UIMoneySpeedTip', { lastNumber: 100, curNumber: 150 }],
  ]);
});

test('a refusal, a red dot, and the end of a session', () => {
  const toast = vi.spyOn(TipsMgr, 'showTips').mockReturnValue();
  push(ErrorProtocolErrorPro, { cause: '仙玉不足' });
  expect(toast).toHaveBeenCalledWith('仙玉不足');

  push(AccountRedPointPushPro, { redPointId: redDotType.CanReceive });
  expect(RedDotControl.interest.getRedMessage(redDotType.CanReceive)).toMatchObject({ vary: true });
  expect(raised).toEqual(['GET_FRIENDLIST_DATA']);

  // The player's choice gates this dot: with 1 the push leaves it dark, with 0 the same push
  // lights it. The refusal comes first, while nothing in this test has lit the dot yet.
  for (const refuses of [1, 0]) {
    offspring().setChoseChildrenMessage(refuses);
    push(AccountRedPointPushPro, { redPointId: redDotType.Marriage });
    expect(RedDotControl.interest.isLit(redDotType.Marriage)).toBe(!refuses);
  }

  push(AccountRoleActorRepeatPro, { message: '账号在别处登录' });
  expect(NetNode.isReconnection).toBe(false);
  expect(opened()).toEqual([
    ['UIHint', expect.objectContaining({ id: HintType.Ended, content: '账号在别处登录' })],
  ]);
});
