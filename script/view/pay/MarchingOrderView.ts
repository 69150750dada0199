/*
 * Shows the pass on three tabs, one for the levels' rewards and two for tasks. ask() fetches the
 * pass of the opened activity and show() redraws the head, the dots and the current tab from the
 * model. Claims lead back to ask() once answered, and so does a change in the activity's tasks, so
 * the screen follows the model and is not patched by hand. Bought levels arrive as a message of
 * their own and are handled by onRaised().
 */
import { Button, Label, List, Node, Progress, ref } from '@engine';
import { TabGroup } from '@kit';
import { SwitchManager } from '../../config/SwitchManager';
import { activityTemplate } from '../../data/activity/ActivityTemplateModel';
import { getRewards } from '../../data/bag/goods';
import { home } from '../../data/home/HomeModel';
import { marchingOrder, type PassTask } from '../../data/pay/MarchingOrderModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { TaskStatus } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { receive } from '../../network/talk';
import { PlayerBuyBattlePassLevelOkPro } from '../../proto/player';
import { pageOf, type Page } from '../../screens/pageOf';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { leaveFor } from '../../screens/ways';
import { placesOf } from '../../utils/lists';
import { secToYMD } from '../../utils/moments';
import { militaryOrderItem } from './militaryOrderItem';
import { type Offer, showOffers } from './OfferRow';

/**
 * The dots in show() are listed in this same order, so a tab that is added or moved must be
 * changed there too.
 */
enum Tab {
  Rewards,
  Daily,
  Weekly,
}
const RENEWALS = { [Tab.Daily]: '每天', [Tab.Weekly]: '每周一' };

/** The battle pass: its levels, and the tasks that raise it. It is opened with the activity's id. */
export class MarchingOrderView extends UIView {
  private level = ref(Label);
  private exp = ref(Progress);
  private end = ref(Label);
  private buyLevels = ref(Button);
  private buyPremium = ref(Button);
  private takeAll = ref(Button);
  private tabs = ref(TabGroup);
  private rewardPage = ref(Node);
  private taskPage = ref(Node);
  private rewards = ref(List);
  private tasks = ref(List);
  private premiumHead = ref(Node);
  private hint = ref(Label);
  /** the tab from which levels were bought */
  private bought = Tab.Rewards;

  init() {
    const order = marchingOrder();
    this.tabs.onChange = tab => this.turnTo(tab);
    this.buyLevels.onTap = () => {
      // Noted before the dialog opens, so that onRaised() can tell whether the player has changed
      // tabs since.
      this.bought = this.tabs.value;
      uiManager.open(UIID.UIBuyGradeView);
    };
    this.buyPremium.onTap = () => uiManager.open(UIID.UIRapidMarchView);
    this.takeAll.onTap = () => {
      // One request takes all that is due, so it is sent only if at least one level has something
      // to take.
      if (order.levels.some(level => order.canTake(level)))
        order.ReceiveBattlePass()?.answered(this.ask, this);
      else TipsMgr.showTips('没有奖励可领取！');
    };
  }
  onOpen(below: UIID | 0, page: Page) {
    // The event carries the id of the activity that changed; those of other activities are
    // ignored.
    EventMgr.addEventListener(
      GameEvent.ACTIVITY_TASK_CONTENTCHANGE,
      (_, { activityId }) => activityId === this.activity && this.ask(),
      this,
    );
    receive(PlayerBuyBattlePassLevelOkPro, this.onRaised, this);
    // Must be set before ask(), which requests the pass by this id.
    this.activity = pageOf(page);
    this.tabs.value = Tab.Rewards;
  }

