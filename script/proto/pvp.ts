import { AbstractData, BeginFighting, ItemData } from './Base/AbstractData';
import { register } from './Base/ProtocolMap';
import { BOOLEAN, BOOLEANS, BYTE, BYTES, INT, INTS, STRING, STRINGS } from './Base/fields';
import * as messages from './pvp';

export class PvpGetPvpAreaInfoPro extends AbstractData.of({ area: INT }) {}
export class PvpGetPvpAreaInfoOkPro extends AbstractData.of({
  placeIds: INTS,
  playerIds: INTS,
  playerNames: STRINGS,
  consortiaNames: STRINGS,
  consortiaIcon: INTS,
  consortiaSign: STRINGS,
  refreshTimes: INTS,
  consortiaAdd: INT,
  employeeIds: INTS,
  helpEmployeeIds: INTS,
  mobilityInfo: INTS,
}) {}
export class PvpGetPvpPlaceInfoPro extends AbstractData.of({ placeId: INT }) {}
export class PvpGetPvpPlaceInfoOkPro extends AbstractData.of({
  placeId: INT,
  playerId: INT,
  playerName: STRING,
  consortiaId: INT,
  consortiaName: STRING,
  employeeIds: INTS,
  helperInfos: STRINGS,
  income: INT,
  receiveNow: INT,
  consortiaAdd: INT,
  combat: STRING,
}) {}
export class PvpOccupyPvpPlacePro extends AbstractData.of({ placeId: INT, employeeIds: INTS }) {}
export class PvpOccupyPvpPlaceOkPro extends BeginFighting.of({ result: BOOLEAN, fightSign: BOOLEAN }) {}
export class PvpFinishPvpPlacePro extends AbstractData.of({ placeId: INT }) {}
export class PvpFinishPvpPlaceOkPro extends ItemData {}
export class PvpGetPvpTeamListPro extends AbstractData.of({ playerId: INT }) {}
export class PvpGetPvpTeamListOkPro extends AbstractData.of({
  playerId: INT,
  placeIds: INTS,
  employeeIds: STRINGS,
  combats: STRINGS,
  incomes: INTS,
  receiveNow: INTS,
  takeTimes: INTS,
  endTimes: INTS,
  addTimeNums: INTS,
  helpPlaces: INTS,
  helpEmployeeIds: INTS,
}) {}
export class PvpGetPvpPlaceRecordListPro extends AbstractData {}
export class PvpGetPvpPlaceRecordListOkPro extends AbstractData.of({ placeIds: INTS, playerInfo: STRINGS, takeNums: INTS, results: BOOLEANS, status: BYTES, createTimes: INTS }) {}
export class PvpGetPvpConsortiaTopListPro extends AbstractData {}
export class PvpGetPvpConsortiaTopListOkPro extends AbstractData.of({
  ranks: INTS,
  consortiaIds: INTS,
  consortiaNames: STRINGS,
  consortiaLevels: INTS,
  consortiaIconIds: INTS,
  consortiaSigns: STRINGS,
  values: INTS,
}) {}
export class PvpAddPvpPlaceEndTimePro extends AbstractData.of({ placeId: INT }) {}
export class PvpAddPvpPlaceEndTimeOkPro extends AbstractData {}
export class PvpGetPvpDefendPlaceListPro extends AbstractData {}
export class PvpGetPvpDefendPlaceListOkPro extends AbstractData.of({
  playerIds: INTS,
  playerNames: STRINGS,
  consortiaNames: STRINGS,
  combats: STRINGS,
  itemIds: STRINGS,
  itemNums: STRINGS,
  defends: INTS,
  robNums: INTS,
  endTimes: INTS,
  defendNum: INT,
  robNum: INT,
  allDefendNum: INT,
}) {}
export class PvpBeginPvpDefendPlacePro extends AbstractData {}
export class PvpBeginPvpDefendPlaceOkPro extends AbstractData {}
export class PvpReceivePvpDefendPlacePro extends AbstractData {}
export class PvpReceivePvpDefendPlaceOkPro extends ItemData {}
export class PvpGetPvpDefendRecordListPro extends AbstractData {}
export class PvpGetPvpDefendRecordListOkPro extends AbstractData.of({ logTypes: INTS, otherNames: STRINGS, defends: INTS, results: BOOLEANS, createTimes: INTS }) {}
export class PvpGetPvpDefendPro extends AbstractData.of({ operation: BYTE }) {}
export class PvpGetPvpDefendOkPro extends AbstractData.of({ defend: INT }) {}
export class PvpRobPlayerDefendPro extends AbstractData.of({ playerId: INT }) {}
export class PvpRobPlayerDefendOkPro extends BeginFighting {}
export class PvpHelpPvpPlacePro extends AbstractData.of({ operation: INT, placeId: INT, employeeId: INT }) {}
export class PvpHelpPvpPlaceOkPro extends AbstractData.of({ helpInfos: STRINGS }) {}
export class PvpGetPvpPlayerTopListPro extends AbstractData {}
export class PvpGetPvpPlayerTopListOkPro extends AbstractData.of({
  ranks: INTS,
  playerInfos: STRINGS,
  consortiaIds: INTS,
  consortiaNames: STRINGS,
  values: INTS,
  myRank: INT,
  myValue: INT,
}) {}

// The server knows no ids for these: they never travel.
export class PvpBeginPvpRobPlaceOkPro extends ItemData.of({ fightSign: BOOLEAN, result: BOOLEAN }) {}
export class PvpBeginPvpRobPlacePro extends AbstractData.of({ playerId: INT, placeId: INT, employeeIds: INTS }) {}
export class PvpGetPvpDefendRobInfoOkPro extends AbstractData.of({ defend: INT }) {}
export class PvpGetPvpDefendRobInfoPro extends AbstractData.of({ operation: BYTE }) {}

register('PVP', messages);
