/*
 * Draws one pack of the zero-cost purchase as a row: the showpiece card at the left, title and
 * goods in the middle, and OfferSide with the price at the right.
 */
import { comp, prefab } from '@engine';
import { Column, ListRow, Rich } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { item_purchase } from '@script/view/pay/item_purchase';
import { OfferSide } from '@script/view/pay/OfferRow';
import { ShowpieceCard } from '@script/view/pay/Showpiece';

export default prefab('prefab/zeroDollarsBuy/item_purchase', () => (
  <ListRow h={212} pad={[12, 20, 16, 18]}>
    {comp(item_purchase)}
    <ShowpieceCard name="showpiece" w={136} h={180} />
    <Column grow={1} gap={8}>
      <Rich name="title" size={23} />
      <GoodsRow name="goods" size={84} gap={8} isShowName={false} />
    </Column>
    <OfferSide w={160} />
  </ListRow>
));
/**
 * The keys from half to goodName match no node named here and go with ShowpieceCard; note, get and
 * done go with OfferSide. The sum in the second line of the title equals the price on the button,
 * 1000.
 */
export const sample = {
  half: 'half:白芷?sex=woman&calling=physician',
  rim: 'Common/bgKuang4',
  camp: 'Common/wj_zy_red4',
  campName: '蜀',
  quality: false,
  goodName: '白芷',
  title: '良将来归\n<color=#b3200f>7天后返还1000仙玉</color>',
  note: false,
  goods: [
    { id: 10004, count: 100000 },
    { id: 70001, count: 10 },
  ],
  get: { text: '1000仙玉', look: 'red' },
  done: false,
};
