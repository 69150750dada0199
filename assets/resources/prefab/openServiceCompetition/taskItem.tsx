/*
 * Reuses GoalLine for competition tasks by passing taskItem as its of prop.
 */
import { prefab } from '@engine';
import { taskItem } from '@script/view/competition/taskItem';
import { GoalLine } from '@script/view/task/GoalRow';

export default prefab('prefab/openServiceCompetition/taskItem', () => <GoalLine of={taskItem} />);
/**
 * progr holds the current and target values, 9 of 12, matching the level 12 in task_name.
 */
export const sample = {
  icon: 'crest:官帽:red',
  task_name: '宗门等级达到12级',
  lively: false,
  task_desc: false,
  progr: [9, 12],
  rewards: [
    { id: 10003, count: 200 },
    { id: 10002, count: 100 },
  ],
  btn: { text: '前往', look: 'jade' },
};
