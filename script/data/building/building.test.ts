/*
 * Checks the rules of the city from outside: a fake server says messages, and the tests read what
 * the models answer afterwards. The helpers tell and tellMines write those messages as parallel
 * lists, while own fills the stock of goods directly. The models are shared by the tests, so
 * beforeEach clears the buildings and sets back the player, the income and four materials. Open
 * levels and worker limits come from the config tables, so a change there can move the expected
 * numbers.
 */
import { clock, Scene } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import '../../../tools/tables';
import { FakeServer } from '../../network/FakeServer';
import {
  BuildingActiveMineBuildingOkPro,
  BuildingGetBuildingInfoOkPro,
  BuildingGetMineInfoOkPro,
  BuildingGetMineAdditionInfoOkPro,
} from '../../proto/building';
import { TipsMgr } from '../../screens/TipsMgr';
import { ccy } from '../bag/CCYModel';
import { player } from '../player/PlayerInfoModel';
import { basilika } from './BasilikaModel';
import { buildings } from './BuildingModel';
import { conditionOf } from './conditions';
import { startOf, tiersOf } from './manor';
import { costOf, workforceOf } from './workforce';

/**
 * GRAIN is the id of a good, the others are ids of buildings.
 */
const HALL = 101,
  WORKSHOP = 102,
  FARM = 106,
  HOUSES = 114,
  TREASURY = 124,
  GRAIN = 10020;
const toast = vi.spyOn(TipsMgr, 'showTips').mockReturnValue();
let server: FakeServer;

interface Facts {
  level?: number;
  seats?: string;
  /**
   * For HOUSES it is the number of people, for TREASURY two numbers joined by "|".
   */
  extra?: string;
}
/** what the server tells of buildings; one without a level is not built */
function tell(city: Record<number, Facts>) {
  // Keys that are whole numbers come in ascending order from both calls, however the caller wrote
  // them, so ids and facts stay paired by place.
  const ids = Object.keys(city).map(Number),
    facts = Object.values(city);
  server.say(BuildingGetBuildingInfoOkPro, {
    buildingId: ids,
    buildingLevel: facts.map(({ level = 0 }) => level),
    status: facts.map(({ level }) => Number(!!level)),
    employeeIds: facts.map(({ seats = '' }) => seats),
    extraValues: facts.map(({ extra = '' }) => extra),
    employeeAdditions: facts.map(() => ''),
  });
}
/**
 * Only the number of workers differs between the mines; the rest is filler of the right length.
 */
const tellMines = (workers: Record<number, number>) =>
    server.say(BuildingGetMineInfoOkPro, {
      buildingId: Object.keys(workers).map(Number),
      income: Object.keys(workers).map(() => '2.5'),
      workerNum: Object.values(workers),
      employeeSkill: Object.keys(workers).map(() => 0),
      employeeIncome: Object.keys(workers).map(() => ''),
      receiveNow: Object.keys(workers).map(() => '30'),
      receiveTime: Object.keys(workers).map(() => 0),
      incomeAll: '12',
    }),
  own = (goods: Record<number, number>) =>
    ccy().initCCY(Object.keys(goods).map(Number), Object.values(goods));

// A new server has heard nothing yet, so a test can count requests from zero.
beforeEach(() => {
  server = new FakeServer();
  buildings()._buildings.clear();
  Object.assign(player().playerInfo, { playerId: 7, playerLevel: 1, pointId: 0 });
  player().mineIncome = 0;
  own({ 10017: 0, 10018: 0, 10019: 0, [GRAIN]: 0 });
});

