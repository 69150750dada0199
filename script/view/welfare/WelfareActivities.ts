import { welfarePages } from '../../data/home/windows';
import type { UIID } from '../../names/UIID';
import { ActivityWindow } from '../activity/ActivityWindow';

/** What each day brings: signing in, the first seven days, and the beast that eats gold. */
export class WelfareActivities extends ActivityWindow {
  /** `first` is a place in the list of all tabs, which may be hidden now */
  onOpen(below: UIID | 0, first?: number) {
    super.onOpen(below);
    this.showTabs(welfarePages, first);
  }
}
