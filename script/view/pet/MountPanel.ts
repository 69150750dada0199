import { ResKeeper } from '../../res/ResKeeper';

/** One of the panels of the stable. */
export class MountPanel extends ResKeeper {
  /** each time the panel is chosen, or something about the mounts has changed */
  setInfo() {}
}
