import { AbstractData, BeginFighting, ItemData } from './Base/AbstractData';
import { register } from './Base/ProtocolMap';
import { BOOLEAN, BOOLEANS, BYTE, INT, INTS, STRING, STRINGS } from './Base/fields';
import * as messages from './points';

export class PointsSetAutoChallengePro extends AbstractData.of({ operation: INT, state: BOOLEAN }) {}
export class PointsSetAutoChallengeOkPro extends AbstractData.of({ autoChallengeMark: BOOLEAN, autoEventMark: BOOLEAN }) {}
export class PointsGetPointsListPro extends AbstractData.of({ chapterId: INT }) {}
export class PointsGetPointsListOkPro extends AbstractData.of({ pointsId: INTS, firstDropIds: INTS, item_id_second: INTS, item_num_second: INTS, currPointId: INT }) {}
export class PointsGetStarRewardInfoPro extends AbstractData.of({ pointsId: INT }) {}
export class PointsGetStarRewardInfoOkPro extends ItemData {}
export class PointsReceiveStarRewardPro extends AbstractData.of({ pointsId: INT }) {}
export class PointsReceiveStarRewardOkPro extends AbstractData {}
export class PointsGetChapterRewardPro extends AbstractData.of({ chapterId: INT, pointsType: INT, number: INT }) {}
export class PointsGetChapterRewardOkPro extends ItemData {}
export class PointsReceiveChapterRewardPro extends AbstractData.of({ chapterId: INT, index: BYTE }) {}
export class PointsReceiveChapterRewardOkPro extends ItemData {}
export class PointsBeginPointsPro extends AbstractData.of({
  autoChallenge: BOOLEAN,
  moveSign: BOOLEAN,
  challengeId: INT,
  challengeType: INT,
  chooseIndex: INT,
  employeeIds: INTS,
}) {}
export class PointsBeginPointsOkPro extends BeginFighting.of({
  nextChallengeId: INT,
  result: BYTE,
  employeeResult: BOOLEAN,
  moveNum: INT,
  eventIds: INTS,
  eventTimes: INTS,
  stageRewardScore: INT,
  prestigeNum: INT,
}) {}
export class PointsWatchPointsPlotPro extends AbstractData {}
export class PointsWatchPointsPlotOkPro extends AbstractData {}
export class PointsRaidsPointsPro extends AbstractData.of({ pointsId: INT, raidsNum: INT }) {}
export class PointsRaidsPointsOkPro extends AbstractData.of({ mobility: INT, mobilityTime: INT, itemIds: STRINGS, itemNums: STRINGS }) {}
export class PointsGetChapterListPro extends AbstractData {}
export class PointsGetChapterListOkPro extends AbstractData.of({
  chapterIds: INTS,
  awards: STRINGS,
  percents: INTS,
  challengeId: INT,
  moveNum: INT,
  watchPlot: INT,
  autoChallengeMark: BOOLEAN,
  doubleFunc: BOOLEAN,
  luckDateNum: INT,
  eventIds: INTS,
  eventTimes: INTS,
  auToExpire: INT,
}) {}
export class PointsAddPointsTimesPro extends AbstractData.of({ pointsId: INT, itemNum: INT }) {}
export class PointsAddPointsTimesOkPro extends AbstractData.of({ restTimes: INT }) {}
export class PointsHasPointsPro extends AbstractData.of({ chapterId: INT, firstOrLast: BYTE }) {}
export class PointsHasPointsOkPro extends AbstractData {}
export class PointsBeginHillPointsPro extends AbstractData.of({ pointsType: BYTE, pointsId: INT }) {}
export class PointsBeginHillPointsOkPro extends ItemData.of({ succeed: BOOLEAN }) {}
export class PointsGetHillPointPro extends AbstractData {}
export class PointsGetHillPointOkPro extends AbstractData.of({ pointId: INT, receiveItemNum: INT, lastReceiveTime: INT, itemNumSecond: INT }) {}
export class PointsReceiveHillPointsPro extends AbstractData.of({ pointsType: BYTE }) {}
export class PointsReceiveHillPointsOkPro extends ItemData {}
export class PointsGetTowerPointPro extends AbstractData.of({ chapterId: INT }) {}
export class PointsGetTowerPointOkPro extends AbstractData.of({ chapterId: INT, stars: STRINGS, pointId: INT, starNum: INT, mobilityInfo: INTS }) {}
export class PointsBeginTowerPointsPro extends AbstractData.of({ employeeIds: INTS, pointId: INT }) {}
export class PointsBeginTowerPointsOkPro extends BeginFighting.of({ pointId: INT, star: INTS }) {}
export class PointsRaidsPointsTowerPro extends AbstractData.of({ pointId: INT, sweepNum: INT }) {}
export class PointsRaidsPointsTowerOkPro extends ItemData.of({ mobilityInfo: INTS }) {}
export class PointsGetCharacterListPro extends AbstractData {}
export class PointsGetCharacterListOkPro extends AbstractData.of({
  characterIds: INTS,
  grands: INTS,
  mobilityInfo: INTS,
  nowId: INT,
  eventIds: INTS,
  params: STRINGS,
  buffIds: INTS,
  property: INTS,
  score: INT,
  nextEvent: INT,
}) {}
export class PointsChallengeCharacterPro extends AbstractData.of({ characterId: INT, challengeType: INT, sweepNum: INT }) {}
export class PointsChallengeCharacterOkPro extends ItemData {}
export class PointsBeginCharacterPro extends AbstractData.of({ option: INT }) {}
export class PointsBeginCharacterOkPro extends BeginFighting.of({ nowId: INT, eventIds: INTS, eventParams: STRINGS, buffIds: INTS, property: INTS, score: INT, nextEvent: INT }) {}
export class PointsFinishCharacterPro extends AbstractData {}
export class PointsFinishCharacterOkPro extends ItemData.of({ result: BOOLEAN, grandId: INT, property: INTS }) {}
export class PointsGetCharacterHistoryListPro extends AbstractData.of({ characterId: INT }) {}
export class PointsGetCharacterHistoryListOkPro extends AbstractData.of({ characterIds: INT, property: STRINGS, grands: INTS }) {}
export class PointsGetClimbTowerInfoPro extends AbstractData {}
export class PointsGetClimbTowerInfoOkPro extends AbstractData.of({ towerId: INT, resetNum: INT, receives: BOOLEANS, topInfoJson: STRING, topValue: INT, sweep: BOOLEAN }) {}
export class PointsBeginClimbTowerPro extends AbstractData.of({ towerId: INT }) {}
export class PointsBeginClimbTowerOkPro extends BeginFighting {}
export class PointsCommitPointEventPro extends AbstractData.of({ eventId: INT, param: STRING }) {}
export class PointsCommitPointEventOkPro extends BeginFighting.of({ auto: BOOLEAN, employeeResult: BOOLEAN, eventIds: INTS, eventTimes: INTS }) {}
export class PointsResetClimbTowerPro extends AbstractData {}
export class PointsResetClimbTowerOkPro extends AbstractData {}
export class PointsDirectPointsPro extends AbstractData.of({ show: BOOLEAN }) {}
export class PointsDirectPointsOkPro extends AbstractData.of({ show: BOOLEAN, costNum: STRING, moveNum: INT, prestigeNum: INT }) {}
export class PointsSendPrestigePro extends AbstractData {}
export class PointsSendPrestigeOkPro extends AbstractData.of({ prestigeNum: INT }) {}
export class PointsBeginPrestigePro extends AbstractData {}
export class PointsBeginPrestigeOkPro extends AbstractData.of({ ids: INTS, prestigeIncomes: STRINGS }) {}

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
export class PointsBeginMysteryPro extends AbstractData.of({ eventType: INT, eventId: INT, chooseIndex: INT, employeeIds: INTS }) {}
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
export class PointsChallengeMysteryPro extends AbstractData.of({ challengeType: INT, mysteryId: INT, sweepNum: INT }) {}
export class PointsChargeMysteryAutoOkPro extends AbstractData {}
export class PointsChargeMysteryAutoPro extends AbstractData.of({ auto: BOOLEAN }) {}
export class PointsDestroyMysteryBuffOkPro extends AbstractData.of({ buffIds: INTS, buffLevels: INTS, dropBuff: INT }) {}
export class PointsDestroyMysteryBuffPro extends AbstractData.of({ buffId: INT }) {}
export class PointsFinishMysteryOkPro extends ItemData.of({ result: BOOLEAN, rate: INT, sweepSign: BOOLEAN }) {}
export class PointsFinishMysteryPro extends AbstractData {}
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
export class PointsGetMysteryListPro extends AbstractData {}
export class PointsGetPointOkPro extends AbstractData.of({ pointId: INT }) {}
export class PointsGetPointPro extends AbstractData.of({ pointType: BYTE }) {}
export class PointsHookHillPointsOkPro extends ItemData {}
export class PointsHookHillPointsPro extends AbstractData.of({ pointsType: BYTE, showItem: BOOLEAN }) {}

register('POINTS', messages);
