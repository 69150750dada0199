/*
 * Lays out the window that sells the premium order: a banner, what is granted at once, the
 * experience pack, and an overview of the rewards unlocked. The goods appear in two separate rows,
 * atOnce for the immediate part and all for the overview. A countdown, the buy button and a hint
 * about closing end the window.
 */
import { comp, prefab } from '@engine';
import { Btn, CloseHint, Pic, Row, Scroll, Section, Text, Timer, Window } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { secToLeftFormat1 } from '@script/utils/durations';
import { RapidMarchView } from '@script/view/pay/RapidMarchView';

/**
 * The overview wraps inside a scroll box 236 high, so a longer reward list does not push the buy
 * button down. The countdown takes its format from secToLeftFormat1, as in BuyGradeView.
 */
export default prefab('prefab/marchingOrder/RapidMarchView', () => (
  <Window name="RapidMarchView" title="至尊军令" gap={18}>
    {comp(RapidMarchView, { quickClose: true })}
    <Pic frame="banner:令:red" h={180}>
      <Text kind="title" size={50} text="超级进阶奖励" left={34} top={22} />
      <Row frame="pill" left={32} bottom={26} pad={[4, 18]}>
        <Text name="heading" kind="light" size={22} />
      </Row>
    </Pic>
    <Row gap={16} pad={[0, 8]}>
      <Text kind="head" size={24} text="购买即得" />
      <GoodsRow name="atOnce" size={80} isShowName={false} />
    </Row>
    <Row gap={16} pad={[0, 8]}>
      <Text kind="head" size={24} text="解锁超值经验包" />
      <Text name="gift" kind="small" size={20} />
    </Row>
    <Section text="解锁后奖励总览" />
    <Scroll frame="inset" pad={[18, 20]} h={236}>
      <GoodsRow name="all" size={92} gap={14} wrap isShowName={false} />
    </Scroll>
    <Text kind="small" size={20} text="购买后，可领取进阶奖励，获得超强神装" self="center" />
    <Timer name="left" size={21} before="活动倒计时：" format={secToLeftFormat1} self="center" />
    <Btn name="buy" text="68元" size="big" self="center" />
    <CloseHint kind="small" size={20} self="center" />
  </Window>
));
/**
 * 10002 appears in both lists with its own count, 680 in atOnce and 5600 in all; neither is
 * computed from the other here.
 */
export const sample = {
  left: 400_000,
  heading: '68元购买豪华奖励',
  atOnce: [{ id: 10002, count: 680 }],
  gift: '解锁10级升级经验包（价值1000 元宝）',
  all: [
    { id: 10002, count: 5600 },
    { id: 70001, count: 54 },
    { id: 70002, count: 60 },
    { id: 70011, count: 135 },
    { id: 70006, count: 27 },
  ],
};
