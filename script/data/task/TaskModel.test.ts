/*
 * Plays server messages to the one task model that all tests here share, and checks which step of
 * the main line it shows, which events it raises and when it announces a finished task. The
 * handlers are registered once, then each test starts from the same list. That list resets the
 * entries and the shown step, but not the model's memory of tasks already announced, so an id
 * announced in one test would stay silent in later ones.
 */
import { Scene } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { ConfigManager } from '../../config/ConfigManager';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { redDotType, TaskStatus, TaskType } from '../../names/enums';
import { FakeServer } from '../../network/FakeServer';
import { TaskCommitTaskOkPro, TaskGetTaskListOkPro, TaskStatusChangedPro } from '../../proto/task';
import { TipsMgr } from '../../screens/TipsMgr';
import { RedDotControl } from '../redDot/RedDotControl';
import { tasks } from './TaskModel';

const { Ongoing, Completed, Received, Unlocked } = TaskStatus,
  CHAPTER = 1100,
  DAILY = 3001;
const rows = [
  { id: CHAPTER, type: TaskType.Main, task_desc: '第一章' },
  ...[1101, 1102, 1103, 1104].map(id => ({ id, type: TaskType.Subtask, task_desc: `第${id}步` })),
  { id: DAILY, type: TaskType.Day, task_desc: '每日' },
];
vi.spyOn(ConfigManager, 'getConfig').mockImplementation(
  table => (table === 'TaskConfig' ? rows : []) as never,
);
const scene = new Scene(),
  banner = vi.spyOn(TipsMgr, 'showTaskTips').mockResolvedValue(),
  server = new FakeServer(),
  told: string[] = [];
for (const event of [GameEvent.TASK_UP, GameEvent.HIDE_HAND])
  EventMgr.addEventListener(event, name => told.push(name));
tasks().addEvent();

const lists = (...entries: [id: number, status: TaskStatus][]) => ({
  taskId: entries.map(([id]) => id),
  taskStatus: entries.map(([, status]) => status),
  nowNum: entries.map(() => '1'),
  needNum: entries.map(() => '2'),
});
/**
 * Types come from the table; an id without a row, such as 9999, gets 0 and is dropped by the
 * model. The step shown afterwards is returned.
 */
function list(...entries: [id: number, status: TaskStatus][]) {
  const taskType = entries.map(([id]) => rows.find(row => row.id === id)?.type ?? 0);
  server.say(TaskGetTaskListOkPro, { ...lists(...entries), taskType });
  return tasks().mianTask.taskId;
}
beforeEach(() => {
  list([CHAPTER, Ongoing], [1103, Ongoing], [1104, Ongoing]);
  // The list just sent has raised TASK_UP itself, so the log is emptied after it.
  told.length = 0;
});

test('the strip shows the first open step, or a finished one further on', () => {
  const chapter: [number, TaskStatus] = [CHAPTER, Ongoing];
  expect(list(chapter, [1101, Received], [1102, Ongoing], [1103, Ongoing])).toBe(1102);
  // Open steps are 1102, 1103 and 1104. A finished one after the first wins, and the earliest of
  // those is 1103; the finished daily task is no step.
  expect(list(chapter, [1102, Ongoing], [DAILY, Completed], [1103, Completed], [1104, Completed])).toBe(1103);
  expect(list(chapter, [9999, Ongoing], [1104, Ongoing])).toBe(1104);
  expect(tasks().isChapterDone).toBe(false);
  // nothing is open any more: the last one stays, and the chapter waits
  expect(list(chapter, [1101, Received], [DAILY, Ongoing])).toBe(1104);
  expect(tasks().isChapterDone).toBe(true);
  // One event for each list, even for the fourth, which left the step as it was.
  expect(told).toEqual(Array(4).fill('TASK_UP'));
  // after the last chapter
  expect(list([DAILY, Ongoing])).toBe(-1);
  expect(tasks().mianTask.needNum).toBe('0');
});

test('a claimed task leads on to the next', () => {
  server.say(TaskCommitTaskOkPro, lists([CHAPTER, Ongoing], [1103, Ongoing], [1104, Ongoing]));
  expect(tasks().mianTask.taskId).toBe(1103);
  // Only the chapter is left, and it is no step, so the hand is hidden and the shown step is not
  // replaced.
  server.say(TaskCommitTaskOkPro, lists([CHAPTER, Completed]));
  expect(told).toEqual(['TASK_UP', 'HIDE_HAND']);
  expect(server.heard[0]!.ClsName).toBe('TaskGetTaskListPro');
});

test('the end of a task is announced once, that of a chapter never', () => {
  const push = (taskId: number, nowNum: string, taskStatus = Completed) =>
    server.say(TaskStatusChangedPro, { taskId, taskStatus, nowNum, needNum: '3' });
  // Completed by status, but 2 of 3 is short of the count, so the strip changes and nothing is
  // announced.
  push(1103, '2');
  expect(tasks().mianTask).toMatchObject({ taskId: 1103, nowNum: '2', needNum: '3', isReached: false });
  // done in an earlier visit, and claimed now
  push(1102, '3', Received);
  // counted already, but not to be claimed at his level
  push(DAILY, '3', Unlocked);
  scene.tick(1);
  expect(banner).not.toHaveBeenCalled();
  const light = vi.spyOn(RedDotControl.interest, 'redOpew');
  // The Unlocked push above was not remembered, so DAILY still gets its banner here. Its second
  // push lights the dot again without a banner; CHAPTER gets neither.
  for (const id of [DAILY, DAILY, CHAPTER]) push(id, '3');
  // today and tomorrow
  expect(light.mock.calls).toEqual([[redDotType.Task], [redDotType.Task]]);
  scene.tick(1);
  expect(banner.mock.calls).toEqual([['<color=#B49234>每日</c><color=#00ff00>(3/3)</color>', TaskType.Day]]);
  expect(tasks().mianTask.nowNum).toBe('2');
});
