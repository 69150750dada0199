import { AbstractData, ItemData, question, request, step } from './Base/AbstractData';
import { BYTE, BYTES, INT, INTS, STRING, STRINGS } from './Base/fields';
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
/** builds a building or a fief */
export class BuildingActiveMineBuildingPro extends request<BuildingActiveMineBuildingOkPro>().of({ buildingId: INT }) {}
export class BuildingActiveMineBuildingOkPro extends AbstractData {}
/** hires workers */
export class BuildingRecruitWorkerPro extends request<BuildingRecruitWorkerOkPro>().of({ buildingId: INT, inviteNum: INT }) {}
export class BuildingRecruitWorkerOkPro extends AbstractData {}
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
export class BuildingGetBuildingKingInfoPro extends question<BuildingGetBuildingKingInfoOkPro>() {}
/** contendRank is the official post, mineNum the number of fiefs */
export class BuildingGetBuildingKingInfoOkPro extends AbstractData.of({ consortiaName: STRING, consortiaPosition: BYTE, contendRank: INT, mineNum: INT, income: INT }) {}
export class BuildingGetMineAdditionInfoPro extends question<BuildingGetMineAdditionInfoOkPro>().of({ buildIds: INTS }) {}
/** each text joins the parts of an output: base, workers, seats, king hall, extra */
export class BuildingGetMineAdditionInfoOkPro extends AbstractData.of({ buildIds: INTS, additions: STRINGS }) {}
export class BuildingClickBuildingVaultPro extends step<BuildingClickBuildingVaultOkPro>() {}
/** taps left, gold of this tap, and its multiplier */
export class BuildingClickBuildingVaultOkPro extends AbstractData.of({ clickNum: INT, goldNum: INT, rate: INT }) {}

register('BUILDING', messages);
