import { Button, Label, Progress, ref, Sprite } from '@engine';
import { Face } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { SwitchManager } from '../../config/SwitchManager';
import { home } from '../../data/home/HomeModel';
import { player } from '../../data/player/PlayerInfoModel';
import { ActId, Tunable } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import type { ActivitiesStageRewardOkPro } from '../../proto/activities';
import { goPayView } from '../../screens/cost';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';

/** from this VIP level on the reward waits only for the score; so it does where none is sold */
const ACTIVE = 2;

/** A treasure for those who have come far in the campaign: each point that is won adds to its score. */
export class StageRewardView extends UIView {
  private spIcon = ref(Sprite);
  private pb = ref(Progress);
  private numLab = ref(Label);
  private btn = ref(Button);
  private score = 0;
  private isReceived = false;

  init() {
    this.btn.onTap = () => this.onTap();
  }
  onOpen(below: UIID | 0) {
    this.activity = ActId.StageReward;
  }
  ask() {
    this.veilUntil(home().onStageReward()?.answered(this.onScore, this), this.btn);
  }
  /** the score is a good, which points of the campaign bring */
  showOwned() {
    this.ask();
  }
  private get share() {
    return this.score / Number(ConfigHelper.getDispersionConfig(Tunable.StageGoal)!.value1);
  }
  private get isActive() {
    return player().playerInfo.playerVipLevel >= ACTIVE || !SwitchManager.isPay;
  }

  private onScore({ score, receive }: ActivitiesStageRewardOkPro) {
    this.score = score;
    this.isReceived = receive;
    this.draw();
  }
  private draw() {
    const { share, isReceived, isActive } = this,
      isFull = share >= 1;
    this.setCommonSprite(this.spIcon, isFull ? 'ybwl_yb2' : 'ybwl_yb1', 'activity', 'base/');
    this.pb.progress = Math.min(1, share);
    this.numLab.text = `${this.score}/${ConfigHelper.getDispersionConfig(Tunable.StageGoal)!.value1}`;
    this.btn.node.get(Face)!.value = {
      text: isFull ? '领取奖励' : isActive ? '已激活' : '前往激活',
      gray: isReceived || (isActive && !isFull),
    };
    this.btn.enabled = !isReceived;
  }

  private onTap() {
    if (this.share >= 1) home().takeStageReward()?.answered(this.ask, this);
    else if (this.isActive) TipsMgr.showTips('通关主线26-4后可一次性领取所有元宝奖励');
    else {
      this.close();
      goPayView();
    }
  }
}
