/*
 * Shows the preview rows as a ladder and lets the player leave for the campaign. Opening only
 * subscribes; the list is filled when GETPLAYPREVIEWINFO_SUCCEED arrives, and again at each later
 * one. The scroll position is set only at the first filling after an opening.
 */
import { Button, Label, List, ref } from '@engine';
import { player } from '../../data/player/PlayerInfoModel';
import { previews } from '../../data/preview/PreviewFunctionModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { Feature } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { leaveFor } from '../../screens/ways';
import { item_system } from './item_system';

/** The way of the sect, level by level, with the functions that open on it. */
export class PreviewFunctionViewUI extends UIView {
  private lab_lavel = ref(Label);
  private list = ref(List);
  private btn_leaveFor = ref(Button);

  /** the list is still to be turned to the next gift */
  private isFresh = true;

  init() {
    this.btn_leaveFor.onTap = () => leaveFor(Feature.Campaign, UIID.UIPreviewFunction);
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.GETPLAYPREVIEWINFO_SUCCEED, this.initupdate, this);
    this.isFresh = true;
  }
  ask() {
    previews().GetPlayPreviewInfo();
  }

  private initupdate() {
    const { rows } = previews(),
      waiting = rows.findIndex(row => !previews().isTaken(row));
    this.lab_lavel.text = `${player().getCurGroupName()}（${player().playerInfo.playerLevel}级）`;
    // The last row has no successor, so its next level is undefined and the item hides its bar.
    this.list.onCell = (cell, i) => cell.get(item_system)!.show(rows[i]!, rows[i + 1]?.player_level);
    this.list.count = rows.length;
    // With the gifts of rows 0 to 2 taken, waiting is 3. With all taken it is -1, and the last row
    // is shown instead.
    if (this.isFresh) this.list.scrollToIndex(waiting < 0 ? rows.length - 1 : waiting, 1);
    this.isFresh = false;
  }
}
