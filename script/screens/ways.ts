import { ConfigHelper } from '../config/ConfigHelper';
import { SwitchManager } from '../config/SwitchManager';
import { getReward } from '../data/bag/goods';
import { player } from '../data/player/PlayerInfoModel';
import { ArchitectureID, CCYID, HallUIID, WelfareActivitiesType } from '../names/enums';
import { UIID } from '../names/UIID';
import { refusalOfScreen } from './gate';
import { hall } from './hall';
import { TipsMgr } from './TipsMgr';
import type { ArgsOf } from './UICF';
import { uiManager } from './UIManager';

/** what rows name when their argument is a building */
const OF_BUILDINGS = ['Group', 'UIArchitectureUpView', 'UIBuildView'],
  /** their page of the manor */
  FIEFS = 2,
  CLOSED = '敬请期待！';

/** where jade is sold, and the first of them also what VIP levels bring, on its page */
const TILLS = [UIID.UIPayPrivilegeView, UIID.UIfirstTopUp],
  PRIVILEGES = 1;

type Wanted<Args> = undefined extends Args
  ? [args?: Args, functionId?: number]
  : [args: Args, functionId?: number];

/** names that rows may give to panels of other screens: where the panel is shown */
const WINDOWS: Partial<Record<UIID, [window: UIID, page?: ArgsOf<UIID>]>> = {
  [UIID.UIPetRoomView]: [UIID.UIMountView, { type: 0 }],
  [UIID.UIPetLevel]: [UIID.UIMountView, { type: 0 }],
  [UIID.UIEvolutionPet]: [UIID.UIMountView, { type: 2 }],
  [UIID.UISignInActivity]: [UIID.UIWelfare, WelfareActivitiesType.SignIn],
  [UIID.UILotteryView]: [UIID.UIWelfare, WelfareActivitiesType.SnatchTreasure],
};

/** Brings a screen in front of the player, wherever he stands; if it is open, it opens anew with what is wanted of it.
 *  `functionId` tells by which function, where several lead there. False, and a toast says why, when it is closed to him. */
export function leadTo<Id extends UIID>(screen: Id, ...[args, functionId]: Wanted<ArgsOf<Id>>): boolean {
  const way = wayTo(screen, args, functionId);
  if (!isFree(way)) return false;
  if (uiManager.isOpenUI(way.screen)) uiManager.closeToUI(way.screen, way.args);
  else uiManager.open<UIID>(way.screen, way.args, undefined, way.functionId);
  return true;
}
interface Way {
  screen: UIID;
  args?: unknown;
  functionId?: number;
}
/** to the screen that shows what was asked for */
function wayTo(screen: UIID, args?: unknown, functionId?: number): Way {
  if (TILLS.includes(screen) && !SwitchManager.isPay) return wayPastTill(args);
  const [window, page] = WINDOWS[screen] ?? [];
  return window ? wayTo(window, page) : { screen, args, functionId };
}
/** While payments are off, the player is told where else jade comes from, or what his VIP level allows. */
function wayPastTill(args?: unknown): Way {
  const { playerVipLevel: level } = player().playerInfo;
  return (args as { type?: number } | undefined)?.type === PRIVILEGES
    ? { screen: UIID.UIVIPPrivilege, args: { vipLevelNow: level, maxLevel: level } }
    : { screen: UIID.UIUseItemTip, args: getReward(CCYID.JADE)! };
}
/** if not, a toast says why */
function isFree({ screen, functionId }: Way) {
  // rows may name what this game does not have
  const refusal = screen in UIID ? refusalOfScreen(screen, functionId) : '';
  if (refusal !== undefined) TipsMgr.showTips(refusal || CLOSED);
  return refusal === undefined;
}
/** The same for a tab of the hall, which never closes. */
export function leadToTab(tab: HallUIID, args?: unknown) {
  if (!hall()?.interfaceIsCanOpenThe(tab)) return false;
  uiManager.closeToUI(UIID.UIHall, undefined, false);
  hall()!.turnTo(tab, args);
  return true;
}
/** The same for a building: in the city, or among the fiefs. */
export function leadToBuilding(building: number) {
  if (!isInCity(building)) leadTo(UIID.UIBasilikaManorView, { type: FIEFS });
  else if (leadToTab(HallUIID.Group, 0)) hall()!.onMoveArchitecture(building);
}

/** Brings the player to where a function lives, and closes what he comes from. When that is closed to him,
 *  a toast says why, and he stays. `good` is what he hopes to find there. */
export function leaveFor(functionId: number, from: UIID | UIID[] = [], good?: number) {
  const row = ConfigHelper.getFunctionConfig(functionId);
  if (!row || row.ui_id === '0') return false;
  const { id, ui_id, arguments: page } = row,
    type = Number(page),
    isSent = OF_BUILDINGS.includes(ui_id),
    isBuilding = isSent && isInCity(type),
    tab = isBuilding ? HallUIID.Group : HallUIID[ui_id as keyof typeof HallUIID],
    screen = UIID[ui_id as keyof typeof UIID],
    args = page ? { type, isSent, good } : undefined;
  if (!(tab === undefined ? isFree(wayTo(screen, args, id)) : hall()?.interfaceIsCanOpenThe(tab)))
    return false;
  for (const screen of [from].flat()) if (screen !== UIID.UIHall) uiManager.close(screen);
  if (isBuilding) leadToBuilding(type);
  else if (tab !== undefined) leadToTab(tab, page || undefined);
  else leadTo(screen, args, id);
  return true;
}
/** the others are fiefs */
const isInCity = (building: number) => building >= ArchitectureID.Basilika && building in ArchitectureID;
