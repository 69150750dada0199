/*
 * Shows the tower's progress rewards in a window as a list whose rows and sample data both come
 * from passBeheadingProgressRewardItem. The view component is attached with quickClose on.
 */
import { comp, prefab } from '@engine';
import { ListView, Window } from '@kit';
import { passBeheadingProgressRewardView } from '@script/view/passBeheading/passBeheadingProgressRewardView';
import passBeheadingProgressRewardItem, { steps } from './passBeheadingProgressRewardItem';

export default prefab('prefab/passBeheading/passBeheadingProgressRewardView', () => (
  <Window name="passBeheadingProgressRewardView" title="进度奖励" h={1060}>
    {comp(passBeheadingProgressRewardView, { quickClose: true })}
    <ListView name="list" cell={passBeheadingProgressRewardItem} pad={6} />
  </Window>
));
export const sample = { list: steps };
