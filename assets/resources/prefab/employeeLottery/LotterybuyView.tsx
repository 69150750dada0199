/*
 * Lays out a purchase window in which the amount can be typed or changed by one or by ten, with
 * the limit, the price and an automatic purchase option below. The script class is BuyLotteryView,
 * although the prefab is called LotterybuyView.
 */
import { comp, EditBox, prefab } from '@engine';
import { Btn, Check, Pic, RoundBtn, Row, Text, Window } from '@kit';
import { Intro } from '@script/ui/widgets';
import { BuyLotteryView } from '@script/view/employeeLottery/BuyLotteryView';

/**
 * The edit box sits on the buyNum node itself, next to its label, and takes numeric input with a
 * maximum of 4. Only the four step buttons have hold set.
 */
export default prefab('prefab/employeeLottery/LotterybuyView', () => (
  <Window name="LotterybuyView" title="道具购买" w={640} gap={18}>
    <BuyLotteryView quickClose />
    <Intro name="good" isShowCount={false} />
    <Row spread="center" gap={10}>
      <Btn name="less10" text="-10" look="wood" size="small" w={92} hold />
      <RoundBtn sign="minus" hold />
      <Pic name="buyNum" frame="input" w={130} h={58}>
        {comp(EditBox, { max: 4, numeric: true })}
        <Text name="label" kind="value" size={28} />
      </Pic>
      <RoundBtn sign="plus" hold />
      <Btn name="more10" text="+10" look="wood" size="small" w={92} hold />
    </Row>
    <Text name="limit" kind="small" size={21} self="center" />
    <Row spread="center" gap={6}>
      <Pic name="priceIcon" frame="icon:仙玉" w={42} h={42} />
      <Text name="price_num" kind="value" size={25} />
    </Row>
    <Check name="autoBuy" text="自动购买" self="center" />
    <Btn name="ok" text="确定" look="jade" size="big" self="center" />
  </Window>
));
/**
 * The values agree with one another: 7 pieces at 150 make 1050, within the 2000 owned and the 20
 * still allowed.
 */
export const sample = {
  good: { id: 70002 },
  'good/line': '拥有3个',
  buyNum: '7',
  limit: '今日还可购买20个',
  price_num: '1050（拥有仙玉：2000）',
};
