/*
 * Lets the player write a new name, which costs a card. Opening fills the input with the present
 * name, and a confirmed name is sent to the server, whose answer closes the view.
 */
import { Button, EditBox, Label, ref } from '@engine';
import { CARDS, renamePlayer } from '../../data/player/names';
import { player } from '../../data/player/PlayerInfoModel';
import { NameType } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { RenameCard } from './CardCount';

/** A new name for the player. */
export class ModifyPlayerName extends UIView {
  private current = ref(Label);
  private nameInput = ref(EditBox);
  private card = ref(RenameCard);
  private confirm = ref(Button);

  init() {
    // If renamePlayer returns nothing, no answer is awaited and the view stays open.
    this.confirm.onTap = () => renamePlayer(this.nameInput.text)?.answered(this.close, this);
  }
  onOpen(below: UIID | 0) {
    this.nameInput.text = player().playerInfo.playerName;
    this.showOwned();
  }
  showOwned() {
    this.current.text = player().playerInfo.playerName;
    this.card.value = CARDS[NameType.Player];
  }
}
