/*
 * Shows one grown child in one of four states: free to propose, waiting for an answer, married, or
 * barred from proposing. Setting data derives the state from otherId and applyTime, switches the
 * matching nodes and wires the buttons to that child. Proposing opens another screen, while
 * cancelling and the end of the countdown go to the offspring model.
 */
import { Button, Countdown, Label, Node, ref, RichText } from '@engine';
import type { ChildrenVO } from '../../data/offspring/ChildrenVO';
import { offspring, refOf } from '../../data/offspring/OffspringModel';
import { Stage } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { uiManager } from '../../screens/UIManager';
import { secToYMD } from '../../utils/moments';
import { incomeText } from '../offspring/texts';
import { ChildrenItem } from './ChildHead';

/** One of the player's grown children: whom it has married, or how its proposal stands. */
export class marriageItem extends ResKeeper {
  private own = ref(ChildrenItem);
  private childName = ref(Label);
  private income = ref(RichText);
  private propose = ref(Button);
  private pending = ref(Node);
  private left = ref(Countdown);
  private cancel = ref(Button);
  private married = ref(Node);
  private spouse = ref(ChildrenItem);
  private family = ref(Label);
  private date = ref(Label);
  private single = ref(Node);

  set data(child: ChildrenVO) {
    // The sign of otherId carries the state: above 0 it is the spouse's player, below 0 the child
    // counts as single, and 0 leaves it open. With 0, an applyTime of 500 means waiting and an
    // applyTime of 0 shows the propose button.
    const { name, income, otherId, otherName, otherChildrenId, marryTime, applyTime } = child.data,
      isWaiting = otherId === 0 && applyTime > 0;
    this.own.data = refOf(child);
    this.childName.text = name;
    this.income.text = incomeText(income);
    this.propose.node.active = otherId === 0 && !isWaiting;
    this.pending.active = isWaiting;
    this.married.active = otherId > 0;
    this.single.active = otherId < 0;
    // applyTime is in seconds and the countdown takes milliseconds, so 500 becomes 500000.
    if (isWaiting) this.left.until = applyTime * 1000;
    if (otherId > 0) {
      this.spouse.data = { id: 0, childrenId: otherChildrenId, playerId: otherId };
      this.family.text = `世交：${otherName}`;
      this.date.text = secToYMD(marryTime);
    }
    // the server knows by then whether there was a wedding
    this.left.onEnd = () => offspring().onGetChildrenInfo(Stage.Adult);
    // Set anew with the data, so that a reused row acts on the child it shows now.
    this.cancel.onTap = () => offspring().onCancelChildrenMarry(child);
    this.propose.onTap = () => uiManager.open(UIID.UIChildrenMarriage, { child });
  }
}
