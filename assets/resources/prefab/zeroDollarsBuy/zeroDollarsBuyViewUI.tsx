/*
 * Opens the zero-cost purchase window by configuring the common OfferBoard: its texts, scenery and
 * art, the cell for the packs and the form of the remaining time. The time reaches format in
 * seconds, while msToTimeStr1 takes milliseconds, hence the factor of 1000.
 */
import { comp, prefab } from '@engine';
import { Text, Window } from '@kit';
import { msToTimeStr1 } from '@script/utils/durations';
import { OfferBoard } from '@script/view/pay/OfferBoard';
import { ZeroDollarsBuyViewUI } from '@script/view/pay/ZeroDollarsBuyViewUI';
import item_purchase, { sample as purchase } from './item_purchase';

export default prefab('prefab/zeroDollarsBuy/zeroDollarsBuyViewUI', () => (
  <Window name="zeroDollarsBuyViewUI" title="零元购" h={1096}>
    {comp(ZeroDollarsBuyViewUI, { quickClose: true })}
    <OfferBoard
      title="分文不取"
      text="仙玉如数奉还，礼包尽归掌门"
      view="dawn:jade"
      art="icon:贺礼"
      before="剩余时间："
      format={seconds => msToTimeStr1(seconds * 1000)}
      cell={item_purchase}
    />
    <Text kind="small" size={20} text="特别提醒: 奖励领取通过邮件发放,不受活动时间限制。" self="center" />
  </Window>
));
/**
 * Writes the price into both the refund line and the button, so the two cannot differ. The extras
 * are spread last and may replace whatever the cell's sample set.
 */
const pack = (name: string, price: number, extra: object) => ({
  ...purchase,
  title: `${name}\n<color=#b3200f>7天后返还${price}仙玉</color>`,
  get: { text: `${price}仙玉`, look: 'red' },
  ...extra,
});
/**
 * The 190000 seconds left are 2 days, 4 hours, 46 minutes and 40 seconds. The mount pack turns off
 * the camp, and the last pack turns off the whole showpiece.
 */
export const sample = {
  left: 190000,
  list: [
    pack('良将来归', 1000, {}),
    pack('良驹来归', 1500, {
      half: 'mount:red-horse:half:3',
      camp: false,
      quality: 'Mount/zq_zp',
      goodName: '赤焰驹',
      goods: [{ id: 70009, count: 300 }],
    }),
    pack('百宝来归', 2000, {
      showpiece: false,
      goods: [
        { id: 70002, count: 15 },
        { id: 70011, count: 100 },
      ],
    }),
  ],
};
