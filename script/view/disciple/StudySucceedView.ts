/*
 * Announces a mastered heart level by showing its gains, with a sound, a light and a panel that
 * springs open from 0.4 to full size.
 */
import { Node, ref, tween } from '@engine';
import { effect, play } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { gainsOf } from '../../data/disciple/hearts';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { HeartGains } from './HeartGains';

/** A disciple has mastered another level of his book. */
export class StudySucceedView extends UIView {
  isPassing = true;
  private light = ref(Node);
  private panel = ref(Node);
  private gains = ref(HeartGains);

  onOpen(below: UIID | 0, args?: { qualityLevel: number; heartLevel: number }) {
    if (!args) return;
    // The gains come from the config row one above the given level: heartLevel 3 shows the row of
    // level 4.
    this.gains.value = gainsOf([ConfigHelper.getEmployeeHeartConfig(args.qualityLevel, args.heartLevel + 1)]);
    this.sound('main/get/level');
    play(this.light, effect('skill-up')).scale = 1.5;
    this.panel.scale = 0.4;
    tween(this.panel).to(0.4, { scale: 1 }, 'backOut').start();
  }
}
