import { Component } from '@engine';

/** of the painting's height, that may be hidden above: there is only sky */
const SKY = 0.13;

/** As large as it takes to cover its parent, with all that stands on it. */
export class Hill extends Component {
  onLoad() {
    this.node.parent!.on('resize', this.fit, this);
    this.fit();
  }
  private fit() {
    const { node } = this,
      { w, h } = node.parent!,
      scale = Math.max(w / node.w, h / node.h),
      hidden = scale * node.h - h;
    node.scale = scale;
    node.y = Math.min(hidden, scale * SKY * node.h) - hidden / 2;
  }
}
