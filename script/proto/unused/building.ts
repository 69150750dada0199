/*
 * Declares the messages for building tasks, the farm, drug making, building books and farm visits
 * between players. Reads go through question<Reply>() and actions through request<Reply>(), each
 * naming the class that answers it. Many action replies declare no fields or only what ItemData
 * provides, so the new state is found in the reply to the matching read message, not in the
 * action's own answer. The register call closes the module, after the classes that its
 * self-imported namespace exposes have been set up.
 */
import { AbstractData, ItemData, question, request } from '../Base/AbstractData';
import { BOOLEAN, BOOLEANS, BYTE, BYTES, INT, INTS, STRING, STRINGS } from '../Base/fields';
import { register } from '../Base/ProtocolMap';
import * as messages from './building';

export class BuildingGetBuildingTaskListPro extends question<BuildingGetBuildingTaskListOkPro>() {}
/**
 * ids, taskIds and taskEventIds are lists, while nowId and nowClickNum are single values, so the
 * reply describes many tasks but just one current one.
 */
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
/**
 * nowId, nowClickNum and finish have the same names and types as in
 * BuildingGetBuildingTaskListOkPro, so both replies can update the same state. result is separate
 * from finish: one step can have a result without the task being finished.
 */
export class BuildingBeginBuildingTaskOkPro extends AbstractData.of({ nowId: INT, nowClickNum: INT, result: BOOLEAN, finish: BOOLEAN, itemId: INT, itemNum: INT }) {}
export class BuildingReceiveBuildingTaskPro extends request<BuildingReceiveBuildingTaskOkPro>().of({ id: INT, choose: INT }) {}
/**
 * Carries a result flag on top of ItemData, so getting this reply does not by itself tell how the
 * task ended.
 */
export class BuildingReceiveBuildingTaskOkPro extends ItemData.of({ result: BOOLEAN }) {}
export class BuildingRefreshBuildingTaskPro extends request<BuildingRefreshBuildingTaskOkPro>() {}
/**
 * Declares no fields, so the refreshed tasks have to be read with BuildingGetBuildingTaskListPro.
 */
export class BuildingRefreshBuildingTaskOkPro extends AbstractData {}
export class BuildingGetFarmListPro extends question<BuildingGetFarmListOkPro>().of({ playerId: INT }) {}
/**
 * The plot data is laid out in columns: index 2 of id, status, seedId, beginTime and endTime
 * together describes the third plot. helpPlayerId and thiefPlayerId are lists of strings, not of
 * integer ids like farmPetRewardPlayerId. FarmPetMagicRestNum starts with a capital, unlike its
 * neighbours, and property names are case-sensitive.
 */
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
/**
 * Takes both an index and an id for the seed, so a caller has to fill in two values that agree.
 */
export class BuildingBeginFarmPro extends request<BuildingBeginFarmOkPro>().of({ id: INT, seedIndex: INT, seedId: INT }) {}
export class BuildingBeginFarmOkPro extends AbstractData {}
export class BuildingReceiveFarmPro extends request<BuildingReceiveFarmOkPro>().of({ id: INT, receive: INT }) {}
export class BuildingReceiveFarmOkPro extends ItemData {}
/**
 * finish, the plot id and two item lists travel in one message, so the item lists are declared
 * even when finish is set.
 */
export class BuildingSpeedFarmPro extends request<BuildingSpeedFarmOkPro>().of({ finish: BOOLEAN, id: INT, itemId: INTS, itemNum: INTS }) {}
/**
 * One plot as single values: id, status, beginTime and endTime are the scalar forms of the columns
 * in BuildingGetFarmListOkPro, so they can be written back at the index where id matches.
 */
export class BuildingSpeedFarmOkPro extends AbstractData.of({ id: INT, status: BYTE, beginTime: INT, endTime: INT }) {}
export class BuildingGetDrugInfoPro extends question<BuildingGetDrugInfoOkPro>() {}
/**
 * Two pairs of lists, books and boxes, with an open flag list for each; the two pairs are
 * independent and may differ in length.
 */
export class BuildingGetDrugInfoOkPro extends AbstractData.of({ drugBook: INTS, drugBookOpen: BOOLEANS, drugBox: INTS, drugBoxOpen: BOOLEANS }) {}
export class BuildingBeginDrugPro extends request<BuildingBeginDrugOkPro>().of({ drugBookId: INT, drugBookNum: INT }) {}
export class BuildingBeginDrugOkPro extends AbstractData {}
export class BuildingOpenDrugPro extends request<BuildingOpenDrugOkPro>().of({ itemId: INT, openType: BYTE }) {}
export class BuildingOpenDrugOkPro extends AbstractData {}
export class BuildingChooseDrugPro extends request<BuildingChooseDrugOkPro>().of({ drugBoxId: INT }) {}
/**
 * Echoes drugBoxId, so the choice can be applied from the reply without remembering what was sent.
 */
