/*
 * Lays out one row of a ranking reward table: a place, then two groups of goods. The place is
 * shown in one of two ways, as a RankMark for the first three or as text from fourth on, and band
 * prepares the values so that just one of them is filled.
 */
import { comp, prefab } from '@engine';
import { ListRow, RankMark, Space, Text } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { SociatyRankAward } from '@script/view/dragonVenture/SociatyRankAward';

export default prefab('prefab/dragonVenture/SociatyRankAward', () => (
  <ListRow name="SociatyRankAward" h={128} pad={[10, 30, 16, 16]} gap={10}>
    {comp(SociatyRankAward)}
    <RankMark name="place" />
    <Text name="lbRank" kind="value" size={25} w={92} align="center" />
    <Space />
    <GoodsRow name="lyOnceReward" size={84} gap={10} />
    <Space />
    <GoodsRow name="lyOnceReward2" size={84} gap={10} />
  </ListRow>
));
/**
 * Leaving out last makes a row for a single place. band(2) gives place 2 and lbRank false, band(5)
 * gives false and '5', and band(4, 10) gives false and '4-10'.
 */
export const band = (place: number, last = place) => ({
  place: place < 4 && place,
  lbRank: place > 3 && (place === last ? `${place}` : `${place}-${last}`),
  lyOnceReward: [
    { id: 10013, count: 200000 },
    { id: 10002, count: 500 },
  ],
  lyOnceReward2: [
    { id: 10013, count: 100000 },
    { id: 10002, count: 200 },
  ],
});
export const sample = band(4, 10);
