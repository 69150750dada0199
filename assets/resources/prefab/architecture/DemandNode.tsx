/*
 * Builds one row of a list of requirements: what is needed, how much, how much is owned, and
 * whether that is enough.
 */
import { comp, prefab } from '@engine';
import { Btn, ListRow, Pic, Text } from '@kit';
import { DemandNode } from '@script/view/building/DemandNode';

/** widths of the columns, which the heading above shares */
export const COLUMNS = { need: 118, have: 118, mark: 104 };

/**
 * The check mark and the button are centred in the same 104 by 52 space, so one of them has to be
 * hidden.
 */
export default prefab('prefab/architecture/DemandNode', () => (
  <ListRow h={64} pad={[4, 14, 8, 20]} gap={8}>
    {comp(DemandNode)}
    <Text name="propName" grow={1} />
    <Text name="neededNum" kind="value" w={COLUMNS.need} align="center" />
    <Text name="ownedNum" kind="value" w={COLUMNS.have} align="center" />
    <node w={COLUMNS.mark} h={52}>
      <Pic name="satisfy" frame="check:on" w={44} h={44} x={0} y={0} />
      <Btn name="jumpBtn" text="前往" size="small" w={COLUMNS.mark} h={52} reach={6} x={0} y={0} />
    </node>
  </ListRow>
));
/**
 * Owning 860 of 1200 is not enough, so satisfy is false.
 */
export const sample = { propName: '石料', neededNum: '1200', ownedNum: '860', satisfy: false };
