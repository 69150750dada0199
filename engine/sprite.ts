import { Label } from './label';
import { observed } from './look';
import type { Node } from './node';
import { RichText } from './rich';

/** a share from 0 to 1; what is no number is nothing */
export const share = (value: number) => Math.min(1, Math.max(0, value || 0));

/** A picture. The renderer fetches it by its name; the one before stays until it is there. */
export class Sprite extends observed({
  /** '' shows nothing */
  frame: '',
  color: 0xffffff as number | string,
  gray: false,
  /** shows only this share: cropped, never squeezed */
  fill: 1,
  /** where the share lies; a ring runs clockwise from the top */
  way: 'left' as 'left' | 'right' | 'top' | 'bottom' | 'ring',
}) {
  /** in a row that now shows something else, the former picture goes at once */
  outdated = false;

  changed() {
    this.fill = share(this.fill);
  }
  set value(frame: string) {
    this.frame = frame;
  }
}

/** gray or normal again, with everything inside; a child can be set back alone */
export function setGray(node: Node, gray: boolean, inside = true) {
  for (const part of node.components)
    if (part instanceof Sprite || part instanceof Label || part instanceof RichText) part.gray = gray;
  if (inside) for (const kid of node.children) setGray(kid, gray);
}
