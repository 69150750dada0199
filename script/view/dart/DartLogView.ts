import { List, ref } from '@engine';
import { dart } from '../../data/dart/DartModel';
import type { PvpGetPvpDefendRecordListOkPro } from '../../proto/pvp';
import { UIView } from '../../screens/UIView';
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
    dart().onGetPvpDefendRecordList()?.answered(this.show, this);
  }
  private show({ logTypes, otherNames, defends, results, createTimes }: PvpGetPvpDefendRecordListOkPro) {
    this.records = logTypes
      .map((logType, i) => ({
        logType,
        otherName: otherNames[i]!,
        defend: defends[i]!,
        result: results[i]!,
        createTime: createTimes[i]!,
      }))
      .sort((one, other) => other.createTime - one.createTime);
    this.list.count = this.records.length;
  }
}
