/*
 * Sends disciples to the drill ground and checks what they learn, what the talismans come to and
 * who may take part. Requests go in as a client's would, while levels are read straight from the
 * sect's state. Training is settled only when something asks for it or the player enters, so the
 * tests move the clock first and then make a request or come back.
 */
import { cultivation } from '@content/disciple-growth';
import {
  BuildingBeginBuildingTrainOkPro,
  BuildingBeginBuildingTrainPro,
  BuildingGetBuildingInfoOkPro,
  BuildingGetBuildingTrainInfoOkPro,
  BuildingGetBuildingTrainInfoPro,
  BuildingUpdateBuildingEmployeeOkPro,
  BuildingUpdateBuildingEmployeePro,
} from '@script/proto/building';
import { EmployeeGetEmployeeInfoOkPro } from '@script/proto/employee';
import {
  TradeBuyCountOkPro,
  TradeBuyCountPro,
  TradeGetCountInfoOkPro,
  TradeGetCountInfoPro,
} from '@script/proto/trade';
import { beforeEach, expect, it } from 'vitest';
import { city } from './building';
import { disciples } from './disciple';
import { COINS, clock } from './frame';
import { enterGame } from './testing';

const GROUND = 117,
  TALISMANS = 11,
  HOUR = 3600,
  /** 杜青峰, who knows how to drill, 竹小满 and 王二牛 */
  [DU, ZHU, WANG] = [20209, 20211, 20113] as const;
/**
 * Not a constant, because a test may leave and enter again with the same account.
 */
let me: ReturnType<typeof enterGame>;
const state = () => me.ask(BuildingGetBuildingTrainInfoPro, {}, BuildingGetBuildingTrainInfoOkPro),
  train = (trainNum: number, ...employeeIds: number[]) =>
    me.ask(BuildingBeginBuildingTrainPro, { trainNum, employeeIds }, BuildingBeginBuildingTrainOkPro);
/** cultivation that has gone into a disciple's levels */
const learnedBy = (id: number) => {
  const { level, quality } = disciples(me.player)[id]!;
  let sum = 0;
  // The step from level n to n + 1 costs cultivation(quality, n), so level 4 adds up steps 1 to 3
  // and level 1 gives 0. What is learned towards the next level is not in it.
  for (let step = 1; step < level; step++) sum += cultivation(quality, step);
  return sum;
};
beforeEach(() => {
  me = enterGame();
  // Training is refused while the ground has level 0, and starting it costs coins.
  city(me.player)[GROUND]!.level = 10;
  me.given(COINS, 1e6);
});

it('teaches disciples while their master is away, each as much as he was told', () => {
  // What one period teaches all trainees together. Two periods shared by two disciples give each
  // of them 2 × 1/2 of it, just this amount, which is why it serves as the measure below.
  const { trainExp } = state();
  train(2, ZHU, WANG);
  // Of 6 talismans 2 are spent. The first of two periods is running, with a whole hour to go.
  expect(state()).toMatchObject({ trainNum: [4, 6], nowNum: [1, 2, HOUR], employeeIds: [ZHU, WANG] });
  expect(me.last(BuildingGetBuildingInfoOkPro)).toMatchObject({ buildingId: [GROUND], extraValues: ['2'] });
  expect(() => train(1, DU)).toThrow('弟子正在练兵');
  const { account } = me;
  me.leave();
  clock.pass(2 * HOUR);
  // Entering settles the two hours that passed meanwhile, and the client must be told of the new
  // levels.
  me = enterGame(account);
  const told = me.last(EmployeeGetEmployeeInfoOkPro)!;
  for (const id of [ZHU, WANG]) {
    const { level } = disciples(me.player)[id]!;
    expect(told.level[told.employeeId.indexOf(id)]).toBe(level);
    expect(learnedBy(id)).toBeLessThanOrEqual(trainExp);
    // what is left is not enough for another level
    expect(learnedBy(id) + cultivation(disciples(me.player)[id]!.quality, level)).toBeGreaterThan(trainExp);
  }
  expect(state()).toMatchObject({ nowNum: [0, 0, -1], employeeIds: [] });
});

it('takes the report of a client whose clock runs ahead for the end, and any other for giving up', () => {
  train(1, WANG);
  // Two seconds short of the hour. Stopping allows five seconds of haste, and 3598 + 5 reaches
  // 3600, so the period counts.
  clock.pass(HOUR - 2);
  train(-1);
  expect(disciples(me.player)[WANG]!.level).toBeGreaterThan(1);
  train(3, ZHU);
  // 1800 + 5 seconds complete no period. The one under way is lost and the other two return: 6 - 1
  // - 3 + 2 leaves 4.
  clock.pass(HOUR / 2);
  train(-1);
  expect(disciples(me.player)[ZHU]!.level).toBe(1);
  // the talismans of two hours that had not begun come back
  expect(state().trainNum).toEqual([4, 6]);
});

it('teaches more under a trainer, who cannot be among the trainees', () => {
  const { trainExp } = state();
  // He must sit on the ground before the lesson is asked for again, as his seat is what raises it
  // and what bars him from training.
  me.ask(
    BuildingUpdateBuildingEmployeePro,
    { buildingId: GROUND, employeeId: DU, index: 0 },
    BuildingUpdateBuildingEmployeeOkPro,
  );
  expect(state().trainExp).toBeGreaterThan(trainExp);
  expect(() => train(1, DU)).toThrow('练兵使');
});

it('sells talismans for coins, some a day, and keeps them over night', () => {
  const ask = () => me.ask(TradeGetCountInfoPro, { countId: TALISMANS }, TradeGetCountInfoOkPro),
    buy = () => me.ask(TradeBuyCountPro, { countId: TALISMANS, counts: 1 }, TradeBuyCountOkPro);
  const { itemId, itemNum, maxCount } = ask(),
    before = me.player.owns(itemId);
  // Only this first purchase is compared with the quoted price, since the price rises with each
  // one bought that day.
  buy();
  expect(me.player.owns(itemId)).toBe(before - itemNum);
  for (let count = 1; count < maxCount; count++) buy();
  expect(buy).toThrow('今日购买次数已用完');
  train(3, WANG);
  // The day's own talismans go first: 3 of 6 are left and the bought ones are untouched. Overnight
  // the 6 are renewed, while the bought ones stay.
  expect(state().trainNum).toEqual([6 - 3 + maxCount, 6]);
  clock.pass(24 * HOUR);
  expect(state().trainNum).toEqual([6 + maxCount, 6]);
  expect(ask().nowCount).toBe(0);
});
