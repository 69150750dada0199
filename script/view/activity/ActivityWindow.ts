import { List, ref } from '@engine';
import type { ActivityTab } from '../../data/home/windows';
import { PanelHost } from '../../ui/widgets';
import { UIView } from '../../screens/UIView';
import { activityItem } from './activityItem';

/** A strip of activities, and below it the panel of the chosen one. */
export abstract class ActivityWindow extends UIView {
  private strip = ref(List);
  private panels = ref(PanelHost);

  protected showTabs(tabs: ActivityTab[], chosen: number) {
    this.strip.onCell = (cell, i) => cell.get(activityItem)!.show(tabs[i]!, i === this.strip.selectedId);
    this.strip.onSelect = i => this.choose(tabs[i]!);
    this.strip.selectedId = chosen;
    this.strip.count = tabs.length;
    if (tabs[chosen]) this.choose(tabs[chosen]);
  }
  private choose({ id, prefab, info }: ActivityTab) {
    void this.panels.show(id, prefab, info);
  }
}
