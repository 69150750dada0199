import { AbstractData, ItemData } from './Base/AbstractData';
import { register } from './Base/ProtocolMap';
import { BOOLEAN, BOOLEANS, BYTE, BYTES, INT, INTS, STRING, STRINGS } from './Base/fields';
import * as messages from './building';

export class BuildingUpgradeBuildingPro extends AbstractData.of({ buildingId: INT }) {}
/** the building and its new level */
export class BuildingUpgradeBuildingOkPro extends AbstractData.of({ buildingId: INT, buildingLevel: INT, employeeIds: INTS }) {}
/** puts a disciple into a seat; employeeId 0 empties it */
export class BuildingUpdateBuildingEmployeePro extends AbstractData.of({ buildingId: INT, employeeId: INT, index: BYTE }) {}
export class BuildingUpdateBuildingEmployeeOkPro extends AbstractData.of({ buildingIds: INTS, employeeIds: STRINGS }) {}
/** an empty list asks for all buildings */
export class BuildingGetBuildingInfoPro extends AbstractData.of({ buildingId: INTS }) {}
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
export class BuildingGetMineInfoPro extends AbstractData.of({ buildId: INTS }) {}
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
export class BuildingReceiveMineIncomePro extends AbstractData.of({ buildIds: INTS }) {}
export class BuildingReceiveMineIncomeOkPro extends ItemData.of({ buildIds: INTS }) {}
export class BuildingGetBuildingTaskListPro extends AbstractData {}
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
export class BuildingBeginBuildingTaskPro extends AbstractData.of({ id: INT, chooseOrBegin: INT, num: INT }) {}
export class BuildingBeginBuildingTaskOkPro extends AbstractData.of({ nowId: INT, nowClickNum: INT, result: BOOLEAN, finish: BOOLEAN, itemId: INT, itemNum: INT }) {}
export class BuildingReceiveBuildingTaskPro extends AbstractData.of({ id: INT, choose: INT }) {}
export class BuildingReceiveBuildingTaskOkPro extends ItemData.of({ result: BOOLEAN }) {}
export class BuildingRefreshBuildingTaskPro extends AbstractData {}
export class BuildingRefreshBuildingTaskOkPro extends AbstractData {}
export class BuildingGetFarmListPro extends AbstractData.of({ playerId: INT }) {}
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
export class BuildingBeginFarmPro extends AbstractData.of({ id: INT, seedIndex: INT, seedId: INT }) {}
export class BuildingBeginFarmOkPro extends AbstractData {}
export class BuildingReceiveFarmPro extends AbstractData.of({ id: INT, receive: INT }) {}
export class BuildingReceiveFarmOkPro extends ItemData {}
export class BuildingSpeedFarmPro extends AbstractData.of({ finish: BOOLEAN, id: INT, itemId: INTS, itemNum: INTS }) {}
export class BuildingSpeedFarmOkPro extends AbstractData.of({ id: INT, status: BYTE, beginTime: INT, endTime: INT }) {}
export class BuildingGetDrugInfoPro extends AbstractData {}
export class BuildingGetDrugInfoOkPro extends AbstractData.of({ drugBook: INTS, drugBookOpen: BOOLEANS, drugBox: INTS, drugBoxOpen: BOOLEANS }) {}
export class BuildingBeginDrugPro extends AbstractData.of({ drugBookId: INT, drugBookNum: INT }) {}
export class BuildingBeginDrugOkPro extends AbstractData {}
export class BuildingOpenDrugPro extends AbstractData.of({ itemId: INT, openType: BYTE }) {}
export class BuildingOpenDrugOkPro extends AbstractData {}
export class BuildingChooseDrugPro extends AbstractData.of({ drugBoxId: INT }) {}
export class BuildingChooseDrugOkPro extends AbstractData.of({ drugBoxId: INT }) {}
export class BuildingGetDrugNowPro extends AbstractData {}
export class BuildingGetDrugNowOkPro extends AbstractData.of({ drugBoxNow: INT, bookId: INT, bookNum: INT, drugIds: INTS, drugNums: INTS, beginTime: INT, endTime: INT }) {}
export class BuildingStopDrugPro extends AbstractData {}
export class BuildingStopDrugOkPro extends ItemData.of({ drugIds: INTS, drugNums: INTS, success: INT, stopNum: INT }) {}
export class BuildingReceiveDrugPro extends AbstractData {}
export class BuildingReceiveDrugOkPro extends ItemData {}
export class BuildingBeginFarmEventPro extends AbstractData.of({ id: INT, choose: INT }) {}
export class BuildingBeginFarmEventOkPro extends ItemData {}
export class BuildingGetPlayerWorkInfoPro extends AbstractData {}
export class BuildingGetPlayerWorkInfoOkPro extends AbstractData.of({ playerWorkType: BYTES, value: INTS, year: INTS }) {}
/** builds a building or a fief */
export class BuildingActiveMineBuildingPro extends AbstractData.of({ buildingId: INT }) {}
export class BuildingActiveMineBuildingOkPro extends AbstractData {}
/** hires workers */
export class BuildingRecruitWorkerPro extends AbstractData.of({ buildingId: INT, inviteNum: INT }) {}
export class BuildingRecruitWorkerOkPro extends AbstractData {}
export class BuildingGetBuildingTaskTotalPro extends AbstractData {}
export class BuildingGetBuildingTaskTotalOkPro extends AbstractData.of({ ids: INTS, now: INTS, max: INTS, boxReceive: BOOLEANS, status: STRINGS }) {}
export class BuildingReceiveBuildingTaskTotalPro extends AbstractData.of({ receive: INT, id: INT }) {}
export class BuildingReceiveBuildingTaskTotalOkPro extends ItemData {}
export class BuildingAutoBuildingTaskPro extends AbstractData.of({ autoSign: BOOLEAN }) {}
export class BuildingAutoBuildingTaskOkPro extends AbstractData.of({ autoSign: BOOLEAN }) {}
export class BuildingGetBuildingBookInfoPro extends AbstractData.of({ floorId: INT }) {}
export class BuildingGetBuildingBookInfoOkPro extends AbstractData.of({ floorId: INT, rank: INT, bookIds: INTS, bookLevels: INTS }) {}
export class BuildingUpgradeBuildingBookPro extends AbstractData.of({ bookId: INT }) {}
export class BuildingUpgradeBuildingBookOkPro extends AbstractData.of({ result: BOOLEAN, level: INT }) {}
export class BuildingGetBuildingBookTotalPro extends AbstractData {}
export class BuildingGetBuildingBookTotalOkPro extends AbstractData.of({ nowNum: INT, maxNum: INT, effectIds: INTS, effectNums: INTS }) {}
export class BuildingOpenFarmPro extends AbstractData.of({ id: INT }) {}
export class BuildingOpenFarmOkPro extends AbstractData {}
export class BuildingRefreshFarmPro extends AbstractData {}
export class BuildingRefreshFarmOkPro extends AbstractData {}
export class BuildingGetFarmHelpListPro extends AbstractData {}
export class BuildingGetFarmHelpListOkPro extends AbstractData.of({ helpId: INTS, playerInfoJson: STRINGS, farmId: INTS, seedId: INTS, helpNum: INT, canAuto: BOOLEAN }) {}
export class BuildingFarmHelpPro extends AbstractData.of({ auto: BOOLEAN, playerId: INT, farmId: INT }) {}
export class BuildingFarmHelpOkPro extends ItemData {}
export class BuildingStartFarmHelpPro extends AbstractData.of({ farmId: INT }) {}
export class BuildingStartFarmHelpOkPro extends AbstractData {}
export class BuildingFarmHelpRecordPro extends AbstractData {}
export class BuildingFarmHelpRecordOkPro extends AbstractData.of({ playerInfoJson: STRINGS, farmId: INTS, seedId: INTS, speedSec: INTS, timeLeft: INTS }) {}
export class BuildingFarmThiefPro extends AbstractData.of({ playerId: INT, farmId: INT }) {}
export class BuildingFarmThiefOkPro extends ItemData {}
export class BuildingFarmPetOpenPro extends AbstractData {}
export class BuildingFarmPetOpenOkPro extends AbstractData {}
export class BuildingReceiveFarmPetRewardPro extends AbstractData.of({ playerId: INT }) {}
export class BuildingReceiveFarmPetRewardOkPro extends ItemData {}
export class BuildingAddFarmComeRecordPro extends AbstractData.of({ farmRecordId: INT, playerId: INT, protectNum: INT }) {}
export class BuildingAddFarmComeRecordOkPro extends AbstractData {}
export class BuildingGetFarmComeRecordListPro extends AbstractData {}
export class BuildingGetFarmComeRecordListOkPro extends AbstractData.of({ playerInfoJson: STRINGS, farmTemplateIds: INTS, replace: STRINGS }) {}
export class BuildingGetFarmFriendListPro extends AbstractData {}
export class BuildingGetFarmFriendListOkPro extends AbstractData.of({
  playerInfoJson: STRINGS,
  online: BOOLEANS,
  offTimes: INTS,
  needHelpNum: INTS,
  thiefNum: INTS,
  todayHelpNum: INT,
  canAuto: BOOLEAN,
}) {}
export class BuildingGetBuildingExchangeInfoPro extends AbstractData {}
/** the market's rows: goods, amount, purchases left today, and the price; coinIds 0 is free */
export class BuildingGetBuildingExchangeInfoOkPro extends AbstractData.of({ itemIds: INTS, itemNums: INTS, buyTimes: INTS, coinIds: INTS, coinNums: INTS }) {}
/** gives one resource for another */
export class BuildingExchangeCoinPro extends AbstractData.of({ costId: INT, costNum: INT, coinId: INT }) {}
export class BuildingExchangeCoinOkPro extends ItemData {}
export class BuildingBuyExchangeCoinPro extends AbstractData.of({ itemId: INT, buyNum: INT }) {}
export class BuildingBuyExchangeCoinOkPro extends ItemData {}
export class BuildingGetBuildingTrainInfoPro extends AbstractData {}
/** nowNum: the drill that runs (0 none), how many were started, seconds left. trainExp is for all together */
export class BuildingGetBuildingTrainInfoOkPro extends AbstractData.of({ trainNum: INTS, nowNum: INTS, employeeIds: INTS, trainExp: INT }) {}
/** trainNum -1 ends the running drill */
export class BuildingBeginBuildingTrainPro extends AbstractData.of({ trainNum: INT, employeeIds: INTS }) {}
export class BuildingBeginBuildingTrainOkPro extends AbstractData {}
export class BuildingGetBuildingEmployeeAdditionPro extends AbstractData.of({ buildId: INT }) {}
/** candidates, best first, and the bonus of each in thousandths */
export class BuildingGetBuildingEmployeeAdditionOkPro extends AbstractData.of({ buildId: INT, employeeIds: INTS, additions: INTS }) {}
/** auto 1 fills the seats of the city's buildings, 2 those of the fiefs */
export class BuildingAutoUpdateBuildingEmployeePro extends AbstractData.of({ auto: INT, buildId: INT }) {}
export class BuildingAutoUpdateBuildingEmployeeOkPro extends AbstractData {}
export class BuildingGetBuildingWorkerAdditionPro extends AbstractData.of({ buildId: INT, addNum: INT }) {}
export class BuildingGetBuildingWorkerAdditionOkPro extends AbstractData.of({ buildId: INT, additionNow: INT, additionAfter: INT }) {}
export class BuildingChangeBuildingTrainEmployeePro extends AbstractData.of({ operation: INT, employeeId: INT }) {}
export class BuildingChangeBuildingTrainEmployeeOkPro extends AbstractData.of({ employeeIds: INTS }) {}
export class BuildingGetBuildingKingInfoPro extends AbstractData {}
/** contendRank is the official post, mineNum the number of fiefs */
export class BuildingGetBuildingKingInfoOkPro extends AbstractData.of({ consortiaName: STRING, consortiaPosition: BYTE, contendRank: INT, mineNum: INT, income: INT }) {}
export class BuildingGetMineAdditionInfoPro extends AbstractData.of({ buildIds: INTS }) {}
/** each text joins the parts of an output: base, workers, seats, king hall, extra */
export class BuildingGetMineAdditionInfoOkPro extends AbstractData.of({ buildIds: INTS, additions: STRINGS }) {}
export class BuildingClickBuildingVaultPro extends AbstractData {}
/** taps left, gold of this tap, and its multiplier */
export class BuildingClickBuildingVaultOkPro extends AbstractData.of({ clickNum: INT, goldNum: INT, rate: INT }) {}

// The server knows no ids for these: they never travel.
export class BuildingInviteOutdoorEmpPro extends AbstractData.of({ buildingId: INT, inviteNum: INT }) {}
export class BuildingInviteOutdoorEmpOkPro extends AbstractData {}
export class BuildingBeginBuildingDrugPro extends AbstractData.of({ drugId: INT, drugNum: INT }) {}
export class BuildingBeginBuildingDrugOkPro extends AbstractData {}
export class BuildingGetBuildingDrugPro extends AbstractData {}
export class BuildingGetBuildingDrugOkPro extends AbstractData.of({ itemId: INT, itemNum: INT, stoveId: INT, beginTime: INT, endTime: INT }) {}
export class BuildingReceiveRandomTaskPro extends AbstractData.of({ buildingTaskId: INT }) {}
export class BuildingReceiveRandomTaskOkPro extends ItemData {}

register('BUILDING', messages);
