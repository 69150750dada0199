/*
 * Drives the hall through the handler of its tab bar, its own methods and the game's events, with
 * fake panels and a fake server. The fakes write each opening and closing into one shared list,
 * and the server keeps the requests that it hears. Before each test a fresh hall is entered, and
 * both lists are emptied once it has settled, so a test sees just what it causes itself. Time
 * moves on only as far as a test lets it pass, which is how the middle of a flight or of a loading
 * can be looked at.
 */
import { assets, prefab } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import '../../../tools/tables';
import { player } from '../../data/player/PlayerInfoModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { HallUIID } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { FakeServer } from '../../network/FakeServer';
import {
  AccountCreateRoleActorOkPro,
  AccountGetRandomNameOkPro,
  AccountRoleActorLoginOkPro,
} from '../../proto/account';
import { canvas } from '../../screens/canvas';
import { emptyScene, opened, pass } from '../../screens/testing';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIHallBase } from '../../screens/UIHallBase';
import { uiManager } from '../../screens/UIManager';
import { HallTabs } from './HallTabs';
import type { UIHall } from './UIHall';

const { Group, Disciple, GoldUnion, Copy, Bag } = HallUIID,
  toast = vi.spyOn(TipsMgr, 'showTips').mockReturnValue(),
  seen: string[] = [];

/** panels that note what happens to them; one of them takes its time */
const panel =
  (name: string, wait = 0) =>
  async () => {
    // Arguments are noted as text: nothing becomes '-', 0 stays '0', and [4] becomes '4', as in
    // 'bag 4'.
    class Panel extends UIHallBase {
      open = (args?: unknown) => void seen.push(`${name} ${args ?? '-'}`);
      close = () => void seen.push(`${name} closed`);
    }
    // Even a wait of 0 takes one turn, so no panel is there at once. The disciples take 31 turns
    // and come after a bag that was asked for later.
    for (let turn = 0; turn <= wait; turn++) await new Promise<void>(done => void setImmediate(done));
    return {
      default: prefab(name, () => (
        <node>
          <Panel />
        </node>
      )),
    };
  };
// The city is not among these, so its openings and closings never appear in what is seen.
assets.add('', {
  'resources/hall/DiscipleUI.tsx': panel('disciples', 30),
  'resources/hall/BagUI.tsx': panel('bag'),
  'resources/hall/PVECopyUI.tsx': panel('copies'),
  'resources/hall/MainChallenge.tsx': panel('campaign'),
});

let server: FakeServer, hall: UIHall;
const tabs = () => hall.node.below(HallTabs)!,
  requests = () => server.heard.map(({ ClsName }) => ClsName.replace(/Pro$/, '')),
  settle = () => pass(0.3);
/**
 * The player's record must be set before the hall opens, for the hall reads the id then: 0 leads
 * to the story. Level 10 is enough for the tabs that are tapped here.
 */
async function enter(playerId: number) {
  emptyScene();
  server = new FakeServer();
  Object.assign(player().playerInfo, { playerId, playerLevel: 10 });
  hall = await opened<UIHall>(UIID.UIHall);
  await settle();
  seen.length = server.heard.length = 0;
}
beforeEach(() => enter(101_001));

test('a new account sees the story first, and enters with the role that it makes', async () => {
  const open = vi.spyOn(uiManager, 'open');
  await enter(0);
  expect(open.mock.calls.at(-1)).toEqual([UIID.UICutscenes]);
  expect([hall.hallUIID, hall.node.opacity, requests()]).toEqual([Group, 0, []]);
  uiManager.close(UIID.UICutscenes);
  // The hall stays invisible until this event, even with the story closed.
  EventMgr.raiseEvent(GameEvent.SHOW_HALL);
  await settle();
  server.say(AccountGetRandomNameOkPro, { name: '柳青崖' });
  server.say(AccountCreateRoleActorOkPro, { playerId: [101_002], playerName: ['柳青崖'] });
  expect(hall.node.opacity).toBe(255);
  expect(server.heard.at(-1)).toMatchObject({ ClsName: 'AccountRoleActorLoginPro', playerId: 101_002 });
});

test('who enters, also after a broken connection, is asked for all that the city needs', () => {
  const record = { playerId: 101_002, moneyId: 10001, moneyGold: '5000', states: [1, 2] };
  server.say(AccountRoleActorLoginOkPro, { ...record, playerLevel: 2 });
  expect(requests()).toEqual([
    'PlayerGetPlayPreviewInfo',
    'ChatGetWorldChatRecord',
    'TaskGetTaskList',
    'PlayerRecordPlayerGuide',
    'BuildingGetBuildingInfo',
    'BuildingGetMineInfo',
  ]);
  // At level 2 the affairs were not asked for; at level 3 they are.
  server.heard = [];
  server.say(AccountRoleActorLoginOkPro, { ...record, playerLevel: 3 });
  expect(requests()).toContain('TaskGetAffairTaskInfo');
});

