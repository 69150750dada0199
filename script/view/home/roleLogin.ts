// The player enters: what the server tells of him reaches the models, and they ask for the rest.
import { SwitchManager } from '../../config/SwitchManager';
import { bag } from '../../data/bag/BagModel';
import { gainsSince, holdings } from '../../data/bag/owned';
import { basilika } from '../../data/building/BasilikaModel';
import { buildings } from '../../data/building/BuildingModel';
import { chat } from '../../data/chat/ChitchatModel';
import { employeeLottery } from '../../data/employeeLottery/EmployeeLotteryModel';
import { guides } from '../../data/guide/GuideModel';
import { vipPay } from '../../data/pay/VipPayModel';
import { isOpenAt } from '../../data/player/functions';
import { player } from '../../data/player/PlayerInfoModel';
import { quitUnion } from '../../data/player/playerPush';
import { previews } from '../../data/preview/PreviewFunctionModel';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { tasks } from '../../data/task/TaskModel';
import { ArchitectureID, ChatInterfaceType, Feature } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { Request } from '../../network/Request';
import type { AccountRoleActorLoginOkPro } from '../../proto/account';
import { presently } from '../../screens/presently';
import { TipsMgr } from '../../screens/TipsMgr';

/** told to a player whose connection broke before he heard what became of his last tap: he may pay twice */
const UNSURE = '连接已恢复，方才的操作或已生效，请先查看',
  DONE = '连接已恢复，方才的操作已生效';
/** what he had before he entered */
let before: ReturnType<typeof holdings>;

/** Runs after the first login, after each that restores a connection, and when a day begins. */
export function seedModels(record: AccountRoleActorLoginOkPro) {
  const { playerItemIds, itemIds, itemNums, extraJsons, taskId, taskStatus, nowNum, needNum } = record;
  before = holdings();
  player().playerInfo = record;
  // he may have been dismissed while the line was down
  if (record.consortiaId <= 0) quitUnion();
  RedDotControl.interest.forget();
  // what was used up while the line was down is missing from the list
  bag().getAllBagList().clear();
  bag().refreshItems(playerItemIds, itemIds, itemNums, extraJsons);
  employeeLottery().redDotRefresh();
  Object.assign(tasks().mianTask, { taskId, taskStatus, nowNum, needNum });
}
/** The answer to his last tap was lost: he sees what it has brought him. */
function tellLost() {
  const reward = gainsSince(before);
  TipsMgr.showTips(reward.length ? DONE : UNSURE);
  if (reward.length) presently(UIID.UIRewardTip, { reward });
}
export function askForTheRest() {
  const isUnsure = Request.askAgain();
  previews().GetPlayPreviewInfo();
  chat().GetWorldNews(ChatInterfaceType.World);
  const list = tasks().getTaskList();
  // by then he has been told all that is his
  if (isUnsure) list?.answered(tellLost);
  if (SwitchManager.isPay) vipPay().GetVipList();
  if (isOpenAt(Feature.Affairs)) basilika().onGetAffairTaskInfo();
  guides().getGuideEnd();
  // not after a broken connection: the city is known then, and kept up to date by the server
  if (buildings().getBuildingVo(ArchitectureID.Basilika)) return;
  buildings().getBuildingInfo();
  buildings().onGetMineInfo();
}
