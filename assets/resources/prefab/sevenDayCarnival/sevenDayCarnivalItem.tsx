/*
 * Draws one task of the seven-day carnival through the shared GoalLine row, handing it the script
 * to use.
 */
import { prefab } from '@engine';
import { sevenDayCarnivalItem } from '@script/view/sevenDayCarnival/sevenDayCarnivalItem';
import { GoalLine } from '@script/view/task/GoalRow';

/**
 * The script is passed as a value in of, not mounted as a child.
 */
export default prefab('prefab/sevenDayCarnival/sevenDayCarnivalItem', () => (
  <GoalLine of={sevenDayCarnivalItem} />
));
/**
 * The 10 in progr repeats the target in task_name.
 */
export const sample = {
  icon: 'crest:招募:gold',
  task_name: '招募弟子10次',
  lively: false,
  task_desc: false,
  progr: [4, 10],
  rewards: [
    { id: 70001, count: 2 },
    { id: 10004, count: 10000 },
  ],
  btn: { text: '前往', look: 'jade' },
};
