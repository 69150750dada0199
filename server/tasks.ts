// Tasks: the chapters of the main line, the work of each day and achievements.
import { functionOf } from '@content/functions';
import { rowsById } from '@content/tables';
import { taskGoals } from '@content/tasks';
import type { TaskConfig } from '@script/config/rows';
import { TaskStatus, TaskType } from '@script/names/enums/tasks';
import {
  TaskCommitTaskOkPro,
  TaskCommitTaskPro,
  TaskGetTaskListOkPro,
  TaskGetTaskListPro,
  TaskStatusChangedPro,
} from '@script/proto/task';
import { onBox, openAll, scoreBoxes } from './boxes';
import { type Player, deeds, deedsToday, mirror, on, onDay, part, refuse, reply } from './frame';
import { atRoundEnd, week } from './rounds';

const TASKS = rowsById('TaskConfig'),
  typeOf = (id: number) => TASKS.get(id)!.type,
  idsOf = (type: TaskType) => [...TASKS.keys()].filter(id => typeOf(id) === type);
/** a chapter's number is followed by those of its steps */
const CHAPTERS = idsOf(TaskType.Main).map((id, place, all) => ({
    id,
    steps: idsOf(TaskType.Subtask).filter(step => step > id && step < (all[place + 1] ?? Infinity)),
  })),
  DAILY = idsOf(TaskType.Day),
  /** achievements of one kind follow each other, the next when the last one is claimed */
  achievements = idsOf(TaskType.Achievement),
  familyOf = (id: number) => TASKS.get(id)!.name.split('·')[0],
  FAMILIES = [...new Set(achievements.map(familyOf))].map(name =>
    achievements.filter(id => familyOf(id) === name),
  );
const progress = part('tasks', () => ({
    chapter: 0,
    /** claimed steps of the chapter, and achievements */
    claimed: [] as number[],
    historyScore: 0,
    historyBox: 0,
  })),
  daily = part('dailyTasks', () => ({ claimed: [] as number[], score: 0, boxes: [] as number[] }), 'daily'),
  weekly = part('weeklyTasks', () => ({ score: 0, boxes: [] as number[] }), 'weekly');

interface Task {
  taskId: number;
  taskStatus: TaskStatus;
  now: number;
  need: number;
}
const isClaimed = (player: Player, id: number) =>
  (typeOf(id) === TaskType.Day ? daily(player) : progress(player)).claimed.includes(id);

function doneFor(player: Player, id: number) {
  const { kind, of, counted } = taskGoals.get(id)!;
  if (typeOf(id) === TaskType.Day) return deedsToday(player)[kind] ?? 0;
  // also what was done before its chapter: the next chance may be hours away, or cost what he hasn't got
  return counted ? (deeds(player)[kind] ?? 0) : player.figure(kind, of);
}
/** the work of a day is known before all of it can be done */
const isLocked = (player: Player, { type, goto_window }: TaskConfig) =>
  type === TaskType.Day && functionOf(+goto_window).player_level > player.level;
function statusOf(player: Player, id: number, isDone: boolean) {
  if (isClaimed(player, id)) return TaskStatus.Received;
  if (isLocked(player, TASKS.get(id)!)) return TaskStatus.Unlocked;
  return isDone ? TaskStatus.Completed : TaskStatus.Ongoing;
}
function taskOf(player: Player, id: number, now = doneFor(player, id), need = taskGoals.get(id)!.need): Task {
  const taskStatus = statusOf(player, id, now >= need),
    // what has been claimed stays done, although the army may be weaker by now
    isOver = taskStatus === TaskStatus.Received;
  return { taskId: id, taskStatus, now: isOver ? need : Math.min(now, need), need };
}

