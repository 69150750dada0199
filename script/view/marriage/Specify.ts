/*
 * Finds matches for a child in the family of another player, whose number is typed in. setInfo
 * stores the child, the button sends the request, and show fills the list from the answer.
 */
import { Button, EditBox, Label, List, ref } from '@engine';
import type { ChildrenVO } from '../../data/offspring/ChildrenVO';
import { candidatesOf } from '../../data/offspring/matches';
import { offspring } from '../../data/offspring/OffspringModel';
import type { PartnerGetPlayerChildrenListOkPro } from '../../proto/partner';
import { ResKeeper } from '../../res/ResKeeper';
import { TipsMgr } from '../../screens/TipsMgr';
import { childrenItem } from './childrenItem';

/** The unmarried children of a player whose number is known. */
export class Specify extends ResKeeper {
  private words = ref(EditBox);
  private seek = ref(Button);
  private list = ref(List);
  private emptyText = ref(Label);
  private child!: ChildrenVO;

  onLoad() {
    this.words.numeric = true;
    this.seek.onTap = () => this.onSerch();
    this.list.count = 0;
  }
  setInfo(child: ChildrenVO) {
    this.child = child;
  }
  /**
   * Empty input only brings a notice. Text that doesn't start with a number is sent as 0, because
   * NaN falls back to it.
   */
  private onSerch() {
    const { text } = this.words;
    if (!text) TipsMgr.showTips('玩家Id不能为空');
    else
      offspring()
        .onGetPlayerChildrenList(Number.parseInt(text, 10) || 0)
        ?.answered(this.show, this);
  }
  private show(news: PartnerGetPlayerChildrenListOkPro) {
    const candidates = candidatesOf(news);
    this.list.onCell = (row, i) =>
      (row.get(childrenItem)!.data = { child: this.child, candidate: candidates[i]! });
    this.list.count = candidates.length;
    // Written only once an answer has come, so the panel doesn't claim an empty family before any
    // search.
    this.emptyText.text = '这位道友没有待嫁娶的子嗣';
  }
}
