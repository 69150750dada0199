/*
 * Lays out the weekend login panel: a scenic banner, a tab for each of the three days, and a card
 * with the rewards and a receive button. The loginWeekend component is attached through comp, as a
 * lowercase JSX tag would be taken for a built-in element. The banner alone grows, so it absorbs
 * spare height while the card stays at 320.
 */
import { comp, prefab } from '@engine';
import { Btn, Card, Column, FULL, Pic, Row, Scenery, Tabs, Text } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { loginWeekend } from '@script/view/welfare/loginWeekend';

export default prefab('prefab/loginWeekend/loginWeekend', () => (
  <Column name="loginWeekend" {...FULL} gap={16}>
    {comp(loginWeekend)}
    <Scenery view="dawn:jade" grow={1}>
      <Text kind="title" size={58} text="周末登录" left={32} top={20} />
      <Row left={32} top={104} frame="pill" pad={[4, 18]}>
        <Text kind="light" size={21} text="偷得浮生三日闲，日日有礼" />
      </Row>
      <Pic frame="full:宋晚照?sex=woman&calling=dancer" w={218} h={378} right={86} bottom={4} />
    </Scenery>
    <Tabs name="tgTab" items={['周六登录', '周日登录', '周一登录']} look="pill" />
    <Card h={320} gap={30} align="center" pad={[40, 20]}>
      <GoodsRow name="lyReward" size={124} gap={34} spread="center" named />
      <Btn name="receiveBtn" text="领取" look="red" size="big" dot />
    </Card>
  </Column>
));
export const sample = {
  receiveBtn: true,
  lyReward: [
    { id: 10002, count: 100 },
    { id: 70001, count: 5 },
  ],
};
