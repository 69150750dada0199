// The player enters: what the server tells of him reaches the models, and they ask for the rest.
import { SwitchManager } from '../../config/SwitchManager';
import { bag } from '../../data/bag/BagModel';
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
import { Request } from '../../network/Request';
import type { AccountRoleActorLoginOkPro } from '../../proto/account';
import { TipsMgr } from '../../screens/TipsMgr';

/** told to a player whose connection broke before he heard what became of his last tap: he may pay twice */
const UNSURE = '连接已恢复，方才的操作或已生效，请先查看';

/** Runs after the first login, after each that restores a connection, and when a day begins. */
export function seedModels(record: AccountRoleActorLoginOkPro) {
  const { playerItemIds, itemIds, itemNums, extraJsons, taskId, taskStatus, nowNum, needNum } = record;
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
export function askForTheRest() {
  if (Request.askAgain()) TipsMgr.showTips(UNSURE);
  previews().GetPlayPreviewInfo();
  chat().GetWorldNews(ChatInterfaceType.World);
  tasks().getTaskList();
  if (SwitchManager.isPay) vipPay().GetVipList();
  if (isOpenAt(Feature.Affairs)) basilika().onGetAffairTaskInfo();
  guides().getGuideEnd();
  // not after a broken connection: the city is known then, and kept up to date by the server
  if (buildings().getBuildingVo(ArchitectureID.Basilika)) return;
  buildings().getBuildingInfo();
  buildings().onGetMineInfo();
}
