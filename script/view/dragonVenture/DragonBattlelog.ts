/*
 * Asks the server for the records of attacks on the player's places and sets one list row per
 * place id; a row gets the whole reply with its index.
 */
import { List, ref } from '@engine';
import { mines } from '../../data/dragonVenture/DragonVentureModel';
import type { PvpGetPvpPlaceRecordListOkPro } from '../../proto/pvp';
import { UIView } from '../../screens/UIView';
import { BattlelogItem } from './BattlelogItem';

/** Who has attacked the player's mines. */
export class DragonBattlelog extends UIView {
  private listBattlelog = ref(List);

  init() {
    this.keepsAsking();
  }
  ask() {
    mines().onGetPvpPlaceRecordList()?.answered(this.show, this);
  }
  private show(data: PvpGetPvpPlaceRecordListOkPro) {
    // Set anew for each reply, because the handler closes over data.
    this.listBattlelog.onCell = (row, idx) => (row.get(BattlelogItem)!.data = { data, idx });
    this.listBattlelog.count = data.placeIds.length;
  }
}