test('coins grow by the second, and the mines are looked at every 50 seconds', () => {
  const scene = new Scene(),
    pass = (seconds: number) => {
      // The clock moves on with the ticks: the sum for 10:20 below takes off the 13 seconds ticked
      // before.
      for (let second = 0; second < seconds; second++) scene.tick(1);
    };
  clock.set('2030-04-24T10:00+08:00');
  own({ 10001: 1000 });
  pass(3);
  expect(ccy().getCCY(10001)).toBe(1000);
  player().mineIncome = 25;
  pass(10);
  expect(ccy().getCCY(10001)).toBe(1250);
  // no frames come while the player looks at another page
  clock.set('2030-04-24T10:20+08:00');
  // With an empty purse the next amount is just what was gained.
  own({ 10001: 0 });
  pass(1);
  // The last tick was at 10:00:13, so 1187 seconds were missed and one more is ticked: 25 * 1188 =
  // 29700. Income follows the clock, not the number of frames.
  expect(ccy().getCCY(10001)).toBe(25 * (20 * 60 - 13 + 1));
  clock.set('2030-04-24T09:00+08:00');
  own({ 10001: 0 });
  pass(3);
  // Three ticks after the clock went back pay for two seconds; the hour that was lost takes
  // nothing away.
  expect(ccy().getCCY(10001)).toBe(50);
  pass(50);
  // The array must match in length too, so 67 ticks bring exactly one request.
  expect(server.heard).toMatchObject([{ ClsName: 'BuildingGetMineInfoPro', buildId: [] }]);
  player().playerInfo.playerId = 0;
  pass(50);
  // Without a player id the next fifty seconds ask for nothing.
  expect(server.heard).toHaveLength(1);
});

test('what is told of a building is kept apart from all others, and the first of two entries holds', () => {
  // News of a mine may come before news of its building; the record is then made with status 0, as
  // not built.
  tellMines({ 10: 3 });
  expect(buildings().getBuildingVo(10)!.DasicsData).toMatchObject({ buildingId: 10, status: 0 });
  tell({ [TREASURY]: { level: 1, extra: '300|28' }, [FARM]: { level: 2 } });
  // Written by hand, since the object that tell takes can't hold the same id twice.
  server.say(BuildingGetBuildingInfoOkPro, {
    buildingId: [FARM, FARM],
    buildingLevel: [5, 4],
    status: [1, 1],
    employeeIds: ['', ''],
    extraValues: ['', ''],
    employeeAdditions: ['', ''],
  });
  expect(buildings().levelOf(FARM)).toBe(5);
  expect([buildings().guoKugoldNum, buildings().guoKuClickNum]).toEqual([300, 28]);
  tell({ 10: { level: 9 }, [HALL]: { level: 1 } });
  expect(buildings().getBuildingVo(10)!.DasicsData.levelConfig).not.toBe(
    buildings().getBuildingVo(HALL)!.DasicsData.levelConfig,
  );
});

test('a new building is asked for, once', () => {
  buildings().onActiveMineBuilding(FARM);
  server.say(BuildingActiveMineBuildingOkPro);
  expect(toast).toHaveBeenCalledWith('建造成功!');
  // With no id remembered, a second reply must not ask for a building again.
  buildings()._curBuildId = 0;
  server.say(BuildingActiveMineBuildingOkPro);
  // The first message heard is left out, and exactly one may follow it.
  expect(server.heard.slice(1)).toMatchObject([
    { ClsName: 'BuildingGetBuildingInfoPro', buildingId: [FARM] },
  ]);
});

// Each row gives the city, the campaign point and the answer. Building 103 opens between levels 2
// and 3 of the hall, and an empty entry means that it is known but not built.
test.each([
  ['nothing is known of the King hall', {}, 0, false],
  ['the King hall is too low', { [HALL]: { level: 2 }, 103: {} }, 0, false],
  ['the King hall is high enough', { [HALL]: { level: 3 }, 103: {} }, 0, true],
  ['it is built', { [HALL]: { level: 3 }, 103: { level: 1 } }, 0, false],
])('a mint can be built or not: %s', (_, city, pointId, expected) => {
  player().playerInfo.pointId = pointId;
  tell(city);
  expect(buildings().isBuild(103)).toBe(expected);
});
test('a fief opens with a point of the campaign, and the King hall is never built', () => {
  tell({ [HALL]: { level: 60 }, 1: {} });
  // Level 60 of the hall doesn't help a fief. With pointId 0 the progress names the first point of
  // the table.
  expect([buildings().isBuild(1), conditionOf(1015).progress]).toEqual([false, '1-1']);
  player().playerInfo.pointId = 1015;
  expect([buildings().isBuild(1), conditionOf(1015)]).toEqual([
    true,
    { text: '完成主线任务第3-5章后解锁!', progress: '', isMet: true },
  ]);
  // 61 is read as a level of the hall, where 1015 was read as a point, so progress shows both
  // levels.
  expect(conditionOf(61)).toEqual({ text: '君王殿升级到61级解锁!', progress: '60/61', isMet: false });
  tell({ [HALL]: {} });
  expect(buildings().isBuild(HALL)).toBe(false);
});

