/*
 * Lets the player spend one of two items to get hours of income at once, and shows beforehand what
 * they bring. onSel is the centre: it marks the item, sets the count back to 1 and works out the
 * income, and both opening the view and a change of the chosen item go through it. A change of the
 * count only refreshes the figures.
 */
import { Button, Label, ref } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getGood, getReward } from '../../data/bag/goods';
import { buildings } from '../../data/building/BuildingModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import type { UIID } from '../../names/UIID';
import { messageOf } from '../../network/talk';
import { BuildingGetMineInfoOkPro } from '../../proto/building';
import { hasGood } from '../../screens/cost';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { CommonCountEditor, GridItem } from '../../ui/widgets';

const SILVER = 70006,
  GOLD = 70007;

/** Calls in the city's income of some hours at once. */
export class QuickMine extends UIView {
  private lpAg = ref(GridItem);
  private lpAu = ref(GridItem);
  private edBox = ref(CommonCountEditor);
  private lbMinutes = ref(Label);
  private lbIncome = ref(Label);
  private useBtn = ref(Button);
  private chosen = SILVER;
  /** how many there were when they were last drawn */
  private held = 0;

  init() {
    this.lpAg.isFunction = () => this.onSel(SILVER);
    this.lpAu.isFunction = () => this.onSel(GOLD);
    this.edBox.valueChangeEvent = () => this.refreshInfo();
    this.useBtn.onTap = () => this.onBtnUse();
  }
  onOpen(below: UIID | 0) {
    this.onSel(SILVER);
    EventMgr.addEventListener(GameEvent.ITEM_CHANGE, (_, { id }) => this.onItemChange(id), this);
  }
  private onSel(item: number) {
    this.chosen = item;
    this.initItems();
    this.edBox.setData(1, item);
    this.refreshInfo();
  }
  /**
   * Redraws the items alone, so the count that the player has set stays.
   */
  showOwned() {
    this.initItems();
  }
  private initItems() {
    // onItemChange compares with this number to tell a use from a gain: from 5 to 4 brings the
    // message, from 5 to 6 doesn't.
    this.held = getGood(this.chosen);
    for (const [cell, id] of [
      [this.lpAg, SILVER],
      [this.lpAu, GOLD],
    ] as const) {
      cell.data = getReward(id);
      cell.isShowShade = !getGood(id);
      cell.isShowSelected = id === this.chosen;
      cell.updateInfo();
    }
  }
  private refreshInfo() {
    // The seconds stand behind the equals sign of use_effect. With 3600 seconds, an incomeAll of 2
    // and a count of 3 the labels show 60 and 21600. The minutes are those of one item, while the
    // income is that of the whole count.
    const { use_effect } = ConfigHelper.getShopItemConfig(this.chosen)!,
      seconds = Number(use_effect.split('=')[1]),
      count = Math.min(this.edBox.getCount(), getGood(this.chosen)),
      { incomeAll } = messageOf(BuildingGetMineInfoOkPro);
    this.lbMinutes.text = `${seconds / 60}`;
    this.lbIncome.value = Math.floor(seconds * Number(incomeAll) * count);
  }

  private onBtnUse() {
    const count = this.edBox.getCount();
    if (hasGood(this.chosen, count)) buildings().onUseItem(this.chosen, count);
  }
  private onItemChange(id: number) {
    if (id !== this.chosen) return;
    // The comparison has to come before onSel, which overwrites held with the new number.
    if (getGood(id) < this.held) TipsMgr.showTips('使用成功！');
    this.onSel(id);
  }
}
