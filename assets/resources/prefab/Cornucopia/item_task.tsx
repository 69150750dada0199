/*
 * One reward row of the growth fund list: the goal and progress on the left, then the goods and a
 * button. The texts take the spare width, so goods and button keep to the right.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, ListRow, Row, Text } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { item_task } from '@script/view/welfare/item_task';

export default prefab('prefab/Cornucopia/item_task', () => (
  <ListRow h={116}>
    {comp(item_task)}
    <Column grow={1} gap={6}>
      <Text name="desc" kind="head" size={23} />
      <Row gap={6}>
        <Text kind="small" text="身份等级达到" />
        <Text name="level" kind="small" />
      </Row>
    </Column>
    <GoodsRow name="goods" size={84} isShowName={false} />
    <Btn name="take" text="领取" size="small" />
  </ListRow>
));
/**
 * Has no entry for take, so the button keeps its default text; the list's sample gives it a face
 * through claimFace.
 */
export const sample = {
  desc: '宗门等级达到5级',
  level: '(11/5)',
  goods: [{ id: 10002, count: 160 }],
};
