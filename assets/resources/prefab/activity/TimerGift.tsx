import { comp, prefab } from '@engine';
import { Text, Window } from '@kit';
import { OfferBoard } from '@script/view/pay/OfferBoard';
import { TimerGift } from '@script/view/pay/TimerGift';
import OfferRow from '../vipPay/OfferRow';

export default prefab('prefab/activity/TimerGift', () => (
  <Window name="TimerGift" title="限时礼包" h={1000}>
    {comp(TimerGift, { quickClose: true })}
    <OfferBoard
      title="机缘已至"
      text="每份礼包只出现一日，限购一次"
      view="dusk:red"
      art="icon:礼包"
      before="最近一份剩余 "
      cell={OfferRow}
    />
    <Text kind="small" size={20} text="点击任意空白区域关闭界面" self="center" />
  </Window>
));
const pack = (name: string, words: string, price: number, full: number) => ({
  title: `<b>${name}</b>　<size=19><color=#705839>${words}</color></size>`,
  note: `原价：${full}元`,
  goods: [
    { id: 10002, count: price * 10 },
    { id: 70001, count: 10 },
    { id: 10004, count: 50000 },
  ],
  get: `${price}元`,
  done: false,
});
export const sample = {
  left: 62000,
  list: [
    pack('势如破竹', '连战连捷，一鼓作气，直取下城', 12, 60),
    pack('初出茅庐', '宗门初兴，助主公广纳贤才', 6, 30),
  ],
};
