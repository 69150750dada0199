/*
 * Runs the home city's switches against small config tables, a fixed clock and a fake server. Each
 * test sends activity lists or other answers, moves the clock or changes the player, and then
 * reads the resulting switches, requests or events. Times are given in seconds relative to one
 * fixed moment, so the edges of the calendar can be hit exactly.
 */
import { clock } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { ConfigManager } from '../../config/ConfigManager';
import { ConfigConst, ConfigVerConst } from '../../config/GameConfig';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ActId, actShowType, redDotType } from '../../names/enums';
import { FakeServer } from '../../network/FakeServer';
import {
  ActivitiesGetActivitiesListOkPro,
  ActivitiesGetOpenRechargeInfoOkPro,
  ActivitiesGetTimePackListOkPro,
  ActivitiesStageRewardOkPro,
} from '../../proto/activities';
import { ActivityGetActivityEmployeePackOkPro } from '../../proto/activity';
import { uiManager } from '../../screens/UIManager';
import { player } from '../player/PlayerInfoModel';
import { home } from './HomeModel';
import { activityPages } from './windows';

const NOW = 1_700_000_000,
  DAY = 86_400,
  PLAIN = 50,
  AHEAD = 51,
  OFF = 52,
  SELLER = 113;

/** the function of an activity has its number plus 1000 */
const functionOf = (activity: number) => 1000 + activity;
/**
 * By default a function is open to any player from level 1; a case overrides just the fields that
 * it is about.
 */
const entry = (activity_id: number, more = {}) => ({
  id: functionOf(activity_id),
  activity_id,
  nodeName: '',
  visiable_level: 1,
  player_level: 1,
  vip_level: -1,
  ...more,
});
const activity = (id: number, more = {}) => ({
    id,
    status: 1,
    examine_status: 1,
    pre_show: 0,
    group: -1,
    bg: '',
    ...more,
  }),
  SPECIAL = [ActId.timeGift, ActId.feast, ActId.newSeverGift, ActId.StageReward, ActId.FirstCharge];
const tables: Record<string, object[]> = {
  FunctionConfig: [
    ...[PLAIN, AHEAD, OFF, SELLER, ...SPECIAL].map(id => entry(id)),
    entry(ActId.mealTime, { redKey: 'MealTime' }),
    entry(60, { visiable_level: 5, player_level: 9, vip_level: 3 }),
    // pays for itself: gone while payments are off
    entry(61, { id: 41 }),
  ],
  ActivitiesConfig: [
    ...[PLAIN, 60, 61, ...SPECIAL].map(id => activity(id)),
    activity(AHEAD, { pre_show: 1, group: 2 }),
    activity(OFF, { status: 0 }),
    activity(ActId.mealTime, { group: 2, redKey: '' }),
    activity(SELLER, { sub_type: 1001, pre_show: 1 }),
  ],
  DispersionConfig: [{ id: 26, value1: '300' }],
  RedDotConfig: [],
};
// Every table is looked up by name here, so a table that isn't listed above comes back as
// undefined.
vi.spyOn(ConfigManager, 'getConfig').mockImplementation(table => tables[table] as never);
vi.spyOn(uiManager, 'open').mockReturnValue();
const server = new FakeServer();

/** the server lists activities that begin and end so many seconds from now, and show until an hour later */
function list(...activities: [id: number, start: number, end: number][]) {
  // The message holds parallel arrays, so place i in each of them belongs to the same activity. An
  // end of -3600 gives an endShowTime of exactly NOW.
  const ends = activities.map(([, , end]) => NOW + end);
  server.say(ActivitiesGetActivitiesListOkPro, {
    id: activities.map(([id]) => id),
    startTime: activities.map(([, start]) => NOW + start),
    endTime: ends,
    preShowTime: activities.map(([, start]) => NOW + start),
    endShowTime: ends.map(end => end + 3600),
  });
}
/**
 * Puts the two flags into one word: 'closed' is visible but locked, 'open, unseen' is unlocked but
 * not shown. A function without an entry makes it throw.
 */
const stateOf = (id: number) => {
  const { IsShow, IsUnlock } = home().ActivityOnOff.get(functionOf(id))!;
  return IsUnlock ? (IsShow ? 'open' : 'open, unseen') : IsShow ? 'closed' : 'hidden';
};

beforeEach(() => {
  clock.set(NOW * 1000);
  Object.assign(player().playerInfo, { playerLevel: 10, playerVipLevel: 0 });
  ConfigConst.pay = true;
  ConfigVerConst.test = false;
  // The model is fetched before heard is emptied, so requests sent while it is built don't count
  // in a test. Payments are switched on again above because one test turns them off.
  home();
  server.heard = [];
});

test('activities follow the calendar', () => {
  // One second decides at each edge: PLAIN is still hidden at its very start, it stays visible up
  // to one hour after its end, and AHEAD appears just under three days before its start.
  const cases: [id: number, start: number, end: number, state: string][] = [
    [PLAIN, 0, DAY, 'hidden'],
    [PLAIN, -1, DAY, 'open'],
    [PLAIN, -DAY, 0, 'closed'],
    [PLAIN, -DAY, -3600, 'closed'],
    [PLAIN, -DAY, -3601, 'hidden'],
    [AHEAD, 3 * DAY, 4 * DAY, 'hidden'],
    [AHEAD, 3 * DAY - 1, 4 * DAY, 'closed'],
    [AHEAD, 0, DAY, 'open'],
    [OFF, -1, DAY, 'hidden'],
  ];
  for (const [id, start, end, state] of cases) {
    list([id, start, end]);
    expect([id, start, end, stateOf(id)]).toEqual([id, start, end, state]);
  }
  expect(home().ActivityOnOff.get(functionOf(PLAIN))!.actShowType).toBe(actShowType.alone);
  expect(home().ActivityOnOff.get(functionOf(AHEAD))!.actShowType).toBe(0);
  // FirstCharge is in none of these lists and still has an entry, because the evaluation walks the
  // rows of FunctionConfig, not the list.
  expect(home().ActivityOnOff.get(functionOf(ActId.FirstCharge))!.actShowType).toBe(actShowType.zoom);
});

