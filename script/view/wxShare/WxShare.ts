/*
 * Lists the rewards for sharing and fills a row for each from the share model. Opening only
 * subscribes `show`, so the rows are drawn when the update event comes, and `ask` requests the
 * record behind them.
 */
import { List, ref } from '@engine';
import { wxShare } from '../../data/activity/WxShareModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { WxShareItem } from './WxShareItem';

/** Rewards for sharing the game with friends. */
export class WxShare extends UIView {
  private mylist = ref(List);

  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.WX_SHARE_UPDATE, this.show, this);
  }
  ask() {
    wxShare().ActivitiesGetWxRewardInfoPro();
  }
  private show() {
    const rows = wxShare().wxShareCfgs;
    this.mylist.onCell = (cell, i) => cell.get(WxShareItem)!.setInfo(rows[i]!);
    this.mylist.count = rows.length;
  }
}
