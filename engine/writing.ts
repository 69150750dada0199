import { observed } from './look';
import type { Node } from './node';

/** What plain and rich texts share: they are laid out as soon as anything about them is set, and their node takes
 *  their size. Two texts on one node take turns: the size is that of the one that says something. */
export abstract class Writing extends observed({ text: '', gray: false }) {
  /** the room that the layout gave last; 0 is no limit */
  protected room = 0;
  /** places the text within the room and gives the size that it takes */
  protected abstract write(room: number): { w: number; h: number };

  onInit() {
    if (this.stretched) this.node.on('resize', this.changed, this);
    this.changed();
  }
  changed() {
    if (this.node) this.fitTo(this.wide ? this.node.w : this.room);
  }
  fitTo(room: number) {
    this.room = Number.isFinite(room) ? room : 0;
    const { w, h } = this.write(this.room),
      { node } = this;
    if (!this.text && node.content && node.content !== this) return;
    node.content = this;
    node.resize(this.wide ? node.w : w, node.fixedH ? node.h : h);
    node.realign();
  }
  /** its place between two edges decides about the width */
  private get stretched() {
    const { align } = this.node as Node;
    return align?.left !== undefined && align.right !== undefined;
  }
  protected get wide() {
    return this.node.fixedW || this.stretched;
  }
}
