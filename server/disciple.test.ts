/*
 * Follows disciples from the founding of a sect through joining, rising in level and taking the
 * field. Every test enters the game anew, sends requests through the helpers and reads the last
 * message about disciples. That message may name only those who changed, so the expected lists are
 * short and their order counts. Prices and limits are reached exactly, from just below to just
 * above.
 */
import { cultivation } from '@content/disciple-growth';
import { rowsOf } from '@content/tables';
import {
  EmployeeAddEmployeeOkPro,
  EmployeeAddEmployeePro,
  EmployeeDefendEmployeeOkPro,
  EmployeeDefendEmployeePro,
  EmployeeGetEmployeeInfoOkPro,
  EmployeeUpEmployeeLevelOkPro,
  EmployeeUpEmployeeLevelPro,
} from '@script/proto/employee';
import { beforeEach, expect, it } from 'vitest';
import { CULTIVATION, discipleOf } from './disciple';
import { profile } from './frame';
import { enterGame } from './testing';

/** the founders, one who shares a fetter with the last of them, and one more */
const [DU, ZHU, WANG] = [20209, 20211, 20113],
  DENG = 20112,
  YE = 20102,
  piecesOf = (id: number) => rowsOf('EmployeeConfig').find(row => row.id === id)!.piece_item;
let me: ReturnType<typeof enterGame>;
const told = () => me.last(EmployeeGetEmployeeInfoOkPro)!,
  rise = (level: number) =>
    me.ask(EmployeeUpEmployeeLevelPro, { employeeId: DU, level }, EmployeeUpEmployeeLevelOkPro).level,
  field = (employeeId: number, defend: number) =>
    me.ask(EmployeeDefendEmployeePro, { employeeId, defend }, EmployeeDefendEmployeeOkPro).relations;
beforeEach(() => {
  me = enterGame();
});

it('founds a sect with three disciples, two of them in the line-up, and tells of them at the login', () => {
  expect(told()).toMatchObject({ employeeId: [WANG, DU, ZHU], defend: [0, 1, 1], level: [1, 1, 1] });
  // The first of the three stays out of the line-up, so his combat is dropped before adding up the
  // power.
  const [, ...fielded] = told().combat.map(Number);
  expect(me.player.figure('power')).toBe(fielded.reduce((sum, combat) => sum + combat));
});

it('takes in new disciples, and those who are here already as pieces', () => {
  me.given(YE, 1);
  expect(told().employeeId).toEqual([YE]);
  me.given(YE, 2);
  // The first one joined as a person; the two after him became 80 pieces each.
  expect(me.player.owns(piecesOf(YE))).toBe(160);
});

it('calls a disciple for his pieces, once', () => {
  const call = () => me.ask(EmployeeAddEmployeePro, { employeeId: DENG }, EmployeeAddEmployeeOkPro);
  // One piece short of the price of 20. With 21 more he has 40, and 20 are left after the call.
  me.given(piecesOf(DENG), 19);
  expect(call).toThrow('不足');
  me.given(piecesOf(DENG), 21);
  call();
  expect(told()).toMatchObject({ employeeId: [DENG], defend: [0] });
  expect(me.player.owns(piecesOf(DENG))).toBe(20);
  expect(call).toThrow('已经结识');
});

it('raises a disciple as far as the cultivation lasts and the sect allows', () => {
  const start = me.player.owns(CULTIVATION),
    cost = (from: number, to: number) => {
      let sum = 0;
      // The level reached is not paid for: from 1 to 4 the steps 1, 2 and 3 count.
      for (let level = from; level < to; level++) sum += cultivation(3, level);
      return sum;
    };
  // Brings his cultivation to exactly the cost of reaching level 4, whatever a new sect begins
  // with.
  if (start < cost(1, 4)) me.given(CULTIVATION, cost(1, 4) - start);
  else me.player.pay(CULTIVATION, start - cost(1, 4));
  expect(rise(1)).toBe(2);
  // Ten levels are asked for, but he rises as far as he can pay. A refusal comes only when not
  // even one level is possible.
  expect(rise(10)).toBe(4);
  expect(told()).toMatchObject({ employeeId: [DU], level: [4] });
  expect(() => rise(1)).toThrow('修为不足');
  me.given(CULTIVATION, 100_000);
  // Now the limit of the sect stops him and not the cultivation, though far more levels were asked
  // for.
  expect(rise(500)).toBe(18);
  expect(() => rise(1)).toThrow('等级上限');
  expect(() => rise(-3)).toThrow();
});

it('fields as many as the sect may lead, and names the fetters that this sets off', () => {
  me.given([DENG, YE], [1, 1]);
  // He joins the two founders in the field, which fills the three places of a new sect.
  field(WANG, 1);
  expect(() => field(DENG, 1)).toThrow('已达上限');
  expect(field(DU, 0)).toEqual([]);
  // Takes the place that was just freed. The fetter needs the other member in the field too, which
  // is why he was sent there first.
  const [relation] = field(DENG, 1);
  expect(rowsOf('EmployeeRelationConfig').find(({ id }) => id === relation)?.name).toBe('樵夫与耕牛');
  // all who share it grow stronger
  expect(told()).toMatchObject({ employeeId: [DENG, WANG], defend: [1, 1] });
  // A higher level of the sect opens a fourth place.
  profile(me.player).level = 12;
  field(YE, 1);
  expect(discipleOf(me.player, YE).defend).toBe(1);
});
