import { Button, Node, ref } from '@engine';
import type { TaskRewardConfig } from '../../config/rows';
import { wxShare } from '../../data/activity/WxShareModel';
import { getRewards } from '../../data/bag/goods';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { SdkManager } from '../../host/SdkManager';
import { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/widgets';

/** A gift that the platform's players get once. */
abstract class WxGift extends UIView {
  private ts_lay = ref(TsLayout);
  private getBtn = ref(Button);
  private hasGetImg = ref(Node);
  protected abstract readonly cfg: TaskRewardConfig;
  protected abstract readonly isTaken: boolean;
  protected abstract getReward(): void;

  init() {
    this.getBtn.onTap = () => this.getReward();
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.WX_SHARE_UPDATE, this.show, this);
  }
  ask() {
    this.veilUntil(wxShare().ActivitiesGetWxRewardInfoPro(), this.getBtn);
  }
  private show() {
    this.ts_lay.data = getRewards(this.cfg.item_ids, this.cfg.item_nums);
    this.getBtn.node.active = !this.isTaken;
    this.hasGetImg.active = this.isTaken;
  }
  protected claim() {
    wxShare().claim(this.cfg);
  }
}

/** For a player who has the game in his own list, and started it from there. */
export class WxCollect extends WxGift {
  protected get cfg() {
    return wxShare().wxCollectCfg;
  }
  protected get isTaken() {
    return wxShare().record.collectReward;
  }
  protected getReward() {
    if (SdkManager.instance.isMiniOpen()) return this.claim();
    TipsMgr.showTips('请从我的小程序进入');
    uiManager.open(UIID.UIWxCollectTip);
  }
}
/** For a player who lets the game write to him. */
export class WxRss extends WxGift {
  protected get cfg() {
    return wxShare().wxRss;
  }
  protected get isTaken() {
    return wxShare().record.checkReward;
  }
  protected getReward() {
    SdkManager.instance.subscribeMessage(() => this.claim());
  }
}
/** How the game comes into that list. */
export class WxCollectTip extends UIView {}
