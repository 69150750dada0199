/*
 * Shows a window of rows stamped from Colour, with a title, a count and a decompose button per
 * row.
 */
import { prefab } from '@engine';
import { Btn, ColumnOf, ListRow, Text, Window } from '@kit';
import { BatchDecompose } from '@script/view/treasure/BatchDecompose';

const Colour = () => (
  <ListRow h={96}>
    <Text name="title" kind="head" size={25} />
    <Text name="count" grow={1} />
    <Btn name="decomposeBtn" text="分解" look="red" size="small" />
  </ListRow>
);
export default prefab('prefab/treasure/BatchDecompose', () => (
  <Window name="BatchDecompose" title="批量分解" w={660}>
    <BatchDecompose quickClose />
    <ColumnOf name="rows" gap={8} of={Colour} />
  </Window>
));
/**
 * fill puts one and the same object in all six places, so changing one row would change the
 * others.
 */
export const sample = { rows: Array(6).fill({ title: '白色神器', count: '（当前数量：3)' }) };
