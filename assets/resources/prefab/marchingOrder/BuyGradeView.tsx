/*
 * Lays out the window for buying levels: a heading, a scrolling box of rewards, a count editor, a
 * summary line, a countdown and the buy button. The texts, goods and price depend on the chosen
 * count, so they have to change together.
 */
import { comp, prefab } from '@engine';
import { Btn, CountEditor, Scroll, Text, Timer, Window } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { secToLeftFormat1 } from '@script/utils/durations';
import { BuyGradeView } from '@script/view/pay/BuyGradeView';

export default prefab('prefab/marchingOrder/BuyGradeView', () => (
  <Window name="BuyGradeView" title="购买等级" gap={18}>
    {comp(BuyGradeView, { quickClose: true })}
    <Text name="title" kind="head" size={25} self="center" />
    <Scroll frame="inset" pad={[18, 20]} h={330}>
      <GoodsRow name="goods" size={92} gap={14} wrap isShowName={false} />
    </Scroll>
    <CountEditor name="count" least self="center" />
    <Text name="line" size={22} self="center" />
    <Timer name="left" size={21} before="活动倒计时：" format={secToLeftFormat1} self="center" />
    <Btn name="buy" text="购买" price={100} coin="icon:仙玉" look="red" w={260} self="center" />
  </Window>
));
/**
 * The figures agree with each other: count 3 at the button's starting price of 100 gives 300, and
 * three levels reaching 6 means starting from 3.
 */
export const sample = {
  left: 400_000,
  title: '购买3级可获得以下奖励',
  line: '购买等级+3级，可提升至6级',
  count: 3,
  buy: { text: '购买', price: 300 },
  goods: [
    { id: 70001, count: 2 },
    { id: 70011, count: 5 },
    { id: 10002, count: 20 },
  ],
};
