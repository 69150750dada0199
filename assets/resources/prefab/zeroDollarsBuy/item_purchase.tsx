import { comp, prefab } from '@engine';
import { Btn, Column, ListRow, Rich, Stamp, Text } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { item_purchase } from '@script/view/pay/item_purchase';
import { ShowpieceCard } from '@script/view/pay/Showpiece';

export default prefab('prefab/zeroDollarsBuy/item_purchase', () => (
  <ListRow h={212} pad={[12, 20, 16, 18]}>
    {comp(item_purchase)}
    <ShowpieceCard name="showpiece" w={136} h={180} />
    <Column grow={1} gap={8}>
      <Rich name="title" size={23} />
      <GoodsRow name="goods" size={84} gap={8} isShowName={false} />
    </Column>
    <Column name="side" w={160} gap={6} align="center">
      <Text name="note" kind="small" />
      <Btn name="get" text="领取" size="small" w={160} />
      <Stamp name="done" text="已领取" />
    </Column>
  </ListRow>
));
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
