/*
 * Shows the ranking rewards window, where two tabs stand over two lists in the same column: reward
 * bands and a journal of bouts. Both lists are declared side by side, so the data has to switch
 * one off while the other is filled. The two data exports cover one tab state apiece.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, Fact, ListView, Rich, Row, Space, Tabs, Window } from '@kit';
import { rankingRewardView } from '@script/view/officialdom/rankingRewardView';
import officialdomJournalItem, { fought } from './officialdomJournalItem';
import rankingRewardItem, { band } from './rankingRewardItem';

export default prefab('prefab/officialdom/rankingRewardView', () => (
  <Window name="rankingRewardView" title="排名奖励" h={1120} gap={12}>
    {comp(rankingRewardView, { quickClose: true })}
    <Tabs name="ts_tog" look="pill" items={['排名奖励', '竞技日记']} />
    <Column name="season" frame="row:dark" pad={[12, 20, 16, 22]} gap={8}>
      <Row name="currentOfficial" gap={4}>
        <Fact light text="当前官职：" name="Official" />
        <Space />
        <Btn name="jumpBtn" text="我的奖励" look="jade" size="small" />
      </Row>
      <Rich name="countDown" light size={20} />
    </Column>
    <ListView name="rewardList" cell={rankingRewardItem} gap={8} pad={6} />
    <ListView name="journalList" cell={officialdomJournalItem} gap={6} pad={6} empty="尚无切磋" />
  </Window>
));
const season = {
  Official: '县侯',
  countDown:
    '<color=#FFFFFF>赛季结束倒计时：</c><color=#64FF4A>81:24:09</color><color=#FFFFFF>,排名奖励通过邮件发送</c>',
};
/**
 * Turns off journalList-box so that the reward bands stand alone. The shares fall with rank: 30
 * gives the first band 3000 of item 10012, while 9 leaves the last with 900.
 */
export const sample = {
  ...season,
  'journalList-box': false,
  rewardList: [
    band('县侯：排名第1名玩家', 30),
    band('县侯：排名第2至3名玩家', 21),
    band('县侯：排名第4至10名玩家', 15),
    band('县侯：排名第11至30名玩家', 9),
  ],
};
/**
 * The season key here is the Column of that name, not the constant above, so the whole header
 * goes. Tab indexes start at 0, which makes ts_tog 1 the second tab.
 */
export const log = {
  ts_tog: 1,
  screenTitle: '竞技日志',
  season: false,
  'rewardList-box': false,
  journalList: [fought(true, '排名上升6', 4), fought(false, '排名不变', 2), fought(false, '排名下降-3', 7)],
};
