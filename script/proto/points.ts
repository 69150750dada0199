import { AbstractData, BeginFighting, ItemData, note, question, request, step } from './Base/AbstractData';
import { BOOLEAN, BOOLEANS, BYTE, INT, INTS, STRING, STRINGS } from './Base/fields';
import { register } from './Base/ProtocolMap';
import * as messages from './points';

/** operation 1 switches the automatic march */
export class PointsSetAutoChallengePro extends request<PointsSetAutoChallengeOkPro>().of({ operation: INT, state: BOOLEAN }) {}
export class PointsSetAutoChallengeOkPro extends AbstractData.of({ autoChallengeMark: BOOLEAN, autoEventMark: BOOLEAN }) {}
/** index is the box, 0 to 4 */
export class PointsReceiveChapterRewardPro extends request<PointsReceiveChapterRewardOkPro>().of({ chapterId: INT, index: BYTE }) {}
export class PointsReceiveChapterRewardOkPro extends ItemData {}
/** One step of the march, or what it led to. */
export class PointsBeginPointsPro extends request<PointsBeginPointsOkPro>().of({
  autoChallenge: BOOLEAN,
  /** true for a step */
  moveSign: BOOLEAN,
  challengeId: INT,
  /** 0 for a step, and when the automatic march settles what it met */
  challengeType: INT,
  /** the option of a choice, from 0 */
  chooseIndex: INT,
  /** the five slots of a dispatch, 0 for an empty one */
  employeeIds: INTS,
}) {}
export class PointsBeginPointsOkPro extends BeginFighting.of({
  nextChallengeId: INT,
  /** 0 on the march, 1 cleared, 2 the automatic march must stop */
  result: BYTE,
  /** whether a dispatch succeeded */
  employeeResult: BOOLEAN,
  moveNum: INT,
  eventIds: INTS,
  eventTimes: INTS,
  stageRewardScore: INT,
  prestigeNum: INT,
}) {}
export class PointsWatchPointsPlotPro extends note<PointsWatchPointsPlotOkPro>() {}
export class PointsWatchPointsPlotOkPro extends AbstractData {}
export class PointsGetChapterListPro extends question<PointsGetChapterListOkPro>() {}
export class PointsGetChapterListOkPro extends AbstractData.of({
  chapterIds: INTS,
  /** the five boxes of each chapter, joined by "|": 0 closed, 1 ready, 2 taken */
  awards: STRINGS,
  /** how far each chapter has come */
  percents: INTS,
  /** the last challenge cleared, or 0 */
  challengeId: INT,
  /** steps already marched toward the next one */
  moveNum: INT,
  /** 1: a story comes before the march */
  watchPlot: INT,
  autoChallengeMark: BOOLEAN,
  doubleFunc: BOOLEAN,
  luckDateNum: INT,
  /** adventures kept for later, and when they came */
  eventIds: INTS,
  eventTimes: INTS,
  auToExpire: INT,
}) {}
/** chapterId -1 asks for the furthest chapter */
export class PointsGetTowerPointPro extends question<PointsGetTowerPointOkPro>().of({ chapterId: INT }) {}
/** stars: the three conditions of each stage joined by "|", above 0 when met */
export class PointsGetTowerPointOkPro extends AbstractData.of({ chapterId: INT, stars: STRINGS, pointId: INT, starNum: INT, mobilityInfo: INTS }) {}
/** the five slots of the line-up, 0 for an empty one */
export class PointsBeginTowerPointsPro extends request<PointsBeginTowerPointsOkPro>().of({ employeeIds: INTS, pointId: INT }) {}
export class PointsBeginTowerPointsOkPro extends BeginFighting.of({ pointId: INT, star: INTS }) {}
export class PointsRaidsPointsTowerPro extends request<PointsRaidsPointsTowerOkPro>().of({ pointId: INT, sweepNum: INT }) {}
export class PointsRaidsPointsTowerOkPro extends ItemData.of({ mobilityInfo: INTS }) {}
export class PointsGetCharacterListPro extends question<PointsGetCharacterListOkPro>() {}
export class PointsGetCharacterListOkPro extends AbstractData.of({
  /** finished lives and their grades */
  characterIds: INTS,
  grands: INTS,
  mobilityInfo: INTS,
  /** the life in progress, or 0 */
  nowId: INT,
  /** one event a year; each param joins the option taken and its success, 1 or 0 */
  eventIds: INTS,
  params: STRINGS,
  buffIds: INTS,
  property: INTS,
  score: INT,
  /** -1: only the last battle remains */
  nextEvent: INT,
}) {}
/** challengeType 1 begins a life, 2 sweeps it */
export class PointsChallengeCharacterPro extends request<PointsChallengeCharacterOkPro>().of({ characterId: INT, challengeType: INT, sweepNum: INT }) {}
export class PointsChallengeCharacterOkPro extends ItemData {}
/** the option for the next year; -1 fights the last battle */
export class PointsBeginCharacterPro extends step<PointsBeginCharacterOkPro>().of({ option: INT }) {}
export class PointsBeginCharacterOkPro extends BeginFighting.of({ nowId: INT, eventIds: INTS, eventParams: STRINGS, buffIds: INTS, property: INTS, score: INT, nextEvent: INT }) {}
/** ends the life in progress */
export class PointsFinishCharacterPro extends request<PointsFinishCharacterOkPro>() {}
export class PointsFinishCharacterOkPro extends ItemData.of({ result: BOOLEAN, grandId: INT, property: INTS }) {}
export class PointsGetCharacterHistoryListPro extends question<PointsGetCharacterHistoryListOkPro>().of({ characterId: INT }) {}
export class PointsGetCharacterHistoryListOkPro extends AbstractData.of({ characterIds: INT, property: STRINGS, grands: INTS }) {}
export class PointsGetClimbTowerInfoPro extends question<PointsGetClimbTowerInfoOkPro>() {}
/** towerId is the highest floor cleared; sweep: the floors below are open for a sweep after a reset */
export class PointsGetClimbTowerInfoOkPro extends AbstractData.of({ towerId: INT, resetNum: INT, receives: BOOLEANS, topInfoJson: STRING, topValue: INT, sweep: BOOLEAN }) {}
export class PointsBeginClimbTowerPro extends request<PointsBeginClimbTowerOkPro>().of({ towerId: INT }) {}
/** without a battle, the floor was swept */
export class PointsBeginClimbTowerOkPro extends BeginFighting {}
/** Settles an adventure kept for later, or all with -1. param: the option, or the slots joined by "|" */
export class PointsCommitPointEventPro extends request<PointsCommitPointEventOkPro>().of({ eventId: INT, param: STRING }) {}
export class PointsCommitPointEventOkPro extends BeginFighting.of({ auto: BOOLEAN, employeeResult: BOOLEAN, eventIds: INTS, eventTimes: INTS }) {}
export class PointsResetClimbTowerPro extends request<PointsResetClimbTowerOkPro>() {}
export class PointsResetClimbTowerOkPro extends AbstractData {}
/** the quick march; show only asks how far it could go */
export class PointsDirectPointsPro extends request<PointsDirectPointsOkPro>('!show').of({ show: BOOLEAN }) {}
/** moveNum: steps that it could make, or has made */
export class PointsDirectPointsOkPro extends AbstractData.of({ show: BOOLEAN, costNum: STRING, moveNum: INT, prestigeNum: INT }) {}
export class PointsSendPrestigePro extends question<PointsSendPrestigeOkPro>() {}
export class PointsSendPrestigeOkPro extends AbstractData.of({ prestigeNum: INT }) {}
export class PointsBeginPrestigePro extends request<PointsBeginPrestigeOkPro>() {}
/** the incomes of the reward for the army */
export class PointsBeginPrestigeOkPro extends AbstractData.of({ ids: INTS, prestigeIncomes: STRINGS }) {}

register('POINTS', messages);
