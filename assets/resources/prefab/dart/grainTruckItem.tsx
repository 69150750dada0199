/*
 * Lays out one truck quality as a list row: the carriage skeleton on its backdrop, the quality
 * name as a picture, the rewards, and a rim over the whole row for the chosen one. The truck
 * helper turns a grade into the matching sample, and GrainTruckView uses it for its list.
 */
import { comp, prefab, Skeleton } from '@engine';
import { Column, FULL, ListRow, Pic } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { grainTruckItem } from '@script/view/dart/grainTruckItem';

export default prefab('prefab/dart/grainTruckItem', () => (
  <ListRow name="grainTruckItem" h={178} pad={[8, 24, 12, 12]} gap={12}>
    {comp(grainTruckItem)}
    <Pic name="defendBg" w={250} h={154}>
      <node name="carriage" scale={0.56} y={-4}>
        {comp(Skeleton)}
      </node>
    </Pic>
    <Column gap={2} grow={1} align="start">
      <Pic name="defend" w={150} h={46} />
      <GoodsRow name="lyReward" size={88} gap={10} />
    </Column>
    <Pic name="clcik" frame="rim" {...FULL} />
  </ListRow>
));
/**
 * Order matters: grade minus one is the index, so grades run from 1 to 5 and another number would
 * yield a path ending in undefined.
 */
const SPRITES = ['cjjl', 'zjjl', 'gjjl', 'djjl', 'zzjl'];
/**
 * Grade 4 gives djjl, backdrop yb7 and rewards of 120000, 40 and 80. The third reward starts at
 * grade 3; grade 2 has just 60000 and 20. The key clcik must match the node's spelling.
 */
export const truck = (grade: number, clcik = false) => ({
  defend: `Pvp/Dart/${SPRITES[grade - 1]}`,
  defendBg: `Pvp/Dart/yb${grade + 3}`,
  lyReward: [
    { id: 10001, count: 30000 * grade },
    { id: 10002, count: 10 * grade },
    ...(grade > 2 ? [{ id: 10008, count: 20 * grade }] : []),
  ],
  clcik,
});
export const sample = truck(4, true);
