import { Label, ref } from '@engine';
import { activityPages } from '../../data/home/windows';
import type { UIID } from '../../names/UIID';
import { pageOf, type Page } from '../../screens/pageOf';
import { ActivityWindow } from './ActivityWindow';

const WELFARE = 2;

/** The activities of one group. It is opened with the group's digit and the activity's number, as 28. */
export class activityMainView extends ActivityWindow {
  private screenTitle = ref(Label);

  onOpen(below: UIID | 0, wanted: Page) {
    super.onOpen(below);
    const page = String(pageOf(wanted)),
      group = Number(page[0]);
    this.screenTitle.text = group === WELFARE ? '福利' : '活动';
    this.showTabs(() => activityPages(group), Number(page));
  }
}
