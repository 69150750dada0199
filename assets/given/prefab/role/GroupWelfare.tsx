/*
 * Builds the welfare window of the sect, from the current rank down through its effects, the daily
 * reward with its claim button, and the reward for the next rank. The rank-up card and the
 * maximum-level line are both in the tree, so the view has to show the one that fits.
 */
import { prefab } from '@engine';
import { Btn, Card, Column, Row, Section, StatRow, Text, Window } from '@kit';
import { GroupWelfareView } from '@script/given/view/GroupWelfareView';
import { GoodsRow, TsLayout } from '@script/ui/widgets';

/**
 * TsLayout receives a function that makes a blank StatRow, so the number of buff rows follows the
 * data, three in the sample.
 */
export default prefab('prefab/role/GroupWelfare', () => (
  <Window name="GroupWelfare" title="宗门福利" w={680}>
    <GroupWelfareView quickClose />
    <Row self="center" gap={4}>
      <Text size={24} text="当前宗门等级：" />
      <Text name="lbGroupName" kind="head" />
    </Row>
    <Card gap={10}>
      <Section text="提升效果" />
      <Column name="lyBuff" gap={8}>
        <TsLayout of={() => StatRow({})} />
      </Column>
    </Card>
    <Card gap={14}>
      <Section text="当前宗门等级每日可领取" />
      <GoodsRow name="lyDailyReward" spread="center" />
      <Btn name="btnGetDailyReward" text="领取奖励" look="red" self="center" />
    </Card>
    <Card name="rankUp" gap={14}>
      <Section text="升阶奖励" />
      <GoodsRow name="lyRankUpReward" spread="center" gap={10} />
    </Card>
    <Text name="maxLevel" kind="head" text="宗门等级已满级" self="center" />
  </Window>
));
export const sample = {
  lbGroupName: '县尉',
  lyBuff: [
    { text: '弟子最高等级：', stat: '74' },
    { text: '灵矿最大累积时间：', stat: '320分' },
    { text: '弟子上阵数量：', stat: '5' },
  ],
  lyDailyReward: [{ id: 10002, count: 90 }],
  lyRankUpReward: [
    { id: 10002, count: 130 },
    { id: 70004, count: 13 },
  ],
  maxLevel: false,
};
