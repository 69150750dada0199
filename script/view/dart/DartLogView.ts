/*
 * Lists the player's escort events, newest first. Each answer replaces the records that the cells
 * look up by index.
 */
import { List, ref } from '@engine';
import { dart } from '../../data/dart/DartModel';
import type { PvpGetPvpDefendRecordListOkPro } from '../../proto/pvp';
import { UIView } from '../../screens/UIView';
import { recordsIn } from '../../utils/columns';
import { dartLogItem, type EscortEvent } from './dartLogItem';

/** What has befallen the player's carts, and whom he has intercepted. */
export class DartLogView extends UIView {
  private list = ref(List);
  private records: EscortEvent[] = [];

  init() {
    this.list.onCell = (row, i) => (row.get(dartLogItem)!.data = this.records[i]!);
    this.keepsAsking();
  }
  ask() {
    // The request may yield nothing, in which case the list stays as it was.
    dart().onGetPvpDefendRecordList()?.answered(this.show, this);
  }
  private show(list: PvpGetPvpDefendRecordListOkPro) {
    // The records must be replaced before the count is set, because the cells read from this
    // field.
    this.records = recordsIn(list, 'logType otherName defend result createTime').sort(
      (one, other) => other.createTime - one.createTime,
    );
    this.list.count = this.records.length;
  }
}
