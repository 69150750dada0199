/*
 * Lists the children still to be matched, with their number and joint income, and leads to the
 * ranking, the proposals and the raising of more children. The rows come straight from the
 * offspring model, and draw runs on each setInfo and on each update of the adult children.
 */
import { Button, Label, List, Node, ref, RichText } from '@engine';
import { offspring } from '../../data/offspring/OffspringModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { redDotType, RedPointCorner } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { uiManager } from '../../screens/UIManager';
import { leadTo } from '../../screens/ways';
import { addRedDot } from '../../ui/redPoints';
import { incomeText } from '../offspring/texts';
import { marriageItem } from './marriageItem';

/** Grown children who look for a match, and the ways to find one. */
export class UnmarriedUI extends ResKeeper {
  private list = ref(List);
  private nobody = ref(Node);
  private raise = ref(Button);
  private summary = ref(Node);
  private count = ref(Label);
  private total = ref(RichText);
  private rank = ref(Button);
  private requests = ref(Button);
  private details = ref(Button);

  onLoad() {
    // Reads the model at the moment a row is drawn and keeps no copy, so draw has to set the count
    // again whenever the children change.
    this.list.onCell = (row, i) => (row.get(marriageItem)!.data = offspring().unmarriedChildren[i]!);
    this.rank.onTap = () => uiManager.open(UIID.UIChildrenRankView);
    this.requests.onTap = () => uiManager.open(UIID.UIChoseChildrenView);
    addRedDot(this.requests.node, redDotType.Marriage, RedPointCorner.RightUp);
    this.details.onTap = () => (this.summary.active = !this.summary.active);
    // The marriage view closes only if leadTo succeeds; otherwise the player stays here.
    this.raise.onTap = () => leadTo(UIID.UIOffspringMainView) && uiManager.close(UIID.UIMarriageView);
    EventMgr.addEventListener(GameEvent.ADULTD_DATA_UPDATE, this.draw, this);
  }
  setInfo() {
    // The summary starts folded on each showing, and the details button turns it over.
    this.summary.active = false;
    this.draw();
  }
  private draw() {
    const { unmarriedChildren, alladultdChildren, countIncome } = offspring();
    this.list.count = unmarriedChildren.length;
    this.nobody.active = !unmarriedChildren.length;
    this.count.text = `成年子嗣人数：${alladultdChildren.length}`;
    this.total.text = incomeText(countIncome, '成年子嗣总赚速：');
  }
}
