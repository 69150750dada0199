/*
 * Plays the task list as a client sees it: each test asks for the list, does deeds or sets up a
 * save, then claims and looks at the states again. Deeds come through messages, or through did
 * where only the count matters. Saves of later chapters are imitated by writing chapter and
 * claimed straight into the player's tasks part.
 */
import { rowsOf } from '@content/tables';
import { taskGoals } from '@content/tasks';
import { TaskStatus, TaskType } from '@script/names/enums/tasks';
import { BuildingActiveMineBuildingPro, BuildingClickBuildingVaultPro } from '@script/proto/building';
import {
  TaskCommitTaskOkPro,
  TaskCommitTaskPro,
  TaskGetTaskListOkPro,
  TaskGetTaskListPro,
  TaskReceiveTaskScoreOkPro,
  TaskReceiveTaskScorePro,
  TaskStatusChangedPro,
} from '@script/proto/task';
import { beforeEach, expect, it } from 'vitest';
import { clock, profile } from './frame';
import { enterGame } from './testing';

const BUILD_WORKSHOP = 1101,
  TAP_TREASURY = 6006,
  LOGIN = 6001;
/**
 * A new visitor for every test, since the tests change levels, deeds and saved parts.
 */
let me: ReturnType<typeof enterGame>;
const list = () => me.ask(TaskGetTaskListPro, {}, TaskGetTaskListOkPro),
  stateOf = (id: number) => {
    // The reply holds parallel lists, so one place serves all three. A task that is not listed
    // gives three undefined values.
    const { taskId, taskStatus, nowNum, needNum } = list(),
      place = taskId.indexOf(id);
    return [taskStatus[place], nowNum[place], needNum[place]];
  },
  claim = (taskId: number) => me.ask(TaskCommitTaskPro, { taskId }, TaskCommitTaskOkPro);
beforeEach(() => {
  me = enterGame();
});

it('leads through a chapter step by step, and into the next', () => {
  expect(list().taskType.slice(0, 2)).toEqual([TaskType.Main, TaskType.Subtask]);
  expect(() => claim(BUILD_WORKSHOP)).toThrow('任务尚未完成');
  me.send(BuildingActiveMineBuildingPro, { buildingId: 102 });
  // The change has to be announced unasked, without another request for the list.
  expect(me.heard.filter(message => message instanceof TaskStatusChangedPro)).toContainEqual(
    expect.objectContaining({ taskId: BUILD_WORKSHOP, taskStatus: TaskStatus.Completed, nowNum: '1' }),
  );
  const reply = claim(BUILD_WORKSHOP);
  expect(reply.itemId).toHaveLength(2);
  // The reply already shows the line after the claim: the chapter itself counts claimed steps and
  // now stands at 1 of 8.
  expect(reply).toMatchObject({
    nowNum: expect.arrayContaining(['1']),
    needNum: expect.arrayContaining(['8']),
  });
  // A claimed step is Received, no longer Completed, so a second claim meets the same refusal as
  // an early one.
  expect(() => claim(BUILD_WORKSHOP)).toThrow('任务尚未完成');

  // the chapter's own reward waits for all of its steps
  for (const deed of ['highRecruit', 'train', 'salary'] as const) me.player.did(deed, 10);
  // These deeds may complete steps, but the chapter counts only those claimed.
  expect(() => claim(1100)).toThrow('任务尚未完成');
});

it('asks for no step that is done when a sect is founded', () => {
  const steps = rowsOf('TaskConfig').filter(({ type }) => type === TaskType.Subtask),
    isDone = (id: number) => {
      // Counted goals go by deeds, so only goals measured by a figure can be met from the start.
      const { kind, of, need, counted } = taskGoals.get(id)!;
      return !counted && me.player.figure(kind, of) >= need;
    };
  // Compared by description, so that a failure names the steps concerned.
  expect(steps.filter(({ id }) => isDone(id)).map(({ task_desc }) => task_desc)).toEqual([]);
});

it('counts the work of a day anew each midnight, and opens its boxes by score', () => {
  const openBox = (sort: number) =>
    me.ask(TaskReceiveTaskScorePro, { receiveType: TaskType.Day, sort }, TaskReceiveTaskScoreOkPro);
  for (let tap = 0; tap < 10; tap++) me.send(BuildingClickBuildingVaultPro);
  expect(stateOf(TAP_TREASURY)).toEqual([TaskStatus.Completed, '10', '10']);
  // Needs no deed in this test: entering the day counts as the login.
  claim(LOGIN);
  // The login's score alone does not reach the first box; together with the treasury it makes 20.
  expect(() => openBox(1)).toThrow('活跃度不足');
  claim(TAP_TREASURY);
  expect(openBox(1).itemId).not.toEqual([]);
  expect(() => openBox(1)).toThrow('已领取');
  expect(list()).toMatchObject({ dailyScore: 20, dailyBox: [true, false, false, false, false] });

  // A full day in seconds, which crosses one midnight whatever the hour. Claims, score and boxes
  // of the day all start again.
  clock.pass(86400);
  expect(stateOf(TAP_TREASURY)).toEqual([TaskStatus.Ongoing, '0', '10']);
  expect(list()).toMatchObject({ dailyScore: 0, dailyBox: [false, false, false, false, false] });
});

it('holds back the work of a day that the sect cannot do yet', () => {
  const CLIMB = 6009;
  me.player.did('climb', 3);
  // Unlocked is the state of a task still held back by level. The three climbs are kept all the
  // same, and count as soon as the level suffices.
  expect(stateOf(CLIMB)[0]).toBe(TaskStatus.Unlocked);
  expect(() => claim(CLIMB)).toThrow('任务尚未完成');
  profile(me.player).level = 20;
  expect(stateOf(CLIMB)[0]).toBe(TaskStatus.Completed);
});

it('takes what was done before its chapter', () => {
  const PRACTICE = 1301;
  me.player.did('practise');
  // Chapters are counted from 0, so 2 is the one whose steps begin at 1301.
  Object.assign(me.player.parts.tasks!, { chapter: 2 });
  expect(stateOf(PRACTICE)[0]).toBe(TaskStatus.Completed);
});

it('asks an older save only for what was open, and for what its chapter has got since', () => {
  const openIn = (chapter: number, claimed: number) => {
    // Chapter 9 begins at 2001, and six claimed steps are then 2001 to 2006.
    const first = 1101 + 100 * chapter;
    Object.assign(me.player.parts.tasks!, {
      chapter,
      claimed: Array.from({ length: claimed }, (_, i) => first + i),
    });
    const { taskId, taskType, taskStatus } = list();
    return taskId
      .filter((_, i) => taskType[i] === TaskType.Subtask && taskStatus[i] !== TaskStatus.Received)
      .map(id => taskGoals.get(id)!.text);
  };
  // these chapters had seven and eight steps
  expect(openIn(9, 6)).toEqual([
    '农田升至8级',
    '伐木场升至8级',
    '采石场升至8级',
    '铁矿场升至8级',
    '宗门等级达到11级',
  ]);
  expect(openIn(12, 7).at(-1)).toBe('仓库升至13级');
  // With all eight of the former steps claimed, what remains open are the four that came later.
  expect(openIn(12, 8)).toHaveLength(4);
});

it('shows as done what was claimed, also when the army has grown weaker since', () => {
  const POWER = 1708;
  Object.assign(me.player.parts.tasks!, { chapter: 6, claimed: [POWER] });
  // A received task reports its need as its progress, so the sect's present power does not show.
  expect(stateOf(POWER)).toEqual([TaskStatus.Received, '25000', '25000']);
});
