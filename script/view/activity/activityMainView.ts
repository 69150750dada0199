import { Label, ref } from '@engine';
import { ConfigManager } from '../../config/ConfigManager';
import type { ActivitiesConfig } from '../../config/rows';
import { home } from '../../data/home/HomeModel';
import { ActId, redDotType } from '../../names/enums';
import { activityMainViewPrefab } from '../../data/activity/tabs';
import type { UIID } from '../../names/UIID';
import { pageOf, type Page } from '../../screens/pageOf';
import { ActivityWindow } from './ActivityWindow';
import { weekendToday } from '../../data/activity/LoginWeekendModel';

const WELFARE = 2;

/** The activities of one group. It is opened with the group's digit and the activity's number, as 225. */
export class activityMainView extends ActivityWindow {
  private screenTitle = ref(Label);

  onOpen(below: UIID | 0, wanted: Page) {
    super.onOpen(below);
    const page = String(pageOf(wanted)),
      group = Number(page[0]),
      rows = activitiesOf(group),
      chosen = rows.findIndex(({ id }) => id === Number(page.slice(1)));
    this.screenTitle.text = group === WELFARE ? '福利' : '活动';
    this.showTabs(rows.map(tabOf), Math.max(0, chosen));
  }
}

function activitiesOf(group: number) {
  const shown = new Set([...home().ActivityOnOff.values()].filter(it => it.IsShow).map(it => it.actId));
  return ConfigManager.getConfig('ActivitiesConfig')!
    .filter(row => row.group === group && row.status === 1 && shown.has(row.id))
    .filter(({ id }) => activityMainViewPrefab[id as ActId])
    .filter(({ id }) => id !== ActId.loginWeekend || weekendToday() >= 0)
    .sort((one, other) => one.sort - other.sort);
}
function tabOf(row: ActivitiesConfig) {
  const { prefab, itemIcon } = activityMainViewPrefab[row.id as ActId]!;
  return {
    id: row.id,
    title: row.title,
    icon: itemIcon,
    redDot: redDotType[row.redKey as keyof typeof redDotType] ?? 0,
    prefab,
    info: row,
  };
}
