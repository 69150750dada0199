/*
 * Lays out a reward row with a wrapping title on the left and goods at the right end, and builds
 * matching data for it.
 */
import { comp, prefab } from '@engine';
import { ListRow, Text } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { rankingRewardItem } from '@script/view/officialdom/rankingRewardItem';

export default prefab('prefab/officialdom/rankingRewardItem', () => (
  <ListRow name="rankingRewardItem" h={124}>
    {comp(rankingRewardItem)}
    <Text name="title" kind="head" size={23} wrap w={300} grow={1} />
    <GoodsRow name="ly" size={88} gap={14} spread="end" />
  </ListRow>
));
/**
 * Both amounts scale with share: 15 gives 1500 of item 10012 and 300 of item 10002.
 */
export const band = (title: string, share: number) => ({
  title,
  ly: [
    { id: 10012, count: 100 * share },
    { id: 10002, count: 20 * share },
  ],
});
export const sample = band('县侯：排名第4至10名玩家', 15);
