import type { Entry } from '../../data/disciple/roster';
import { ResKeeper } from '../../res/ResKeeper';

/** The base of rows that show somebody of the roster, or a place in it. */
export class DiscipleItemBase extends ResKeeper {
  vo?: Entry;

  setData(entry: Entry) {
    this.vo = entry;
  }
  get type() {
    return this.vo?.lockState;
  }
}
