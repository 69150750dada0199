/*
 * Lays out the window listing pending events, with ChallengeEventItem as the cell and a count and
 * a handle-all button below.
 */
import { prefab } from '@engine';
import { Btn, ListView, Row, Space, Text, Window } from '@kit';
import { ChallengeEventView } from '@script/view/mainChallenge/ChallengeEventView';
import ChallengeEventItem, { sample as event } from './ChallengeEventItem';

export default prefab('prefab/mainChallenge/ChallengeEventView', () => (
  <Window name="events" title="事件" h={1010}>
    <ChallengeEventView quickClose />
    <ListView name="list" cell={ChallengeEventItem} frame="inset" pad={6} gap={6} empty="暂无奇遇" />
    <Row>
      <Text name="count" size={22} />
      <Space />
      <Btn name="all" text="一键处理" look="red" />
    </Row>
  </Window>
));
/**
 * Rows one and three spread event first and then override icon, kind and story, so they keep its
 * since text. Three rows match the 3 in 3/20.
 */
export const sample = {
  list: [
    { ...event, icon: 'MainChallenge/event_2', kind: '宝箱事件', story: '路边旧箱' },
    event,
    { ...event, icon: 'MainChallenge/event_4', kind: '委任事件', story: '护送药商' },
  ],
  count: '未处理事件: 3/20',
};