test('tabs show their panel, and stay where they are when there is none', async () => {
  const tap = async (tab: HallUIID) => {
    tabs().onChange!(tab, null!);
    await settle();
    return tabs().value;
  };
  // The second tap on the bag only marks its tab again, so the bag is neither closed nor opened
  // twice.
  expect([await tap(Bag), await tap(Bag), await tap(Copy)]).toEqual([Bag, Bag, Copy]);
  expect(seen).toEqual(['bag -', 'bag closed', 'copies -']);
  // The hall marks the tab before the panel has come. When loading fails, the mark has to return
  // to the copies, whose panel was never taken away.
  vi.spyOn(assets, 'load').mockRejectedValueOnce(new Error('no connection'));
  expect(await tap(GoldUnion)).toBe(Copy);
  expect(toast).toHaveBeenCalledWith('此处未能打开，请检查网络后再试');
  expect(hall.panelNodes.get(Copy)!.shown).toBe(true);

  // The panel of the copies is loaded already, but the level is checked at each change of tab, so
  // 4 is refused with a single tip.
  player().playerInfo.playerLevel = 4;
  await tap(Group);
  toast.mockClear();
  expect(await tap(Copy)).toBe(Group);
  expect(toast.mock.calls).toEqual([[expect.stringMatching(/解锁$/)]]);
});

test('of two tabs that are chosen at once the last one counts', async () => {
  // The disciples arrive last, but are no longer wanted by then: they are neither opened nor put
  // among the panels.
  hall.setPanelNode(Disciple);
  hall.setPanelNode(Bag, [4]);
  await settle();
  expect([hall.hallUIID, seen]).toEqual([Bag, ['bag 4']]);
  expect(hall.node.find('panels')!.children).toHaveLength(1);
});

test('a jump closes what lies above the hall and shows its tab', async () => {
  hall.setPanelNode(Bag);
  await opened(UIID.UISetting);
  uiManager.closeToUI(UIID.UIHall, Copy);
  await settle();
  // The 1 is what the hall's onOpen hands to the copies; a tap would have left '-'.
  expect([hall.hallUIID, seen, uiManager.getTopUI()]).toEqual([
    Copy,
    ['bag -', 'bag closed', 'copies 1'],
    hall,
  ]);
  expect(hall.node.shown).toBe(true);
});

test('the way to the campaign and back leads through the dark', async () => {
  const dark = canvas.find('modelbg')!,
    tap = (tab: HallUIID) => tabs().onChange!(tab, null!);
  // The flight darkens for 0.8 seconds and the campaign grows light in 0.25. At 0.4 the city is
  // still the present panel, and at 1.2 all is over. The 2 tells the campaign that it was tapped
  // in the bar.
  tap(GoldUnion);
  await pass(0.4);
  expect([hall.hallUIID, dark.active]).toEqual([Group, true]);
  await pass(0.8);
  expect([hall.hallUIID, seen, dark.active]).toEqual([GoldUnion, ['campaign 2'], false]);
  // The fake campaign has no flight of its own, so the hall lands in the same call, and only the
  // city's growing light is left to wait for.
  tap(Group);
  expect([hall.hallUIID, dark.active]).toEqual([Group, true]);
  await pass(1);
  expect(dark.active).toBe(false);

  // who changes his mind on the way comes to where he wants to be now
  for (const [from, to, then] of [
    [Group, GoldUnion, Group],
    [Group, GoldUnion, Bag],
    [GoldUnion, Group, Copy],
  ] as const) {
    // This changes the panel without a flight. In the first two rounds the second tap falls into
    // the flight and replaces its goal; in the third the hall has landed already, and the tap is
    // an ordinary change while it grows light.
    hall.setPanelNode(from);
    await settle();
    tap(to);
    await pass(0.3);
    tap(then);
    await pass(2);
    expect([hall.hallUIID, tabs().value, dark.active]).toEqual([then, then, false]);
    expect(hall.node.find('panels')!.children).toEqual([hall.panelNodes.get(then)]);
  }
});

test('whoever goes home before the march has come finds his city, and hears when it does not come', async () => {
  const setOut = () => EventMgr.raiseEvent(GameEvent.OPEN_CHALLENGEINSTANCE_UI),
    load = assets.load.bind(assets);
  hall.setPanelNode(GoldUnion);
  await settle();
  toast.mockClear();
  vi.spyOn(console, 'warn').mockReturnValueOnce();
  vi.spyOn(assets, 'load').mockRejectedValueOnce(new Error('offline'));
  setOut();
  await settle();
  expect(toast).toHaveBeenCalledOnce();
  // The march takes half a second, and the city is shown before that. Its late arrival must add
  // nothing, or a second child would stand beside the city.
  vi.spyOn(assets, 'load').mockImplementationOnce(async path => {
    await pass(0.5);
    return load(path);
  });
  setOut();
  hall.setPanelNode(Group);
  await pass(1);
  expect(hall.node.find('panels')!.children).toEqual([hall.panelNodes.get(Group)]);
});
