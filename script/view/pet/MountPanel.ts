import { Panel } from '../../ui/Panel';

/** One of the panels of the stable. */
export class MountPanel extends Panel {
  /** each time the panel is chosen, or something about the mounts has changed */
  setInfo() {}
}
