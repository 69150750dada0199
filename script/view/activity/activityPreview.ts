import { List, ref } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { ActivitiesConfig } from '../../config/rows';
import { home } from '../../data/home/HomeModel';
import { notePreview } from '../../data/home/offers';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { previewItem } from './previewItem';

/** What is going on, page by page: the activities that have a picture. */
export class activityPreview extends UIView {
  private pages = ref(List);
  private activities: ActivitiesConfig[] = [];

  onOpen(below: UIID | 0) {
    notePreview();
    this.pages.onCell = (page, i) => {
      const item = page.get(previewItem)!;
      item.data = this.activities[i]!;
      item.cross.onTap = () => this.close();
    };
    this.draw();
    EventMgr.addEventListener(GameEvent.ACTIVITY_SHOW_UPDATE, this.draw, this);
  }
  /** each page has a cross of its own */
  goBack() {
    this.close();
  }
  /** the player goes on looking at the same one, as long as it lasts */
  private draw() {
    const seen = this.activities[this.pages.page]!;
    this.activities = pictured();
    if (!this.activities.length) return this.close();
    this.pages.count = this.activities.length;
    if (this.activities.includes(seen)) this.pages.turn(this.activities.indexOf(seen));
  }
}

function pictured() {
  return [...home().ActivityOnOff]
    .filter(([, { IsShow, IsUnlock }]) => IsShow && IsUnlock)
    .sort(([one], [other]) => one - other)
    .map(([, { actId }]) => ConfigHelper.getActivitiesConfig(actId)!)
    .filter(({ bg }) => bg)
    .sort((one, other) => Number(one.bg_sort) - Number(other.bg_sort));
}
