/*
 * Fills the introduction of a game from its row in GAMES; a tap closes it and opens the game's own
 * screen with the same id.
 */
import { Button, Label, ref, Sprite } from '@engine';
import { Face } from '@kit';
import type { UIID } from '../../names/UIID';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { GAMES } from './games';

/** Introduces a game, and leads to it. */
export class SmallGameEntrance extends UIView {
  private lab_name = ref(Label);
  private img_icon = ref(Sprite);
  private lab_intro = ref(Label);
  private enter = ref(Button);

  onOpen(below: UIID | 0, id: number) {
    // The id must be a key of GAMES, which openAffair checks before it leads here.
    const { name, intro, button, picture, screen } = GAMES[id]!;
    this.lab_name.text = name;
    this.lab_intro.text = intro;
    this.img_icon.frame = picture;
    this.enter.node.get(Face)!.value = button;
    this.enter.onTap = () => {
      this.close();
      uiManager.open(screen, id);
    };
  }
}
