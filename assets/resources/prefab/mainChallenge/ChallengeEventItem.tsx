/*
 * Lays out one row of the event list: an icon, the kind of event with its story beside it, the
 * creation time, and a button to deal with it.
 */
import { prefab } from '@engine';
import { Btn, Column, ListRow, Pic, Row, Text } from '@kit';
import { ChallengeEventItem } from '@script/view/mainChallenge/ChallengeEventItem';

export default prefab('prefab/mainChallenge/ChallengeEventItem', () => (
  <ListRow pad={[10, 18, 14, 16]}>
    <ChallengeEventItem />
    <Pic name="icon" w={76} h={76} />
    <Column gap={2} grow={1} align="start">
      <Row gap={14}>
        <Text name="kind" kind="head" size={23} />
        <Text name="story" kind="small" size={20} />
      </Row>
      <Text name="since" kind="small" />
    </Column>
    <Btn name="dispose" text="处理" look="jade" size="small" />
  </ListRow>
));
/**
 * ChallengeEventView imports this object and spreads it into its own rows, so a changed key or
 * text shows up there too.
 */
export const sample = {
  icon: 'MainChallenge/event_3',
  kind: '抉择事件',
  story: '拦路老者',
  since: '创建时间: 2024/05/01',
};
