import { AbstractData, BeginFighting, ItemData } from './Base/AbstractData';
import { register } from './Base/ProtocolMap';
import { BOOLEAN, BOOLEANS, BYTE, BYTES, INT, INTS, STRING, STRINGS } from './Base/fields';
import * as messages from './gvg';

export class GvgGetGvgHistoryListPro extends AbstractData.of({ areaId: INT }) {}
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
export class GvgGetLastGvgTopListPro extends AbstractData {}
export class GvgGetLastGvgTopListOkPro extends AbstractData.of({
  seasonId: INT,
  ranks: INTS,
  consortiaIds: INTS,
  consortiaNames: STRINGS,
  scores: INTS,
  sSeasonIds: INTS,
  sConsortiaNames: STRINGS,
}) {}
export class GvgGetGvgPointListPro extends AbstractData.of({ playerId: INT, cid: INT, consortiaId: INT }) {}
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
export class GvgDefendGvgPointPro extends AbstractData.of({ consortiaId: INT, playerId: INT, combat: STRING, actType: INT, pointId: INT }) {}
export class GvgDefendGvgPointOkPro extends AbstractData {}
export class GvgAttackGvgPointPro extends AbstractData.of({ consortiaId: INT, playerId: INT, employeeInfoJsons: STRINGS, pointId: INT }) {}
export class GvgAttackGvgPointOkPro extends AbstractData.of({ damage: INT, addScore: INT, fightSign: BOOLEAN }) {}
export class GvgGetGvgConsortiaHistoryPro extends AbstractData.of({ consortiaId: INT }) {}
export class GvgGetGvgConsortiaHistoryOkPro extends AbstractData.of({
  seasonIds: INTS,
  tops: BYTES,
  consortiaIds: STRINGS,
  consortiaNames: STRINGS,
  signs: BOOLEANS,
  openTimes: INTS,
}) {}
export class GvgPushGvgStatusPro extends AbstractData {}
export class GvgPushGvgStatusOkPro extends AbstractData.of({ openDay: INT, seasonId: INT, beginTimes: INTS, endTimes: INTS }) {}
export class GvgGetGvgConsortiaRecordListPro extends AbstractData.of({ consortiaId: INT }) {}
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
export class GvgPartySendStatusPro extends AbstractData.of({ beginTime: INT, endTime: INT, nowTime: INT, open: BOOLEAN, todayTimes: INTS, partyNowId: INT }) {}
export class GvgPartyBeginPro extends AbstractData.of({ partyId: INT }) {}
export class GvgPartyBeginOkPro extends AbstractData {}
export class GvgPartyGetListPro extends AbstractData {}
export class GvgPartyGetListOkPro extends AbstractData.of({
  partyId: INTS,
  playerInfoJson: STRINGS,
  nowPlayer: INTS,
  maxPlayer: INTS,
  value: INTS,
  endTime: INTS,
  todayTimes: INTS,
}) {}
export class GvgPartyJoinPro extends AbstractData.of({ playerId: INT, partyGift: INT }) {}
export class GvgPartyJoinOkPro extends ItemData {}
export class GvgPartyOpenPro extends AbstractData.of({ playerId: INT }) {}
export class GvgPartyOpenOkPro extends AbstractData.of({
  partyId: INT,
  playerId: INT,
  value: INT,
  nowPlayer: INT,
  maxPlayer: INT,
  endTime: INT,
  inviteTime: INTS,
  receive: BOOLEANS,
  message: STRINGS,
  redNum: INTS,
  redMax: INTS,
  rank: INTS,
  playerInfoJson: STRINGS,
  rankValue: INTS,
}) {}
export class GvgPartySendRedPro extends AbstractData.of({ redId: INT, message: STRING }) {}
export class GvgPartySendRedOkPro extends AbstractData.of({ redId: INT, playerInfoJson: STRING, index: INT, message: STRING }) {}
export class GvgPartyRedReceivePro extends AbstractData.of({ index: INT }) {}
export class GvgPartyRedReceiveOkPro extends AbstractData.of({ success: BOOLEAN, redValue: INT }) {}
export class GvgPartyGiftListPro extends AbstractData {}
export class GvgPartyGiftListOkPro extends AbstractData.of({
  playerId: INTS,
  giftId: INTS,
  giftReceive: BOOLEANS,
  giftTime: INTS,
  giftMessage: STRINGS,
  redIndex: INTS,
  redNow: INTS,
  redMax: INTS,
  redReceive: BOOLEANS,
  redTime: INTS,
  redMessage: STRINGS,
}) {}
export class GvgPartyBossPro extends AbstractData {}
export class GvgPartyBossOkPro extends AbstractData.of({ rank: INTS, playerInfoJson: STRINGS, rankValue: STRINGS, fight: BOOLEAN }) {}
export class GvgPartyFightPro extends AbstractData {}
export class GvgPartyFightOkPro extends BeginFighting.of({ hurtNum: STRING }) {}
export class GvgPartyReceiveAllPro extends AbstractData {}
export class GvgPartyReceiveAllOkPro extends ItemData {}
export class GvgPartyInvitePro extends AbstractData.of({ channel: INT }) {}
export class GvgPartyInviteOkPro extends AbstractData.of({ inviteTime: INTS }) {}
export class GvgPartyReceiveGiftPro extends AbstractData.of({ playerId: INT, redIndex: INT }) {}
export class GvgPartyReceiveGiftOkPro extends ItemData {}
export class GvgPartyBoxPro extends AbstractData.of({ sort: INT }) {}
export class GvgPartyBoxOkPro extends ItemData {}
export class GvgPartyMemberPro extends AbstractData {}

register('GVG', messages);
