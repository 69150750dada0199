/*
 * Builds one row that pairs a prize with the task that earns it and a button to go there. The icon
 * hides its count, so the amount has to be part of the name, as in 求仙令x1.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, ListRow, Text } from '@kit';
import { Goods } from '@script/ui/widgets';
import { unlimitedDrawItem } from '@script/view/welfare/unlimitedDrawItem';

export default prefab('prefab/activity/unlimitedDrawItem', () => (
  <ListRow h={124}>
    {comp(unlimitedDrawItem)}
    <Goods name="grid" size={92} isShowCount={false} />
    <Column grow={1} gap={6}>
      <Text name="good" kind="head" size={25} />
      <Text name="task" kind="small" size={21} />
    </Column>
    <Btn name="go" text="前往" look="jade" size="small" />
  </ListRow>
));
export const sample = { grid: { id: 70002 }, good: '求仙令x1', task: '通关1-3' };
