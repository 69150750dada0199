import { Label, ref } from '@engine';
import { TabGroup } from '@kit';
import { tasks } from '../../data/task/TaskModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { placesOf } from '../../utils/lists';

/** The work of each day and the achievements of a lifetime. The main line has its own screen. */
export class TaskView extends UIView {
  private screenTitle = ref(Label);
  protected tgTab = ref(TabGroup);

  init() {
    this.tgTab.onChange = () => this.onSelTab();
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.RECEIVE_MESSAGE, this.showDots, this);
    this.onSelTab();
    this.showDots();
  }
  ask() {
    tasks().getTaskList();
  }
  /** the title says which tab is shown */
  private onSelTab() {
    this.screenTitle.text = this.tgTab.node.children[this.tgTab.value]!.name;
  }
  /** whether something waits, tab by tab */
  protected get isLit() {
    return [tasks().DayRed(), tasks().AchievementRed()];
  }
  private showDots() {
    this.tgTab.dots = placesOf(this.isLit);
  }
}

/** The same from another door, with the boxes of the week. */
export class TaskAchievementViewUI extends TaskView {
  /** on another of its tabs than the day's */
  onOpen(below: UIID | 0, args?: { type: number }) {
    if (args) this.tgTab.value = args.type;
    super.onOpen(below);
  }
  protected get isLit() {
    return [tasks().AchievementRed(), tasks().WeekRed(), tasks().DayRed()];
  }
}
