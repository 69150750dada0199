import { Button, EditBox, Label, ref } from '@engine';
import type { Reward } from '../../data/bag/goods';
import { ResKeeper } from '../../res/ResKeeper';
import { TipsMgr } from '../../screens/TipsMgr';
import { GridItem } from '../../ui/widgets';

/** the most boxes that can be typed for one choice */
const MOST = 500;

interface Choice {
  reward: Reward;
  /** boxes given to each choice; the dialog changes it */
  arrayNum: readonly number[];
  idx: number;
  /** hears how many he has given to it */
  onCount: (num: number) => void;
}

/** One of the things that a box of choice may hold, and how many boxes are to open on it. */
export class Optionalitem extends ResKeeper {
  private gridItem = ref(GridItem);
  private theName = ref(Label);
  private inputBox = ref(EditBox);
  private minus = ref(Button);
  private plus = ref(Button);
  private choice!: Choice;

  onLoad() {
    this.minus.onTap = () => this.onCilckModified(-1);
    this.plus.onTap = () => this.onCilckModified(1);
    // not while he writes: more than there are boxes is refused, and its first digit might not be
    this.inputBox.onDone = text => this.onInputFinish(text);
  }
  set data(choice: Choice) {
    this.choice = choice;
    this.gridItem.lbExtraName = this.theName;
    this.gridItem.data = choice.reward;
    this.theName.text = choice.reward.base.name;
    this.show(this.count);
  }
  private get count() {
    return this.choice.arrayNum[this.choice.idx]!;
  }
  private show(count: number) {
    this.inputBox.text = String(count);
  }

  private onCilckModified(step: number) {
    const count = this.count + step;
    if (count >= 0) this.take(count);
  }
  private onInputFinish(text: string) {
    if (/^\d+$/.test(text)) return this.take(Math.min(MOST, Number(text)));
    TipsMgr.showTips('不可以输入中文！');
    this.show(this.count);
  }
  private take(num: number) {
    this.show(num);
    this.choice.onCount(num);
  }
}
