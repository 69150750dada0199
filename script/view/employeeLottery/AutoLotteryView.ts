/*
 * Lets the player choose how many draws, in steps of ten, to spend on one kind of token, and sends
 * them as a single request. The buttons and every refresh of the owned tokens pass through one
 * clamping step, so the stored count and its label agree. Confirming hands the stored count to the
 * model and closes the window.
 */
import { Button, Label, ref } from '@engine';
import { getGood, getReward } from '../../data/bag/goods';
import { employeeLottery } from '../../data/employeeLottery/EmployeeLotteryModel';
import { RecruitProps } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { GoodsIntro } from '../../ui/widgets';
import { currencyConvert } from '../../utils/format';

const TEN = 10,
  /** draws that one request asks for at most */
  MOST = 990,
  HINT = '连续招募仅可选择十连招募的倍数';

/** Many ten-draws at once. */
export class AutoLotteryView extends UIView {
  private good = ref(GoodsIntro);
  private hint = ref(Label);
  private buyNum = ref(Label);
  private less = ref(Button);
  private more = ref(Button);
  private most = ref(Button);
  private ok = ref(Button);
  private type = RecruitProps.normal;
  private _recruitNum = TEN;

  init() {
    this.less.onTap = () => this.onBuyItem(-TEN);
    this.more.onTap = () => this.onBuyItem(TEN);
    this.most.onTap = () => this.onBuyItem(MOST);
    this.ok.onTap = () => this.onBuyItemOk();
  }
  onOpen(below: UIID | 0, { type }: { type: RecruitProps }) {
    this.type = type;
    this.good.data = getReward(type)!;
    this.hint.text = type === RecruitProps.normal ? HINT : `${HINT}，每次十连必得武将`;
    this._recruitNum = TEN;
    this.showOwned();
  }
  showOwned() {
    this.good.note = `当前拥有${currencyConvert(getGood(this.type))}`;
    // A step of zero clamps the count again, as the number of owned tokens may have changed, and
    // rewrites the label.
    this.onBuyItem(0);
  }
  /** whole tens of tokens */
  private get tens() {
    const owned = getGood(this.type);
    return owned - (owned % TEN);
  }
  private onBuyItem(step: number) {
    // The floor of ten is applied last and so wins over the other two limits. With 57 tokens and a
    // count of 10, a step of 990 gives min(1000, 50, 990) = 50.
    this._recruitNum = Math.max(TEN, Math.min(this._recruitNum + step, this.tens, MOST));
    this.buyNum.text = `${currencyConvert(this._recruitNum)}/${currencyConvert(this.tens)}`;
  }
  private onBuyItemOk() {
    employeeLottery().recruit(this.type, this._recruitNum);
    this.close();
  }
}
