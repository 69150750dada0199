import { Component, device } from '@engine';
import { RedDotControl } from '../data/redDot/RedDotControl';

const hear = ({ key }: KeyboardEvent) => {
  if (key === 'Escape') device.goBack();
  if (key === 'F1') RedDotControl.interest.showCurPointTree();
};

/** Escape leads back. For developers F1 writes the red dots into the log. */
export class KeyboardCtrl extends Component {
  start() {
    globalThis.addEventListener?.('keydown', hear);
  }
  onDestroy() {
    globalThis.removeEventListener?.('keydown', hear);
  }
}
