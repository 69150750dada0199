import { EventMgr } from '../events/EventMgr';
import { ResKeeper } from '../res/ResKeeper';

/** A part of a screen that comes and goes, as with a tab. What it hears, answers too, ends when it is hidden. */
export abstract class Panel extends ResKeeper {
  onDisable() {
    EventMgr.removeEventListenerByTarget(this);
  }
}
