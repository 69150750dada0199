/*
 * Assigning a marker to `value` redraws label, flower and bar in one go; nothing is remembered
 * between assignments.
 */
import { Component, Progress, ref, RichText, Sprite } from '@engine';
import type { Marker } from '../../data/PVECopy/generals';

const REACHED = 1.2;

/** A level of favour: its flower blossoms when it is reached. */
export class FavItem extends Component {
  private flower = ref(Sprite);
  private label = ref(RichText);
  private bar = ref(Progress);

  set value({ index, unLock, value, per }: Marker) {
    this.label.text = `<color=#FFFFFF>好感度:</c><color=#24FF00>${value}</color>`;
    this.flower.gray = !unLock;
    this.flower.node.scale = unLock ? REACHED : 1;
    // The first marker has no bar, since no level comes before it.
    this.bar.node.active = index > 0;
    // Rounded to tenths and capped: 0.47 fills 0.5 of the bar, 1.3 fills it whole.
    this.bar.progress = Math.min(1, Math.round(10 * per) / 10);
  }
}
