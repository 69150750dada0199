import { Button, Label, ref } from '@engine';
import { ConfigManager } from '../../common/ConfigManager';
import { signInActivity } from '../../data/activity/SignInActivityModel';
import { player } from '../../data/player/PlayerInfoModel';
import { UIID } from '../../misc/UIID';
import { UIView } from '../../ui/UIView';
import { leadTo } from '../../ui/DetectionOpen';

/** Asks whether to sign a missed day. A higher level of VIP may sign more of them. */
export class RetroactiveHint extends UIView {
  private question = ref(Label);
  private lab_num = ref(Label);
  private VIPlevel = ref(Label);
  private raise = ref(Button);
  private confirm = ref(Button);

  onOpen(below: UIID | 0, { day }: { day: number }) {
    const levels = ConfigManager.getConfig('VipLevelConfig')!,
      now = levels[player().playerInfo.playerVipLevel]!,
      better = levels.find(({ repair_sign_num }) => repair_sign_num > now.repair_sign_num);
    this.question.text = `补签第${day}天，领取当日奖励？`;
    this.lab_num.text = `VIP${now.vip_level}每轮可补签${now.repair_sign_num}次`;
    this.VIPlevel.text = better ? `VIP${better.vip_level}每轮可补签${better.repair_sign_num}次` : '';
    this.raise.node.active = !!better;
    this.raise.onTap = () => {
      this.leave();
      leadTo(UIID.UIPayPrivilegeView, { type: 0 });
    };
    this.confirm.onTap = () => {
      this.close();
      signInActivity().GetRepairSign(day);
    };
  }
}
