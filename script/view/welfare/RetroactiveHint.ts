/*
 * Asks whether to sign a missed day and sends the request on confirmation. `onOpen` puts the
 * question at once, but how many repairs are left is known only when the count is answered; `show`
 * then leaves either the confirm button or the one that leads to the VIP page, or closes the view
 * when neither would help.
 */
import { Button, Label, ref } from '@engine';
import { ConfigManager } from '../../config/ConfigManager';
import { SwitchManager } from '../../config/SwitchManager';
import { signInActivity } from '../../data/activity/SignInActivityModel';
import { player } from '../../data/player/PlayerInfoModel';
import { UIID } from '../../names/UIID';
import type { TradeGetCountInfoOkPro } from '../../proto/trade';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { leadTo } from '../../screens/ways';

/** Asks whether to sign a missed day. Who has no more of that is told which level of VIP has. */
export class RetroactiveHint extends UIView {
  private question = ref(Label);
  private lab_num = ref(Label);
  private VIPlevel = ref(Label);
  private raise = ref(Button);
  private confirm = ref(Button);

  init() {
    this.raise.onTap = () => {
      this.leave();
      leadTo(UIID.UIPayPrivilegeView, { type: 0 });
    };
  }
  onOpen(below: UIID | 0, { day }: { day: number }) {
    this.question.text = `补签第${day}天，领取当日奖励？`;
    // Clears what an earlier opening may have left, since the counts come only with the answer.
    this.lab_num.text = this.VIPlevel.text = '';
    this.raise.node.active = false;
    this.confirm.onTap = () => {
      signInActivity().GetRepairSign(day);
      this.close();
    };
    this.veilUntil(signInActivity().countRepairs()?.answered(this.show, this), this.confirm);
  }

  private show({ nowCount, maxCount }: TradeGetCountInfoOkPro) {
    // With payment switched off `better` is false, so no higher VIP level is ever offered.
    const better = SwitchManager.isPay && betterLevel(),
      hasMore = nowCount < maxCount;
    // At 3 of 3 with no better level the view closes with a tip; at 3 of 3 with one, the VIP
    // button stands; at 2 of 3 the confirm button does.
    if (!hasMore && !better) {
      TipsMgr.showTips('补签次数不足');
      return this.close();
    }
    if (!hasMore) this.question.text = '本轮补签次数已用完';
    this.lab_num.text = `本轮已补签${nowCount}/${maxCount}次`;
    this.VIPlevel.text = better ? `VIP${better.vip_level}每轮可补签${better.repair_sign_num}次` : '';
    this.confirm.node.active = hasMore;
    this.raise.node.active = !hasMore;
  }
}

/** the first level that may sign more missed days than the player's */
function betterLevel() {
  // The table is indexed by VIP level, so its rows must begin at level 0 and leave no gap. `find`
  // takes the first in table order: with limits 1, 1, 2 a player at level 0 is told of the row at
  // index 2.
  const levels = ConfigManager.getConfig('VipLevelConfig')!,
    now = levels[player().playerInfo.playerVipLevel]!;
  return levels.find(({ repair_sign_num }) => repair_sign_num > now.repair_sign_num);
}
