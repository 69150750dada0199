/*
 * Keeps a row of activity tabs and the panel under it in step while the list changes. A subclass
 * calls showTabs with a function that builds the tabs; that function runs again whenever a new
 * activity list arrives. `place` is the index both parts share, and the panel follows from the tab
 * it points at.
 */
import { List, ref } from '@engine';
import type { ActivityTab } from '../../data/home/windows';
import { receive } from '../../network/talk';
import { ActivitiesGetActivitiesListOkPro } from '../../proto/activities';
import { leaveEnded, sayOver } from '../../screens/asking';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { PanelHost } from '../../ui/widgets';
import { activityItem } from './activityItem';

/** A strip of activities, and below it the panel of the chosen one. */
export abstract class ActivityWindow extends UIView {
  private strip = ref(List);
  private panels = ref(PanelHost);
  private tabs: ActivityTab[] = [];
  /** of the tab on show */
  private place = -1;

  /** `find` tells which tabs there are: activities begin and end while the player looks on. */
  protected showTabs(find: () => ActivityTab[], wanted?: number) {
    this.strip.onCell = (cell, i) => cell.get(activityItem)!.show(this.tabs[i]!, i === this.strip.selectedId);
    this.strip.onSelect = place => this.choose(place);
    receive(ActivitiesGetActivitiesListOkPro, () => this.renew(find()), this);
    this.list(find(), wanted);
    this.showPanel();
  }
  /** the wanted tab is chosen, or the first */
  private list(tabs: ActivityTab[], wanted?: number) {
    this.tabs = tabs;
    this.strip.count = tabs.length;
    // The larger index wins: an unlocked wanted tab never lies before the first unlocked one. With
    // a locked tab 0 and open tabs 1 and 2, wanting 2 gives max(1, 2) = 2, and wanting the locked
    // one gives max(1, -1) = 1. If all are locked it is -1, and no panel is shown.
    this.place = Math.max(
      tabs.findIndex(({ isLocked }) => !isLocked),
      tabs.findIndex(({ id, isLocked }) => id === wanted && !isLocked),
    );
    this.strip.selectedId = this.place;
  }
  private choose(place: number) {
    if (this.tabs[place]!.isLocked) {
      // The strip's mark goes back to the tab whose panel is still on show.
      this.strip.selectedId = this.place;
      return TipsMgr.showTips('功能未开启');
    }
    this.place = place;
    this.showPanel();
  }
  private get chosen() {
    return this.tabs[this.place];
  }
  private showPanel() {
    if (this.chosen) void this.panels.show(this.chosen.id, this.chosen.prefab, this.chosen.info);
  }
  private renew(tabs: ActivityTab[]) {
    // Read before list() replaces the tabs, since the same index may then mean another activity.
    const before = this.chosen?.id;
    if (!tabs.length) return leaveEnded(this);
    this.list(tabs, before);
    if (this.chosen?.id === before) return;
    this.whenSeen(sayOver);
    uiManager.closeWindowsOf(this);
    this.showPanel();
  }
}
