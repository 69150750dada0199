// The parts of the home city, each by what it shows of the server's messages.
import { clock, Label, Node, RichText, Sprite, storage, type Scene } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import homePanel from '../../../assets/resources/hall/Home';
import { forget } from '../../../tools/fresh';
import { until } from '../../../tools/local';
import { ConfigManager } from '../../config/ConfigManager';
import { ConfigConst } from '../../config/GameConfig';
import { activityTemplate } from '../../data/activity/ActivityTemplateModel';
import { buildings } from '../../data/building/BuildingModel';
import { chat } from '../../data/chat/ChitchatModel';
import { player } from '../../data/player/PlayerInfoModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { FakeServer } from '../../network/FakeServer';
import {
  BuildingClickBuildingVaultOkPro,
  BuildingGetBuildingInfoOkPro,
  BuildingGetMineInfoOkPro,
} from '../../proto/building';
import { ChatReceiveStringMessagePro } from '../../proto/chat';
import { PlayerUpdatePlayerInfoPro } from '../../proto/player';
import { TaskGetAffairTaskInfoOkPro } from '../../proto/task';
import { canvas } from '../../screens/canvas';
import { emptyScene, pass, withQuickFingers } from '../../screens/testing';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { Hand } from '../guide/Hand';
import { UIHome } from './UIHome';

/**
 * In seconds, like the times in the server's messages; beforeEach multiplies it by 1000 for the
 * clock.
 */
const NOW = 1_700_000_000,
  WAREHOUSE = 115,
  TREASURY = 124;
const toast = vi.spyOn(TipsMgr, 'showTips').mockReturnValue();
vi.spyOn(uiManager, 'open').mockReturnValue();
vi.spyOn(uiManager, 'isOpenUI').mockReturnValue(false);
vi.spyOn(TipsMgr, 'showRollingTips').mockReturnValue();

let scene: Scene, home: Node, server: FakeServer;
/**
 * A text may sit in a Label or a RichText, so both are tried. The list of requests grows through a
 * whole test, so the expectations compare running totals.
 */
const find = (name: string) => home.find(name)!,
  textOf = (name: string) => (find(name).get(Label) ?? find(name).get(RichText))!.text,
  requests = () => server.heard.map(({ ClsName }) => ClsName);
beforeEach(() => {
  clock.set(NOW * 1000);
  forget();
  scene = emptyScene();
  canvas.add((home = homePanel()));
  home.get(UIHome)!.init();
  chat();
  server = new FakeServer();
  Object.assign(player().playerInfo, {
    playerId: 101_001,
    playerLevel: 10,
    combat: '1000',
    playerVipLevel: 0,
  });
  // The four numbers of the warehouse are the limits that the materials test reads back: cereal
  // 100, wood 200, stone 300, iron ore 400. The panel is already initialised, so the message has
  // to reach a city that stands.
  server.say(BuildingGetBuildingInfoOkPro, {
    buildingId: [WAREHOUSE, TREASURY],
    buildingLevel: [1, 1],
    status: [1, 1],
    employeeIds: ['', ''],
    extraValues: ['100|200|300|400', '300|1'],
    employeeAdditions: ['', ''],
  });
});

test('the head tells who the player is and what he earns', () => {
  const draw = (playerVipLevel: number, pay = true) => {
    player().playerInfo.playerVipLevel = playerVipLevel;
    ConfigConst.pay = pay;
    EventMgr.raiseEvent(GameEvent.PLAYER_INFO_UPDATE);
    return find('spHeadFrame').get(Sprite)!.frame.split('/').at(-1);
  };
  player().mineIncome = 123_456;
  // Levels share frames in tiers: 4 gives tier 2, 5 tier 3, 8 tier 4, and both 18 and 19 tier 5;
  // level 0 has no number. The last draw leaves level 19, which lab_vipLv shows below.
  expect([0, 1, 4, 5, 8, 18, 19].map(level => draw(level))).toEqual(
    ['', 1, 2, 3, 4, 5, 5].map(tier => `vip_tx${tier}`),
  );
  expect([textOf('mineIncome'), textOf('lbLevel'), textOf('lab_vipLv')]).toEqual([
    '赚速:12.3万/秒',
    'LV.10',
    '19',
  ]);
  expect(find('payBtn').active).toBe(true);
  draw(3, false);
  expect(find('payBtn').active).toBe(false);
});

