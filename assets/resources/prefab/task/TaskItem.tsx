/*
 * Makes the task row by handing TaskRow to GoalLine; the daily, achievement and main-line lists
 * use it as their cell and build their samples from the two below.
 */
import { prefab } from '@engine';
import { GoalLine } from '@script/view/task/GoalRow';
import { TaskRow } from '@script/view/task/TaskRow';

export default prefab('prefab/task/TaskItem', () => <GoalLine of={TaskRow} />);
const reward = (id: number, count: number) => ({ id, count });
/**
 * progr is a pair, reached then needed: 0 of 1 goes with 前往 here, while 10 of 10 in named goes
 * with 领奖.
 */
export const sample = {
  icon: 'crest:招募:gold',
  task_name: '招募弟子1次',
  task_desc: false,
  lively: '活跃值+10',
  progr: [0, 1],
  rewards: [reward(10002, 10)],
  btn: { text: '前往', look: 'jade' },
};
/** an achievement */
export const named = {
  icon: 'crest:弟子:jade',
  task_name: '平步青云·二',
  task_desc: '宗门等级达到10级',
  lively: '成就值+20',
  progr: [10, 10],
  rewards: [reward(10002, 100), reward(70002, 2)],
  btn: { text: '领奖', look: 'red', dot: true },
};