export class BuildingChooseDrugOkPro extends AbstractData.of({ drugBoxId: INT }) {}
export class BuildingGetDrugNowPro extends question<BuildingGetDrugNowOkPro>() {}
/**
 * Has a single bookId, beginTime and endTime, so it describes one run at a time, while drugIds and
 * drugNums may hold several entries.
 */
export class BuildingGetDrugNowOkPro extends AbstractData.of({ drugBoxNow: INT, bookId: INT, bookNum: INT, drugIds: INTS, drugNums: INTS, beginTime: INT, endTime: INT }) {}
export class BuildingStopDrugPro extends request<BuildingStopDrugOkPro>() {}
/**
 * Besides the items it lists drugIds and drugNums as BuildingGetDrugNowOkPro does. success is an
 * integer here, not a boolean like the result flags elsewhere in this module, so do not compare it
 * with true.
 */
export class BuildingStopDrugOkPro extends ItemData.of({ drugIds: INTS, drugNums: INTS, success: INT, stopNum: INT }) {}
export class BuildingReceiveDrugPro extends request<BuildingReceiveDrugOkPro>() {}
export class BuildingReceiveDrugOkPro extends ItemData {}
export class BuildingBeginFarmEventPro extends request<BuildingBeginFarmEventOkPro>().of({ id: INT, choose: INT }) {}
export class BuildingBeginFarmEventOkPro extends ItemData {}
export class BuildingGetPlayerWorkInfoPro extends question<BuildingGetPlayerWorkInfoOkPro>() {}
export class BuildingGetPlayerWorkInfoOkPro extends AbstractData.of({ playerWorkType: BYTES, value: INTS, year: INTS }) {}
export class BuildingGetBuildingTaskTotalPro extends question<BuildingGetBuildingTaskTotalOkPro>() {}
/**
 * status is a list of strings, although now and max are integers and boxReceive holds booleans.
 */
export class BuildingGetBuildingTaskTotalOkPro extends AbstractData.of({ ids: INTS, now: INTS, max: INTS, boxReceive: BOOLEANS, status: STRINGS }) {}
export class BuildingReceiveBuildingTaskTotalPro extends request<BuildingReceiveBuildingTaskTotalOkPro>().of({ receive: INT, id: INT }) {}
export class BuildingReceiveBuildingTaskTotalOkPro extends ItemData {}
export class BuildingAutoBuildingTaskPro extends request<BuildingAutoBuildingTaskOkPro>().of({ autoSign: BOOLEAN }) {}
/**
 * Returns autoSign, the same field that BuildingGetBuildingTaskListOkPro reports, so the stored
 * value can be taken from either reply.
 */
export class BuildingAutoBuildingTaskOkPro extends AbstractData.of({ autoSign: BOOLEAN }) {}
export class BuildingGetBuildingBookInfoPro extends question<BuildingGetBuildingBookInfoOkPro>().of({ floorId: INT }) {}
/**
 * Echoes floorId, which tells replies for different floors apart when several questions are open.
 */
export class BuildingGetBuildingBookInfoOkPro extends AbstractData.of({ floorId: INT, rank: INT, bookIds: INTS, bookLevels: INTS }) {}
export class BuildingUpgradeBuildingBookPro extends request<BuildingUpgradeBuildingBookOkPro>().of({ bookId: INT }) {}
/**
 * Check result before using level, because the Ok reply is declared with a flag for the outcome.
 */
export class BuildingUpgradeBuildingBookOkPro extends AbstractData.of({ result: BOOLEAN, level: INT }) {}
export class BuildingGetBuildingBookTotalPro extends question<BuildingGetBuildingBookTotalOkPro>() {}
export class BuildingGetBuildingBookTotalOkPro extends AbstractData.of({ nowNum: INT, maxNum: INT, effectIds: INTS, effectNums: INTS }) {}
export class BuildingOpenFarmPro extends request<BuildingOpenFarmOkPro>().of({ id: INT }) {}
export class BuildingOpenFarmOkPro extends AbstractData {}
export class BuildingRefreshFarmPro extends request<BuildingRefreshFarmOkPro>() {}
export class BuildingRefreshFarmOkPro extends AbstractData {}
export class BuildingGetFarmHelpListPro extends question<BuildingGetFarmHelpListOkPro>() {}
/**
 * playerInfoJson is declared as plain strings, so the field types say nothing about the content of
 * an entry; a change in that content is not caught by the compiler.
 */
export class BuildingGetFarmHelpListOkPro extends AbstractData.of({ helpId: INTS, playerInfoJson: STRINGS, farmId: INTS, seedId: INTS, helpNum: INT, canAuto: BOOLEAN }) {}
/**
 * Both ways of helping share this message: auto stands beside playerId and farmId, and those two
 * stay part of the declaration when auto is true.
 */
export class BuildingFarmHelpPro extends request<BuildingFarmHelpOkPro>().of({ auto: BOOLEAN, playerId: INT, farmId: INT }) {}
export class BuildingFarmHelpOkPro extends ItemData {}
/**
 * Names only a farmId and no player, unlike BuildingFarmHelpPro.
 */
