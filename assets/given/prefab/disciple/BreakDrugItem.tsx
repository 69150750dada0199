/*
 * Lays out one pressable row, with a goods icon on the left and a heading over a rich-text remark
 * on the right.
 */
import { Button, comp, prefab } from '@engine';
import { Column, ListRow, Rich, Text } from '@kit';
import { BreakDrugItem } from '@script/given/view/BreakDrugItem';
import { Goods } from '@script/ui/widgets';

export default prefab('prefab/disciple/BreakDrugItem', () => (
  <ListRow name="pill" w={640} h={136}>
    {comp(Button)}
    {comp(BreakDrugItem)}
    <Goods name="good" size={96} />
    <Column grow={1} gap={6} align="start">
      <Text name="title" kind="head" size={25} />
      <Rich name="remark" size={21} />
    </Column>
  </ListRow>
));
/**
 * Keys repeat the node names above. The remark holds a colour tag, so its node is Rich and not
 * Text.
 */
export const sample = {
  good: { id: 10004, count: 3 },
  title: '破境丹',
  remark: '突破成功率<color=#2f6f3a>+10%</color>',
};
