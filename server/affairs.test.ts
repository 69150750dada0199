/*
 * Plays small affairs through the messages that a client sends, from their arrival to their
 * reward. The clock is moved by hand, and level, goods and fiefs are set directly on the player,
 * because they decide what may come. Where chance would pick the visitor, the tests overwrite the
 * list of waiting affairs instead. Settling takes an affair off that list, so the tests that
 * settle one kind repeatedly put it back before each try.
 */
import { rowsOf } from '@content/tables';
import {
  TaskCommitAffairTaskOkPro,
  TaskCommitAffairTaskPro,
  TaskGetAffairTaskInfoOkPro,
  TaskGetAffairTaskInfoPro,
} from '@script/proto/task';
import { expect, it } from 'vitest';
import { affairs } from './affairs';
import { city } from './building';
import { clock, now, profile } from './frame';
import { enterGame, type Visitor } from './testing';

const NIGHT_WATCH = 1007,
  ERRANDS = [NIGHT_WATCH, 1008],
  GAMES = [601, 602];
/**
 * Without a value of its own, an errand goes out with an empty team, a game ends with the best
 * grade, 0, and the rest get '1', which is the first answer of a choice.
 */
const settle = (
  me: Visitor,
  affairId: number,
  affairValue = ERRANDS.includes(affairId) ? '0|0|0|0|0' : GAMES.includes(affairId) ? '6|0' : '1',
) => me.ask(TaskCommitAffairTaskPro, { affairId, affairValue }, TaskCommitAffairTaskOkPro);

it('brings affairs to a sect that is known, and settles each once', () => {
  const me = enterGame(),
    list = () => me.ask(TaskGetAffairTaskInfoPro, {}, TaskGetAffairTaskInfoOkPro);
  // the sect is still below the level at which affairs open
  expect(list().affairIds).toEqual([]);
  profile(me.player).level = 3;
  me.player.grant(10002, 1000);
  // the first look starts one pause in the past, so one affair comes for then and one for now
  expect(list().affairIds).toHaveLength(2);
  clock.pass(5 * 86400);
  // nobody lives at a fief that is not the player's
  const { affairIds, outAffairIds, nextTimes } = list();
  // Five days hold 60 pauses, but the city takes no more than four. Once nobody can come, the next
  // visit is counted from now, hence 7200 seconds on.
  expect([affairIds.length, outAffairIds, nextTimes]).toEqual([4, [], [now() + 7200]]);
  for (const id of affairIds) expect(settle(me, id).itemId.length > 0).toBe(!ERRANDS.includes(id));
  // the next arrival is two hours away, so the settled affair cannot have come back by chance
  expect(() => settle(me, affairIds[0]!)).toThrow('此事已经过去');
});

it('goes on bringing affairs to the city while nobody looks after those at the fiefs', () => {
  const me = enterGame(),
    fiefs = [1, 2, 3, 4, 5];
  profile(me.player).level = 3;
  me.player.grant(10002, 10_000);
  for (const fief of fiefs) city(me.player)[fief]!.level = 1;
  // 60 rounds of four hours, with two pauses in each; what comes to the city is settled, what
  // comes to the fiefs is left
  for (let hours = 0; hours < 240; hours += 4) {
    for (const id of me.ask(TaskGetAffairTaskInfoPro, {}, TaskGetAffairTaskInfoOkPro).affairIds)
      settle(me, id);
    clock.pass(4 * 3600);
  }
  const { affairIds, outAffairIds } = me.ask(TaskGetAffairTaskInfoPro, {}, TaskGetAffairTaskInfoOkPro);
  // the fiefs are full at four, and both newcomers of the last four hours still find room in the
  // city
  expect([affairIds.length, outAffairIds.length]).toEqual([2, 4]);
});

it('rewards an errand when somebody in the team is who it asks for', () => {
  const me = enterGame(),
    send = (...team: number[]) => {
      // puts the errand there without chance; nothing else can add it again while it waits
      affairs(me.player).waiting = [{ id: NIGHT_WATCH, ends: 0 }];
      return settle(me, NIGHT_WATCH, [...team, 0, 0].join('|'));
    };
  profile(me.player).level = 3;
  const people = rowsOf('EmployeeConfig'),
    shield = people.find(({ arms }) => arms === 2)!,
    archer = people.find(({ arms }) => arms === 3)!;
  me.player.grant([shield.id, archer.id], [1, 1]);
  expect(send(archer.id)).toMatchObject({ affairResult: false, itemId: [] });
  // one suitable member is enough, and the archer beside him does no harm
  expect(send(archer.id, shield.id).affairResult).toBe(true);
  // a stranger in the team is refused outright and does not count as a failed errand
  expect(() => send(29999)).toThrow('尚未结识这名弟子');
});

it('rewards a game by its grade', () => {
  const me = enterGame(),
    play = (grade: number) => {
      affairs(me.player).waiting = [{ id: 602, ends: 0 }];
      return settle(me, 602, `6|${grade}`);
    };
  profile(me.player).level = 3;
  // the second of the goods comes as 3 less the grade: 3, 2 and 1
  expect([0, 1, 2].map(grade => play(grade).itemNum[1])).toEqual(['3', '2', '1']);
  expect(play(3)).toMatchObject({ affairResult: false, itemId: [] });
  // below the range, above it, and between two grades
  for (const grade of [-1, 4, 0.5]) expect(() => play(grade)).toThrow('胜负未分');
});
