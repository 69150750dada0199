/*
 * Draws one offer as a row, with the condition in rich text above the goods and the shared
 * OfferSide, 200 wide, at the right.
 */
import { comp, prefab } from '@engine';
import { Column, ListRow, Rich } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { OfferRow, OfferSide } from '@script/view/pay/OfferRow';

export default prefab('prefab/vipPay/OfferRow', () => (
  <ListRow h={164} pad={[10, 20, 16, 20]}>
    {comp(OfferRow)}
    <Column grow={1} gap={8}>
      <Rich name="title" size={23} />
      <GoodsRow name="goods" size={84} gap={8} isShowName={false} />
    </Column>
    <OfferSide w={200} />
  </ListRow>
));
/**
 * Title and goods fill nodes of this tree; note, get and done belong to OfferSide.
 */
export const sample = {
  title: '宗门等级达到<color=#b3200f>5级</color>',
  note: '原价：60元',
  goods: [
    { id: 10002, count: 60 },
    { id: 70001, count: 10 },
    { id: 70002, count: 2 },
  ],
  get: { text: '12元' },
  done: false,
};
