import { Button, Label, List, ref } from '@engine';
import { Words } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { bag } from '../../data/bag/BagModel';
import { getRewards } from '../../data/bag/goods';
import type { ItemVO } from '../../data/bag/ItemVO';
import type { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { Optionalitem } from './Optionalitem';

/** Boxes whose contents the player chooses: one of them, or as many as there are, spread over the choices. */
export class OptionalView extends UIView {
  private boxName = ref(Words);
  private optionalList = ref(List);
  private selectNum = ref(Label);
  private use = ref(Button);
  private itemVO!: ItemVO;
  private isAll = false;
  private choices: string[] = [];
  /** how many of them on each choice */
  private counts: number[] = [];

  onOpen(_below: UIID, { itemVO, isAll }: { itemVO: ItemVO; isAll: boolean }) {
    const { name, select_id, select_num } = ConfigHelper.getSelectShopItemConfig(itemVO.id)!,
      rewards = getRewards(select_id, select_num);
    this.itemVO = itemVO;
    this.isAll = isAll;
    this.choices = select_id.split('|');
    this.counts = this.choices.map(() => 0);
    this.boxName.value = name;
    this.use.onTap = () => this.onCilckUse();
    this.optionalList.onCell = (row, idx) =>
      (row.get(Optionalitem)!.data = {
        reward: rewards[idx]!,
        arrayNum: this.counts,
        idx,
        onCount: num => this.selectOptionalNum(idx, num),
      });
    this.showOwned();
  }
  /** What has been opened meanwhile can't be chosen for any more. */
  showOwned() {
    if (!this.owned) return this.close();
    if (this.chosen > this.boxes) this.counts.fill(0);
    this.draw();
  }
  /** a cell of the bag may show only a part of them */
  private get owned() {
    return bag().getAllBagList().get(this.itemVO.playerItemId)?.itemNnm ?? 0;
  }
  /** how many boxes may open */
  private get boxes() {
    return this.isAll ? this.owned : 1;
  }
  private get chosen() {
    return this.counts.reduce((sum, count) => sum + count, 0);
  }
  private draw() {
    this.optionalList.count = this.choices.length;
    this.selectNum.text = `已选: ${this.chosen}/${this.boxes}`;
  }

  selectOptionalNum(index: number, num: number) {
    const { counts, boxes } = this,
      others = this.chosen - counts[index]!;
    if (boxes === 1) {
      // a new choice takes the place of the old one
      if (num > 0) counts.fill(0);
      counts[index] = Math.min(1, num);
    } else if (others + num > boxes) TipsMgr.showTips('宝箱数量不足！');
    else counts[index] = num;
    this.draw();
  }
  private onCilckUse() {
    if (!this.chosen) return TipsMgr.showTips('请选择奖励！');
    bag()
      .onSelectItem(this.itemVO.id, this.counts.join('|'), this.choices.join('|'))
      ?.answered(this.close, this);
  }
}
