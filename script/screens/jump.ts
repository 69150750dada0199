/*
 * Leads the player from a task to the place where it is done, which is either a tab of the main
 * hall or a screen of its own. The type of the task is looked up in two tables, and a type that is
 * in neither does nothing.
 */
import { HallUIID, TaskJumpType, WelfareActivitiesType } from '../names/enums';
import { UIID } from '../names/UIID';
import { leadTo, leadToTab } from './ways';

const TABS: Partial<Record<TaskJumpType, HallUIID>> = {
  [TaskJumpType.DiZi]: HallUIID.Disciple,
  [TaskJumpType.ZhuXian]: HallUIID.GoldUnion,
  [TaskJumpType.BaoGuo]: HallUIID.Bag,
};
/**
 * The second entry is handed to the screen when it opens.
 */
const SCREENS: Partial<Record<TaskJumpType, [screen: UIID, args?: unknown]>> = {
  [TaskJumpType.JueSeXinXi]: [UIID.UIlordMansionMainView],
  [TaskJumpType.ZongMenDaDian]: [UIID.UIBasilika],
  [TaskJumpType.LingShouGe]: [UIID.UIPetRoomView],
  [TaskJumpType.FangShi]: [UIID.UIMarket],
  [TaskJumpType.ShengXianTai]: [UIID.UIUpGoldStage],
  [TaskJumpType.HaoYou]: [UIID.UIFriend],
  [TaskJumpType.YouJian]: [UIID.UIMail],
  [TaskJumpType.TianDiMiBo]: [UIID.UIWelfare, WelfareActivitiesType.SnatchTreasure],
};

/** Goes where a task is done. Some tasks lead nowhere. */
export function getTaskJump(type: TaskJumpType) {
  const tab = TABS[type],
    screen = SCREENS[type];
  // Compared with undefined, so that a tab whose value is 0 would still count.
  if (tab !== undefined) leadToTab(tab);
  if (screen) leadTo(...screen);
}
