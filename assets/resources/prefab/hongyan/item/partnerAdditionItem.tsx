/*
 * Draws one bond as four stacked lines with an upgrade button beside them. HongYanAdditionView
 * uses it as its list cell and reuses this sample; for a bond still locked, next and upgrade are
 * false and cost holds the condition.
 */
import { prefab } from '@engine';
import { Btn, Column, ListRow, Text } from '@kit';
import { partnerAdditionItem as Item } from '@script/view/hongyan/partnerAdditionItem';

export default prefab('prefab/hongyan/item/partnerAdditionItem', () => (
  <ListRow name="partnerAdditionItem" h={178} pad={[10, 18, 14, 20]}>
    <Item />
    <Column grow={1} gap={5}>
      <Text name="title" kind="head" size={26} />
      <Text name="effect" size={21} />
      <Text name="next" size={21} />
      <Text name="cost" size={21} color="#2E6F05" />
    </Column>
    <Btn name="upgrade" text="升级" look="red" size="small" />
  </ListRow>
));
export const sample = {
  title: '高山流水（Lv.3）',
  effect: '当前效果：武力加成+6%',
  next: '升级效果：武力加成+8%',
  cost: '升级所需：1700 红颜经验',
};
