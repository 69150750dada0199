/*
 * Fills a rich text with the phrase for the troop rules each time the screen opens.
 */
import { ref, RichText } from '@engine';
import { Phrase } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { phrase } from '../../screens/phrases';
import { UIView } from '../../screens/UIView';

/** Which arms are stronger than which. */
export class RestrainPanel extends UIView {
  private lbRules = ref(RichText);

  onOpen(below: UIID | 0) {
    this.lbRules.text = phrase(Phrase.TroopRules);
  }
}
