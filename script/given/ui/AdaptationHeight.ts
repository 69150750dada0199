import { Component } from '@engine';
import { AppConst } from '../../names/AppConst';

export enum AdaptationType {
  /** it grows by the height of the notch */
  Top,
  /** it moves up as it is */
  All,
}

/** Lets what stands at the upper edge of a screen reach up behind the notch of the device. */
export class AdaptationHeight extends Component {
  type = AdaptationType.Top;
  private grown = 0;

  onLoad() {
    const { node, type } = this,
      { adaptationHeight } = AppConst;
    if (!adaptationHeight) return;
    // what hangs between two edges grows by itself
    if (type === AdaptationType.Top && node.align?.bottom === undefined) this.grown = adaptationHeight;
    this.reach(this.grown, -adaptationHeight);
  }
  onDestroy() {
    if (AppConst.adaptationHeight) this.reach(-this.grown, 0);
  }
  private reach(growth: number, top: number) {
    const { node } = this;
    node.h += growth;
    node.align = { ...node.align, top };
    node.realign();
  }
}