test('houses stand in the light of the hour, whatever is told of the player', () => {
  // 480 minutes are eight hours, the same +08:00 as in the times below, so the hours read are
  // those written, wherever the test runs.
  vi.spyOn(clock, 'zone').mockReturnValue(480);
  const houseAt = (time: string) => {
    clock.set(`2030-05-01T${time}+08:00`);
    EventMgr.raiseEvent(GameEvent.PLAYER_INFO_UPDATE);
    // The hour's mark stands behind the @; by day there is none, so split gives undefined.
    return find('horse/picture').get(Sprite)!.frame.split('@')[1];
  };
  expect(['12:00', '18:00', '23:00'].map(houseAt)).toEqual([undefined, 'dusk', 'night']);
});

test('materials are counted against what the warehouse holds', () => {
  // the first grain field makes 2 a second, the other one 3
  server.say(BuildingGetMineInfoOkPro, {
    buildingId: [106, 107],
    income: ['2', '3'],
    workerNum: [0, 0],
    employeeSkill: [0, 0],
    employeeIncome: ['', ''],
    receiveNow: ['0', '0'],
    receiveTime: [0, 0],
  });
  server.say(PlayerUpdatePlayerInfoPro, { coinItemId: [10017, 10020], coinItemNum: ['200', '99'] });
  // A store that is full turns red: 200 of 200, while 99 of 100 stays white.
  expect(textOf('wood/amount')).toBe('<color=#FF0000>200</c>/200');
  expect(textOf('cereal/amount')).toBe('<color=#FFFFFF>99</c>/100');
  expect(
    ['stone', 'ironore'].map(name =>
      textOf(name + '/amount')
        .split('/')
        .at(-1),
    ),
  ).toEqual(['300', '400']);
  // Both fields together make 2 + 3 = 5 a second, shown as 5 × 60 = 300 for a minute.
  expect(textOf('cereal/output')).toBe('粮食+300');
});

test('the treasury gives coins as often as there are taps', async () => {
  const crit = vi.spyOn(TipsMgr, 'showCritTips').mockResolvedValue(),
    hidden = vi.fn<() => void>();
  EventMgr.addEventListener(GameEvent.HIDE_HAND, hidden);
  home.get(UIHome)!.onMoveArchitecture(TREASURY);
  await pass(0.3);
  scene.tap('guoKuNode');
  expect(requests()).toEqual(['BuildingClickBuildingVaultPro']);
  // clickNum is what is left, not what was used, so 0 makes the next tap fail. goldNum goes to the
  // model, and rate becomes the second argument of showCritTips.
  server.say(BuildingClickBuildingVaultOkPro, { clickNum: 0, goldNum: 320, rate: 3 });
  expect([textOf('taps'), buildings().guoKugoldNum, crit.mock.calls[0]![1]]).toEqual(['0次', 320, 3]);
  scene.tap('guoKuNode');
  expect(toast).toHaveBeenCalledWith('领取次数不足');
  // The refused tap sends nothing, yet it raises HIDE_HAND as the first did: one request, two
  // hidings.
  expect([requests().length, hidden.mock.calls.length]).toEqual([1, 2]);

  buildings().guoKuClickNum = 3;
  await withQuickFingers(async () => {
    // Only the first of the four goes out, which makes two requests with the earlier one; the rest
    // wait for its answer.
    for (let taps = 0; taps < 4; taps++) scene.tap('guoKuNode');
    expect(requests()).toHaveLength(2);
    // those that were too quick follow
    for (const clickNum of [2, 1, 0]) {
      server.say(BuildingClickBuildingVaultOkPro, { clickNum });
      await pass(0.1);
    }
  });
  // One request from before and three for the taps that were left make 4. The fourth quick tap
  // goes beyond them and brings the second toast.
  expect([requests().length, textOf('taps'), toast.mock.calls.length]).toEqual([4, '0次', 2]);
});

