import { AbstractData, BeginFighting, ItemData, question, request } from './Base/AbstractData';
import { BOOLEAN, BOOLEANS, INT, INTS, STRING, STRINGS } from './Base/fields';
import { register } from './Base/ProtocolMap';
import * as messages from './gvg';

/** todayTimes: goes left and in all. partyNowId: the host of the feast where the player is, or 0 */
export class GvgPartySendStatusPro extends AbstractData.of({ beginTime: INT, endTime: INT, nowTime: INT, open: BOOLEAN, todayTimes: INTS, partyNowId: INT }) {}
/** partyId is the kind of feast; a feast itself goes by its host */
export class GvgPartyBeginPro extends request<GvgPartyBeginOkPro>().of({ partyId: INT }) {}
export class GvgPartyBeginOkPro extends AbstractData {}
export class GvgPartyGetListPro extends question<GvgPartyGetListOkPro>() {}
/** Open feasts; todayTimes: the player's goes left and in all. */
export class GvgPartyGetListOkPro extends AbstractData.of({
  partyId: INTS,
  playerInfoJson: STRINGS,
  nowPlayer: INTS,
  maxPlayer: INTS,
  value: INTS,
  endTime: INTS,
  todayTimes: INTS,
}) {}
/** playerId is the host */
export class GvgPartyJoinPro extends request<GvgPartyJoinOkPro>().of({ playerId: INT, partyGift: INT }) {}
export class GvgPartyJoinOkPro extends ItemData {}
/** playerId is the host */
export class GvgPartyOpenPro extends question<GvgPartyOpenOkPro>().of({ playerId: INT }) {}
export class GvgPartyOpenOkPro extends AbstractData.of({
  partyId: INT,
  playerId: INT,
  /** popularity */
  value: INT,
  nowPlayer: INT,
  maxPlayer: INT,
  endTime: INT,
  /** when the world and the union can be invited again */
  inviteTime: INTS,
  receive: BOOLEANS,
  message: STRINGS,
  /** red envelopes of each kind: sent, and at most */
  redNum: INTS,
  redMax: INTS,
  /** the host and the guests */
  rank: INTS,
  playerInfoJson: STRINGS,
  rankValue: INTS,
}) {}
export class GvgPartySendRedPro extends request<GvgPartySendRedOkPro>().of({ redId: INT, message: STRING }) {}
/** index names the envelope from now on */
export class GvgPartySendRedOkPro extends AbstractData.of({ redId: INT, playerInfoJson: STRING, index: INT, message: STRING }) {}
export class GvgPartyRedReceivePro extends request<GvgPartyRedReceiveOkPro>().of({ index: INT }) {}
export class GvgPartyRedReceiveOkPro extends AbstractData.of({ success: BOOLEAN, redValue: INT }) {}
export class GvgPartyGiftListPro extends question<GvgPartyGiftListOkPro>() {}
/** What the guests brought, then the red envelopes. */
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
export class GvgPartyBossPro extends question<GvgPartyBossOkPro>() {}
export class GvgPartyBossOkPro extends AbstractData.of({ rank: INTS, playerInfoJson: STRINGS, rankValue: STRINGS, fight: BOOLEAN }) {}
export class GvgPartyFightPro extends request<GvgPartyFightOkPro>() {}
export class GvgPartyFightOkPro extends BeginFighting.of({ hurtNum: STRING }) {}
export class GvgPartyReceiveAllPro extends request<GvgPartyReceiveAllOkPro>() {}
export class GvgPartyReceiveAllOkPro extends ItemData {}
/** channel 0 the world, 2 the union */
export class GvgPartyInvitePro extends request<GvgPartyInviteOkPro>().of({ channel: INT }) {}
export class GvgPartyInviteOkPro extends AbstractData.of({ inviteTime: INTS }) {}
/** a guest's gift with redIndex 0, or an envelope with playerId 0 */
export class GvgPartyReceiveGiftPro extends request<GvgPartyReceiveGiftOkPro>().of({ playerId: INT, redIndex: INT }) {}
export class GvgPartyReceiveGiftOkPro extends ItemData {}
/** the box of popularity, 1 to 3 */
export class GvgPartyBoxPro extends request<GvgPartyBoxOkPro>().of({ sort: INT }) {}
export class GvgPartyBoxOkPro extends ItemData {}
/** pushed when guests come or go */
export class GvgPartyMemberPro extends AbstractData {}

register('GVG', messages);
