/*
 * Hosts the weekly offers by passing OfferBoard its texts, the OfferRow cell and a countdown for
 * the whole board. The formatter turns seconds into the milliseconds msToTimeStr1 takes.
 */
import { comp, prefab } from '@engine';
import { Column, FULL } from '@kit';
import { msToTimeStr1 } from '@script/utils/durations';
import { OfferBoard } from '@script/view/pay/OfferBoard';
import { WeekGift } from '@script/view/pay/WeekGift';
import OfferRow from '../vipPay/OfferRow';

export default prefab('prefab/activity/WeekGift', () => (
  <Column name="WeekGift" {...FULL} gap={14}>
    {comp(WeekGift)}
    <OfferBoard
      title="每周礼包"
      text="购买礼包计入累计充值，不计入其他单笔充值活动"
      view="dawn:gold"
      art="icon:礼包"
      before="活动截止时间："
      format={seconds => msToTimeStr1(seconds * 1000)}
      cell={OfferRow}
    />
  </Column>
));
/**
 * Goods scale with the price: at 12, item 10002 comes 120 times; the other two counts are fixed.
 */
const pack = (name: string, price: number, full: number) => ({
  title: `${name}　<size=20><color=#705839>单笔充值${price}元（限购2次）</color></size>`,
  note: `原价：${full}元`,
  goods: [
    { id: 10002, count: price * 10 },
    { id: 70001, count: 20 },
    { id: 70002, count: 2 },
  ],
  get: `${price}元`,
  done: false,
});
/**
 * In the last row done and get must follow the spread, or pack's values would win.
 */
export const sample = {
  left: 400_000,
  list: [
    pack('每周招贤礼包', 12, 60),
    pack('每周御兽礼包', 30, 150),
    { ...pack('每周神器礼包', 68, 320), done: '售罄', get: false },
  ],
};
