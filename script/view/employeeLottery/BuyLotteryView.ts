import { Button, EditBox, Label, ref, Toggle } from '@engine';
import { readNumber } from '@kit';
import { getGood, getReward } from '../../data/bag/goods';
import { employeeLottery } from '../../data/employeeLottery/EmployeeLotteryModel';
import { CCYID, Phrase, RecruitProps } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { hasGood } from '../../screens/cost';
import { tell } from '../../screens/phrases';
import { UIView } from '../../screens/UIView';
import { GoodsIntro } from '../../ui/widgets';

interface Purchase {
  /** the token to buy */
  type: number;
  /** draws for which it is wanted */
  num: number;
  /** jade for one */
  consume?: number;
  /** what is missing is bought without asking, as far as that can be */
  auto?: boolean;
  /** buys so many */
  buy?: (count: number) => void;
  /** hears when the player switches `auto` */
  setAuto?: (isOn: boolean) => void;
}
const TEN = 10;

/** Buys tokens for jade. The player may leave it to the game from then on. */
export class BuyLotteryView extends UIView {
  private good = ref(GoodsIntro);
  private buyNum = ref(EditBox);
  private less10 = ref(Button);
  private minus = ref(Button);
  private plus = ref(Button);
  private more10 = ref(Button);
  private limit = ref(Label);
  private price_num = ref(Label);
  private autoBuy = ref(Toggle);
  private ok = ref(Button);
  private purchase!: Purchase;
  private _itemNum = 1;

  init() {
    const steps = [
      [this.less10, -TEN],
      [this.minus, -1],
      [this.plus, 1],
      [this.more10, TEN],
    ] as const;
    for (const [button, step] of steps) button.onTap = () => this.onChangeNum(this._itemNum + step);
    readNumber(
      this.buyNum,
      () => this._itemNum,
      count => this.onChangeNum(count),
      () => {},
    );
    this.autoBuy.onChange = isOn => this.purchase.setAuto?.(isOn);
    this.ok.onTap = () => this.onBuyItemOk();
  }
  onOpen(below: UIID | 0, purchase?: Purchase) {
    if (!purchase) return;
    this.purchase = purchase;
    const { type, num, auto = false } = purchase;
    this.autoBuy.checked = auto;
    this.good.data = getReward(type)!;
    // what the draws still lack, or what ten of them would
    this._itemNum = num > 0 ? Math.max(num, TEN) - getGood(type) : 1;
    this.showOwned();
  }
  ask() {
    if (this.purchase.type in RecruitProps)
      employeeLottery().onGetEmployeeLottery()?.answered(this.showOwned, this);
  }
  showOwned() {
    const { left } = this;
    this.good.note = `拥有${getGood(this.purchase.type)}个`;
    this.limit.text = left === Infinity ? '' : `今日还可购买${left}个`;
    this.onChangeNum(this._itemNum);
  }
  private get left() {
    return employeeLottery().tokensLeft(this.purchase.type);
  }
  private onChangeNum(count: number) {
    this._itemNum = Math.max(1, Math.min(count || 1, this.left));
    this.buyNum.text = String(this._itemNum);
    this.price_num.text = `${this.price}（拥有${getReward(CCYID.JADE)?.base.name}：${getGood(CCYID.JADE)}）`;
  }
  private get price() {
    return (this.purchase.consume ?? 0) * this._itemNum;
  }

  private onBuyItemOk() {
    if (this.left <= 0) {
      tell(Phrase.NoMoreTokens);
      // whoever draws on would be refused each time
      this.autoBuy.checked = false;
      return this.purchase.setAuto?.(false);
    }
    if (hasGood(CCYID.JADE, this.price)) this.purchase.buy?.(this._itemNum);
    this.close();
  }
}
