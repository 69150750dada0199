/*
 * Shows what givenAt makes of the feast's gift data, one cell for each entry, oldest first. ask
 * requests the data through sendGuestGift, and each FEAST_UPDATE runs show, which rebuilds the
 * list from the model.
 */
import { Button, List, ref } from '@engine';
import { feasts } from '../../data/activity/FeastModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { type Given, givenAt } from './given';
import { PartyGetGiftListItem } from './PartyGetGiftListItem';

/** What the host of a feast has been given. */
export class PartyGetGiftPanel extends UIView {
  private list_gitf = ref(List);
  private btn_getAll = ref(Button);
  private given: Given[] = [];

  init() {
    this.list_gitf.onCell = (row, place) => (row.get(PartyGetGiftListItem)!.data = this.given[place]!);
    this.btn_getAll.onTap = () => feasts().getAllGuestGift();
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.FEAST_UPDATE, this.show, this);
  }
  ask() {
    feasts().sendGuestGift();
  }
  private show() {
    // The cells read given by place, so it has to be replaced before count is set.
    this.given = givenAt(feasts().getGuestGiftData());
    this.list_gitf.count = this.given.length;
    // One entry not yet taken keeps the button; an empty list hides it too.
    this.btn_getAll.node.active = this.given.some(({ isTaken }) => !isTaken);
  }
}
