/*
 * Lists the rewards for sharing, one WxShareItem per goal, under a note that only the first five
 * shares of a day count.
 */
import { comp, prefab } from '@engine';
import { CloseHint, ListView, Rich, Window } from '@kit';
import { WxShare } from '@script/view/wxShare/WxShare';
import WxShareItem, { sample as row } from './WxShareItem';

export default prefab('prefab/wxShare/WxShare', () => (
  <Window name="WxShare" title="分享有礼" h={700}>
    {comp(WxShare, { quickClose: true })}
    <Rich size={22} text="每日<color=#2f6f3a>前5次</c>分享才计算累积分享奖励" self="center" />
    <ListView name="mylist" cell={WxShareItem} />
    <CloseHint kind="small" self="center" />
  </Window>
));
/**
 * One share against goals of 1, 3 and 5 gives progress of 1/1, 1/3 and 1/5, so the first goal is
 * reached.
 */
export const sample = {
  mylist: [1, 3, 5].map(times => ({ ...row, task_name: `每日累计分享${times}次`, progr: [1, times] })),
};
