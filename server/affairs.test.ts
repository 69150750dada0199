import { rowsOf } from '@content/tables';
import {
  TaskCommitAffairTaskOkPro,
  TaskCommitAffairTaskPro,
  TaskGetAffairTaskInfoOkPro,
  TaskGetAffairTaskInfoPro,
} from '@script/proto/task';
import { expect, it } from 'vitest';
import { clock, now, profile } from './frame';
import { enterGame } from './testing';

it('brings affairs to a sect that is known, and settles each once', () => {
  clock.set('2024-05-01T12:00+08:00');
  const me = enterGame(),
    list = () => me.ask(TaskGetAffairTaskInfoPro, {}, TaskGetAffairTaskInfoOkPro),
    settle = (affairId: number) =>
      me.ask(TaskCommitAffairTaskPro, { affairId, affairValue: '1' }, TaskCommitAffairTaskOkPro);
  expect(list().affairIds).toEqual([]);
  profile(me.player).level = 3;
  me.player.grant(10002, 1000);
  expect(list().affairIds).toHaveLength(2);
  clock.pass(5 * 86400);
  // nobody lives at a fief that is not the player's
  const { affairIds, outAffairIds, nextTimes } = list();
  expect([affairIds.length, outAffairIds, nextTimes]).toEqual([4, [], [now() + 7200]]);
  for (const id of affairIds) {
    expect(rowsOf('AffairsConfig').find(row => row.id === id)!.type).not.toBe(3);
    expect(settle(id).itemId.length).toBeGreaterThan(0);
  }
  expect(() => settle(affairIds[0]!)).toThrow('此事已经过去');
});
