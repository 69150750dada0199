/*
 * Draws one product of the recharge page as a card: a faint glow behind the heap, the amount, the
 * price button and a bonus tag hung at the corner.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, Pic, Tag, Text } from '@kit';
import { PayItem } from '@script/view/pay/PayItem';

export default prefab('prefab/vipPay/PayItem', () => (
  <Column frame="card" h={276} pad={[18, 10, 20, 10]} gap={6} align="center">
    {comp(PayItem)}
    <Pic frame="fx:glow:gold" w={200} h={170} x={0} y={34} opacity={150} />
    <Pic name="heap" w={150} h={130} />
    <Text name="amount" kind="head" size={24} />
    <Btn name="buy" text="￥6" w={176} h={62} />
    <Tag name="bonus" hang left={-4} top={14} />
  </Column>
));
/**
 * The price on the button is a ready string that replaces the ￥6 of the tree.
 */
export const sample = {
  heap: 'heap:2',
  amount: '680仙玉',
  buy: '￥68',
  bonus: { text: '首充双倍', look: 'red' },
};
