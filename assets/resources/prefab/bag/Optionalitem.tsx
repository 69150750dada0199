/*
 * Lays out one row of the selectable pack: the item, its name, and a numeric field between minus
 * and plus buttons.
 */
import { EditBox, prefab } from '@engine';
import { ListRow, Pic, RoundBtn, Text } from '@kit';
import { Goods } from '@script/ui/widgets';
import { Optionalitem } from '@script/view/bag/Optionalitem';

export default prefab('prefab/bag/Optionalitem', () => (
  <ListRow name="choice">
    <Optionalitem />
    <Goods name="gridItem" size={92} />
    <Text name="theName" kind="head" size={25} grow={1} />
    <RoundBtn name="minus" sign="minus" hold />
    <Pic name="inputBox" frame="input" w={92} h={56}>
      <EditBox max={3} numeric />
      <Text name="label" kind="value" size={26} />
    </Pic>
    <RoundBtn name="plus" sign="plus" hold />
  </ListRow>
));
/**
 * inputBox is a string, as in the rows that OptionalView builds.
 */
export const sample = { gridItem: { id: 70001, count: 20 }, theName: '招贤令', inputBox: '1' };
