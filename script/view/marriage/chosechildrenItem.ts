/*
 * Fills one row of a list of marriage requests: the suitor's head, name, owner and income, and the
 * own child who is asked for. Setting data writes the labels and wires both buttons, which hand
 * the answer on to onAgree and onReject. The row itself settles nothing.
 */
import { Button, Label, ref, RichText } from '@engine';
import { type Application, suitorOf } from '../../data/offspring/matches';
import { offspring } from '../../data/offspring/OffspringModel';
import { ResKeeper } from '../../res/ResKeeper';
import { incomeText } from '../offspring/texts';
import { ChildrenItem } from './ChildHead';

/** Another player's child asks for one of the own children. */
export class chosechildrenItem extends ResKeeper {
  private suitor = ref(ChildrenItem);
  private childName = ref(Label);
  private owner = ref(Label);
  private request = ref(Label);
  private income = ref(RichText);
  private agree = ref(Button);
  private reject = ref(Button);
  onAgree = () => {};
  onReject = () => {};

  set data(application: Application) {
    const { id, playerName, otherChildrenName, otherIncome } = application;
    this.suitor.data = suitorOf(application);
    this.childName.text = `子嗣：${otherChildrenName}`;
    this.owner.text = `玩家：${playerName}`;
    // The id belongs to the own child; if the map does not hold it, the name stays blank.
    this.request.text = `请求与${offspring().allChildrenMap.get(id)?.data.name ?? ''}联姻`;
    this.income.text = incomeText(otherIncome);
    this.agree.onTap = () => this.onAgree();
    this.reject.onTap = () => this.onReject();
  }
}
