/*
 * Looks at the mines model once a second and redraws the countdown and the fire from it.
 */
import { Component, Label, Node, ref } from '@engine';
import { effect, play } from '@kit';
import { mines } from '../../data/dragonVenture/DragonVentureModel';
import { secToHMS } from '../../utils/durations';

/** When the national mines open or close. While they are open a fire burns there. */
export class MineTimer extends Component {
  private lab_disparkTime = ref(Label);
  private anim_fire = ref(Node);

  onLoad() {
    play(this.anim_fire, effect('mine'));
    this.schedule(this.setPromptTime, 1);
  }
  onEnable() {
    // Draws at once, without waiting for the next tick of the schedule.
    this.setPromptTime();
  }
  private setPromptTime() {
    const { isOccupyMineField, beginningOrEndTime } = mines();
    this.lab_disparkTime.text =
      secToHMS(beginningOrEndTime / 1000) + (isOccupyMineField ? '后结束' : '后开启');
    // The fire still holds the state of the last look, so callOff runs when open has turned to
    // closed. It must stand before the next line; after it the condition could never be true.
    if (this.anim_fire.active && !isOccupyMineField) mines().callOff();
    this.anim_fire.active = isOccupyMineField;
  }
}
