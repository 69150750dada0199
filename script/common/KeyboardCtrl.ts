import { Component } from '@engine';
import { RedPointMgr } from '../data/redDot/RedPointMgr';

const hear = ({ key }: KeyboardEvent) => {
  if (key === 'F1') RedPointMgr.showCurPointTree();
};

/** Keys for developers: F1 writes the named red points into the log. */
export class KeyboardCtrl extends Component {
  start() {
    globalThis.addEventListener?.('keydown', hear);
  }
  onDestroy() {
    globalThis.removeEventListener?.('keydown', hear);
  }
}
