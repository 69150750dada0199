/*
 * Declares the messages for points: lists, star and chapter rewards, raids, hill points and
 * mystery runs. Requests and questions name their reply class, and in the mystery part the reply
 * is declared first; either order works because the name is used as a type. Replies that hand out
 * items build on ItemData, the others on AbstractData. The last statement registers the exports
 * under POINTS.
 */
import { AbstractData, ItemData, question, request } from '../Base/AbstractData';
import { BOOLEAN, BYTE, INT, INTS, STRING, STRINGS } from '../Base/fields';
import { register } from '../Base/ProtocolMap';
import * as messages from './points';

export class PointsGetPointsListPro extends question<PointsGetPointsListOkPro>().of({ chapterId: INT }) {}
/**
 * currPointId is one value beside the lists. item_id_second and item_num_second are spelled with
 * underscores, unlike the other fields, and must be read that way.
 */
export class PointsGetPointsListOkPro extends AbstractData.of({ pointsId: INTS, firstDropIds: INTS, item_id_second: INTS, item_num_second: INTS, currPointId: INT }) {}
export class PointsGetStarRewardInfoPro extends question<PointsGetStarRewardInfoOkPro>().of({ pointsId: INT }) {}
export class PointsGetStarRewardInfoOkPro extends ItemData {}
export class PointsReceiveStarRewardPro extends request<PointsReceiveStarRewardOkPro>().of({ pointsId: INT }) {}
export class PointsReceiveStarRewardOkPro extends AbstractData {}
export class PointsGetChapterRewardPro extends request<PointsGetChapterRewardOkPro>().of({ chapterId: INT, pointsType: INT, number: INT }) {}
export class PointsGetChapterRewardOkPro extends ItemData {}
export class PointsRaidsPointsPro extends request<PointsRaidsPointsOkPro>().of({ pointsId: INT, raidsNum: INT }) {}
/**
 * itemIds and itemNums are lists of strings, not INTS as in most item lists, so convert an entry
 * before comparing it with a numeric id.
 */
export class PointsRaidsPointsOkPro extends AbstractData.of({ mobility: INT, mobilityTime: INT, itemIds: STRINGS, itemNums: STRINGS }) {}
export class PointsAddPointsTimesPro extends request<PointsAddPointsTimesOkPro>().of({ pointsId: INT, itemNum: INT }) {}
export class PointsAddPointsTimesOkPro extends AbstractData.of({ restTimes: INT }) {}
export class PointsHasPointsPro extends question<PointsHasPointsOkPro>().of({ chapterId: INT, firstOrLast: BYTE }) {}
export class PointsHasPointsOkPro extends AbstractData {}
export class PointsBeginHillPointsPro extends request<PointsBeginHillPointsOkPro>().of({ pointsType: BYTE, pointsId: INT }) {}
export class PointsBeginHillPointsOkPro extends ItemData.of({ succeed: BOOLEAN }) {}
export class PointsGetHillPointPro extends question<PointsGetHillPointOkPro>() {}
export class PointsGetHillPointOkPro extends AbstractData.of({ pointId: INT, receiveItemNum: INT, lastReceiveTime: INT, itemNumSecond: INT }) {}
export class PointsReceiveHillPointsPro extends request<PointsReceiveHillPointsOkPro>().of({ pointsType: BYTE }) {}
export class PointsReceiveHillPointsOkPro extends ItemData {}

// The server knows no ids for these: they never travel.
export class PointsBeginMysteryOkPro extends ItemData.of({
  result: BOOLEAN,
  eventResult: BOOLEAN,
  fightSign: BOOLEAN,
  nowId: INT,
  nowRate: INT,
  exploreNum: INT,
  eventIds: INTS,
  buffIds: INTS,
  buffLevels: INTS,
  dropBuff: INT,
  combat: STRING,
}) {}
export class PointsBeginMysteryPro extends request<PointsBeginMysteryOkPro>().of({ eventType: INT, eventId: INT, chooseIndex: INT, employeeIds: INTS }) {}
/**
 * Shares the run state from nowId to combat with PointsBeginMysteryOkPro and
 * PointsGetMysteryListOkPro. A handler that updates that state from one of them can do so from the
 * others, and a change to these fields has to be made in all three.
 */
export class PointsChallengeMysteryOkPro extends ItemData.of({
  challengeType: INT,
  nowId: INT,
  nowRate: INT,
  exploreNum: INT,
  eventIds: INTS,
  buffIds: INTS,
  buffLevels: INTS,
  dropBuff: INT,
  combat: STRING,
  mobilityInfo: INTS,
}) {}
export class PointsChallengeMysteryPro extends request<PointsChallengeMysteryOkPro>().of({ challengeType: INT, mysteryId: INT, sweepNum: INT }) {}
/**
 * Brings no auto value back, so the caller keeps the one it sent or reads auto from
 * PointsGetMysteryListOkPro.
 */
export class PointsChargeMysteryAutoOkPro extends AbstractData {}
export class PointsChargeMysteryAutoPro extends request<PointsChargeMysteryAutoOkPro>().of({ auto: BOOLEAN }) {}
/**
 * Returns buffIds and buffLevels as lists, although the request names a single buffId. Replace
 * both lists together, or a level ends up beside the wrong buff.
 */
export class PointsDestroyMysteryBuffOkPro extends AbstractData.of({ buffIds: INTS, buffLevels: INTS, dropBuff: INT }) {}
export class PointsDestroyMysteryBuffPro extends request<PointsDestroyMysteryBuffOkPro>().of({ buffId: INT }) {}
/**
 * The field is rate here, while the other mystery replies use nowRate.
 */
export class PointsFinishMysteryOkPro extends ItemData.of({ result: BOOLEAN, rate: INT, sweepSign: BOOLEAN }) {}
export class PointsFinishMysteryPro extends request<PointsFinishMysteryOkPro>() {}
/**
 * canAuto and auto are separate flags, so a run can be allowed to go automatically while auto is
 * still off. mysteryIds and sweepMysteryIds are separate lists and need not be equally long.
 */
export class PointsGetMysteryListOkPro extends AbstractData.of({
  mysteryIds: INTS,
  sweepMysteryIds: INTS,
  nextMystery: INT,
  nowId: INT,
  nowRate: INT,
  exploreNum: INT,
  eventIds: INTS,
  buffIds: INTS,
  buffLevels: INTS,
  dropBuff: INT,
  combat: STRING,
  mobilityInfo: INTS,
  canAuto: BOOLEAN,
  auto: BOOLEAN,
  costLuckDateNum: INT,
}) {}
export class PointsGetMysteryListPro extends question<PointsGetMysteryListOkPro>() {}
export class PointsGetPointOkPro extends AbstractData.of({ pointId: INT }) {}
export class PointsGetPointPro extends question<PointsGetPointOkPro>().of({ pointType: BYTE }) {}
export class PointsHookHillPointsOkPro extends ItemData {}
/**
 * '!showItem' is the name of the showItem field with a ! in front, so the string and the field
 * must be renamed together. Other requests in this module pass no such string.
 */
export class PointsHookHillPointsPro extends request<PointsHookHillPointsOkPro>('!showItem').of({ pointsType: BYTE, showItem: BOOLEAN }) {}

// Keep this below the last class: messages is the module's own namespace, and a class declared
// later would not be initialised yet.
register('POINTS', messages);
