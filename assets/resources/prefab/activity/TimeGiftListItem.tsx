/*
 * Wraps the shared OfferRow with a countdown and a tilted badge for offers that expire. Both
 * overlays are pinned to the bottom right of the fixed 164 height, so a change to the inside of
 * OfferRow can run into them.
 */
import { comp, prefab } from '@engine';
import { Pic, Timer } from '@kit';
import { secToHMS2 } from '@script/utils/durations';
import { TimeGiftListItem } from '@script/view/pay/TimeGiftListItem';
import OfferRow, { sample as offer } from '../vipPay/OfferRow';

export default prefab('prefab/activity/TimeGiftListItem', () => (
  <node h={164}>
    {comp(TimeGiftListItem)}
    <OfferRow name="offer" left={0} right={0} top={0} />
    <Timer
      name="lb_time"
      kind="small"
      size={19}
      color="#b3200f"
      after="后消失"
      format={secToHMS2}
      w={200}
      align="center"
      right={20}
      bottom={12}
    />
    <Pic name="badge" w={84} h={84} right={234} bottom={24} angle={12} />
  </node>
));
/**
 * Offer fields sit flat beside lb_time and badge, not under offer.
 */
export const sample = {
  title: '<b>势如破竹</b> <size=18><color=#705839>连战连捷，一鼓作气，直取下城</color></size>',
  note: '原价：60元',
  goods: offer.goods,
  get: '充点小钱128元',
  done: false,
  lb_time: 62000,
  badge: 'seal:五倍:red',
};
