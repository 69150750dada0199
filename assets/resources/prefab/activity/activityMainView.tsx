/*
 * Assembles the activity hub by giving ActivityPage the activityItem prefab as its tab. The
 * sample's strip holds one entry per tab, with keys matching the named nodes of activityItem; just
 * the fourth is chosen.
 */
import { comp, prefab } from '@engine';
import { activityMainView } from '@script/view/activity/activityMainView';
import { ActivityPage } from '@script/view/activity/ActivityPage';
import activityItem from './activityItem';

export default prefab('prefab/activity/activityMainView', () => (
  <ActivityPage name="activityMainView" title="活动" tab={activityItem}>
    {comp(activityMainView)}
  </ActivityPage>
));
const tab = (icon: string, title: string, chosen = false) => ({ icon: `crest:${icon}`, title, chosen });
export const sample = {
  strip: [
    tab('元宝:gold', '成长基金'),
    tab('签到:jade', '每日签到'),
    tab('签到:red', '七日登录'),
    tab('饭:wood', '三餐有时', true),
    tab('灯:red', '周末登录'),
  ],
};
