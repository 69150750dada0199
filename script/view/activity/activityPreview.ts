import { List, ref } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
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

  onOpen(below: UIID | 0) {
    notePreview();
    const activities = pictured();
    this.pages.onCell = (page, i) => (page.get(previewItem)!.data = activities[i]!);
    this.pages.count = activities.length;
    EventMgr.addEventListener(GameEvent.CLOST_ACTVITYPREVEIW, () => this.close(), this);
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
