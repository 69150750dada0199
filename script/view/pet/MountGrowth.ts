import type { PetVo } from '../../data/pet/PetVo';
import { ResKeeper } from '../../res/ResKeeper';

/** A tab of the mount's own screen: one way to raise it. */
export class MountGrowth extends ResKeeper {
  /** it has grown by a level */
  onRaised = () => {};
  /** Each time the tab is shown, or something about the mount has changed. The disciple is 0, or he whose mount it is. */
  setInfo(_mount: PetVo, _disciple: number) {}
}
