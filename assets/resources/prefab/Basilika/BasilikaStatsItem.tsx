/*
 * One row of the output list: building name, progress bar and output figure, with
 * BasilikaStatsItem on the row itself. The name grows to take the spare width, so bars and figures
 * line up from row to row.
 */
import { comp, prefab } from '@engine';
import { Bar, ListRow, Text } from '@kit';
import { BasilikaStatsItem } from '@script/view/building/BasilikaStatsItem';

export default prefab('prefab/Basilika/BasilikaStatsItem', () => (
  <ListRow h={72} pad={[8, 22, 12, 22]}>
    {comp(BasilikaStatsItem)}
    <Text name="buildName" grow={1} />
    <Bar name="progress" look="gold" w={330} h={24} />
    <Text name="output" kind="value" w={100} align="right" />
  </ListRow>
));
export const sample = { buildName: '工坊产量：', progress: 0.6, output: 1280 };
