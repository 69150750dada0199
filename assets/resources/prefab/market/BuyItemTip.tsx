/*
 * Lays out the purchase dialog: a description of the good, an amount picker, the price with the
 * daily limit beside it, and the buy button.
 */
import { prefab } from '@engine';
import { Btn, Row, Space, Text, Window } from '@kit';
import { GoodsCount, Intro, Price } from '@script/ui/widgets';
import { BuyItemTipView } from '@script/view/shop/BuyItemTipView';

export default prefab('prefab/market/BuyItemTip', () => (
  <Window name="buyItems" title="道具购买" w={640} gap={20}>
    <BuyItemTipView quickClose />
    <Intro name="good" />
    <GoodsCount name="amount" self="center" />
    <Row>
      <Price name="price" text="价格：" />
      <Space />
      <Text name="limit" kind="small" size={21} />
    </Row>
    <Btn name="buy" text="购买" look="red" size="big" self="center" />
  </Window>
));
/**
 * good and price both refer to items by id, but the quantity is count in one and num in the other.
 */
export const sample = {
  good: { id: 70009, count: 50 },
  amount: 3,
  price: { id: 10002, num: 150 },
  limit: '每日限购：3/5',
};
