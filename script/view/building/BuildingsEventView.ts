import { Button, fill, Label, Node, ref, refs, Sprite } from '@engine';
import { Each, Face } from '@kit';
import { EventMgr } from '../../common/EventMgr';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { AffairsConfig, ChapterEventConfig } from '../../config/rows';
import { basilika } from '../../data/building/BasilikaModel';
import { conditionsMet } from '../../data/building/dispatch';
import { AppConst } from '../../misc/AppConst';
import { GameEvent } from '../../misc/EventConst';
import { UIID } from '../../misc/UIID';
import { receive } from '../../network/talk';
import { TaskCommitAffairTaskOkPro } from '../../proto/task';
import { pictureAt } from '../../res/pictures';
import { uiManager } from '../../ui/UIManager';
import { UIView } from '../../ui/UIView';
import { TsLayout } from '../../ui/widgets';
import { hasGood } from '../../utils/cost';
import { getGood, getRewards } from '../../utils/goods';
import { DispatchSeat } from './DispatchSeat';

/** kinds of affairs, which are also the order of their panels */
enum Kind {
  Box = 1,
  Choice,
  Dispatch,
  Purchase,
}
const SEATS = 5,
  /** a title with more characters is written smaller */
  LONG = 5;

/** A small affair of the city: a gift, a question, an errand or a bargain, and what comes of it. */
export class BuildingsEventView extends UIView {
  private screenTitle = ref(Label);
  private lbDesc = ref(Label);
  private sign = ref(Sprite);
  private panels = ref(Node);
  private lyReward = ref(TsLayout);
  private confirmBtn = ref(Button);
  private options = refs(Button);
  private lyDiziHead = ref(Each);
  private recommend = ref(Label);
  private starVss = ref(Node);
  private sendBtn = ref(Button);
  private buyReward = ref(TsLayout);
  private lbOriginal = ref(Label);
  private buyBtn = ref(Button);
  private affair!: AffairsConfig;
  private story!: ChapterEventConfig;
  private _employeeIds: number[] = Array(SEATS).fill(0);
  /** the option that was chosen */
  private _choiceId = 0;

  init() {
    this.confirmBtn.onTap = () => this.commit('');
    this.options.forEach((option, place) => (option.onTap = () => this.onBtnChoice(place + 1)));
    this.sendBtn.onTap = () => uiManager.open(UIID.UILoading, () => this.commit(this._employeeIds.join('|')));
    this.buyBtn.onTap = () => this.onCilckBuy();
    this.lyDiziHead.onChild = (seat, index) => this.drawSeat(seat, index);
  }
  onOpen(below: UIID | 0, args?: { eventId: number }) {
    super.onOpen(below);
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
    this.showErrand();
    this.showPrice();
    receive(TaskCommitAffairTaskOkPro, this.onCommitAffairTaskOk, this);
    EventMgr.addEventListener(GameEvent.CHALLENGE_SELECT_DIZI, (_, choice) => this.onSeated(choice), this);
  }
  private show(kind: Kind) {
    this.panels.children.forEach((panel, place) => (panel.active = place === kind - 1));
  }
  private commit(value: string) {
    basilika().onCommitAffairTask(this.affair.id, value);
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
    this._choiceId = option;
    this.commit(`${option}`);
  }

  private showErrand() {
    this.recommend.text = this.affair.emp_content;
    this.lyDiziHead.count = Math.min(SEATS, this.affair.emp_num);
    this.setStarColour();
  }
  private drawSeat(seat: Node, index: number) {
    seat.get(DispatchSeat)!.value = this._employeeIds[index]!;
    seat.get(Button)!.onTap = () => uiManager.open(UIID.UIChallengeSendDiziList, [this._employeeIds, index]);
  }
  private onSeated({ discipleId, idx }: { discipleId: number; idx: number }) {
    this._employeeIds[idx] = discipleId;
    this.showErrand();
  }
  /** a star for each condition, in colour for those that somebody meets */
  private setStarColour() {
    const met = conditionsMet(this.affair.emp_conditions, this._employeeIds),
      count = met.filter(Boolean).length;
    this.starVss.active = met.length > 0;
    this.starVss.find('stars')!.children.forEach((star, place) => {
      star.active = place < met.length;
      star.get(Sprite)!.frame = place < count ? 'star' : 'star:off';
    });
  }

  private showPrice() {
    const { cost_ids1, cost_nums1, cost_nums2 } = this.affair;
    this.lbOriginal.text = `原价:       ${cost_nums2}`;
    this.buyBtn.node.get(Face)!.value = { text: '购买', price: cost_nums1, coin: iconOf(cost_ids1) };
  }
  private onCilckBuy() {
    if (hasGood(this.affair.cost_ids1, this.affair.cost_nums1)) this.commit('');
  }

  /** A gift or a bargain is over; of the others one hears how they went. */
  private onCommitAffairTaskOk({ affairResult, itemId, itemNum }: TaskCommitAffairTaskOkPro) {
    const { type } = this.affair,
      { result1Desc, result2Desc } = this.story;
    basilika().onGetAffairTaskInfo();
    if (type === Kind.Box || type === Kind.Purchase) return this.close();
    const wentWell = type === Kind.Choice ? this._choiceId === 1 : affairResult;
    this.lbDesc.text = wentWell ? result1Desc : result2Desc;
    this.lyReward.data = getRewards(itemId.join('|'), itemNum.join('|'));
    this.confirmBtn.node.active = false;
    this.show(Kind.Box);
  }
}

const iconOf = (good: number) =>
    pictureAt(AppConst.iconItemPath + ConfigHelper.getShopItemConfig(good)?.icon),
  /** nothing is shown for what is free */
  costOf = (good: number, need: number) =>
    need > 0 ? { art: iconOf(good), have: getGood(good), need } : false;
