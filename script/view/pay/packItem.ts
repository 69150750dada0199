/*
 * Draws a pack's tab from what its caller passes in: the level, whether a dot is due and whether
 * it is chosen.
 */
import { Label, Node, ref, Sprite } from '@engine';
import { ResKeeper } from '../../res/ResKeeper';

/** The tab of a level's pack. */
export class packItem extends ResKeeper {
  private ground = ref(Sprite);
  private level = ref(Label);
  private dot = ref(Node);

  show({ level }: { level: number }, isOpen: boolean, isChosen: boolean) {
    this.ground.frame = `tab:${isChosen ? 'on' : 'off'}`;
    this.level.text = `${level}级礼包`;
    this.dot.active = isOpen;
  }
}