  ask() {
    this.veilUntil(
      marchingOrder().GetMarchingOrder(this.activity)?.answered(this.show, this),
      this.buyLevels,
      this.buyPremium,
    );
  }
  private show() {
    // goal, topLevel and the tasks are read from the model, so this relies on the model having
    // taken in the answer before show() runs.
    const order = marchingOrder(),
      { level, score } = order.pass,
      isTop = level >= order.topLevel,
      hasDone = (isDaily: boolean) =>
        order.tasksOf(isDaily).some(task => task.status === TaskStatus.Completed),
      dots = [order.levels.some(entry => order.canTake(entry)), hasDone(true), hasDone(false)];
    this.end.text = `活动结束日期：${secToYMD(home().lastDayOf(order.activityId))}`;
    this.level.text = `${level}`;
    this.exp.value = [score, order.goal];
    // At the top level there is nothing left to fill or buy, so the bar and the button go
    // together. This also keeps the purchase dialog from being opened with no levels left.
    this.exp.node.active = this.buyLevels.node.active = !isTop;
    // Offered only while payment is switched on, the premium pass is not yet owned and there is a
    // product to sell.
    this.buyPremium.node.active = SwitchManager.isPay && !order.isPremium && !!order.product;
    this.premiumHead.opacity = SwitchManager.isPay ? 255 : 0;
    this.tabs.dots = placesOf(dots);
    this.showTab();
  }
  /** the new rewards are shown, unless he has turned to something else meanwhile */
  private onRaised() {
    // Bought from the daily tab and still there, the player is taken to the rewards; having moved
    // on to the weekly tab, he stays on it.
    if (this.tabs.value === this.bought) this.turnTo(Tab.Rewards);
  }
  private turnTo(tab: Tab) {
    this.tabs.value = tab;
    this.showTab();
    // Only a change of tab goes back to the top. show() calls showTab() directly, so a refresh
    // after a claim does not send the player there.
    for (const list of [this.rewards, this.tasks]) list.scrollToIndex(0, 0.1);
  }
  private showTab() {
    const tab: Tab = this.tabs.value;
    this.rewardPage.active = tab === Tab.Rewards;
    this.taskPage.active = tab !== Tab.Rewards;
    if (tab === Tab.Rewards) this.showLevels();
    else this.showTasks(tab);
  }
  private showLevels() {
    const { levels } = marchingOrder();
    // The handler is replaced at each drawing because it holds the levels array of that moment; it
    // has to be in place before the count is set.
    this.rewards.onCell = (cell, i) => {
      const row = cell.get(militaryOrderItem)!;
      row.onTaken = () => this.ask();
      row.data = levels[i]!;
    };
    this.rewards.count = levels.length;
  }
  private showTasks(tab: Tab.Daily | Tab.Weekly) {
    this.hint.text = `任务${RENEWALS[tab]}0点重置`;
    showOffers(
      this.tasks,
      marchingOrder()
        .tasksOf(tab === Tab.Daily)
        .map(task => offerOf(task, () => this.claim(task))),
    );
  }
  private claim({ config }: PassTask) {
    activityTemplate()
      .onReceiveActivitiesContent(config.id)
      ?.answered(() => {
        // The experience is announced only once the claim is answered, and the pass is then
        // fetched again for the new level and dots.
        TipsMgr.showTips(`获取经验+${config.process}`);
        this.ask();
      }, this);
  }
}

function offerOf({ config, status, now, need }: PassTask, claim: () => void): Offer {
  // process is the experience a task brings here, whereas NewSeverGift uses the same column as the
  // sum to reach.
  const { remark, process, goto_window, reward_item_ids, reward_item_num } = config,
    isDone = status === TaskStatus.Completed;
  return {
    title: `${remark}<color=#705839>(${now}/${need})</color>`,
    note: `经验值：+${process}`,
    goods: getRewards(reward_item_ids, reward_item_num),
    button: isDone ? { text: '领取', dot: true } : { text: '前往', look: 'jade' },
    done: status === TaskStatus.Received && '已领取',
    // The choice is fixed when the row is built: a completed task claims, any other leads to the
    // window where it can be done.
    onTap: () => (isDone ? claim() : leaveFor(goto_window, UIID.UIMarchingOrderView)),
  };
}
