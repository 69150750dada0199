/*
 * Lays out the one-yuan gift panel: a banner with a countdown and a free daily chest, a strip
 * selling a seven-day pass, and a list of discounted packs. oneYuanGift is attached to the root
 * column, and the pack rows reuse OfferRow from the vipPay folder.
 */
import { Button, comp, prefab } from '@engine';
import { Btn, Column, Dot, FULL, ListView, Pic, RoundBtn, Row, Scenery, Space, Tag, Text, Timer } from '@kit';
import { secToHMS } from '@script/utils/durations';
import { oneYuanGift } from '@script/view/pay/oneYuanGift';
import OfferRow from '../vipPay/OfferRow';

/**
 * The recommendation tag hangs over the strip instead of taking a place in it: its right offset of
 * 206 falls within the 220-wide button, and top -10 lifts it past the strip's edge.
 */
export default prefab('prefab/oneYuanGift/oneYuanGift', () => (
  <Column name="oneYuanGift" {...FULL} gap={14}>
    {comp(oneYuanGift)}
    <Scenery view="dawn:red" h={270}>
      <Text kind="title" size={58} text="一元好礼" left={32} top={20} />
      <RoundBtn sign="help" name="rules" w={46} left={286} top={32} />
      <Row left={32} top={112} frame="pill" pad={[4, 18]}>
        <Timer name="left" kind="light" size={21} before="活动倒计时：" format={secToHMS} />
      </Row>
      <Pic name="box" frame="chest:5" w={190} h={180} right={50} top={24}>
        {comp(Button)}
        <Dot name="boxDot" right={12} top={16} />
      </Pic>
      <Row frame="pill" right={66} bottom={24} pad={[4, 18]}>
        <Text kind="light" size={21} text="每日免费" />
      </Row>
    </Scenery>
    <Row frame="strip" h={92} pad={[8, 20, 12, 24]}>
      <Column gap={2}>
        <Text kind="light" size={24} bold text="七日券" />
        <Text name="passGoods" kind="light" size={20} />
      </Column>
      <Space />
      <Btn name="pass" text="68元秒杀7天" look="red" w={220} />
      <Tag name="tj" hang text="推荐" look="gold" right={206} top={-10} />
    </Row>
    <ListView name="list" cell={OfferRow} />
  </Column>
));
/**
 * price and full end up in text, jade is the count of item 10002, and the other two goods are the
 * same in each pack. pack('每日小礼', 1, 6, 10) reads 原价：6元 and 1元秒杀, with 10 of that item.
 */
const pack = (title: string, price: number, full: number, jade: number) => ({
  title,
  note: `原价：${full}元`,
  goods: [
    { id: 10002, count: jade },
    { id: 70001, count: 3 },
    { id: 10004, count: 20000 },
  ],
  get: `${price}元秒杀`,
  done: false,
});
/**
 * left is in seconds, as secToHMS expects: 266400 / 3600 = 74 hours.
 */
export const sample = {
  left: 266400,
  passGoods: '立得680仙玉，七天内每日三份礼包免费',
  list: [pack('每日小礼', 1, 6, 10), pack('每日中礼', 3, 18, 30), pack('每日大礼', 6, 38, 60)],
};
