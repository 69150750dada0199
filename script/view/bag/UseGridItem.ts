import { Button, Label, ref, Slider } from '@engine';
import { Face } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { bag } from '../../data/bag/BagModel';
import { getGood, type Reward } from '../../data/bag/goods';
import { ChipType, ItemVO } from '../../data/bag/ItemVO';
import { useItem } from '../../data/bag/useItem';
import { treasures } from '../../data/treasure/TreasureModel';
import type { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { GoodsIntro } from '../../ui/widgets';
import { currencyConvert } from '../../utils/format';

/** as many as can be chosen */
const MOST = 9999;

/** How many of an item to use; of chips, how many treasures to make of them. */
export class UseGridItem extends UIView {
  private good = ref(GoodsIntro);
  private Slider = ref(Slider);
  private useCount = ref(Label);
  private useBtn = ref(Button);
  private minus = ref(Button);
  private plus = ref(Button);
  private item!: ItemVO;
  private chosen = 0;

  onOpen(_below: UIID, good: ItemVO | Reward) {
    this.item = good instanceof ItemVO ? good : bag().createItemVO(good.base.id);
    this.good.data = good;
    this.useBtn.node.get(Face)!.value = this.isChip ? '合成' : '使用';
    this.useBtn.onTap = () => this.onUseItem();
    this.minus.onTap = () => this.onButton(-1);
    this.plus.onTap = () => this.onButton(1);
    this.Slider.onChange = part => this.SliderBarCallback(part);
    this.chosen = 1;
    this.showOwned();
  }
  showOwned() {
    this.good.note = `拥有${currencyConvert(this.owned)}个`;
    this.choose(Math.min(this.chosen, this.most));
  }
  private get isChip() {
    return this.item.isChip(ChipType.Treasure);
  }
  /** one entry of the bag is used at a time; a good that is only named is used wherever it lies */
  private get owned() {
    const { playerItemId, id } = this.item;
    return playerItemId ? (bag().getAllBagList().get(playerItemId)?.itemNnm ?? 0) : getGood(id);
  }
  private get most() {
    const { target_item_id } = this.item.base,
      size = this.isChip ? ConfigHelper.getWeaponConfig(target_item_id)!.piece_num : 1;
    return Math.min(MOST, Math.floor(this.owned / size));
  }

  private choose(count: number) {
    const { most } = this;
    this.chosen = count;
    this.Slider.value = most ? count / most : 0;
    this.useCount.text = `数量：${count}/${currencyConvert(most)}`;
  }
  private onButton(step: number) {
    const count = this.chosen + step;
    if (count >= 0 && count <= this.most) this.choose(count);
  }
  private SliderBarCallback(part: number) {
    // products such as 0.28 × 25 lie a hair above the whole number that is meant
    this.choose(Math.ceil(+(this.most * part).toFixed(6)));
  }

  private onUseItem() {
    const { item, isChip } = this,
      count = Math.min(this.chosen, this.most);
    if (count <= 0) return TipsMgr.showTips(isChip ? '碎片数量不足' : '道具数量不足');
    if (isChip) treasures().requestMergeChip(count, item.base.target_item_id);
    else useItem(item, count);
    this.close();
  }
}
