// The player enters: what the server tells of him reaches the models, and they ask for the rest.
import { bag } from '../../data/bag/BagModel';
import { basilika } from '../../data/building/BasilikaModel';
import { buildings } from '../../data/building/BuildingModel';
import { chat } from '../../data/chat/ChitchatModel';
import { employeeLottery } from '../../data/employeeLottery/EmployeeLotteryModel';
import { guides } from '../../data/guide/GuideModel';
import { player } from '../../data/player/PlayerInfoModel';
import { previews } from '../../data/preview/PreviewFunctionModel';
import { tasks } from '../../data/task/TaskModel';
import { AppConst } from '../../misc/AppConst';
import { ArchitectureID, ChatInterfaceType, Checkbox } from '../../misc/enums';
import type { AccountRoleActorLoginOkPro } from '../../proto/account';
import { AFFAIRS, isOpenAt } from './isOpenAt';

/** options that switch something off */
const NEGATIVE = [Checkbox.isPlayAnim, Checkbox.isLottPlayAnim],
  OPTIONS = Object.values(Checkbox).filter(id => typeof id === 'number');

/** Runs after the first login and after each that restores a connection. */
export function seedModels(record: AccountRoleActorLoginOkPro) {
  const { playerItemIds, itemIds, itemNums, extraJsons, taskId, taskStatus, nowNum, needNum, states } =
    record;
  player().playerInfo = record;
  // what was used up while the line was down is missing from the list
  bag().getAllBagList().clear();
  bag().refreshItems(playerItemIds, itemIds, itemNums, extraJsons);
  employeeLottery().redDotRefresh();
  Object.assign(tasks().mianTask, { taskId, taskStatus, nowNum, needNum });
  for (const id of OPTIONS)
    AppConst[Checkbox[id] as keyof typeof Checkbox] = states.includes(id) !== NEGATIVE.includes(id);
}
export function askForTheRest() {
  previews().GetPlayPreviewInfo();
  chat().GetWorldNews(ChatInterfaceType.World);
  tasks().getTaskList();
  if (isOpenAt(AFFAIRS)) basilika().onGetAffairTaskInfo();
  guides().getGuideEnd();
  // not after a broken connection: the city is known then, and kept up to date by the server
  if (buildings().getBuildingVo(ArchitectureID.Basilika)) return;
  buildings().getBuildingInfo();
  buildings().onGetMineInfo();
}
