import { ref, RichText } from '@engine';
import type { UIID } from '../../names/UIID';
import { phrase } from '../../screens/phrases';
import { UIView } from '../../screens/UIView';

/** StringConfig row */
const RULES = 79;

/** Which arms are stronger than which. */
export class RestrainPanel extends UIView {
  private lbRules = ref(RichText);

  onOpen(below: UIID | 0) {
    this.lbRules.text = phrase(RULES);
  }
}
