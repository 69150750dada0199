/*
 * Builds the monthly sign-in page: a banner with the refresh notice, three tabs for the sign-in
 * tiers, a five-column list of days and a foot with the buttons. The list makes its cells from
 * item_SignIn, so each entry in `list` is keyed by the node names of that prefab.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, FULL, ListView, Pic, Row, Space, Tabs, Text } from '@kit';
import { SignInActivityView } from '@script/view/welfare/SignInActivityView';
import item_SignIn from './item_SignIn';

export default prefab('prefab/SignInActivity/SignInActivityView', () => (
  <Column name="SignInActivityView" {...FULL} gap={14}>
    {comp(SignInActivityView)}
    <Pic name="banner" h={170}>
      <Text kind="title" size={52} text="日日有礼" left={34} top={22} />
      <Row left={34} bottom={22} frame="pill" pad={[4, 18]}>
        <Text name="day" kind="light" size={21} />
      </Row>
    </Pic>
    <Tabs name="toggle" items={['普通签到', '高级签到', '至尊签到']} look="pill" />
    <ListView name="list" cell={item_SignIn} cols={5} gap={8} />
    <Row name="foot" h={84} gap={16}>
      <Column name="note" align="start">
        <Text name="term" size={20} color="#a32c16" />
        <Text size={20} text="购买签到可计入累计充值额度，不计入其他单笔充值活动" wrap={430} />
      </Column>
      <Space />
      <Btn name="repair" text="补签" look="jade" />
      <Btn name="buy" text="30元" look="gold" />
    </Row>
  </Column>
));
/**
 * Seven reward ids repeated through the month by `i % 7`, so day 8 (i = 7) starts again at 10002.
 */
const rewards = [10002, 70001, 70011, 70004, 70006, 70009, 70002];
/**
 * Labels count from one while the index counts from zero: i = 9 is day 10, the one with the glow
 * and red dot, and i = 0 to 8 put the shade on days 1 to 9. The V2 tag falls where `i % 7` is 3,
 * on days 4, 11, 18 and 25; elsewhere the field is false. Thirty entries in five columns make six
 * rows.
 */
export const sample = {
  banner: 'banner:签到:jade',
  day: '21天后刷新奖励',
  repair: true,
  buy: false,
  note: false,
  list: Array.from({ length: 30 }, (_, i) => ({
    day: `第${i + 1}天`,
    grid: { id: rewards[i % 7], count: 20, isShowRedDout: i === 9 },
    node_zhezhao: i < 9,
    anim: i === 9,
    lab_VIP: i % 7 === 3 && 'V2双倍',
  })),
};
