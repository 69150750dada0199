import { AbstractData, ItemData, question, request, step } from './Base/AbstractData';
import { BOOLEAN, BOOLEANS, BYTE, BYTES, INT, INTS, STRING, STRINGS } from './Base/fields';
import { register } from './Base/ProtocolMap';
import * as messages from './building';

export class BuildingUpgradeBuildingPro extends request<BuildingUpgradeBuildingOkPro>().of({ buildingId: INT }) {}
/** the building and its new level */
export class BuildingUpgradeBuildingOkPro extends AbstractData.of({ buildingId: INT, buildingLevel: INT, employeeIds: INTS }) {}
/** puts a disciple into a seat; employeeId 0 empties it */
export class BuildingUpdateBuildingEmployeePro extends request<BuildingUpdateBuildingEmployeeOkPro>().of({ buildingId: INT, employeeId: INT, index: BYTE }) {}
export class BuildingUpdateBuildingEmployeeOkPro extends AbstractData.of({ buildingIds: INTS, employeeIds: STRINGS }) {}
/** an empty list asks for all buildings */
export class BuildingGetBuildingInfoPro extends question<BuildingGetBuildingInfoOkPro>().of({ buildingId: INTS }) {}
/** Records of some or all buildings. Seats and their bonuses (in thousandths) are joined by "|"; what extraValues says depends on the building. */
export class BuildingGetBuildingInfoOkPro extends AbstractData.of({
  buildingId: INTS,
  buildingLevel: INTS,
  status: BYTES,
  employeeIds: STRINGS,
  extraValues: STRINGS,
  employeeAdditions: STRINGS,
}) {}
/** an empty list asks for all buildings */
export class BuildingGetMineInfoPro extends question<BuildingGetMineInfoOkPro>().of({ buildId: INTS }) {}
export class BuildingGetMineInfoOkPro extends AbstractData.of({
  buildingId: INTS,
  /** production a second */
  income: STRINGS,
  workerNum: INTS,
  employeeSkill: INTS,
  employeeIncome: STRINGS,
  /** what waits to be collected */
  receiveNow: STRINGS,
  receiveTime: INTS,
  /** spirit stones a second from all buildings */
  incomeAll: STRING,
  luckDateNum: INT,
}) {}
export class BuildingReceiveMineIncomePro extends request<BuildingReceiveMineIncomeOkPro>().of({ buildIds: INTS }) {}
export class BuildingReceiveMineIncomeOkPro extends ItemData.of({ buildIds: INTS }) {}
export class BuildingGetBuildingTaskListPro extends question<BuildingGetBuildingTaskListOkPro>() {}
export class BuildingGetBuildingTaskListOkPro extends AbstractData.of({
  ids: INTS,
  taskIds: INTS,
  taskEventIds: INTS,
  nowId: INT,
  nowClickNum: INT,
  finish: BOOLEAN,
  autoSign: BOOLEAN,
  mobilityInfo: INTS,
  canAuto: BOOLEAN,
  costLuckNum: INT,
  rewardLuckNum: INT,
}) {}
export class BuildingBeginBuildingTaskPro extends request<BuildingBeginBuildingTaskOkPro>().of({ id: INT, chooseOrBegin: INT, num: INT }) {}
export class BuildingBeginBuildingTaskOkPro extends AbstractData.of({ nowId: INT, nowClickNum: INT, result: BOOLEAN, finish: BOOLEAN, itemId: INT, itemNum: INT }) {}
export class BuildingReceiveBuildingTaskPro extends request<BuildingReceiveBuildingTaskOkPro>().of({ id: INT, choose: INT }) {}
export class BuildingReceiveBuildingTaskOkPro extends ItemData.of({ result: BOOLEAN }) {}
export class BuildingRefreshBuildingTaskPro extends request<BuildingRefreshBuildingTaskOkPro>() {}
export class BuildingRefreshBuildingTaskOkPro extends AbstractData {}
export class BuildingGetFarmListPro extends question<BuildingGetFarmListOkPro>().of({ playerId: INT }) {}
export class BuildingGetFarmListOkPro extends AbstractData.of({
  id: INTS,
  status: BYTES,
  seedId: INTS,
  taskIds: INTS,
  taskTimes: INTS,
  beginTime: INTS,
  endTime: INTS,
  help: BOOLEANS,
  farmSeeds: INTS,
  mobilityInfo: INTS,
  luckDateNum: INT,
  playerId: INT,
  playerName: STRING,
  helpPlayerId: STRINGS,
  thiefPlayerId: STRINGS,
  friendStatus: INT,
  farmPetOpen: BOOLEAN,
  farmPetMagic: INT,
  farmPetRewardPlayerId: INTS,
  farmPetProtectTime: INT,
  FarmPetMagicRestNum: INT,
}) {}
export class BuildingBeginFarmPro extends request<BuildingBeginFarmOkPro>().of({ id: INT, seedIndex: INT, seedId: INT }) {}
export class BuildingBeginFarmOkPro extends AbstractData {}
export class BuildingReceiveFarmPro extends request<BuildingReceiveFarmOkPro>().of({ id: INT, receive: INT }) {}
export class BuildingReceiveFarmOkPro extends ItemData {}
export class BuildingSpeedFarmPro extends request<BuildingSpeedFarmOkPro>().of({ finish: BOOLEAN, id: INT, itemId: INTS, itemNum: INTS }) {}
export class BuildingSpeedFarmOkPro extends AbstractData.of({ id: INT, status: BYTE, beginTime: INT, endTime: INT }) {}
export class BuildingGetDrugInfoPro extends question<BuildingGetDrugInfoOkPro>() {}
export class BuildingGetDrugInfoOkPro extends AbstractData.of({ drugBook: INTS, drugBookOpen: BOOLEANS, drugBox: INTS, drugBoxOpen: BOOLEANS }) {}
export class BuildingBeginDrugPro extends request<BuildingBeginDrugOkPro>().of({ drugBookId: INT, drugBookNum: INT }) {}
export class BuildingBeginDrugOkPro extends AbstractData {}
export class BuildingOpenDrugPro extends request<BuildingOpenDrugOkPro>().of({ itemId: INT, openType: BYTE }) {}
export class BuildingOpenDrugOkPro extends AbstractData {}
export class BuildingChooseDrugPro extends request<BuildingChooseDrugOkPro>().of({ drugBoxId: INT }) {}
export class BuildingChooseDrugOkPro extends AbstractData.of({ drugBoxId: INT }) {}
export class BuildingGetDrugNowPro extends question<BuildingGetDrugNowOkPro>() {}
export class BuildingGetDrugNowOkPro extends AbstractData.of({ drugBoxNow: INT, bookId: INT, bookNum: INT, drugIds: INTS, drugNums: INTS, beginTime: INT, endTime: INT }) {}
export class BuildingStopDrugPro extends request<BuildingStopDrugOkPro>() {}
export class BuildingStopDrugOkPro extends ItemData.of({ drugIds: INTS, drugNums: INTS, success: INT, stopNum: INT }) {}
export class BuildingReceiveDrugPro extends request<BuildingReceiveDrugOkPro>() {}
export class BuildingReceiveDrugOkPro extends ItemData {}
export class BuildingBeginFarmEventPro extends request<BuildingBeginFarmEventOkPro>().of({ id: INT, choose: INT }) {}
export class BuildingBeginFarmEventOkPro extends ItemData {}
export class BuildingGetPlayerWorkInfoPro extends question<BuildingGetPlayerWorkInfoOkPro>() {}
export class BuildingGetPlayerWorkInfoOkPro extends AbstractData.of({ playerWorkType: BYTES, value: INTS, year: INTS }) {}
/** builds a building or a fief */
export class BuildingActiveMineBuildingPro extends request<BuildingActiveMineBuildingOkPro>().of({ buildingId: INT }) {}
export class BuildingActiveMineBuildingOkPro extends AbstractData {}
/** hires workers */
export class BuildingRecruitWorkerPro extends request<BuildingRecruitWorkerOkPro>().of({ buildingId: INT, inviteNum: INT }) {}
export class BuildingRecruitWorkerOkPro extends AbstractData {}
export class BuildingGetBuildingTaskTotalPro extends question<BuildingGetBuildingTaskTotalOkPro>() {}
export class BuildingGetBuildingTaskTotalOkPro extends AbstractData.of({ ids: INTS, now: INTS, max: INTS, boxReceive: BOOLEANS, status: STRINGS }) {}
export class BuildingReceiveBuildingTaskTotalPro extends request<BuildingReceiveBuildingTaskTotalOkPro>().of({ receive: INT, id: INT }) {}
export class BuildingReceiveBuildingTaskTotalOkPro extends ItemData {}
export class BuildingAutoBuildingTaskPro extends request<BuildingAutoBuildingTaskOkPro>().of({ autoSign: BOOLEAN }) {}
export class BuildingAutoBuildingTaskOkPro extends AbstractData.of({ autoSign: BOOLEAN }) {}
export class BuildingGetBuildingBookInfoPro extends question<BuildingGetBuildingBookInfoOkPro>().of({ floorId: INT }) {}
export class BuildingGetBuildingBookInfoOkPro extends AbstractData.of({ floorId: INT, rank: INT, bookIds: INTS, bookLevels: INTS }) {}
export class BuildingUpgradeBuildingBookPro extends request<BuildingUpgradeBuildingBookOkPro>().of({ bookId: INT }) {}
export class BuildingUpgradeBuildingBookOkPro extends AbstractData.of({ result: BOOLEAN, level: INT }) {}
export class BuildingGetBuildingBookTotalPro extends question<BuildingGetBuildingBookTotalOkPro>() {}
export class BuildingGetBuildingBookTotalOkPro extends AbstractData.of({ nowNum: INT, maxNum: INT, effectIds: INTS, effectNums: INTS }) {}
export class BuildingOpenFarmPro extends request<BuildingOpenFarmOkPro>().of({ id: INT }) {}
export class BuildingOpenFarmOkPro extends AbstractData {}
export class BuildingRefreshFarmPro extends request<BuildingRefreshFarmOkPro>() {}
export class BuildingRefreshFarmOkPro extends AbstractData {}
export class BuildingGetFarmHelpListPro extends question<BuildingGetFarmHelpListOkPro>() {}
export class BuildingGetFarmHelpListOkPro extends AbstractData.of({ helpId: INTS, playerInfoJson: STRINGS, farmId: INTS, seedId: INTS, helpNum: INT, canAuto: BOOLEAN }) {}
export class BuildingFarmHelpPro extends request<BuildingFarmHelpOkPro>().of({ auto: BOOLEAN, playerId: INT, farmId: INT }) {}
export class BuildingFarmHelpOkPro extends ItemData {}
export class BuildingStartFarmHelpPro extends request<BuildingStartFarmHelpOkPro>().of({ farmId: INT }) {}
export class BuildingStartFarmHelpOkPro extends AbstractData {}
export class BuildingFarmHelpRecordPro extends question<BuildingFarmHelpRecordOkPro>() {}
export class BuildingFarmHelpRecordOkPro extends AbstractData.of({ playerInfoJson: STRINGS, farmId: INTS, seedId: INTS, speedSec: INTS, timeLeft: INTS }) {}
export class BuildingFarmThiefPro extends request<BuildingFarmThiefOkPro>().of({ playerId: INT, farmId: INT }) {}
export class BuildingFarmThiefOkPro extends ItemData {}
export class BuildingFarmPetOpenPro extends request<BuildingFarmPetOpenOkPro>() {}
export class BuildingFarmPetOpenOkPro extends AbstractData {}
export class BuildingReceiveFarmPetRewardPro extends request<BuildingReceiveFarmPetRewardOkPro>().of({ playerId: INT }) {}
export class BuildingReceiveFarmPetRewardOkPro extends ItemData {}
export class BuildingAddFarmComeRecordPro extends request<BuildingAddFarmComeRecordOkPro>().of({ farmRecordId: INT, playerId: INT, protectNum: INT }) {}
export class BuildingAddFarmComeRecordOkPro extends AbstractData {}
export class BuildingGetFarmComeRecordListPro extends question<BuildingGetFarmComeRecordListOkPro>() {}
export class BuildingGetFarmComeRecordListOkPro extends AbstractData.of({ playerInfoJson: STRINGS, farmTemplateIds: INTS, replace: STRINGS }) {}
export class BuildingGetFarmFriendListPro extends question<BuildingGetFarmFriendListOkPro>() {}
export class BuildingGetFarmFriendListOkPro extends AbstractData.of({
  playerInfoJson: STRINGS,
  online: BOOLEANS,
  offTimes: INTS,
  needHelpNum: INTS,
  thiefNum: INTS,
  todayHelpNum: INT,
  canAuto: BOOLEAN,
}) {}
export class BuildingGetBuildingExchangeInfoPro extends question<BuildingGetBuildingExchangeInfoOkPro>() {}
/** the market's rows: goods, amount, purchases left today, and the price; coinIds 0 is free */
export class BuildingGetBuildingExchangeInfoOkPro extends AbstractData.of({ itemIds: INTS, itemNums: INTS, buyTimes: INTS, coinIds: INTS, coinNums: INTS }) {}
/** gives one resource for another */
export class BuildingExchangeCoinPro extends request<BuildingExchangeCoinOkPro>().of({ costId: INT, costNum: INT, coinId: INT }) {}
export class BuildingExchangeCoinOkPro extends ItemData {}
export class BuildingBuyExchangeCoinPro extends request<BuildingBuyExchangeCoinOkPro>().of({ itemId: INT, buyNum: INT }) {}
export class BuildingBuyExchangeCoinOkPro extends ItemData {}
export class BuildingGetBuildingTrainInfoPro extends question<BuildingGetBuildingTrainInfoOkPro>() {}
/** nowNum: the drill that runs (0 none), how many were started, seconds left. trainExp is for all together */
export class BuildingGetBuildingTrainInfoOkPro extends AbstractData.of({ trainNum: INTS, nowNum: INTS, employeeIds: INTS, trainExp: INT }) {}
/** trainNum -1 ends the running drill */
export class BuildingBeginBuildingTrainPro extends request<BuildingBeginBuildingTrainOkPro>().of({ trainNum: INT, employeeIds: INTS }) {}
export class BuildingBeginBuildingTrainOkPro extends AbstractData {}
export class BuildingGetBuildingEmployeeAdditionPro extends question<BuildingGetBuildingEmployeeAdditionOkPro>().of({ buildId: INT }) {}
/** candidates, best first, and the bonus of each in thousandths */
export class BuildingGetBuildingEmployeeAdditionOkPro extends AbstractData.of({ buildId: INT, employeeIds: INTS, additions: INTS }) {}
/** auto 1 fills the seats of the city's buildings, 2 those of the fiefs */
export class BuildingAutoUpdateBuildingEmployeePro extends request<BuildingAutoUpdateBuildingEmployeeOkPro>().of({ auto: INT, buildId: INT }) {}
export class BuildingAutoUpdateBuildingEmployeeOkPro extends AbstractData {}
export class BuildingGetBuildingWorkerAdditionPro extends question<BuildingGetBuildingWorkerAdditionOkPro>().of({ buildId: INT, addNum: INT }) {}
export class BuildingGetBuildingWorkerAdditionOkPro extends AbstractData.of({ buildId: INT, additionNow: INT, additionAfter: INT }) {}
export class BuildingChangeBuildingTrainEmployeePro extends request<BuildingChangeBuildingTrainEmployeeOkPro>().of({ operation: INT, employeeId: INT }) {}
export class BuildingChangeBuildingTrainEmployeeOkPro extends AbstractData.of({ employeeIds: INTS }) {}
export class BuildingGetBuildingKingInfoPro extends question<BuildingGetBuildingKingInfoOkPro>() {}
/** contendRank is the official post, mineNum the number of fiefs */
export class BuildingGetBuildingKingInfoOkPro extends AbstractData.of({ consortiaName: STRING, consortiaPosition: BYTE, contendRank: INT, mineNum: INT, income: INT }) {}
export class BuildingGetMineAdditionInfoPro extends question<BuildingGetMineAdditionInfoOkPro>().of({ buildIds: INTS }) {}
/** each text joins the parts of an output: base, workers, seats, king hall, extra */
export class BuildingGetMineAdditionInfoOkPro extends AbstractData.of({ buildIds: INTS, additions: STRINGS }) {}
export class BuildingClickBuildingVaultPro extends step<BuildingClickBuildingVaultOkPro>() {}
/** taps left, gold of this tap, and its multiplier */
export class BuildingClickBuildingVaultOkPro extends AbstractData.of({ clickNum: INT, goldNum: INT, rate: INT }) {}

// The server knows no ids for these: they never travel.
export class BuildingInviteOutdoorEmpPro extends request<BuildingInviteOutdoorEmpOkPro>().of({ buildingId: INT, inviteNum: INT }) {}
export class BuildingInviteOutdoorEmpOkPro extends AbstractData {}
export class BuildingBeginBuildingDrugPro extends request<BuildingBeginBuildingDrugOkPro>().of({ drugId: INT, drugNum: INT }) {}
export class BuildingBeginBuildingDrugOkPro extends AbstractData {}
export class BuildingGetBuildingDrugPro extends question<BuildingGetBuildingDrugOkPro>() {}
export class BuildingGetBuildingDrugOkPro extends AbstractData.of({ itemId: INT, itemNum: INT, stoveId: INT, beginTime: INT, endTime: INT }) {}
export class BuildingReceiveRandomTaskPro extends request<BuildingReceiveRandomTaskOkPro>().of({ buildingTaskId: INT }) {}
export class BuildingReceiveRandomTaskOkPro extends ItemData {}

register('BUILDING', messages);
