/*
 * Lays out a competition reward row: the places text takes the spare width, which pushes the
 * goods, shown without their names, to the end.
 */
import { comp, prefab } from '@engine';
import { ListRow, Text } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { rewardItem } from '@script/view/competition/rewardItem';

export default prefab('prefab/openServiceCompetition/rewardItem', () => (
  <ListRow h={122} pad={[12, 26, 18, 22]}>
    {comp(rewardItem)}
    <Text name="places" kind="head" size={26} grow={1} />
    <GoodsRow name="goods" size={84} gap={12} isShowName={false} />
  </ListRow>
));
export const sample = {
  places: '·第1名',
  goods: [
    { id: 70002, count: 30 },
    { id: 10002, count: 1000 },
  ],
};
