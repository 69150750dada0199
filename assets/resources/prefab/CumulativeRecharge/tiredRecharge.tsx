/*
 * The offer page for recharging on several days. The layout is that of the shared OfferBoard,
 * which gets its texts, picture, time format and row type from here; tiredRecharge sits on the
 * column around it.
 */
import { comp, prefab } from '@engine';
import { Column, FULL } from '@kit';
import { secToLeftFormat1 } from '@script/utils/durations';
import { OfferBoard } from '@script/view/pay/OfferBoard';
import { tiredRecharge } from '@script/view/pay/tiredRecharge';
import OfferRow from '../vipPay/OfferRow';

export default prefab('prefab/CumulativeRecharge/tiredRecharge', () => (
  <Column name="tiredRecharge" {...FULL} gap={14}>
    {comp(tiredRecharge)}
    <OfferBoard
      title="累充豪礼"
      text="每日任意购买一次，即计一天"
      view="dusk:jade"
      art="chest:4"
      before="活动倒计时："
      format={secToLeftFormat1}
      cell={OfferRow}
    />
  </Column>
));
/**
 * Builds one row for a goal in days, with goods that grow with it: three days give 6 of the first
 * and 600 of the second. The progress is fixed at one day, so the titles read 1/1, 1/2 and 1/3.
 */
const step = (days: number, get: object) => ({
  title: `累计充值${days}天<color=#705839>(1/${days})</color>`,
  note: false,
  goods: [
    { id: 70002, count: 2 * days },
    { id: 10002, count: 200 * days },
  ],
  get,
  done: false,
});
/**
 * The button for goals not yet reached; two rows hold this same object, so a change to it would
 * show in both.
 */
const ahead = { text: '前往', look: 'jade' };
/**
 * With one day counted, the first goal alone is met and gets the red claim button with a dot. The
 * remaining 1,040,000 seconds come to 12 days, 53 min 20 s.
 */
export const sample = {
  left: 1_040_000,
  list: [step(1, { text: '领取', look: 'red', dot: true }), step(2, ahead), step(3, ahead)],
};
