/*
 * Builds one row of the upgrade preview: the effect's name, its present value, a caret and the
 * next value; equal widths of 130 keep the values in columns from row to row.
 */
import { comp, prefab } from '@engine';
import { GOOD, ListRow, Pic, Text } from '@kit';
import { BuildingUpdateItem } from '@script/given/view/BuildingUpdateItem';

export default prefab('prefab/building/BuildingUpdateItem', () => (
  <ListRow h={60}>
    {comp(BuildingUpdateItem)}
    <Text name="effectLabName" grow={1} />
    <Text name="effectLab" kind="value" w={130} align="center" />
    <Pic frame="caret:jade" w={22} h={22} />
    <Text name="effectNextLab" kind="value" color={GOOD} w={130} align="center" />
  </ListRow>
));
export const sample = { effectLabName: '石料', effectLab: '1200', effectNextLab: '1800' };
