import { Button, Label, Node, ref, refs, RichText } from '@engine';
import { ConfigManager } from '../../config/ConfigManager';
import { activityTemplate } from '../../data/activity/ActivityTemplateModel';
import { getReward } from '../../data/bag/goods';
import { player } from '../../data/player/PlayerInfoModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ARMY_REWARD_PRICE, CCYID, Phrase } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { phrase } from '../../screens/phrases';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { leadTo } from '../../screens/ways';
import { currencyConvert } from '../../utils/format';
import { esteemShown } from './item/rewardArmyItem';

const SHORT = '#f64260',
  ENOUGH = '#5b8f1e';

/** What a reward for the army may bring, and the order to begin it. */
export class RewardArmyView extends UIView {
  private rt_num = ref(RichText);
  private rt_hint = ref(RichText);
  /** one for each way in which it may go, the poorest first */
  lb_coin = refs(Label);
  private lock = ref(Node);
  private lb_vip = ref(Label);
  private btn_help = ref(Button);
  private btn_start = ref(Button);

  init() {
    this.btn_help.onTap = () => leadTo(UIID.UIUseItemTip, getReward(CCYID.Prestige)!);
    this.btn_start.onTap = () => this.begin();
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.UPDATE_PRESTIGE, this.showEsteem, this);
    this.showEsteem();
    this.showTiers();
  }
  ask() {
    activityTemplate().onSendPrestige();
  }
  private showTiers() {
    const tiers = ConfigManager.getConfig('MarketingRevenueConfig')!,
      { vip_level } = tiers.at(-1)!;
    this.rt_hint.text = phrase(Phrase.AboutEsteem);
    this.lb_coin.forEach((label, tier) => {
      label.text = currencyConvert(Math.floor(player().mineIncome * tiers[tier]!.rate));
    });
    this.lock.active = player().playerInfo.playerVipLevel < vip_level;
    this.lb_vip.text = `VIP${vip_level}解锁`;
  }
  private showEsteem() {
    const esteem = esteemShown();
    this.rt_num.text = `<color=${esteem < ARMY_REWARD_PRICE ? SHORT : ENOUGH}>${esteem}</c>/${ARMY_REWARD_PRICE}`;
  }
  private begin() {
    if (player().prestigeNum < ARMY_REWARD_PRICE)
      return TipsMgr.showTips(`繁荣值达到${ARMY_REWARD_PRICE}可开展活动`);
    activityTemplate().onBeginPrestige();
    this.close();
  }
}
