/*
 * Lays out the opening competition panel: a banner with the contest's name and countdown, then
 * three tabs for rank rewards, the ranking and welfare tasks. openServiceCompetitionNode is
 * attached to the root column. Tabs is tied through panels to the contents node, whose three
 * columns fill the same area. Sample rows come from the modules that draw them, which keeps cells
 * and data in step.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, FULL, ListView, Pic, Row, Scenery, Tabs, Text, Timer } from '@kit';
import { msToTimeStr1 } from '@script/utils/durations';
import { openServiceCompetitionNode } from '@script/view/competition/openServiceCompetitionNode';
import rankingListItem, { ranked } from '../rankingList/rankingListItem';
import rewardItem, { sample as prize } from './rewardItem';
import taskItem, { sample as task } from './taskItem';

/**
 * The columns under contents must keep the order of the tab items, since they carry no names that
 * could link them to a tab. The countdown works in seconds and multiplies by 1000 because
 * msToTimeStr1 takes milliseconds; at 0 or below it shows the fixed results-day text instead.
 */
export default prefab('prefab/openServiceCompetition/openServiceCompetitionNode', () => (
  <Column name="openServiceCompetitionNode" {...FULL} gap={14}>
    {comp(openServiceCompetitionNode)}
    <Scenery view="dusk:gold" h={236}>
      <Pic name="sp_bg" w={122} h={216} left={36} top={8} />
      <Column left={186} top={24} gap={12} align="start">
        <Row gap={12}>
          <Text name="kind" kind="title" size={50} />
          <Text kind="title" size={50} text="争锋" />
        </Row>
        <Row frame="pill" pad={[4, 18]}>
          <Timer
            name="countDown"
            kind="light"
            size={21}
            format={seconds => (seconds > 0 ? `结束倒计时：${msToTimeStr1(seconds * 1000)}` : '放榜一天!')}
          />
        </Row>
      </Column>
      <Btn name="go" text="前往提升" look="red" right={26} bottom={24} />
    </Scenery>
    <Tabs name="tgTab" look="pill" items={['排行奖励', '冲榜榜单', '冲榜福利']} panels="contents" />
    <node name="contents" grow={1}>
      <Column {...FULL} gap={10}>
        <Row frame="strip" h={48} spread="center">
          <Text kind="light" size={21} text="活动结束后根据排名发放丰富奖励" />
        </Row>
        <ListView name="rewardList" cell={rewardItem} />
      </Column>
      <Column {...FULL} gap={10}>
        <Row frame="strip" h={44} pad={[0, 26]}>
          <Text kind="light" size={20} text="排名" w={80} />
          <Text kind="light" size={20} text="玩家信息" grow={1} />
          <Text name="valueHead" kind="light" size={20} />
        </Row>
        <ListView name="rankList" cell={rankingListItem} gap={6} />
        <Row frame="strip" h={52} spread="center">
          <Text name="myRank" kind="light" size={23} />
        </Row>
      </Column>
      <Column {...FULL}>
        <ListView name="taskList" cell={taskItem} />
      </Column>
    </node>
  </Column>
));
/**
 * 270_000 seconds is 75 hours, or 3 days and 3 hours. The spread copies of prize change places but
 * share one goods array. kind fills the part of the heading in front of the fixed 争锋.
 */
export const sample = {
  kind: '宗门等级',
  valueHead: '宗门等级',
  sp_bg: 'banner:声望:red',
  countDown: 270_000,
  rewardList: [prize, { ...prize, places: '·第2名' }, { ...prize, places: '·第4~10名' }],
  rankList: [ranked(1, '顾长风', '刺史', '31')],
  myRank: '我的排名：26',
  taskList: [task],
};
/**
 * Index 2 opens the third tab, the task list.
 */
export const rising = { ...sample, tgTab: 2 };