/** The chapter stands first, then its steps, those that are still to do ahead of the others. */
function mainLine(player: Player): Task[] {
  const chapter = CHAPTERS[progress(player).chapter];
  if (!chapter) return [];
  const steps = chapter.steps.map(id => taskOf(player, id)),
    isDone = ({ taskStatus }: Task) => taskStatus === TaskStatus.Received,
    claimed = steps.filter(isDone);
  return [
    taskOf(player, chapter.id, claimed.length, steps.length),
    ...steps.filter(task => !isDone(task)),
    ...claimed,
  ];
}
function tasksOf(player: Player): Task[] {
  const achievements = FAMILIES.map(family => family.find(id => !isClaimed(player, id)) ?? family.at(-1)!);
  return [...mainLine(player), ...[...DAILY, ...achievements].map(id => taskOf(player, id))];
}

/** the step that the home screen shows: one that can be claimed, or else the first; none when the main line is over */
export function mainTask(player: Player) {
  const steps = mainLine(player).slice(1),
    shown = steps.find(({ taskStatus }) => taskStatus === TaskStatus.Completed) ?? steps[0];
  return {
    taskId: shown?.taskId ?? 0,
    taskStatus: shown?.taskStatus ?? TaskStatus.Received,
    nowNum: `${shown?.now ?? 0}`,
    needNum: `${shown?.need ?? 0}`,
  };
}
const lists = (tasks: Task[]) => ({
  taskId: tasks.map(({ taskId }) => taskId),
  taskStatus: tasks.map(({ taskStatus }) => taskStatus),
  nowNum: tasks.map(({ now }) => `${now}`),
  needNum: tasks.map(({ need }) => `${need}`),
});

const [dayBoxes, weekBoxes] = [[TaskType.Day, daily] as const, [TaskType.Week, weekly] as const].map(
  ([type, stateOf]) =>
    scoreBoxes(type, {
      taken: player => stateOf(player).boxes,
      score: player => stateOf(player).score,
      cause: '活跃度不足',
    }),
);

atRoundEnd({ name: '本周宝箱', days: week, take: player => openAll(player, TaskType.Week) });

onDay(player => player.did('login'));

on(TaskGetTaskListPro, player => {
  const tasks = tasksOf(player),
    { historyBox, historyScore } = progress(player);
  return reply(TaskGetTaskListOkPro, {
    ...lists(tasks),
    taskType: tasks.map(({ taskId }) => typeOf(taskId)),
    dailyBox: dayBoxes!.flags(player),
    dailyScore: daily(player).score,
    weeklyBox: weekBoxes!.flags(player),
    weeklyScore: weekly(player).score,
    historyBox,
    historyScore,
  });
});

on(TaskCommitTaskPro, (player, { taskId }) => {
  const task = tasksOf(player).find(task => task.taskId === taskId),
    state = progress(player);
  if (task?.taskStatus !== TaskStatus.Completed) refuse('任务尚未完成');
  const { type, lively, item_ids, item_nums } = TASKS.get(taskId)!;
  if (type === TaskType.Day) {
    daily(player).claimed.push(taskId);
    daily(player).score += lively;
    weekly(player).score += lively;
  } else if (type === TaskType.Main) {
    state.chapter++;
    state.claimed = state.claimed.filter(id => typeOf(id) === TaskType.Achievement);
  } else {
    state.claimed.push(taskId);
    state.historyScore += lively;
  }
  const line = mainLine(player);
  return reply(TaskCommitTaskOkPro, {
    ...player.grant(item_ids, item_nums),
    ...lists(line),
    taskTypes: line.map(task => typeOf(task.taskId)),
  });
});

mirror(
  player => Object.fromEntries(tasksOf(player).map(task => [task.taskId, task])),
  (player, changed, isEntering) =>
    isEntering
      ? []
      : tasksOf(player)
          .filter(({ taskId }) => changed.includes(taskId))
          .map(({ taskId, taskStatus, now, need }) =>
            reply(TaskStatusChangedPro, { taskId, taskStatus, nowNum: `${now}`, needNum: `${need}` }),
          ),
);

onBox(TaskType.Achievement, (player, { sort, score }) => {
  const state = progress(player);
  if (sort !== state.historyBox + 1) refuse('请按顺序领取');
  if (state.historyScore < score) refuse('成就点不足');
  state.historyBox++;
});
