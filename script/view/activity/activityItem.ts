/*
 * Draws one tab from its data and from whether it is chosen. Each call sets both states of colour,
 * size, mark and grayness, so a cell can be drawn again for another tab without keeping traces of
 * the former one.
 */
import { Label, Node, ref, setGray, Sprite } from '@engine';
import type { ActivityTab } from '../../data/home/windows';
import { ResKeeper } from '../../res/ResKeeper';
import { RedDot } from '../../ui/RedDot';

/** One activity of a strip. */
export class activityItem extends ResKeeper {
  private icon = ref(Sprite);
  private title = ref(Label);
  private chosen = ref(Node);
  private red = ref(RedDot);

  show({ title, icon, redDot, isLocked = false }: ActivityTab, isChosen: boolean) {
    this.setCommonSprite(this.icon, icon, 'activity');
    this.title.text = title;
    this.title.color = isChosen ? '#ffd985' : '#ecd9b0';
    this.icon.node.scale = isChosen ? 1.15 : 1;
    this.chosen.active = isChosen;
    setGray(this.icon.node, isLocked);
    this.red.node.name = `red_${isLocked ? '' : redDot}`;
    this.red.SetOnOff();
  }
}