export class BuildingStartFarmHelpPro extends request<BuildingStartFarmHelpOkPro>().of({ farmId: INT }) {}
export class BuildingStartFarmHelpOkPro extends AbstractData {}
/**
 * Uses question although its name lacks Get, in line with the other messages that read a list.
 */
export class BuildingFarmHelpRecordPro extends question<BuildingFarmHelpRecordOkPro>() {}
export class BuildingFarmHelpRecordOkPro extends AbstractData.of({ playerInfoJson: STRINGS, farmId: INTS, seedId: INTS, speedSec: INTS, timeLeft: INTS }) {}
/**
 * Takes the same playerId and farmId as BuildingFarmHelpPro but has no auto form, so one message
 * names one plot.
 */
export class BuildingFarmThiefPro extends request<BuildingFarmThiefOkPro>().of({ playerId: INT, farmId: INT }) {}
export class BuildingFarmThiefOkPro extends ItemData {}
export class BuildingFarmPetOpenPro extends request<BuildingFarmPetOpenOkPro>() {}
export class BuildingFarmPetOpenOkPro extends AbstractData {}
export class BuildingReceiveFarmPetRewardPro extends request<BuildingReceiveFarmPetRewardOkPro>().of({ playerId: INT }) {}
export class BuildingReceiveFarmPetRewardOkPro extends ItemData {}
export class BuildingAddFarmComeRecordPro extends request<BuildingAddFarmComeRecordOkPro>().of({ farmRecordId: INT, playerId: INT, protectNum: INT }) {}
export class BuildingAddFarmComeRecordOkPro extends AbstractData {}
export class BuildingGetFarmComeRecordListPro extends question<BuildingGetFarmComeRecordListOkPro>() {}
/**
 * Reports farmTemplateIds, while BuildingAddFarmComeRecordPro sends a farmRecordId; the names
 * differ, so do not take one for the other without checking. replace is a list of strings.
 */
export class BuildingGetFarmComeRecordListOkPro extends AbstractData.of({ playerInfoJson: STRINGS, farmTemplateIds: INTS, replace: STRINGS }) {}
export class BuildingGetFarmFriendListPro extends question<BuildingGetFarmFriendListOkPro>() {}
/**
 * The first five fields are lists with an entry per friend, whereas todayHelpNum and canAuto apply
 * to the reply as a whole.
 */
export class BuildingGetFarmFriendListOkPro extends AbstractData.of({
  playerInfoJson: STRINGS,
  online: BOOLEANS,
  offTimes: INTS,
  needHelpNum: INTS,
  thiefNum: INTS,
  todayHelpNum: INT,
  canAuto: BOOLEAN,
}) {}
export class BuildingGetBuildingWorkerAdditionPro extends question<BuildingGetBuildingWorkerAdditionOkPro>().of({ buildId: INT, addNum: INT }) {}
/**
 * Gives the value before and after together, so the effect of addNum can be shown as a difference:
 * 100 now and 120 after means a gain of 20. buildId is echoed but addNum is not, so the caller has
 * to remember which number it asked about.
 */
export class BuildingGetBuildingWorkerAdditionOkPro extends AbstractData.of({ buildId: INT, additionNow: INT, additionAfter: INT }) {}
export class BuildingChangeBuildingTrainEmployeePro extends request<BuildingChangeBuildingTrainEmployeeOkPro>().of({ operation: INT, employeeId: INT }) {}
/**
 * The request names one employee, but the answer is a list, so replace the stored list with it
 * instead of adding one id.
 */
export class BuildingChangeBuildingTrainEmployeeOkPro extends AbstractData.of({ employeeIds: INTS }) {}

// The server knows no ids for these: they never travel.
export class BuildingInviteOutdoorEmpPro extends request<BuildingInviteOutdoorEmpOkPro>().of({ buildingId: INT, inviteNum: INT }) {}
export class BuildingInviteOutdoorEmpOkPro extends AbstractData {}
/**
 * Uses drugId and drugNum, whereas BuildingBeginDrugPro above uses drugBookId and drugBookNum; the
 * two are not interchangeable.
 */
export class BuildingBeginBuildingDrugPro extends request<BuildingBeginBuildingDrugOkPro>().of({ drugId: INT, drugNum: INT }) {}
export class BuildingBeginBuildingDrugOkPro extends AbstractData {}
export class BuildingGetBuildingDrugPro extends question<BuildingGetBuildingDrugOkPro>() {}
/**
 * Has one itemId and itemNum, where BuildingGetDrugNowOkPro has lists of drugs.
 */
export class BuildingGetBuildingDrugOkPro extends AbstractData.of({ itemId: INT, itemNum: INT, stoveId: INT, beginTime: INT, endTime: INT }) {}
export class BuildingReceiveRandomTaskPro extends request<BuildingReceiveRandomTaskOkPro>().of({ buildingTaskId: INT }) {}
export class BuildingReceiveRandomTaskOkPro extends ItemData {}

register('BUILDING', messages);
