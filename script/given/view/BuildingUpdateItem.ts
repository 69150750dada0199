/*
 * Puts one row of a comparison into three labels. The texts arrive finished and are shown
 * unchanged, so formatting belongs to whoever builds the row.
 */
import { Component, Label, ref } from '@engine';

export interface BuildingEffect {
  effectStr: string;
  /** now, and at the next level */
  nums: string;
  nextEffect: string;
}

export class BuildingUpdateItem extends Component {
  private effectLabName = ref(Label);
  private effectLab = ref(Label);
  private effectNextLab = ref(Label);

  set value({ effectStr, nums, nextEffect }: BuildingEffect) {
    this.effectLabName.text = effectStr;
    this.effectLab.text = nums;
    this.effectNextLab.text = nextEffect;
  }
}
