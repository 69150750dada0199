import { Button, ref } from '@engine';
import { home } from '../../data/home/HomeModel';
import { WelfareSubinterfaceData } from '../../data/activity/tabs';
import { UIID } from '../../names/UIID';
import { uiManager } from '../../screens/UIManager';
import { ActivityWindow } from '../activity/ActivityWindow';

/** What each day brings: signing in, the first seven days, and the beast that eats gold. */
export class WelfareActivities extends ActivityWindow {
  private code = ref(Button);

  init() {
    this.code.onTap = () => uiManager.open(UIID.UIGiftBag);
  }
  /** `first` is a place in the list of all tabs, which may be hidden now */
  onOpen(below: UIID | 0, first?: number) {
    super.onOpen(below);
    const tabs = WelfareSubinterfaceData.map((tab, place) => ({ ...tab, place }))
        .filter(({ id }) => isOpen(id))
        .map(({ place, name, AdvertisingUrl, PartUrl, redId }) => ({
          id: place,
          title: name,
          icon: AdvertisingUrl[0]!,
          redDot: redId,
          prefab: PartUrl,
        })),
      chosen = tabs.findIndex(({ id }) => id === first);
    this.showTabs(tabs, Math.max(0, chosen));
  }
}
const isOpen = (id: number) => {
  const entry = home().ActivityOnOff.get(id) ?? home().FunctionOnOff.get(id);
  return !!entry?.IsShow && entry.IsUnlock;
};
