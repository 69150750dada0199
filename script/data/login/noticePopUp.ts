// Whether the notice shows by itself at the login: until the player has read it and wants no more of it.
import { storage } from '@engine';

const TEXT = 'loginNotice',
  QUIET = 'loginPopUp';

export const noticePopUp = {
  get isQuiet() {
    return storage.get(QUIET) === 'true';
  },
  set isQuiet(quiet) {
    storage.set(QUIET, String(quiet));
  },
  onShown(notice: string) {
    storage.set(TEXT, notice);
  },
  /** A new text is shown whatever the player thought of the one before. */
  isDue(notice?: string) {
    if (notice === undefined) return false;
    if (storage.get(TEXT) !== notice) this.isQuiet = false;
    return !this.isQuiet;
  },
};
