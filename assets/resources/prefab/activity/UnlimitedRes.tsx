/*
 * Lays out two permanent offers and a timed bundle of both. The rows are three separately named
 * OfferRow nodes, not a list, so each is filled under its own key. The bundle's heading, timer and
 * row share the discount column, which lets them be shown or hidden as one block.
 */
import { comp, prefab } from '@engine';
import { Column, Pic, Row, Space, Text, Timer, Window } from '@kit';
import { CurrencyBar } from '@script/ui/widgets';
import { msToTimeStr1 } from '@script/utils/durations';
import { UnlimitedRes } from '@script/view/pay/UnlimitedRes';
import OfferRow from '../vipPay/OfferRow';

export default prefab('prefab/activity/UnlimitedRes', () => (
  <Window name="UnlimitedRes" title="无尽资源" gap={16}>
    {comp(UnlimitedRes, { quickClose: true })}
    <Pic frame="banner:聚宝盆:jade" h={170}>
      <Text kind="title" size={52} text="源源不绝" left={34} top={20} />
      <Row left={32} bottom={24} frame="pill" pad={[4, 18]}>
        <Text kind="light" size={21} text="一次激活，每日领取，永久有效" />
      </Row>
    </Pic>
    <CurrencyBar self="center" />
    <OfferRow name="first" h={200} />
    <OfferRow name="second" h={200} />
    <Column name="discount" gap={8}>
      <Row pad={[0, 8]}>
        <Text kind="head" size={24} text="限时合购" />
        <Space />
        <Timer name="left" size={21} before="剩余 " format={seconds => msToTimeStr1(seconds * 1000)} />
      </Row>
      <OfferRow name="together" />
    </Column>
  </Window>
));
/**
 * Both single offers share the note, the counts and the 70001 item; title, first item and price
 * vary.
 */
const tier = (title: string, good: number, price: string) => ({
  title,
  note: '即得300仙玉',
  goods: [
    { id: good, count: 2 },
    { id: 70001, count: 3 },
  ],
  get: { text: price, look: 'gold' },
  done: false,
});
/**
 * The bundle is written out by hand since its note and goods differ from those of tier. Its price
 * of 88 compares with 30 + 68 = 98 for the two apart, and left is 52000 seconds, or 14:26:40.
 */
export const sample = {
  first: tier('购买后每日可领取银征收令2份，源源不绝的银征收令助你一飞冲天。', 70006, '30元 激活'),
  second: tier('购买后每日可领取金征收令1份，有了金征收令，修行再无后顾之忧。', 70007, '68元 激活'),
  left: 52000,
  together: {
    title: '无尽资源·合购　<color=#b3200f>两份皆得</color>',
    note: '原价：456元',
    goods: [{ id: 10002, count: 980 }],
    get: { text: '88元 激活', look: 'red' },
    done: false,
  },
};
