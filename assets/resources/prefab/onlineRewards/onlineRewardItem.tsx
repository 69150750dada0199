/*
 * Lays out an online reward row: the goods, their name with the required online time, and a claim
 * button.
 */
import { comp, prefab } from '@engine';
import { Btn, Column, ListRow, Text } from '@kit';
import { Goods } from '@script/ui/widgets';
import { onlineRewardItem } from '@script/view/welfare/onlineRewardItem';

export default prefab('prefab/onlineRewards/onlineRewardItem', () => (
  <ListRow h={124}>
    {comp(onlineRewardItem)}
    <Goods name="grid" size={92} />
    <Column grow={1} gap={6}>
      <Text name="good" kind="head" size={25} />
      <Text name="when" kind="small" size={21} />
    </Column>
    <Btn name="btn" text="领取" size="small" />
  </ListRow>
));
/**
 * btn is left out here, so the caption set in the layout stands; the window's list supplies one
 * per row.
 */
export const sample = { grid: { id: 70001, count: 3 }, good: '招贤令', when: '在线1分钟' };
