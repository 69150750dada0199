import { comp, prefab } from '@engine';
import { Text, Window } from '@kit';
import { OfferBoard } from '@script/view/pay/OfferBoard';
import { ZeroDollarsBuyViewUI } from '@script/view/pay/ZeroDollarsBuyViewUI';
import OfferRow from '../vipPay/OfferRow';

export default prefab('prefab/zeroDollarsBuy/zeroDollarsBuyViewUI', () => (
  <Window name="zeroDollarsBuyViewUI" title="零元购" h={1000}>
    {comp(ZeroDollarsBuyViewUI, { quickClose: true })}
    <OfferBoard
      title="分文不取"
      text="仙玉如数奉还，礼包尽归掌门"
      view="dawn:jade"
      art="icon:贺礼"
      before="剩余时间："
      cell={OfferRow}
    />
    <Text kind="small" size={20} text="特别提醒: 奖励领取通过邮件发放,不受活动时间限制。" self="center" />
  </Window>
));
const pack = (name: string, price: number, goods: object[]) => ({
  title: `${name}　<color=#b3200f>7天后返还${price}仙玉</color>`,
  note: false,
  goods,
  get: { text: `${price}仙玉`, look: 'red' },
  done: false,
});
export const sample = {
  left: 190000,
  list: [
    pack('良将来归', 1000, [{ id: 20311 }, { id: 10004, count: 100000 }, { id: 70001, count: 10 }]),
    pack('良驹来归', 1500, [{ id: 70009, count: 300 }]),
    pack('百宝来归', 2000, [
      { id: 70002, count: 15 },
      { id: 70011, count: 100 },
    ]),
  ],
};
