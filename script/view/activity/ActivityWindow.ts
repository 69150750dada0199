import { List, ref } from '@engine';
import { leaveEnded, sayOver } from '../../data/home/eachDayOf';
import type { ActivityTab } from '../../data/home/windows';
import { receive } from '../../network/talk';
import { ActivitiesGetActivitiesListOkPro } from '../../proto/activities';
import { UIView } from '../../screens/UIView';
import { PanelHost } from '../../ui/widgets';
import { activityItem } from './activityItem';

/** A strip of activities, and below it the panel of the chosen one. */
export abstract class ActivityWindow extends UIView {
  private strip = ref(List);
  private panels = ref(PanelHost);
  private tabs: ActivityTab[] = [];

  /** `find` tells which tabs there are: activities begin and end while the player looks on. */
  protected showTabs(find: () => ActivityTab[], wanted?: number) {
    this.strip.onCell = (cell, i) => cell.get(activityItem)!.show(this.tabs[i]!, i === this.strip.selectedId);
    this.strip.onSelect = () => this.showPanel();
    receive(ActivitiesGetActivitiesListOkPro, () => this.renew(find()), this);
    this.list(find(), wanted);
    this.showPanel();
  }
  /** the wanted tab is chosen, or the first */
  private list(tabs: ActivityTab[], wanted?: number) {
    this.tabs = tabs;
    this.strip.count = tabs.length;
    this.strip.selectedId = Math.max(
      0,
      tabs.findIndex(({ id }) => id === wanted),
    );
  }
  private get chosen() {
    return this.tabs[this.strip.selectedId];
  }
  private showPanel() {
    if (this.chosen) void this.panels.show(this.chosen.id, this.chosen.prefab, this.chosen.info);
  }
  private renew(tabs: ActivityTab[]) {
    const before = this.chosen?.id;
    if (!tabs.length) return leaveEnded(this);
    this.list(tabs, before);
    if (this.chosen?.id === before) return;
    sayOver();
    this.showPanel();
  }
}
