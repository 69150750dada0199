/*
 * Draws one welfare offer as a row: a ribbon with the title over the goods at the left, and the
 * shared OfferSide at the right.
 */
import { comp, prefab } from '@engine';
import { Column, ListRow, Pic, Rich } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { OfferSide } from '@script/view/pay/OfferRow';
import { WelfareItem } from '@script/view/pay/WelfareItem';

export default prefab('prefab/vip/WelfareItem', () => (
  <ListRow h={180} pad={[12, 20, 16, 20]}>
    {comp(WelfareItem)}
    <Column grow={1} gap={6} align="start">
      <Pic name="ribbon" frame="Pay/vipPay/czfl_red" w={290} h={50}>
        <Rich name="title" size={23} light x={0} y={4} />
      </Pic>
      <GoodsRow name="goods" size={84} gap={8} isShowName={false} />
    </Column>
    <OfferSide w={180} />
  </ListRow>
));
/**
 * The keys note, get and done match no node named in this tree; they go with OfferSide. The ribbon
 * is given again as a frame path, so it can change from row to row while the title stays on it.
 */
export const sample = {
  ribbon: 'Pay/vipPay/czfl_red',
  title: 'VIP3每日福利',
  note: false,
  goods: [
    { id: 10002, count: 60 },
    { id: 70001, count: 10 },
    { id: 70002, count: 2 },
  ],
  get: { text: '领取', look: 'red', dot: true },
  done: false,
};
