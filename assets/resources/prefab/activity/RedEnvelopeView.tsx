/*
 * Lays out a page of red envelopes earned by sect level: a banner, a strip with level, received
 * and remaining sums, and a three-column list of envelopes. The sample computes its entries so
 * that the strip and the list agree.
 */
import { comp, prefab } from '@engine';
import { ListView, Page, Pic, Rich, Row, Text } from '@kit';
import { CurrencyBar } from '@script/ui/widgets';
import { claimFace } from '@script/view/welfare/claimFace';
import { RedEnvelopeView } from '@script/view/welfare/RedEnvelopeView';
import redEnvelopeItem from './redEnvelopeItem';

export default prefab('prefab/activity/RedEnvelopeView', () => (
  <Page name="RedEnvelopeView" title="升官红包" help={false} purse={<CurrencyBar />}>
    {comp(RedEnvelopeView)}
    <Pic frame="banner:红包:red" h={190}>
      <Text kind="title" size={56} text="步步高升" left={34} top={26} />
      <Text kind="number" font="body" size={23} text="宗门升级，红包相贺" left={38} bottom={34} />
    </Pic>
    <Row frame="strip" h={56} pad={[0, 26]} spread="between">
      <Rich name="rt_level" size={23} color="#ffe9b0" />
      <Rich name="rt_received" size={23} color="#ffe9b0" />
      <Rich name="rt_remaining" size={23} color="#ffe9b0" />
    </Row>
    <ListView name="lt_redlist" cell={redEnvelopeItem} cols={3} gap={10} />
  </Page>
));
const green = (text: number) => `<color=#00ff00>${text}</color>`;
/**
 * The twelve envelopes are worth 1 to 12, 78 in total, which matches 1 received plus 77 remaining.
 * Each needs level 5 × worth, so at level 11 those worth 1 and 2 are reached. The one worth 2
 * leads the list and the one worth 1 closes it.
 */
export const sample = {
  rt_level: `当前等级:${green(11)}级`,
  rt_received: `已领:${green(1)}元`,
  rt_remaining: `剩余:${green(77)}元`,
  lt_redlist: [2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 1].map(worth => ({
    lb_level: `宗门达到${5 * worth}级`,
    lb_coin: `${worth}元`,
    anim: worth === 2,
    take: claimFace(worth === 1, worth === 2),
  })),
};
