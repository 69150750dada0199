import type { TreasureVo } from '../../data/treasure/TreasureVo';
import { ResKeeper } from '../../res/ResKeeper';

/** A tab of the treasure room: one way to raise the treasure that is shown there. */
export class TreasureGrowth extends ResKeeper {
  /** it has been raised by a step */
  onRaised = () => {};
  /** each time the tab is shown, or something about the treasure has changed */
  setInfo(_treasure: TreasureVo) {}
}
