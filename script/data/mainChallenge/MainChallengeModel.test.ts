/*
 * Drives the one campaign model through a fake server: `say` delivers an answer to the handlers
 * the model registered, and `heard` holds the requests it sent. The march functions read that same
 * model and the player's record, so values set here reach them directly. Model state carries over
 * from test to test.
 */
import { beforeEach, expect, test } from 'vitest';
import '../../../tools/tables';
import { FakeServer } from '../../network/FakeServer';
import { PointsGetChapterListOkPro, PointsSetAutoChallengeOkPro } from '../../proto/points';
import { player } from '../player/PlayerInfoModel';
import { campaign } from './MainChallengeModel';
import { costRate, progressOf, shareOf, stepCost } from './march';

let server: FakeServer;
const model = campaign(),
  list = (fields: Partial<PointsGetChapterListOkPro>) => server.say(PointsGetChapterListOkPro, fields);
// A new server starts with nothing heard, which the exact request list further down relies on.
beforeEach(() => {
  server = new FakeServer();
});

test('chapters that were told of stay, and a screen that holds one sees what changes', () => {
  list({ chapterIds: [1, 2], awards: ['1|2|0|0|0', '0|0|0|0|0'], percents: [40, 0], luckDateNum: 250 });
  const first = model.chapterMap.get(1)!;
  expect([first.percent, model.luckDateNum]).toEqual([40, 0.25]);
  // Chapter 2 is left out here yet must survive, and record 1 must be updated in place, since
  // `first` still points at it.
  list({ chapterIds: [1, 3], awards: ['2|2|1|0|0', '0|0|0|0|0'], percents: [60, 0] });
  expect(first).toMatchObject({ percent: 60, boxInfo: ['2', '2', '1', '0', '0'] });
  expect(model.arrChapter.map(({ chapterId }) => chapterId)).toEqual([1, 2, 3]);
});

test('a step says again what was chosen last', () => {
  model.beginChallenge(false, false, 8, 4, 0, [5, 4, 3, 2, 1]);
  // Type 3 replaces only the choice; the team sent with type 4 is taken over from the previous
  // message.
  model.beginChallenge(false, false, 3, 3, 1);
  model.beginChallenge(true, true);
  expect(server.heard.at(-1)).toMatchObject({
    autoChallenge: true,
    moveSign: true,
    challengeId: 0,
    challengeType: 0,
    chooseIndex: 1,
    employeeIds: [5, 4, 3, 2, 1],
  });
});

test('whoever switches the automatic march hears anew how things stand', () => {
  server.say(PointsSetAutoChallengeOkPro, { autoChallengeMark: true });
  expect([model.isAuto, server.heard.map(({ ClsName }) => ClsName)]).toEqual([
    true,
    ['PointsGetChapterListPro'],
  ]);
});

test('a step costs more before a stronger enemy, within limits', () => {
  const challenge = { ...model.getPointById(1001)[0]!, cost: 100 };
  // The divisor is 999 + 1, so an enemy of 500 gives 50 percent, while 0 and 9000 hit the limits
  // 30 and 200.
  player().playerInfo.combat = '999';
  const rates = [0, 500, 1000, 1500, 9000].map(combat => costRate({ ...challenge, combat }));
  expect(rates).toEqual([30, 50, 100, 150, 200]);
  // The rate is rounded, not the cost: 50.5 becomes 51 percent of 100.
  expect(stepCost({ ...challenge, combat: 505 })).toBe(51);
});

test('the bar goes on with each step, and is at the end of a part when the column arrives', () => {
  // the fight of 1-1, after two steps
  const fight = model.getPointById(1001)[1]!,
    at = (moveNum: number) => {
      model.moveNum = moveNum;
      return progressOf(fight);
    };
  // Second of two challenges, three parts each: (2 - 2/3) / 2 = 0.67 before the first step.
  expect([at(0), at(1), at(2)]).toEqual([0.67, 0.83, 1]);
  // one step to the chest, two to the gate, and both of them
  expect(shareOf(fight, 5)).toBe(1);
});
