/*
 * Asks whether to exchange premium jade for the jade that is lacking. The picture row and the rate
 * line are fixed, while the amount comes in through the named text and the label of the exchange
 * button.
 */
import { prefab } from '@engine';
import { Btn, Check, Inset, Pic, Rich, Row, Text, Window } from '@kit';
import { pictureOf } from '@script/data/bag/goods';
import { DeficiencyView } from '@script/view/shop/DeficiencyView';

/**
 * Goods ids, used here only to look up the two pictures; the arrow between them runs from premium
 * jade to jade, so their order in the row matters.
 */
const PREMIUM_JADE = 10014,
  JADE = 10002;
export default prefab('prefab/vipPay/DeficiencyView', () => (
  <Window name="deficiency" title="提示" w={620} gap={20}>
    <DeficiencyView quickClose />
    <Inset gap={16} align="center" pad={[24, 20]}>
      <Row gap={22}>
        <Pic frame={pictureOf(PREMIUM_JADE)} w={96} h={96} />
        <Pic frame="caret:jade" w={40} h={40} />
        <Pic frame={pictureOf(JADE)} w={96} h={96} />
      </Row>
      <Rich name="text" size={25} align="center" w={520} />
      <Text kind="small" size={21} text="兑换比：1极品仙玉=1仙玉" />
    </Inset>
    <Check name="always" text="今日不再提醒" checked self="center" />
    <Row spread="center" gap={36}>
      <Btn name="exchange" text="兑换" look="jade" w={240} />
      <Btn name="cancel" text="取消" look="wood" />
    </Row>
  </Window>
));
/**
 * At the rate of one to one, the 380 jade still needed cost 380 premium jade, so both strings
 * carry the same number.
 */
export const sample = {
  text: '还需要<color=#b3200f>380</c>仙玉才能进行本次操作',
  exchange: '380兑换',
};
