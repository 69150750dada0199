/*
 * Lists the feasts that are open to the player. ask() requests the list, and FEAST_UPDATE then
 * lets show() set the remaining times and the number of rows. Each row reads the list from
 * feasts() itself when it is drawn, so no copy is kept here.
 */
import { Label, List, ref } from '@engine';
import { feasts } from '../../data/activity/FeastModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { GoPartyItem } from './GoPartyItem';

/** The feasts to which the player may go. */
export class GoPartyPanel extends UIView {
  private label_count = ref(Label);
  private list_party = ref(List);

  init() {
    this.list_party.onCell = (row, place) => row.get(GoPartyItem)!.show(feasts().getParyListData(), place);
    this.keepsAsking();
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.FEAST_UPDATE, this.show, this);
  }
  ask() {
    feasts().sendPartyListData();
  }
  private show() {
    const { todayTimes, partyId } = feasts().getParyListData();
    this.label_count.text = `剩余次数：${todayTimes.join('/')}`;
    // Any of the parallel arrays could give the length; partyId has one entry for each feast.
    this.list_party.count = partyId.length;
  }
}
