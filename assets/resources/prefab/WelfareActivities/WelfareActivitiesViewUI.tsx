/*
 * Sets up the shared ActivityPage for the sign-in activities, with activityItem as the tab and
 * WelfareActivities attached to the page.
 */
import { comp, prefab } from '@engine';
import { ActivityPage } from '@script/view/activity/ActivityPage';
import { WelfareActivities } from '@script/view/welfare/WelfareActivities';
import activityItem from '../activity/activityItem';

export default prefab('prefab/WelfareActivities/WelfareActivitiesViewUI', () => (
  <ActivityPage name="WelfareActivities" title="签到有礼" tab={activityItem}>
    {comp(WelfareActivities)}
  </ActivityPage>
));
/**
 * The first tab leaves `chosen` out, while the other two set it to false, so just one tab stands
 * out.
 */
export const sample = {
  strip: [
    { icon: 'crest:签到:jade', title: '每日签到' },
    { icon: 'crest:签到:red', title: '七日登录', chosen: false },
    { icon: 'crest:元宝:gold', title: '吞金神兽', chosen: false },
  ],
};
