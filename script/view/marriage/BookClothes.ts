/*
 * Shows the recommended matches for one child and fetches new ones while refreshes are left.
 * setInfo has to come first, since both asking and drawing use the child it stores. ask and the
 * refresh button send the same request, with false and true as its flag, and both answers end in
 * show.
 */
import { Button, Label, List, ref } from '@engine';
import type { ChildrenVO } from '../../data/offspring/ChildrenVO';
import { candidatesOf } from '../../data/offspring/matches';
import { offspring } from '../../data/offspring/OffspringModel';
import type { PartnerGetRecommendChildrenListOkPro } from '../../proto/partner';
import { ResKeeper } from '../../res/ResKeeper';
import { TipsMgr } from '../../screens/TipsMgr';
import { childrenItem } from './childrenItem';

/** Matches that the server recommends for a child. */
export class BookClothes extends ResKeeper {
  private list = ref(List);
  private left = ref(Label);
  private refresh = ref(Button);
  private refreshNum = 0;
  private child!: ChildrenVO;

  onLoad() {
    this.refresh.onTap = () => {
      // The number starts at 0 and is known only from an answer, so a tap before the first one
      // just brings the notice.
      if (this.refreshNum > 0)
        offspring().onGetRecommendChildrenList(this.child, true)?.answered(this.show, this);
      else TipsMgr.showTips('刷新次数不足');
    };
  }
  setInfo(child: ChildrenVO) {
    this.child = child;
    this.list.scrollTo(0);
  }
  ask() {
    const answer = offspring().onGetRecommendChildrenList(this.child, false)?.answered(this.show, this);
    this.veilUntil(answer, this.refresh);
  }
  private show(news: PartnerGetRecommendChildrenListOkPro) {
    const candidates = candidatesOf(news);
    this.refreshNum = news.refreshNum;
    this.left.text = `${news.refreshNum}/10`;
    // Set anew with each answer, because the closure holds the candidates of that answer.
    this.list.onCell = (row, i) =>
      (row.get(childrenItem)!.data = { child: this.child, candidate: candidates[i]! });
    this.list.count = candidates.length;
  }
}
