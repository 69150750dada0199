// The windows that hold several activities: which pages each of them shows now, and which red dots call behind a button.
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import type { ActivitiesConfig, FunctionConfig } from '../../config/rows';
import { ActId, redDotType } from '../../names/enums';
import { weekendToday } from '../activity/LoginWeekendModel';
import { activityMainViewPrefab, WelfareSubinterfaceData } from '../activity/tabs';
import { RedDotControl } from '../redDot/RedDotControl';
import { activitySwitches, functionSwitches } from './switches';

export interface ActivityTab {
  /** with which its window opens on this tab */
  id: number;
  title: string;
  /** its picture, in the bundle of activities */
  icon: string;
  redDot: number;
  prefab: string;
  /** it stands there, and can't be chosen yet */
  isLocked?: boolean;
  /** handed to the panel each time that it is shown */
  info?: unknown;
}
const GROWTH_FUND = 41,
  /** the welfare window on the page of the growth fund */
  GROWTH_FUND_PAGE = 28;

const dotOf = (name: string) => redDotType[name as keyof typeof redDotType] ?? 0;

/** the activity window's pages for one group */
export function activityPages(group: number): ActivityTab[] {
  return ConfigManager.getConfig('ActivitiesConfig')!
    .filter(row => row.group === group && row.status === 1)
    .filter(({ id }) => activityMainViewPrefab[id as ActId] && isShown(id))
    .filter(({ id }) => id !== ActId.loginWeekend || weekendToday() >= 0)
    .sort((one, other) => one.sort - other.sort)
    .map(pageOf);
}
function isShown(activity: number) {
  const entrance = ConfigHelper.getActivityEntrance(activity);
  return !!entrance && !!activitySwitches.get(entrance.id)?.IsShow;
}
function pageOf(row: ActivitiesConfig): ActivityTab {
  const { id, title } = row,
    { prefab, itemIcon } = activityMainViewPrefab[id as ActId]!,
    { redKey } = ConfigHelper.getActivityEntrance(id)!;
  return { id: Number(`${row.group}${id}`), title, icon: itemIcon, redDot: dotOf(redKey), prefab, info: row };
}

/** those of the welfare window, each with its place in the list of all of them */
export const welfarePages = (): ActivityTab[] =>
  WelfareSubinterfaceData.map((page, place) => ({
    ...{ ...page, place },
    ...(activitySwitches.get(page.id) ?? functionSwitches.get(page.id)),
  }))
    .filter(({ IsShow }) => IsShow)
    .map(({ place, name, AdvertisingUrl, PartUrl, redId, IsUnlock }) => ({
      id: place,
      title: name,
      icon: AdvertisingUrl[0]!,
      redDot: redId,
      prefab: PartUrl,
      isLocked: !IsUnlock,
    }));

/** Where a button of the city leads: the growth fund's to its page, whatever its row says. */
export const entranceOf = ({ id, ui_id, arguments: page }: FunctionConfig) =>
  id === GROWTH_FUND ? { screen: 'UIActivityMainView', page: GROWTH_FUND_PAGE } : { screen: ui_id, page };

/** the open pages of the window to which a function leads; nothing for one that is a page itself */
export function pagesBehind(row: FunctionConfig) {
  const { screen, page } = entranceOf(row);
  if (screen === 'UIWelfare') return welfarePages().filter(({ isLocked }) => !isLocked);
  if (screen === 'UIActivityMainView') return activityPages(Number(`${page}`[0]));
}
/** One that leads to a window calls for each of its pages. */
export const dotsBehind = (row: FunctionConfig) =>
  pagesBehind(row)?.map(({ redDot }) => redDot) ?? [dotOf(row.redKey)];
/** the page of its window that has a red dot: its own, or else the first */
export function pageCalling(row: FunctionConfig) {
  const calling = pagesBehind(row)?.filter(({ redDot }) => RedDotControl.interest.isLit(redDot)) ?? [],
    own = calling.find(({ redDot }) => redDot === dotOf(row.redKey));
  return (own ?? calling[0])?.id;
}
