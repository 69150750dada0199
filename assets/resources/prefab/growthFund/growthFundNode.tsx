/*
 * Builds the growth fund panel, which fills its parent: a banner with the offer and its price,
 * tabs for four funds, and a list of OfferRow steps. One banner and one list serve all the funds,
 * so they have to be refilled when the tab changes.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, FULL, ListView, Pic, Row, Scenery, Tabs, Text } from '@kit';
import { growthFundNode } from '@script/view/pay/growthFundNode';
import OfferRow from '../vipPay/OfferRow';

/**
 * comp is needed because JSX takes a tag with a small first letter for a built-in element.
 */
export default prefab('prefab/growthFund/growthFundNode', () => (
  <Column name="growthFundNode" {...FULL} gap={14}>
    {comp(growthFundNode)}
    <Scenery view="dusk:gold" h={250}>
      <Text name="heading" kind="title" size={58} align="left" left={32} top={20} />
      <Row left={32} top={108} frame="pill" pad={[4, 18]}>
        <Text name="atOnce" kind="light" size={21} />
      </Row>
      <Pic name="picture" frame="activity/growthFund/flqt0" w={170} h={170} right={26} top={36} />
      <Row left={32} bottom={20} gap={16}>
        <Btn name="buy" text="128元" w={190} />
        <Row frame="pill" pad={[4, 16]}>
          <Text name="full" kind="light" size={21} />
        </Row>
        <Row name="condition" frame="pill" pad={[4, 16]} active={false}>
          <Text name="vip" kind="light" size={21} />
        </Row>
      </Row>
    </Scenery>
    <Tabs name="funds" look="pill" items={['等级基金', '登录基金', '出征基金', '斩将基金']} />
    <ListView name="list" cell={OfferRow} />
  </Column>
));
/**
 * The sample clan is at level 11, so steps below 12 are reached. Level 10 at index 2 gets green
 * progress, a dot and 160 + 120 = 280 pieces, while level 12 at index 3 gets brown progress, a
 * gray button and 340.
 */
const step = (level: number, i: number) => ({
  title: `宗门等级达到${level}级<color=${level < 12 ? '#2f6f3a' : '#705839'}>(11/${level})</color>`,
  note: false,
  goods: [{ id: 10002, count: 160 + 60 * i }],
  get: { text: '领取', look: 'red', dot: level < 12, gray: level > 11 },
  done: false,
});
export const sample = {
  heading: '等级基金',
  full: '原价：588元',
  atOnce: '购买即得1280仙玉，此后每达成一项，再领一份',
  buy: { text: '已购买', gray: true },
  list: [5, 8, 10, 12, 15, 18, 20].map(step),
};
