/*
 * Tests the city through the client's requests: building, upgrading, harvests and workers. Each
 * test starts with a new sect in `me`, and `build`, `upgrade` and `collect` send one request and
 * return its reply, or throw the words of a refusal. Expected yields and stores come from the same
 * `output` and `store` as the game's economy, so new numbers there carry over, while the clock is
 * moved by hand to let time pass.
 */
import { output, store } from '@content/economy';
import {
  BuildingActiveMineBuildingOkPro,
  BuildingActiveMineBuildingPro,
  BuildingGetBuildingInfoOkPro,
  BuildingGetMineInfoOkPro,
  BuildingGetMineInfoPro,
  BuildingReceiveMineIncomeOkPro,
  BuildingReceiveMineIncomePro,
  BuildingRecruitWorkerOkPro,
  BuildingRecruitWorkerPro,
  BuildingUpgradeBuildingOkPro,
  BuildingUpgradeBuildingPro,
} from '@script/proto/building';
import { PlayerUpdatePlayerInfoPro } from '@script/proto/player';
import { beforeEach, expect, it } from 'vitest';
import { COINS, clock } from './frame';
import { enterGame } from './testing';

const HALL = 101,
  WORKSHOP = 102,
  MINT = 103,
  FARM = 106,
  GRAIN = 10020;
let me: ReturnType<typeof enterGame>;
const build = (buildingId: number) =>
    me.ask(BuildingActiveMineBuildingPro, { buildingId }, BuildingActiveMineBuildingOkPro),
  upgrade = (buildingId: number) =>
    me.ask(BuildingUpgradeBuildingPro, { buildingId }, BuildingUpgradeBuildingOkPro),
  collect = (...buildIds: number[]) =>
    me.ask(BuildingReceiveMineIncomePro, { buildIds }, BuildingReceiveMineIncomeOkPro);
beforeEach(() => {
  me = enterGame();
});

it('shows the whole city to who enters, and then what is built', () => {
  const whole = me.last(BuildingGetBuildingInfoOkPro)!;
  expect(whole.buildingId).toHaveLength(28);
  expect(whole.status[whole.buildingId.indexOf(HALL)]).toBe(1);
  expect(whole.status[whole.buildingId.indexOf(WORKSHOP)]).toBe(0);
  build(WORKSHOP);
  // After the full list at the entry, a change sends just the building concerned.
  expect(me.last(BuildingGetBuildingInfoOkPro)).toMatchObject({
    buildingId: [WORKSHOP],
    status: [1],
    employeeIds: ['0'],
  });
  expect(() => build(WORKSHOP)).toThrow('已经建成');
});

it('grows no building beyond the King hall, nor that beyond the sect', () => {
  build(WORKSHOP);
  expect(() => build(MINT)).toThrow('尚未满足建造条件');
  // The hall starts at level 1, which lets the workshop reach 2; only when the hall is at 2 may it
  // reach 3.
  expect(upgrade(WORKSHOP).buildingLevel).toBe(2);
  expect(() => upgrade(WORKSHOP)).toThrow('君王殿等级不足');
  expect(upgrade(HALL).buildingLevel).toBe(2);
  expect(() => upgrade(HALL)).toThrow('宗门等级不足');
  expect(upgrade(WORKSHOP).buildingLevel).toBe(3);
});

it('earns coins by the second, and says so when the pace changes', () => {
  const before = me.player.owns(COINS);
  build(WORKSHOP);
  // Rounded down to whole coins a second before it is multiplied by time, so 100 seconds bring
  // exactly 100 times this.
  const income = Math.floor(output(WORKSHOP, 1) * 1.01);
  expect(me.last(PlayerUpdatePlayerInfoPro)).toMatchObject({ mineIncome: income, moneyGold: `${before}` });
  clock.pass(100);
  expect(me.player.owns(COINS)).toBe(before + 100 * income);
});

it('gathers a harvest up to what the warehouse holds, and leaves the rest in the field', () => {
  build(FARM);
  // A week is far more than the 15000 seconds that the field keeps, so the harvest is sure to be
  // at its limit.
  clock.pass(7 * 86400);
  const { receiveNow } = me.ask(BuildingGetMineInfoPro, { buildId: [FARM] }, BuildingGetMineInfoOkPro),
    ripe = Number(receiveNow[0]),
    room = store(1) - me.player.owns(GRAIN);
  // no more than the hours for which a new sect's fields keep it
  expect(ripe).toBe(Math.floor(output(FARM, 1) * 1.01 * 15000));
  expect(collect(FARM)).toMatchObject({ itemId: [GRAIN], itemNum: [`${room}`], buildIds: [] });
  expect(() => collect(FARM)).toThrow('仓库已满');
  // Emptying the warehouse makes room again. No time has passed, so what can be gathered is the
  // rest, `ripe - room`, or a full store if that is less.
  me.player.pay(GRAIN, store(1));
  expect(collect(FARM).itemNum).toEqual([`${Math.min(store(1), ripe - room)}`]);
});

it('hires workers for grain, as many as live in the city and the sect can lead', () => {
  build(WORKSHOP);
  const hire = (inviteNum: number) =>
      me.ask(BuildingRecruitWorkerPro, { buildingId: WORKSHOP, inviteNum }, BuildingRecruitWorkerOkPro),
    before = me.player.owns(GRAIN);
  hire(2);
  hire(1);
  // The price rises with each worker: the first two cost 50 + 100 and the third 150, together 300,
  // so a later request goes on from those already hired.
  expect(before - me.player.owns(GRAIN)).toBe(50 * (1 + 2 + 3));
  expect(me.last(BuildingGetMineInfoOkPro)).toMatchObject({ buildingId: [WORKSHOP], workerNum: [3] });
  for (const count of [0, -1, 1_000_000]) expect(() => hire(count)).toThrow();
});
