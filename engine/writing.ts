import { observed } from './look';
import type { Node } from './node';

/** What plain and rich texts share: they are laid out as soon as anything about them is set, and their node takes
 *  their size. Two texts on one node take turns: the size is that of the one that says something. */
export abstract class Writing extends observed({
  text: '',
  color: '',
  /** a colour that sets the words off for the moment, as red for what is short; `color` is the text's own */
  accent: '',
  gray: false,
}) {
  /** what such a colour becomes beside the text's own, so that it can be read there too */
  static ink = (colour: string, _own: string, _outline?: string) => colour;
  /** the room that the layout gave last; 0 is no limit */
  protected room = 0;
  /** places the text within the room and gives the size that it takes */
  protected abstract write(room: number): { w: number; h: number };

  /** the colour of what is written without tags */
  get ink() {
    return this.accent ? Writing.ink(this.accent, this.color) : this.color;
  }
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
