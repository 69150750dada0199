import { AbstractData, BeginFighting, ItemData, question, request } from './Base/AbstractData';
import { BOOLEAN, BOOLEANS, BYTE, BYTES, INT, INTS, STRING, STRINGS } from './Base/fields';
import { register } from './Base/ProtocolMap';
import * as messages from './pvp';

export class PvpGetPvpAreaInfoPro extends question<PvpGetPvpAreaInfoOkPro>().of({ area: INT }) {}
export class PvpGetPvpAreaInfoOkPro extends AbstractData.of({
  placeIds: INTS,
  /** who holds each place: players are above 100000 */
  playerIds: INTS,
  playerNames: STRINGS,
  consortiaNames: STRINGS,
  consortiaIcon: INTS,
  consortiaSign: STRINGS,
  /** seconds until its defenders have recovered */
  refreshTimes: INTS,
  /** the union's bonus in thousandths */
  consortiaAdd: INT,
  /** the player's generals who hold places, and who help at others */
  employeeIds: INTS,
  helpEmployeeIds: INTS,
  mobilityInfo: INTS,
}) {}
export class PvpGetPvpPlaceInfoPro extends question<PvpGetPvpPlaceInfoOkPro>().of({ placeId: INT }) {}
export class PvpGetPvpPlaceInfoOkPro extends AbstractData.of({
  placeId: INT,
  playerId: INT,
  playerName: STRING,
  consortiaId: INT,
  consortiaName: STRING,
  employeeIds: INTS,
  /** player, name, general, quality and combat joined by "|"; empty for a free slot */
  helperInfos: STRINGS,
  /** ore a second */
  income: INT,
  receiveNow: INT,
  /** the union's bonus in thousandths */
  consortiaAdd: INT,
  combat: STRING,
}) {}
export class PvpOccupyPvpPlacePro extends request<PvpOccupyPvpPlaceOkPro>().of({ placeId: INT, employeeIds: INTS }) {}
export class PvpOccupyPvpPlaceOkPro extends BeginFighting.of({ result: BOOLEAN, fightSign: BOOLEAN }) {}
/** gives a place up */
export class PvpFinishPvpPlacePro extends request<PvpFinishPvpPlaceOkPro>().of({ placeId: INT }) {}
export class PvpFinishPvpPlaceOkPro extends ItemData {}
export class PvpGetPvpTeamListPro extends question<PvpGetPvpTeamListOkPro>().of({ playerId: INT }) {}
export class PvpGetPvpTeamListOkPro extends AbstractData.of({
  playerId: INT,
  /** the place of each team: 0 none, below 0 the slot is locked */
  placeIds: INTS,
  /** generals of each team, joined by "|" */
  employeeIds: STRINGS,
  combats: STRINGS,
  incomes: INTS,
  receiveNow: INTS,
  takeTimes: INTS,
  endTimes: INTS,
  /** hours that can still be bought */
  addTimeNums: INTS,
  /** where the player's generals help */
  helpPlaces: INTS,
  helpEmployeeIds: INTS,
}) {}
export class PvpGetPvpPlaceRecordListPro extends question<PvpGetPvpPlaceRecordListOkPro>() {}
/** Attacks on the player's places. results: the place was lost; status 0: revenge is possible */
export class PvpGetPvpPlaceRecordListOkPro extends AbstractData.of({ placeIds: INTS, playerInfo: STRINGS, takeNums: INTS, results: BOOLEANS, status: BYTES, createTimes: INTS }) {}
export class PvpGetPvpConsortiaTopListPro extends question<PvpGetPvpConsortiaTopListOkPro>() {}
export class PvpGetPvpConsortiaTopListOkPro extends AbstractData.of({
  ranks: INTS,
  consortiaIds: INTS,
  consortiaNames: STRINGS,
  consortiaLevels: INTS,
  consortiaIconIds: INTS,
  consortiaSigns: STRINGS,
  values: INTS,
}) {}
/** holds a place for one more hour */
export class PvpAddPvpPlaceEndTimePro extends request<PvpAddPvpPlaceEndTimeOkPro>().of({ placeId: INT }) {}
export class PvpAddPvpPlaceEndTimeOkPro extends AbstractData {}
export class PvpGetPvpDefendPlaceListPro extends question<PvpGetPvpDefendPlaceListOkPro>() {}
export class PvpGetPvpDefendPlaceListOkPro extends AbstractData.of({
  playerIds: INTS,
  playerNames: STRINGS,
  consortiaNames: STRINGS,
  combats: STRINGS,
  /** the rewards of each cart, joined by "|" */
  itemIds: STRINGS,
  itemNums: STRINGS,
  /** grade of the cart, 1 to 5 */
  defends: INTS,
  /** how often it has been robbed */
  robNums: INTS,
  endTimes: INTS,
  /** the player's escorts and robberies of today, and all escorts */
  defendNum: INT,
  robNum: INT,
  allDefendNum: INT,
}) {}
/** starts an escort */
export class PvpBeginPvpDefendPlacePro extends request<PvpBeginPvpDefendPlaceOkPro>() {}
export class PvpBeginPvpDefendPlaceOkPro extends AbstractData {}
/** pays to finish the escort at once */
export class PvpReceivePvpDefendPlacePro extends request<PvpReceivePvpDefendPlaceOkPro>() {}
export class PvpReceivePvpDefendPlaceOkPro extends ItemData {}
export class PvpGetPvpDefendRecordListPro extends question<PvpGetPvpDefendRecordListOkPro>() {}
/** logTypes 1 started an escort, 2 robbed a cart, else was robbed */
export class PvpGetPvpDefendRecordListOkPro extends AbstractData.of({ logTypes: INTS, otherNames: STRINGS, defends: INTS, results: BOOLEANS, createTimes: INTS }) {}
/** the next cart's grade: 0 asks, 1 draws it anew, 2 buys the highest */
export class PvpGetPvpDefendPro extends request<PvpGetPvpDefendOkPro>('operation').of({ operation: BYTE }) {}
export class PvpGetPvpDefendOkPro extends AbstractData.of({ defend: INT }) {}
/** robs this player's cart */
export class PvpRobPlayerDefendPro extends request<PvpRobPlayerDefendOkPro>().of({ playerId: INT }) {}
export class PvpRobPlayerDefendOkPro extends BeginFighting {}
/** operation 1 sends a general to help, 0 calls him back */
export class PvpHelpPvpPlacePro extends request<PvpHelpPvpPlaceOkPro>().of({ operation: INT, placeId: INT, employeeId: INT }) {}
export class PvpHelpPvpPlaceOkPro extends AbstractData.of({ helpInfos: STRINGS }) {}
export class PvpGetPvpPlayerTopListPro extends question<PvpGetPvpPlayerTopListOkPro>() {}
export class PvpGetPvpPlayerTopListOkPro extends AbstractData.of({
  ranks: INTS,
  playerInfos: STRINGS,
  consortiaIds: INTS,
  consortiaNames: STRINGS,
  values: INTS,
  myRank: INT,
  myValue: INT,
}) {}

register('PVP', messages);
