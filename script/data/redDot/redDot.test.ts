/*
 * Checks three kinds of red dots: those linked by rows of a mocked table, points registered by
 * name with a callback, and a tree that goes by the digits of the ids. In each of them a lit dot
 * lights what stands above it, which goes out once nothing below is lit. Table dots are built anew
 * for each test; the named points keep their state from step to step, so the order of those calls
 * matters.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ConfigManager } from '../../config/ConfigManager';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { RedControl } from '../../given/RedControl';
import { RedPointMgr } from '../../given/RedPointMgr';
import { redDotType } from '../../names/enums';
import { RedDotControl } from './RedDotControl';

const row = (id: number, red_tier: number, red_dot_boss_id = 0) => ({
  id,
  red_tier,
  red_dot_boss_id,
  control_open: 1,
});
const [CITY, HALL, MAIL, GIFTS, ASTRAY, RING, OF_DOTS] = [2, 20, 201, 202, 9, 30, 31] as const;
/** a mailbox and gifts in a hall of the city; one dot below nothing, and two below each other */
const rows = [
  row(CITY, 1),
  row(HALL, 2, CITY),
  row(MAIL, 3, HALL),
  row(GIFTS, 3, HALL),
  row(ASTRAY, 2, 99),
  row(RING, 2, OF_DOTS),
  row(OF_DOTS, 2, RING),
];

vi.spyOn(ConfigManager, 'getConfig').mockReturnValue(rows);
const updated = vi.fn();
EventMgr.addEventListener(GameEvent.Red_Dot_Message_Update, updated);
let dots: RedDotControl;
beforeEach(() => {
  dots = new RedDotControl();
});
/**
 * `getRedMessage` answers false for an id without a dot, and `|| undefined` turns that into
 * something `?.` accepts.
 */
const lit = () => rows.map(({ id }) => id).filter(id => (dots.getRedMessage(id) || undefined)?.vary);

test('a dot is lit while one below it is', () => {
  dots.redVary([MAIL, 12345, GIFTS]);
  expect(lit()).toEqual([CITY, HALL, MAIL, GIFTS]);
  expect(updated).toHaveBeenCalledTimes(2);
  dots.redClose(MAIL);
  expect(lit()).toEqual([CITY, HALL, GIFTS]);
  dots.redClose(GIFTS);
  expect(lit()).toEqual([]);
});

test('a dot that was lit itself follows those below it with their next change', () => {
  dots.redOpew(HALL);
  expect(lit()).toEqual([CITY, HALL]);
  // MAIL was not lit, yet closing it makes HALL look below itself again: nothing is lit there, so
  // HALL and CITY both go out.
  dots.redClose(MAIL);
  expect(lit()).toEqual([]);
});

test('screens look again also when activities open or close', () => {
  EventMgr.raiseEvent(GameEvent.ACTIVITY_SHOW_UPDATE);
  expect(updated).toHaveBeenCalled();
});

test('a dot that leads to no root is reported', () => {
  const report = vi.spyOn(console, 'error').mockReturnValue();
  // ASTRAY names 99 above it, which has no row. RING and OF_DOTS name each other, so the climb
  // must end by itself instead of going round.
  for (const id of [ASTRAY, RING]) dots.redOpew(id);
  expect(report.mock.calls).toEqual([['红点Id ==9'], ['红点Id ==30']]);
  expect(updated).not.toHaveBeenCalled();
  expect(dots.getRedMessage(12345)).toBe(false);
});

test('named points tell of each change, the highest first', () => {
  const heard: string[] = [],
    add = (name: string, parent?: string) => RedPointMgr.addRedPoint(name, parent, () => heard.push(name)),
    chests = () => RedPointMgr.getRedPointFlagByName('chests');
  add('chests');
  RedPointMgr.setRedPointFlagByName('chests', true);
  add('first', 'chests');
  // With a child below it, chests takes its flag from there, and the true set by hand is gone.
  expect(chests()).toBe(false);
  add('second', 'chests');
  expect([add('first'), add('third', 'nowhere')]).toEqual([undefined, undefined]);

  heard.length = 0;
  const set = (name: string, flag: boolean) => {
    RedPointMgr.setRedPointFlagByName(name, flag);
    return [heard.splice(0).join(' '), chests()];
  };
  expect(set('first', true)).toEqual(['chests first', true]);
  expect(set('first', true)).toEqual(['', true]);
  // chests is already true through first, so its callback stays silent; it speaks again when the
  // last child goes out.
  expect(set('second', true)).toEqual(['second', true]);
  expect(set('first', false)).toEqual(['first', true]);
  expect(set('second', false)).toEqual(['chests second', false]);
  expect(set('nowhere', true)).toEqual(['', false]);
});

test('dots without a table hang together by their digits', () => {
  const log = vi.spyOn(console, 'log').mockReturnValue(),
    tree = new RedControl(),
    lit = () => [10000, 11000, 11100, 11200, 5].filter(id => tree.getRedMessage(id));
  tree.redVary([redDotType.PassTheTestReward, 5, 999]);
  // 11200 lights 11000 and 10000 above it but not its neighbour 11100, and 5 stands alone.
  expect(lit()).toEqual([10000, 11000, 11200, 5]);
  tree.redClose(redDotType.PassTheTestReward);
  expect(lit()).toEqual([5]);
  expect(log.mock.calls).toEqual([['红点数据异常']]);
});
