/*
 * Lets the player choose how many times a won stage is swept and shows the rewards for that
 * number. The stamina comes first from the opener and later from the server's messages, and both
 * go through show, which sets the limit of the stepper. After a sweep the chart is asked for
 * again, and its answer brings the new stamina back the same way.
 */
import { Button, Label, ref } from '@engine';
import { Stepper } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getRewards } from '../../data/bag/goods';
import { starChart } from '../../data/Weiguozi/WuiguoziModel';
import { TiliType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { receive } from '../../network/talk';
import { PointsGetTowerPointOkPro } from '../../proto/points';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/TsLayout';

const ENOUGH = '#3fa300',
  NONE = '#E00101';

/** Takes the rewards of a stage that is won, once for each point of stamina. */
export class SweepView extends UIView {
  private stage = ref(Label);
  private rewards = ref(TsLayout);
  private left = ref(Label);
  private amount = ref(Stepper);
  private ok = ref(Button);
  private levelId = 0;
  /**
   * Undefined until the first show, so that any amount counts as new then.
   */
  private mobility?: number;

  init() {
    this.amount.onChange = () => this.showRewards();
    this.amount.onNonsense = () => TipsMgr.showTips('不可以输入中文！');
    this.ok.onTap = () => this.sweep();
  }
  onOpen(below: UIID | 0, args?: { levelId: number; mobility: number }) {
    if (!args) return;
    // a point that comes back may be told to the chart below
    receive(PointsGetTowerPointOkPro, ({ mobilityInfo }) => this.show(mobilityInfo[0] ?? 0), this);
    this.levelId = args.levelId;
    this.show(args.mobility);
  }
  ask() {
    starChart().onGetTowerPoint();
  }

  /** with other stamina all of it is chosen */
  private show(mobility: number) {
    const isOther = mobility !== this.mobility;
    this.mobility = mobility;
    this.left.text = `${mobility}`;
    this.left.accent = mobility > 0 ? ENOUGH : NONE;
    // The limit never falls below 1: with no stamina one sweep stays chosen, and the button then
    // leads to the purchase.
    this.amount.max = Math.max(1, mobility);
    // The same amount told again must not undo the number the player has picked.
    if (isOther) this.amount.value = this.amount.max;
    this.showRewards();
  }
  private showRewards() {
    const { name, item_ids, item_nums } = ConfigHelper.getPointsConfig(this.levelId)!,
      times = (num: string) => Number(num) * this.amount.value;
    this.stage.text = `当前所处关卡: ${name}`;
    // Each amount is multiplied and joined again in the form getRewards takes: 10|3 with 4 sweeps
    // becomes 40|12.
    this.rewards.data = getRewards(item_ids, item_nums.split('|').map(times).join('|'));
  }
  private sweep() {
    // Too little stamina opens the purchase and sends nothing to the server.
    if (this.mobility! < this.amount.value) uiManager.open(UIID.UIBuyPhysicalStrength, TiliType.Weiguozhi);
    else starChart().onRaidsPointsTower(this.levelId, this.amount.value)?.answered(this.onSwept, this);
  }
  private onSwept() {
    TipsMgr.showTips('扫荡成功!');
    this.ask();
  }
}
