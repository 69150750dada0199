/*
 * Shows the golden-egg tasks that earn hammers, beside a recharge pack whose price and contents
 * are filled in once by init. What changes comes from activityTemplate(): ask requests it, and an
 * ActivitiesGetGoldenEggContentOkPro message runs show again. There offerOf turns each task into a
 * row, whose tap either claims the reward or leads to the place where the task is done.
 */
import { Button, Countdown, Label, List, Node, ref } from '@engine';
import { BAD, GOOD, TabGroup } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { SwitchManager } from '../../config/SwitchManager';
import { activityTemplate, type EggTask } from '../../data/activity/ActivityTemplateModel';
import { getRewards } from '../../data/bag/goods';
import { home } from '../../data/home/HomeModel';
import { vipPay } from '../../data/pay/VipPayModel';
import { ActId, TaskStatus } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { receive } from '../../network/talk';
import { ActivitiesGetGoldenEggContentOkPro } from '../../proto/activities';
import { UIView } from '../../screens/UIView';
import { leaveFor } from '../../screens/ways';
import { TsLayout } from '../../ui/widgets';
import { type Offer, showOffers } from '../pay/OfferRow';

const PACK = 44;

/** Where hammers come from: tasks, and a pack that is sold once. */
export class GetEggsPanel extends UIView {
  private tc_tab = ref(TabGroup);
  private text_time = ref(Countdown);
  private list_task = ref(List);
  private text_yuanjia = ref(Label);
  private text_xianjia = ref(Label);
  private itemsLayout = ref(TsLayout);
  private btn_buy = ref(Button);
  private node_isGet = ref(Node);

  init() {
    const { original_price, price, first_charge_item_id, first_charge_item_count } =
      ConfigHelper.getRechargeConfig(PACK)!;
    this.text_yuanjia.text = `原价：${original_price}元`;
    this.text_xianjia.text = `现价：${price}元`;
    this.itemsLayout.data = getRewards(first_charge_item_id, first_charge_item_count);
    this.btn_buy.onTap = () => vipPay().onPushPay(PACK);
  }
  onOpen(below: UIID | 0) {
    receive(ActivitiesGetGoldenEggContentOkPro, this.show, this);
    this.activity = ActId.zjd;
    this.tc_tab.value = 0;
    this.tc_tab.node.active = SwitchManager.isPay;
    // The model tells seconds and the countdown wants milliseconds, hence the factor of 1000.
    this.text_time.until = 1000 * home().getActEndShowTime(ActId.zjd);
    // Paints at once from what the model already holds; the message received above repaints it
    // later.
    this.show();
  }
  ask() {
    activityTemplate().getSmashEggDatas();
  }

  private show() {
    const { buyFlag } = activityTemplate().getSmashEggInfo();
    // The button and the mark take opposite values of buyFlag, so exactly one of them is switched
    // on.
    this.btn_buy.node.active = !buyFlag;
    this.node_isGet.active = buyFlag;
    showOffers(this.list_task, activityTemplate().eggTasks.map(offerOf));
  }
}

/**
 * A task at 3 of 5 reads "(3/5)" in the BAD colour, and from 5 of 5 on in GOOD. Once its reward is
 * taken the count is dropped and only the remark stays. The button's text and its tap both hang on
 * isReady, so they must change together.
 */
function offerOf({ config, state, now, need }: EggTask): Offer {
  const { id, remark, reward_item_ids, reward_item_num, goto_window } = config,
    isReady = state === TaskStatus.Completed,
    isTaken = state === TaskStatus.Received;
  return {
    title: isTaken ? remark : `${remark} <color=${now >= need ? GOOD : BAD}>(${now}/${need})</color>`,
    goods: getRewards(reward_item_ids, reward_item_num),
    done: isTaken && '已领取',
    button: isReady ? { text: '领取', dot: true } : { text: '前往', look: 'jade' },
    onTap: () => (isReady ? activityTemplate().getEggProssReward(id) : goTo(goto_window)),
  };
}
const goTo = (functionId: number) => leaveFor(functionId, [UIID.UIGetEggsPanel, UIID.UIActivityMainView]);
