/*
 * Lists weapons to wear, with a check box for leaving out those already worn. The script is called
 * SelectTreasureView, so look for both names.
 */
import { prefab } from '@engine';
import { Check, ListView, Row, Space, Window } from '@kit';
import { SelectTreasureView } from '@script/view/treasure/SelectTreasureView';
import SelectTreasureItem, { sample as row } from './SelectTreasureItem';

/**
 * Space takes up the slack, which pushes the check box to the right.
 */
export default prefab('prefab/treasure/PutOnTreasure', () => (
  <Window name="PutOnTreasure" title="武器穿戴" h={980}>
    <SelectTreasureView quickClose />
    <Row>
      <Space />
      <Check name="hideWorn" text="不显示已穿戴" />
    </Row>
    <ListView name="list" cell={SelectTreasureItem} empty="没有可以穿戴的神器" />
  </Window>
));
export const sample = { hideWorn: true, list: [row, row, row] };
