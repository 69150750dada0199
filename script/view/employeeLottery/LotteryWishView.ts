/*
 * Lets the player browse the wishes camp by camp, choose one and redeem it once its points are
 * gathered. The wish being looked at lives in _curWishData, while the chosen one is the model's
 * wishId; comparing the two decides what the button says and does. A tap in the list or an answer
 * of the server leads to initialize, which redraws from both.
 */
import { Button, Label, List, Progress, ref } from '@engine';
import { Face, FigureCard, TabGroup } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import type { LotteryWish } from '../../config/rows';
import { activityTemplate } from '../../data/activity/ActivityTemplateModel';
import { disciples } from '../../data/disciple/DiscipleModel';
import { employeeLottery } from '../../data/employeeLottery/EmployeeLotteryModel';
import { GiftKind } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { leadTo } from '../../screens/ways';
import { figureOf } from './figure';
import { WishListItem } from './WishListItem';

/** from 1 to 4 */
const campOf = ({ item_id }: LotteryWish) => ConfigHelper.getEmployeeConfig(item_id)!.type;

/** The player names somebody whom he would like to meet. Each high draw brings the two closer. */
export class LotteryWishView extends UIView {
  private lp_witch = ref(FigureCard);
  private bar_wish = ref(Progress);
  private lb_frequency = ref(Label);
  private camps = ref(TabGroup);
  private lt_disciple = ref(List);
  private btn_ok = ref(Button);
  private _wishAllList = ConfigManager.getConfig('LotteryWish')!;
  /**
   * Assigned in onOpen, so the handlers that init sets may read it only after the view has opened.
   */
  private _curWishData!: LotteryWish;

  init() {
    this.camps.onChange = () => this.showCamp();
    this.btn_ok.onTap = () => this.onClickBtnOk();
    this.lp_witch.node.get(Button)!.onTap = () =>
      leadTo(UIID.UINotHave, { generalsId: this._curWishData.item_id });
  }
  onOpen(below: UIID | 0) {
    // When no row has the chosen id, the first row is shown, so the config must hold at least one.
    this._curWishData = this._wishAllList.find(({ id }) => id === this.wishId) ?? this._wishAllList[0]!;
    // Tabs count from 0 and camps from 1: camp 3 selects tab 2, and showCamp adds the 1 again.
    this.camps.value = campOf(this._curWishData) - 1;
    this.initialize();
  }

  private get wishId() {
    return employeeLottery().employeeLotteryInfo?.wishId ?? 0;
  }
  private get isChosen() {
    return this._curWishData.id === this.wishId;
  }
  /**
   * Reaching the cost is enough: with a cost of 150, 150 points fill it and 149 do not.
   */
  private get isFull() {
    return (employeeLottery().employeeLotteryInfo?.highScore ?? 0) >= this._curWishData.cost;
  }
  private initialize() {
    const { employeeLotteryInfo } = employeeLottery(),
      { highScore = 0, wishNum = 0 } = employeeLotteryInfo ?? {},
      { cost } = this._curWishData,
      isReady = !this.isChosen || this.isFull;
    // Without the info the numbers above are mere defaults, so the count and the button are veiled
    // and the bar is left as it is.
    for (const { node } of [this.lb_frequency, this.btn_ok]) node.veiled = !employeeLotteryInfo;
    this.lb_frequency.text = `本月可获得祈愿次数：${wishNum}`;
    this.lp_witch.value = figureOf(this._curWishData.item_id);
    if (employeeLotteryInfo) this.bar_wish.value = [highScore, cost];
    this.btn_ok.enabled = isReady;
    this.btn_ok.node.get(Face)!.value = { text: this.isChosen ? '兑换' : '选择', gray: !isReady };
    this.showCamp();
  }
  private showCamp() {
    const rows = this._wishAllList.filter(row => campOf(row) === this.camps.value + 1);
    this.lt_disciple.onCell = (card, place) => {
      const item = card.get(WishListItem)!;
      item.data = rows[place]!;
      // Compared by identity, which works because both rows come out of _wishAllList.
      item.onShowXz(rows[place] === this._curWishData);
      card.below(Button)!.onTap = () => this.onClickWish(rows[place]!);
    };
    this.lt_disciple.count = rows.length;
  }
  private onClickWish(wish: LotteryWish) {
    this._curWishData = wish;
    this.initialize();
  }

  private onClickBtnOk() {
    const { id, item_id } = this._curWishData;
    // A tap on another wish merely chooses it; ask then refreshes the screen, and the next tap
    // redeems.
    if (!this.isChosen) return void employeeLottery().onLotteryEmployeeWish(id)?.answered(this.ask, this);
    if (!employeeLottery().employeeLotteryInfo?.wishNum) return TipsMgr.showTips('祈愿次数不足');
    // Read before the request goes out, since by the time of the answer he may already be in the
    // map.
    const isNew = !disciples().discipleMap.get(item_id)?.data;
    // somebody new presents himself
    activityTemplate()
      .receiveItem(GiftKind.Wish)
      ?.answered(reply => {
        reply.isShowDrug = isNew;
        this.ask();
      }, this);
  }
  ask() {
    employeeLottery().onGetEmployeeLottery()?.answered(this.initialize, this);
  }
}