test('a step needs its materials, and the level of the King hall, or for that one of the sect', () => {
  tell({ [HALL]: { level: 1 }, [WORKSHOP]: { level: 2 } });
  own({ 10017: 200, 10018: 200, 10019: 200, [GRAIN]: 200 });
  expect([buildings().isUpLevel(WORKSHOP), buildings().isUpLevel(HALL)]).toEqual([false, true]);
  // The stock is the same as before, so the workshop's new answer comes from the hall alone.
  tell({ [HALL]: { level: 2 } });
  expect([buildings().isUpLevel(WORKSHOP), buildings().isUpLevel(HALL)]).toEqual([true, false]);
  // 200 of this material was enough for the same step, 119 is not.
  own({ 10018: 119 });
  expect(buildings().isUpLevel(WORKSHOP)).toBe(false);
  own({ 10017: 1e9, 10018: 1e9, 10019: 1e9 });
  tell({ [HALL]: { level: 60 }, [WORKSHOP]: { level: 60 } });
  expect(buildings().isUpLevel(WORKSHOP)).toBe(false);
});

test('workers are as many as there are places, people and grain', () => {
  // Each further worker costs 50 more than the last: the fourth and fifth ask for 200 + 250 = 450.
  expect([costOf(3, 2), costOf(0, 1)]).toEqual([450, 50]);
  expect(workforceOf(FARM)).toEqual({ workers: 0, limit: 12, idle: 0, most: 0 });
  // Workers are counted only in buildings that are built, so the workshop has to be told here for
  // its ten to lower the idle to 90.
  tell({ [HOUSES]: { level: 1, extra: '100' }, [FARM]: { level: 1 }, [WORKSHOP]: { level: 1 } });
  tellMines({ [FARM]: 0, [WORKSHOP]: 10 });
  own({ [GRAIN]: 1000 });
  // Five workers cost 750 grain and six would cost 1050, so 1000 pays for five.
  expect(workforceOf(FARM)).toEqual({ workers: 0, limit: 12, idle: 90, most: 5 });
  own({ [GRAIN]: 1e6 });
  // Grain is plentiful now, and the limit of 12 leaves two places beside the ten workers.
  expect(workforceOf(WORKSHOP).most).toBe(2);
  tell({ [HOUSES]: { level: 1, extra: '11' } });
  // Of 11 people ten have work, so the one idle person decides, not the two places.
  expect(workforceOf(WORKSHOP).most).toBe(1);
});

test('the tree has a tier for each level that opens buildings, and a column for each kind', () => {
  const fields = [106, 107, 108, 109, 110, 111, 112, 113];
  // Columns keep the order stone, wood, grain, iron, whatever the order of the ids.
  expect(tiersOf(fields)).toEqual([
    { openLevel: 1, columns: [110, 108, 106, 112] },
    { openLevel: 7, columns: [111, 109, 107, 113] },
  ]);
  tell({ [HALL]: { level: 1 }, 102: {}, 106: {} });
  // No field is within reach, as hall level 1 isn't above 1 or 7 and pointId is 0, so 106 comes
  // from the fallbacks of startOf.
  expect([startOf(fields), startOf([102, 103])]).toEqual([106, 102]);
});

test('output is told in parts; what is missing counts as nothing', () => {
  basilika().ontGetMineAdditionInfo();
  // There are five ids but four additions, so 104 has none and adds 0 to the industry.
  server.say(BuildingGetMineAdditionInfoOkPro, {
    buildIds: [WORKSHOP, 3, 3, FARM, 104],
    additions: ['10|5|0|2.9|x', '1|1', '4', '50'],
  });
  // 10 + 5 + 0 + 2 + 0 = 17: a fraction is cut off, and what is no number counts as 0.
  expect(basilika().getBuildMineAddition(WORKSHOP)).toMatchObject({
    additions: ['10', '5', '0', '2.9', 'x'],
    countOutput: 17,
  });
  // Of two entries for one id the later is found here, unlike with buildings, where the first
  // holds.
  expect(basilika().getBuildMineAddition(3)!.countOutput).toBe(4);
  // The 6 is 1 + 1 + 4, from both entries of building 3; the farm's 50 is in neither sum.
  expect([basilika().industryOutput, basilika().manorOutput]).toEqual([17, 6]);
});
