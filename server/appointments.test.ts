/*
 * Tests offices and income against a running game. The first test is one long story: a disciple
 * takes office, learns, moves to another house, and his old seat is filled by the next best, so
 * its steps depend on their order. Houses are opened by setting their level directly, and results
 * are read from the replies, from messages pushed along with them, and from the stored seats. The
 * second test compares the income shown in parts with the figure that the game reckons for the
 * whole city.
 */
import {
  BuildingActiveMineBuildingPro,
  BuildingAutoUpdateBuildingEmployeeOkPro,
  BuildingAutoUpdateBuildingEmployeePro,
  BuildingGetBuildingEmployeeAdditionOkPro,
  BuildingGetBuildingEmployeeAdditionPro,
  BuildingGetBuildingInfoOkPro,
  BuildingGetBuildingKingInfoOkPro,
  BuildingGetBuildingKingInfoPro,
  BuildingGetMineAdditionInfoOkPro,
  BuildingGetMineAdditionInfoPro,
  BuildingGetMineInfoOkPro,
  BuildingUpdateBuildingEmployeeOkPro,
  BuildingUpdateBuildingEmployeePro,
} from '@script/proto/building';
import { EmployeeGetEmployeeInfoOkPro } from '@script/proto/employee';
import { expect, it } from 'vitest';
import { city } from './building';
import { disciples } from './disciple';
import { sum } from './frame';
import { enterGame } from './testing';
import { foundUnion } from './unions';

const FIEF = 1,
  WORKSHOP = 102,
  MINT = 103;

it('puts disciples into office, where they raise the output', () => {
  const me = enterGame(),
    appoint = (buildingId: number, employeeId: number, index = 0) =>
      me.ask(
        BuildingUpdateBuildingEmployeePro,
        { buildingId, employeeId, index },
        BuildingUpdateBuildingEmployeeOkPro,
      );
  me.send(BuildingActiveMineBuildingPro, { buildingId: WORKSHOP });
  const suggested = (buildId: number) =>
      me.ask(BuildingGetBuildingEmployeeAdditionPro, { buildId }, BuildingGetBuildingEmployeeAdditionOkPro),
    { employeeIds, additions } = suggested(WORKSHOP),
    [best, second] = employeeIds as [number, number],
    made = () => {
      // ids and incomes are parallel lists, and incomes may come as text
      const { buildingId, income } = me.last(BuildingGetMineInfoOkPro)!;
      return Number(income[buildingId.indexOf(WORKSHOP)]);
    },
    before = made();
  expect(additions).toEqual([...additions].sort((one, other) => other - one));
  expect(appoint(WORKSHOP, best).employeeIds).toEqual([`${best}`]);
  expect(me.last(BuildingGetBuildingInfoOkPro)).toMatchObject({
    buildingId: [WORKSHOP],
    employeeAdditions: [`${additions[0]}`],
  });
  // An addition counts in thousandths of an output of 5: with 200 the house would make 5 * 200 /
  // 1000 = 1 more.
  expect(made()).toBeCloseTo(before + (5 * additions[0]!) / 1000);
  expect(me.last(EmployeeGetEmployeeInfoOkPro)).toMatchObject({ employeeId: [best], buildingId: [WORKSHOP] });
  // the house has a single seat so far, so place 1 does not exist
  expect(() => appoint(WORKSHOP, second, 1)).toThrow('此职尚未开放');
  expect(() => appoint(WORKSHOP, 29999)).toThrow('尚未结识这名弟子');

  // what he learns of his craft serves the house
  const skills = disciples(me.player)[best]!.skills;
  // the craft is read from the first skill level alone; raising them all is sure to include it
  for (const craft in skills) skills[craft]!++;
  expect(suggested(WORKSHOP).additions[0]).toBeGreaterThan(additions[0]!);

  // nobody holds two offices, and who has one is not the first choice for another
  city(me.player)[MINT]!.level = 1;
  // the mint has a free seat, so the holder of another office falls to the end, however good he is
  expect(suggested(MINT).employeeIds.at(-1)).toBe(best);
  // the workshop has no free seat, so merit alone decides and its own holder leads
  expect(suggested(WORKSHOP).employeeIds[0]).toBe(best);
  appoint(MINT, best);
  // the seat he left stays in the list as 0
  expect([city(me.player)[WORKSHOP]!.seats, city(me.player)[MINT]!.seats]).toEqual([[0], [best]]);
  const callEverybody = () =>
    me.ask(
      BuildingAutoUpdateBuildingEmployeePro,
      { auto: 1, buildId: WORKSHOP },
      BuildingAutoUpdateBuildingEmployeeOkPro,
    );
  callEverybody();
  // the free seat goes to the second best, as the best keeps his office at the mint
  expect([city(me.player)[WORKSHOP]!.seats, city(me.player)[MINT]!.seats]).toEqual([[second], [best]]);
  // nobody could be seated this time, and that is refused instead of answered with success
  expect(callEverybody).toThrow('暂无空缺的官职');
});

it('accounts for industry and fiefs in five parts, which are together what the city earns', () => {
  const me = enterGame(),
    union = foundUnion({ name: '晨钟会', sign: '钟', icon: 1 }, me.player.id);
  // raises the union's arts, so that the sums below are reckoned with a union that has some
  for (const art in union.arts) union.arts[art] = 5;
  for (const id of [WORKSHOP, MINT, FIEF]) city(me.player)[id]!.level = 7;
  const { buildIds, additions } = me.ask(
      BuildingGetMineAdditionInfoPro,
      { buildIds: [] },
      BuildingGetMineAdditionInfoOkPro,
    ),
    parts = additions.map(texts => texts.split('|').map(Number));
  expect(buildIds.sort((one, other) => one - other)).toEqual([
    1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 102, 103, 104, 105,
  ]);
  // five parts that make 137 + 0 + 0 + 1 + 14 = 152 together
  expect(parts[buildIds.indexOf(WORKSHOP)]).toEqual([137, 0, 0, 1, 14]);
  // The inner sum adds the five parts of a house, the outer one the houses. The match is exact, so
  // the parts may not be rounded in a way that the total is not.
  expect(sum(parts, sum)).toBe(me.player.figure('cityIncome'));
  // whoever founds the union holds position 1 in it
  expect(me.ask(BuildingGetBuildingKingInfoPro, {}, BuildingGetBuildingKingInfoOkPro)).toMatchObject({
    consortiaName: '晨钟会',
    consortiaPosition: 1,
    mineNum: 1,
  });
});
