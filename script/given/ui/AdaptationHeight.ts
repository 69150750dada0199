import { Component } from '@engine';
import { AppConst } from '../../names/AppConst';

/** Lets what stands at the upper edge of a screen reach up behind the notch of the device. */
export class AdaptationHeight extends Component {
  onLoad() {
    const { node } = this,
      { adaptationHeight } = AppConst;
    // what hangs between two edges grows by itself
    if (node.align?.bottom === undefined) node.h += adaptationHeight;
    node.align = { ...node.align, top: -adaptationHeight };
    node.realign();
  }
}
