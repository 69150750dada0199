/*
 * Builds the window for buying one kind of item, from its introduction through the count to the
 * total price.
 */
import { prefab } from '@engine';
import { Btn, Window } from '@kit';
import { BuySingleItemTipView } from '@script/given/view/BuySingleItemTipView';
import { GoodsCount, Intro, Price } from '@script/ui/widgets';

export default prefab('prefabDir/common/BuySingleItemTip', () => (
  <Window name="buyItem" title="购买" w={640} gap={20}>
    <BuySingleItemTipView quickClose />
    <Intro name="good" />
    <GoodsCount name="amount" self="center" />
    <Price name="price" text="价格：" self="center" />
    <Btn name="buy" text="购买" look="red" size="big" self="center" />
  </Window>
));
/**
 * The price is for the whole amount: 10 items for 1000, or 100 apiece.
 */
export const sample = { good: { id: 70002 }, amount: 10, price: { id: 10002, num: 1000 } };
