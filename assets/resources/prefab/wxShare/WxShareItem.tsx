/*
 * Makes one sharing goal by handing WxShareItem to the common GoalLine, which brings the whole
 * layout.
 */
import { prefab } from '@engine';
import { GoalLine } from '@script/view/task/GoalRow';
import { WxShareItem } from '@script/view/wxShare/WxShareItem';

export default prefab('prefab/wxShare/WxShareItem', () => (
  <GoalLine of={WxShareItem} icon="crest:聊天:jade" />
));
/**
 * Progress is a pair, first what is done and then the goal: 1 of 3.
 */
export const sample = {
  task_name: '每日累计分享3次',
  lively: false,
  task_desc: false,
  progr: [1, 3],
  rewards: [{ id: 10002, count: 60 }],
  btn: { text: '前往', look: 'jade' },
};
