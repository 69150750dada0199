/*
 * Shows the online-time rewards in a window: a strip with the claim countdown above a list of
 * reward steps drawn by onlineRewardItem. The view component is attached with quickClose on.
 */
import { comp, prefab } from '@engine';
import { Btn, ListView, Row, Space, Text, Timer, Window } from '@kit';
import { secToHMS } from '@script/utils/durations';
import { OnlineRewardsViewUI } from '@script/view/welfare/OnlineRewardsViewUI';
import onlineRewardItem from './onlineRewardItem';

export default prefab('prefab/onlineRewards/OnlineRewardViewUI', () => (
  <Window name="OnlineRewardsViewUI" title="在线好礼" h={1120}>
    {comp(OnlineRewardsViewUI, { quickClose: true })}
    <Row frame="strip" h={68} pad={[0, 14, 0, 26]}>
      <Text name="state" kind="light" size={24} text="领取倒计时：" />
      <Timer name="time" kind="number" size={26} format={secToHMS} />
      <Space />
      <Btn name="who" text="弟子详情" look="wood" size="small" />
    </Row>
    <ListView name="rewards" cell={onlineRewardItem} />
  </Window>
));
/**
 * minutes goes into the text alone, so 6 becomes 在线6分钟.
 */
const step = (id: number, count: number, good: string, minutes: number, btn: object) => ({
  grid: { id, count },
  good,
  when: `在线${minutes}分钟`,
  btn,
});
/**
 * Both states grey the button and differ in caption and look, so open is not the claimable one.
 * The claimable step writes its own object, with a red look, a dot and no gray.
 */
const done = { text: '已领取', look: 'wood', gray: true },
  open = { text: '领取', look: 'jade', gray: true };
/**
 * time is in seconds, so 143 is 2 minutes 23 seconds.
 */
export const sample = {
  time: 143,
  rewards: [
    step(70001, 3, '招贤令', 1, done),
    step(10002, 50, '仙玉', 3, { text: '领取', look: 'red', dot: true }),
    step(70031, 2, '采办令', 6, open),
    step(20201, 1, '柳含烟', 12, open),
    step(70006, 2, '银征收令', 20, open),
    step(70002, 3, '求仙令', 35, open),
    step(10002, 200, '仙玉', 60, open),
  ],
};
