import { Label, ref, Sprite } from '@engine';
import { harmonyOf } from '../../data/pet/washing';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';

/** Tells what a mount gains when all its parts are well washed. */
export class PetWashTips extends UIView {
  private quality = ref(Sprite);
  private bonus = ref(Label);

  onOpen(below: UIID | 0, quality: number) {
    this.setCommonSprite(this.quality, `quality_${quality}`, 'Mount');
    this.bonus.text = `${harmonyOf(quality)}%`;
  }
}
