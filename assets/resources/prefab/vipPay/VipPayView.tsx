/*
 * Puts the VIP head over a grid of products in three columns, with a fixed note on the double
 * bonus in a strip below.
 */
import { comp, prefab } from '@engine';
import { Column, FULL, ListView, Row, Text } from '@kit';
import { VipHead, vipHeadSample } from '@script/view/pay/VipHead';
import { VipPayView } from '@script/view/pay/VipPayView';
import PayItem from './PayItem';

export default prefab('prefab/vipPay/VipPayView', () => (
  <Column name="VipPayView" {...FULL} gap={14}>
    {comp(VipPayView)}
    <VipHead />
    <ListView name="products" cell={PayItem} cols={3} gap={10} />
    <Row frame="strip" h={50} spread="center">
      <Text kind="light" size={21} text="充值完所有档位后，重置双倍返利！" />
    </Row>
  </Column>
));
/**
 * Rows are derived from price and place: 68 is at index 2, so it gets heap:2, 680仙玉, ￥68 and the
 * red tag. Only the first two prices, 6 and 30, get the gold one.
 */
export const sample = {
  ...vipHeadSample,
  products: [6, 30, 68, 98, 198, 328, 648, 998].map((price, i) => ({
    heap: `heap:${i}`,
    amount: `${price * 10}仙玉`,
    buy: `￥${price}`,
    bonus: i < 2 ? { text: '加赠一成', look: 'gold' } : { text: '首充双倍', look: 'red' },
  })),
};
