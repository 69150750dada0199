/*
 * Draws one candidate and lets the player propose to it. The data setter fills the row and ties
 * the button to the pair it was given, and propose checks the sexes before it sends anything.
 */
import { Button, Label, ref, RichText } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { ChildrenVO } from '../../data/offspring/ChildrenVO';
import type { Candidate } from '../../data/offspring/matches';
import { offspring } from '../../data/offspring/OffspringModel';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { getColor } from '../../utils/names';
import { incomeText } from '../offspring/texts';
import { ChildrenItem } from './ChildHead';

/** Somebody whom a child of the player could marry. */
export class childrenItem extends ResKeeper {
  private child = ref(ChildrenItem);
  private childName = ref(Label);
  private income = ref(RichText);
  private owner = ref(Label);
  private marry = ref(Button);

  set data({ child, candidate }: { child: ChildrenVO; candidate: Candidate }) {
    this.child.data = candidate;
    this.childName.text = candidate.name;
    // The candidate must have a config row: the head copes without one, but this line would throw.
    this.childName.accent = getColor(ConfigHelper.getChildrenConfig(candidate.childrenId)!.quality);
    this.income.text = incomeText(candidate.income);
    this.owner.text = `主公：${candidate.playerName}`;
    // Replaced with each pair, so a row that is used again proposes to the candidate it now shows.
    this.marry.onTap = () => this.propose(child, candidate);
  }
  private propose(child: ChildrenVO, candidate: Candidate) {
    const { sex } = ConfigHelper.getChildrenConfig(candidate.childrenId)!;
    if (sex === child.config.sex) return TipsMgr.showTips('子嗣性别一致');
    offspring().onApplyChildrenMarry(child, candidate);
    // Closes without waiting for the server's answer, and does nothing if the view is already
    // gone.
    uiManager.getUI(UIID.UIChildrenMarriage)?.close();
  }
}
