/*
 * Shows one fund at a time, with its price and the steps that pay out. The chosen tab is the index
 * into `FUNDS`, and the `fund` getter turns it into the entry that drawing and buying work on.
 * `setInfo` draws at once from what the model holds; later data comes through the refresh event,
 * which draws again. What is bought, reached or ready is asked of the cornucopia model and not
 * kept here.
 */
import { Button, Label, List, Node, ref, Sprite } from '@engine';
import { Face, TabGroup } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { cornucopia, FUNDS, type FundStep } from '../../data/activity/CornucopiaModel';
import { getRewards } from '../../data/bag/goods';
import { vipPay } from '../../data/pay/VipPayModel';
import { player } from '../../data/player/PlayerInfoModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ResKeeper } from '../../res/ResKeeper';
import { TipsMgr } from '../../screens/TipsMgr';
import { addTabDot } from '../../ui/redPoints';
import { type Offer, showOffers } from './OfferRow';

/** Four funds, each for a way in which the sect grows. */
export class growthFundNode extends ResKeeper {
  private funds = ref(TabGroup);
  private heading = ref(Label);
  private picture = ref(Sprite);
  private atOnce = ref(Label);
  private condition = ref(Node);
  private vip = ref(Label);
  private full = ref(Label);
  private buy = ref(Button);
  private list = ref(List);

  onLoad() {
    this.funds.onChange = () => this.show();
    this.buy.onTap = () => this.onBuy();
    // Dots are tied to tabs by place, so the order of `FUNDS` must match the tabs in the scene.
    FUNDS.forEach(({ dot }, tab) => addTabDot(this.funds, tab, dot));
    EventMgr.addEventListener(GameEvent.INTERFACE_TO_REFRES, this.show, this);
  }
  setInfo() {
    const { playerLevel } = player().playerInfo;
    // A tab is hidden until the player reaches the level its function asks for. The first is then
    // chosen without a look at whether it is visible.
    this.funds.node.children.forEach((tab, i) => {
      tab.active = playerLevel >= ConfigHelper.getFunctionConfig(FUNDS[i]!.functionId)!.player_level;
    });
    this.funds.value = 0;
    this.show();
  }
  ask() {
    cornucopia().GetLevelGrowInfo();
  }

  private get fund() {
    return FUNDS[this.funds.value]!;
  }
  private show() {
    const { name, rechargeId, functionId, picture } = this.fund,
      { price, original_price, first_charge_item_count } = ConfigHelper.getRechargeConfig(rechargeId)!,
      { vip_level } = ConfigHelper.getFunctionConfig(functionId)!,
      isBought = cornucopia().isBought(this.fund);
    this.heading.text = name;
    this.setCommonSprite(this.picture, picture, 'activity', 'growthFund/');
    this.atOnce.text = `购买即得${first_charge_item_count}仙玉，此后每达成一项，再领一份`;
    this.full.text = `原价：${original_price}元`;
    // A fund open to everybody has level 0 here, and the VIP line is hidden instead of reading
    // `VIP0`.
    this.condition.active = vip_level > 0;
    this.vip.text = `VIP${vip_level}可购买`;
    this.buy.node.get(Face)!.value = { text: isBought ? '已购买' : `${price}元`, gray: isBought };
    showOffers(this.list, cornucopia().stepsOf(this.fund).map(offerOf));
  }
  private onBuy() {
    // The buy button is turned gray but not disabled once the fund is bought, so this check is
    // what keeps a tap from starting a second payment.
    if (cornucopia().isBought(this.fund)) TipsMgr.showTips('已购买');
    else vipPay().onPushPay(this.fund.rechargeId);
  }
}

function offerOf(step: FundStep): Offer {
  // A place fund has no running count, so it reads 0/1 or 1/1. Another fund sets its progress
  // against the task's score: progress 12 with a score of 20 reads (12/20).
  const { fund, task, receiveBox } = step,
    isReached = cornucopia().isReached(step),
    [now, goal] = fund.isPlace ? [Number(isReached), 1] : [cornucopia().progressOf(fund), task.score];
  return {
    title: `${task.task_desc}<color=${isReached ? '#2f6f3a' : '#705839'}>(${now}/${goal})</color>`,
    goods: getRewards(task.item_ids, task.item_nums),
    button: {
      text: '领取',
      look: cornucopia().isBought(fund) ? 'red' : 'wood',
      gray: !isReached,
      dot: cornucopia().isReady(step),
    },
    done: receiveBox && '已领取',
    // Readiness is asked again at the tap, so it follows the model and not the state at drawing. A
    // step that is reached in a fund not bought is not gray, and its tap names the missing
    // purchase.
    onTap() {
      if (cornucopia().isReady(step)) cornucopia().ReceiveAward(task.sort, task.type);
      else TipsMgr.showTips(cornucopia().isBought(fund) ? '未达到领取条件' : '未购买');
    },
  };
}
