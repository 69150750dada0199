/*
 * Plays one affair from its opening to its result. On opening it looks up the affair and its story
 * and fills the panels of all kinds, of which show leaves one visible. The buttons lead to commit
 * with a value that depends on the kind, and onCommitAffairTaskOk then either closes the screen or
 * turns the gift panel into a page with the result. The check in ask closes the screen when the
 * affair is no longer listed, unless isSettled tells that a result is being read.
 */
import { Button, fill, Label, Node, ref, refs, Sprite } from '@engine';
import { Face } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { AffairsConfig, ChapterEventConfig } from '../../config/rows';
import { getGood, getRewards, pictureOf } from '../../data/bag/goods';
import { basilika } from '../../data/building/BasilikaModel';
import { UIID } from '../../names/UIID';
import type { TaskCommitAffairTaskOkPro } from '../../proto/task';
import { hasGood } from '../../screens/cost';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/widgets';
import { Errand } from './Errand';

/** kinds of affairs, which are also the order of their panels */
enum Kind {
  Box = 1,
  Choice,
  Dispatch,
  Purchase,
}
/** a title with more characters is written smaller */
const LONG = 5;

/** A small affair of the city: a gift, a question, an errand or a bargain, and what comes of it. */
export class BuildingsEventView extends UIView {
  private screenTitle = ref(Label);
  private lbDesc = ref(Label);
  private sign = ref(Sprite);
  private panels = ref(Node);
  private lyReward = ref(TsLayout);
  private confirmBtn = ref(Button);
  private options = refs(Button);
  private errand = ref(Errand);
  private sendBtn = ref(Button);
  private buyReward = ref(TsLayout);
  private lbOriginal = ref(Label);
  private propIcon = ref(Sprite);
  private buyBtn = ref(Button);
  private affair!: AffairsConfig;
  private story!: ChapterEventConfig;
  /** the option that was chosen */
  private _choiceId = 0;
  /** one reads how it went */
  private isSettled = false;

  init() {
    this.confirmBtn.onTap = () => this.commit('');
    this.options.forEach((option, place) => (option.onTap = () => this.onBtnChoice(place + 1)));
    // The team goes out as one string: 3 and 7 become "3|7".
    this.sendBtn.onTap = () => this.errand.send(team => this.commit(team.join('|')));
    this.buyBtn.onTap = () => this.onCilckBuy();
  }
  onOpen(below: UIID | 0, args?: { eventId: number }) {
    // Without args the id is 0. If there is no affair for the id, or no story for the affair, the
    // screen closes before the fields are set.
    const affair = ConfigHelper.getAffairsConfig(args?.eventId ?? 0),
      story = affair && ConfigHelper.getChapterEventConfig(affair.event_id);
    if (!story) return this.close();
    this.affair = affair;
    this.story = story;
    this.screenTitle.text = story.eventname;
    this.screenTitle.size = story.eventname.length > LONG ? 36 : 46;
    this.lbDesc.text = story.eventDesc;
    this.setCommonSprite(this.sign, `cnsj_${affair.type}`, 'Home');
    this.show(affair.type);
    this.lyReward.data = this.buyReward.data = getRewards(affair.item_ids1, affair.item_nums1);
    this.showOptions();
    this.errand.begin(affair);
    this.showPrice();
  }
  /** Who has been heard, or has left, waits no longer. */
  ask() {
    basilika()
      .onGetAffairTaskInfo()
      ?.answered(({ affairIds, outAffairIds }) => {
        const isWaiting = [...affairIds, ...outAffairIds].includes(this.affair.id);
        if (!isWaiting && !this.isSettled) this.close();
      }, this);
  }
  private show(kind: Kind) {
    // Kinds count from 1 and children from 0, so Dispatch, which is 3, shows the child at place 2.
    this.panels.children.forEach((panel, place) => (panel.active = place === kind - 1));
  }
  showOwned() {
    this.showOptions();
  }
  private commit(value: string) {
    basilika().onCommitAffairTask(this.affair.id, value)?.answered(this.onCommitAffairTaskOk, this);
  }

  private showOptions() {
    const { cost_ids1, cost_nums1, cost_ids2, cost_nums2 } = this.affair,
      { option1Desc, option2Desc } = this.story;
    fill(this.options[0]!.node, { text: option1Desc, cost: costOf(cost_ids1, cost_nums1) });
    fill(this.options[1]!.node, { text: option2Desc, cost: costOf(cost_ids2, cost_nums2) });
  }
  private onBtnChoice(option: number) {
    const { cost_ids1, cost_nums1, cost_ids2, cost_nums2 } = this.affair,
      canPay = option === 1 ? hasGood(cost_ids1, cost_nums1) : hasGood(cost_ids2, cost_nums2);
    if (!canPay) return;
    // Must be kept before the commit, as the handler of the answer chooses the result text by it.
    this._choiceId = option;
    this.commit(`${option}`);
  }

  private showPrice() {
    // In a bargain the first cost is the price, which onCilckBuy checks; the second is for display
    // alone.
    const { cost_ids1, cost_nums1, cost_ids2, cost_nums2 } = this.affair;
    this.propIcon.frame = pictureOf(cost_ids2);
    this.lbOriginal.value = cost_nums2;
    this.buyBtn.node.get(Face)!.value = { text: '购买', price: cost_nums1, coin: pictureOf(cost_ids1) };
  }
  private onCilckBuy() {
    if (hasGood(this.affair.cost_ids1, this.affair.cost_nums1)) this.commit('');
  }

  /** A gift or a bargain is over; of the others one hears how they went. */
  private onCommitAffairTaskOk({ affairResult, itemId, itemNum }: TaskCommitAffairTaskOkPro) {
    const { type } = this.affair,
      { result1Desc, result2Desc } = this.story;
    // Set before the affairs are asked for anew: this one may be gone from the new list, and the
    // check in ask would close the screen over the result.
    this.isSettled = true;
    basilika().onGetAffairTaskInfo();
    if (type === Kind.Box || type === Kind.Purchase) return this.close();
    // For a question, option 1 leads to the first text and option 2 to the second; an errand goes
    // by affairResult.
    const wentWell = type === Kind.Choice ? this._choiceId === 1 : affairResult;
    this.lbDesc.text = wentWell ? result1Desc : result2Desc;
    this.lyReward.data = getRewards(itemId.join('|'), itemNum.join('|'));
    // The result borrows the gift's panel, and this button would commit the affair a second time.
    this.confirmBtn.node.active = false;
    this.show(Kind.Box);
  }
}

/** nothing is shown for what is free */
const costOf = (good: number, need: number) =>
  need > 0 ? { art: pictureOf(good), have: getGood(good), need } : false;
