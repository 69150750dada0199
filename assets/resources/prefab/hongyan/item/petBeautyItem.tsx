/*
 * Draws one pastime good with title, remark and use button. The number held is passed inside good
 * as count, so Goods itself can show it; the remark is limited to two lines to fit the row.
 */
import { prefab } from '@engine';
import { Btn, Column, ListRow, Text } from '@kit';
import { Goods } from '@script/ui/widgets';
import { petBeautyItem as Item } from '@script/view/hongyan/petBeautyItem';

export default prefab('prefab/hongyan/item/petBeautyItem', () => (
  <ListRow name="petBeautyItem" h={124} pad={[8, 14, 12, 14]}>
    <Item />
    <Goods name="good" size={92} />
    <Column grow={1} gap={4}>
      <Text name="title" kind="head" size={24} />
      <Text name="remark" kind="small" wrap lineLimit={2} />
    </Column>
    <Btn name="use" text="使用" look="jade" size="small" />
  </ListRow>
));
export const sample = {
  good: { id: 72020, count: 12 },
  title: '清茶',
  remark: '煮一壶清茶，闲话家常，亲密稍增。',
};
