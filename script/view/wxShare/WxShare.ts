import { List, ref } from '@engine';
import { wxShare } from '../../data/activity/WxShareModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import type { UIID } from '../../names/UIID';
import { eachDay } from '../../network/talk';
import { UIView } from '../../screens/UIView';
import { WxShareItem } from './WxShareItem';

/** Rewards for sharing the game with friends. */
export class WxShare extends UIView {
  private mylist = ref(List);

  init() {
    EventMgr.addEventListener(GameEvent.WX_SHARE_UPDATE, this.show, this);
    eachDay(() => wxShare().ActivitiesGetWxRewardInfoPro(), this);
  }
  onOpen(below: UIID | 0) {
    wxShare().ActivitiesGetWxRewardInfoPro();
  }
  private show() {
    const rows = wxShare().wxShareCfgs;
    this.mylist.onCell = (cell, i) => cell.get(WxShareItem)!.setInfo(rows[i]!);
    this.mylist.count = rows.length;
  }
}
