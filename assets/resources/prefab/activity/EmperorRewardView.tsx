/*
 * Lists the ranking prizes in a window, with a countdown above and a tab for each of the three
 * sales. Rows reuse rewardItem from the service competition, and their sample data too.
 */
import { comp, prefab } from '@engine';
import { ListView, Row, Tabs, Timer, Window } from '@kit';
import { secToLeftFormat1 } from '@script/utils/durations';
import { EmperorRewardView } from '@script/view/competition/EmperorRewardView';
import rewardItem, { sample as prize } from '../openServiceCompetition/rewardItem';

export default prefab('prefab/activity/EmperorRewardView', () => (
  <Window name="EmperorRewardView" title="奖励预览" h={1060}>
    {comp(EmperorRewardView, { quickClose: true })}
    <Row frame="strip" h={48} spread="center">
      <Timer name="left" kind="light" size={22} before="活动剩余时间：" format={secToLeftFormat1} />
    </Row>
    <Tabs name="tabs" items={['红颜钜惠', '帝将钜惠', '神骑钜惠']} />
    <ListView name="list" cell={rewardItem} />
  </Window>
));
/**
 * 400,000 seconds is 4 days, 15 hours, 6 minutes and 40 seconds. Each row copies the same prize
 * and replaces `places`, so '4~10' becomes ·第4~10名.
 */
export const sample = {
  left: 400_000,
  list: ['1', '2', '3', '4~10', '11~20'].map(places => ({ ...prize, places: `·第${places}名` })),
};
