/*
 * Shows the escort log as a titled window whose list repeats dartLogItem, with a fallback line for
 * an empty list; sample rows are borrowed from that cell's own events.
 */
import { prefab } from '@engine';
import { ListView, Window } from '@kit';
import { DartLogView } from '@script/view/dart/DartLogView';
import dartLogItem, { events } from './dartLogItem';

export default prefab('prefab/dart/DartLogView', () => (
  <Window name="DartLogView" title="记录" h={980}>
    <DartLogView quickClose />
    <ListView name="list" cell={dartLogItem} gap={6} pad={6} empty="路上尚无你的车辙" />
  </Window>
));
export const sample = { list: events };