test('a level, VIP, payments and the channel decide who sees a function', () => {
  // Changing the player alone switches nothing; the new list makes the model evaluate the
  // functions and activities again.
  const seen = (playerLevel: number, playerVipLevel = 0) => {
    Object.assign(player().playerInfo, { playerLevel, playerVipLevel });
    list([60, -1, DAY], [61, -1, DAY]);
    return stateOf(60);
  };
  // Function 60 is visible from level 5 and opens at level 9 or at VIP 3, so level 5 with VIP 3 is
  // already enough.
  expect([seen(4), seen(5), seen(5, 3), seen(9)]).toEqual(['hidden', 'closed', 'open', 'open']);
  // Read afresh at every call, since an evaluation puts a new value into the map.
  const fund = () => home().FunctionOnOff.get(41)!.IsUnlock;
  expect(fund()).toBe(true);
  ConfigConst.pay = false;
  seen(9);
  expect(fund()).toBe(false);
});

test('a page of a window calls by the red dot of the function that leads there', () => {
  list([ActId.mealTime, -1, DAY], [AHEAD, -1, DAY]);
  // Both listed activities are of group 2, yet just the meal time is expected as a page. Its id is
  // the group's number written before the activity's: group 2 and activity 7 would make 27.
  expect(activityPages(2).map(({ id, redDot }) => [id, redDot])).toEqual([
    [Number(`2${ActId.mealTime}`), redDotType.MealTime],
  ]);
});

test('features have a word in whether their activity shows', () => {
  const all = [...SPECIAL, SELLER].map((id): [number, number, number] => [id, -1, DAY]);
  list([PLAIN, -1, DAY]);
  expect([ActId.feast, ActId.timeGift].map(stateOf)).toEqual(['open', 'open, unseen']);

  list(...all);
  expect([ActId.newSeverGift, SELLER].map(stateOf)).toEqual(['open, unseen', 'open, unseen']);
  // These answers re-evaluate the activities by themselves, without a new list: an untaken gift, a
  // new pack or goods that are left make the entry visible.
  server.say(ActivitiesGetOpenRechargeInfoOkPro, { receive: false });
  server.say(ActivitiesGetTimePackListOkPro, { ids: [501], newPack: true });
  server.say(ActivityGetActivityEmployeePackOkPro, {
    activityIds: [SELLER],
    rechargeIds: [1],
    restNums: [2],
  });
  expect([ActId.newSeverGift, ActId.timeGift, SELLER].map(stateOf)).toEqual(['open', 'open', 'open']);

  server.say(ActivitiesGetOpenRechargeInfoOkPro, { receive: true });
  server.say(ActivityGetActivityEmployeePackOkPro, {
    activityIds: [SELLER],
    rechargeIds: [1],
    restNums: [0],
  });
  expect([ActId.newSeverGift, SELLER].map(stateOf)).toEqual(['open, unseen', 'hidden']);
  server.say(ActivitiesStageRewardOkPro, { receive: true });
  // The answer above re-evaluates only after a delay of half a second, so the test calls for it
  // directly. ActivityUpdate comes next to show that a running activity isn't opened again once
  // its reward is taken.
  home().JudgeFunctionIsOpen();
  home().ActivityUpdate();
  expect([ActId.StageReward, SELLER].map(stateOf)).toEqual(['hidden', 'hidden']);
});

test('the state of what runs is asked for, and the day moves on between two lists', () => {
  list([ActId.FirstCharge, -1, DAY], [ActId.StageReward, 60, DAY], [SELLER, -1, DAY], [PLAIN, -1, 300]);
  // StageReward begins in 60 seconds, so nothing is asked for it yet; PLAIN runs but has no
  // request of its own.
  expect(server.heard.map(({ ClsName }) => ClsName)).toEqual([
    'ActivityGetActivityEmployeePackPro',
    'ActivitiesGetFirstRechargeInfoPro',
  ]);
  // PLAIN ends at exactly this second. ActivityUpdate hides it at once, whereas a fresh list at
  // its end would leave it visible but closed.
  clock.set((NOW + 300) * 1000);
  home().ActivityUpdate();
  expect(stateOf(PLAIN)).toBe('hidden');
});

test('a new level is told once, an empty list changes nothing', () => {
  const told: string[] = [];
  // An event without the flag would add an empty entry, and an activity update its name, so the
  // comparison at the end also catches unwanted events.
  EventMgr.addEventListener(GameEvent.FUNCTION_SHOW_UPDATE, (_, isNew) =>
    told.push(isNew ? 'new level' : ''),
  );
  EventMgr.addEventListener(GameEvent.ACTIVITY_SHOW_UPDATE, name => told.push(name));
  player().playerInfo.playerLevel = 13;
  // The level event needs an earlier evaluation at a level above 0. The second list finds 13
  // already noted and stays silent.
  list();
  list();
  expect(told).toEqual(['new level']);
});
