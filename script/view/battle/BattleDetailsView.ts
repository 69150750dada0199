/*
 * Turns the record of a fight into lines through storyOf and shows them; opened without a record,
 * it shows one empty line instead.
 */
import { ref } from '@engine';
import { Each } from '@kit';
import { storyOf } from '../../data/battle/story';
import type { UIID } from '../../names/UIID';
import type { BeginFighting } from '../../proto/Base/AbstractData';
import { UIView } from '../../screens/UIView';

/** The course of a fight in words. */
export class BattleDetailsView extends UIView {
  private lines = ref(Each);

  onOpen(_below: UIID | 0, args?: { combatData: BeginFighting }) {
    this.lines.value = args ? storyOf(args.combatData) : [''];
  }
}
