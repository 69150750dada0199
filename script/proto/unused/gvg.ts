/*
 * Declares the messages for gvg seasons: past results, the points that are defended and attacked,
 * records, opening times and rewards. Questions and requests name their reply class, while the
 * reward message extends AbstractData directly and expects none by type. The exports are
 * registered together under GVG at the end.
 */
import { AbstractData, question, request } from '../Base/AbstractData';
import { BOOLEAN, BOOLEANS, BYTE, BYTES, INT, INTS, STRING, STRINGS } from '../Base/fields';
import { register } from '../Base/ProtocolMap';
import * as messages from './gvg';

export class GvgGetGvgHistoryListPro extends question<GvgGetGvgHistoryListOkPro>().of({ areaId: INT }) {}
/**
 * areaIds, consortiaIds and scores are STRINGS here but INTS in other replies of this module.
 * Convert before matching, since 12 === '12' is false.
 */
export class GvgGetGvgHistoryListOkPro extends AbstractData.of({
  seasonIds: INTS,
  tops: BYTES,
  areaIds: STRINGS,
  consortiaIds: STRINGS,
  consortiaNames: STRINGS,
  openTimes: INTS,
  stage: BYTE,
  scores: STRINGS,
  endTime: INT,
}) {}
export class GvgGetLastGvgTopListPro extends question<GvgGetLastGvgTopListOkPro>() {}
/**
 * Two separate tables share this reply: sSeasonIds goes with sConsortiaNames, and ranks with
 * consortiaIds, consortiaNames and scores. Their lengths need not agree.
 */
export class GvgGetLastGvgTopListOkPro extends AbstractData.of({
  seasonId: INT,
  ranks: INTS,
  consortiaIds: INTS,
  consortiaNames: STRINGS,
  scores: INTS,
  sSeasonIds: INTS,
  sConsortiaNames: STRINGS,
}) {}
export class GvgGetGvgPointListPro extends question<GvgGetGvgPointListOkPro>().of({ playerId: INT, cid: INT, consortiaId: INT }) {}
/**
 * The plural consortiaIds belongs to the score table, while the single consortiaId stands beside
 * the point lists. pointPlayerIds holds strings, yet the defend and attack requests take playerId
 * as an INT.
 */
export class GvgGetGvgPointListOkPro extends AbstractData.of({
  stage: BYTE,
  endTime: INT,
  areaIds: INTS,
  consortiaIds: INTS,
  consortiaNames: STRINGS,
  scores: INTS,
  consortiaId: INT,
  pointIds: INTS,
  pointPlayerIds: STRINGS,
  pointNames: STRINGS,
  pointCombats: STRINGS,
  pointDamages: INTS,
  pointWatch: BOOLEANS,
  pointAtkSign: BOOLEANS,
  fightNum: INT,
}) {}
export class GvgDefendGvgPointPro extends request<GvgDefendGvgPointOkPro>().of({ consortiaId: INT, playerId: INT, combat: STRING, actType: INT, pointId: INT }) {}
export class GvgDefendGvgPointOkPro extends AbstractData {}
/**
 * employeeInfoJsons is a list of strings, so employee objects have to be serialised one by one
 * before they are put in.
 */
export class GvgAttackGvgPointPro extends request<GvgAttackGvgPointOkPro>().of({ consortiaId: INT, playerId: INT, employeeInfoJsons: STRINGS, pointId: INT }) {}
export class GvgAttackGvgPointOkPro extends AbstractData.of({ damage: INT, addScore: INT, fightSign: BOOLEAN }) {}
export class GvgGetGvgConsortiaHistoryPro extends question<GvgGetGvgConsortiaHistoryOkPro>().of({ consortiaId: INT }) {}
export class GvgGetGvgConsortiaHistoryOkPro extends AbstractData.of({
  seasonIds: INTS,
  tops: BYTES,
  consortiaIds: STRINGS,
  consortiaNames: STRINGS,
  signs: BOOLEANS,
  openTimes: INTS,
}) {}
export class GvgPushGvgStatusPro extends request<GvgPushGvgStatusOkPro>() {}
/**
 * beginTimes and endTimes are read in pairs: the period at index 1 runs from beginTimes[1] to
 * endTimes[1].
 */
export class GvgPushGvgStatusOkPro extends AbstractData.of({ openDay: INT, seasonId: INT, beginTimes: INTS, endTimes: INTS }) {}
export class GvgGetGvgConsortiaRecordListPro extends question<GvgGetGvgConsortiaRecordListOkPro>().of({ consortiaId: INT }) {}
export class GvgGetGvgConsortiaRecordListOkPro extends AbstractData.of({
  ids: INTS,
  consortiaIds: INTS,
  playerInfos: STRINGS,
  pointIds: INTS,
  otherInfos: STRINGS,
  damages: INTS,
  scores: INTS,
  beginTimes: INTS,
  sides: INTS,
}) {}
export class GvgSendGvgConsortiaRewardPro extends AbstractData.of({ gvgType: BYTE, rank: INT, consortiaId: INT, key: STRING }) {}

register('GVG', messages);