test('affairs wait on the map, and others are asked for when their time has come', async () => {
  server.say(TaskGetAffairTaskInfoOkPro, {
    affairIds: [1001, 9999, 1011],
    expireTimes: [0, 0, 0],
    nextTimes: [0, NOW + 5],
  });
  const signs = () => find('eventVss').children.map(({ name }) => name);
  expect(signs()).toContain('1001');
  expect(signs()).not.toContain('9999');
  // After four seconds NOW + 5 has not come, so nothing is asked; the next five cross it, and a
  // single request goes out, not one for each frame.
  await pass(4, 0.5);
  expect(requests()).toEqual([]);
  await pass(5, 0.5);
  expect(requests()).toEqual(['TaskGetAffairTaskInfoPro']);
  server.say(TaskGetAffairTaskInfoOkPro);

  // a task sends the player there
  const lead = (waiting: Partial<TaskGetAffairTaskInfoOkPro>) => {
    // The city is told to open the affairs before the answer comes, so it is the answer that
    // decides: with an affair the hand appears at its sign, with none a tip says so.
    home.get(UIHome)!.open('affairs');
    server.say(TaskGetAffairTaskInfoOkPro, waiting);
  };
  lead({ affairIds: [1001] });
  const { node } = await until(() => home.below(Hand));
  expect([node.x, node.y]).toEqual([find('1001').x, find('1001').y]);
  lead({});
  expect(toast.mock.lastCall).toEqual(['眼下无事，稍后再来看看']);
});

test('the ticker shows the channels that the player follows', () => {
  const say = (channel: number, content: string) => {
      // The author is JSON inside JSON, so it is stringified twice. The angle bracket in the name
      // must come out escaped, or the rich text could take it for a tag.
      const author = JSON.stringify({ id: 101_002, a: '季<疏影' });
      server.say(ChatReceiveStringMessagePro, { data: JSON.stringify([channel, author, 0, content, 0]) });
      return textOf('lab_information');
    },
    blue = (name: string) => `<color=#5b8ef4>[${name}]</c>`;
  expect(say(0, '早')).toBe(`${blue('世界')}季&lt;疏影：早`);
  // Channel 2 is not followed yet, so the ticker keeps the earlier line.
  expect(say(2, '不在这里')).toContain('早');
  expect(say(1, '山门初开')).toBe(`${blue('传闻')}山门初开`);
  // With these two settings the channels change places: 0 now leaves the ticker alone and 2 is
  // shown.
  chat().isOpen = true;
  storage.set('LocalChat', '1');
  expect(say(0, '听不见')).toContain('山门初开');
  expect(say(2, '盟主好')).toBe(`${blue('联盟')}季&lt;疏影：盟主好`);
});

test('soldiers who are rewarded give thanks until the reward is over', async () => {
  const thanks = vi.fn<(name: string, value: { path: string; num: number }) => void>();
  EventMgr.addEventListener(GameEvent.SHOW_EFFECT_PRESTIGE, thanks);
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
  activityTemplate().effectNum = 5;
  EventMgr.raiseEvent(GameEvent.START_PRESTIGE);
  await pass(9, 0.1);
  expect(thanks.mock.calls[0]![1]).toMatchObject({ path: expect.stringMatching(/^emoji_/), num: 5 });
  EventMgr.raiseEvent(GameEvent.CLOSE_PRESTIGE);
  // Calls from before the close are dropped, so that any found after the next nine seconds came
  // too late.
  thanks.mockClear();
  await pass(9, 0.1);
  expect(thanks).not.toHaveBeenCalled();

  // whoever looks on would wait for ever
  const words = vi.spyOn(ConfigManager, 'getConfig').mockReturnValue([]);
  EventMgr.raiseEvent(GameEvent.START_PRESTIGE);
  await pass(9, 0.1);
  words.mockRestore();
  expect(thanks).toHaveBeenCalled();
});
