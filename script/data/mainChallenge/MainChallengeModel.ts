import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import type { PointChallengeConfig } from '../../config/rows';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { MOST_ADVENTURES, PointChallengeType, redDotType } from '../../names/enums';
import { messageOf, receive, send } from '../../network/talk';
import {
  PointsBeginPointsPro,
  PointsCommitPointEventPro,
  PointsDirectPointsPro,
  PointsGetChapterListOkPro,
  PointsGetChapterListPro,
  PointsReceiveChapterRewardPro,
  PointsSetAutoChallengeOkPro,
  PointsSetAutoChallengePro,
  PointsWatchPointsPlotOkPro,
  PointsWatchPointsPlotPro,
} from '../../proto/points';
import { modelOf } from '../modelOf';
import { RedDotControl } from '../redDot/RedDotControl';

/** states of a chapter's boxes */
export const BOX = { closed: '0', ready: '1', taken: '2' };

interface ChapterRecord {
  chapterId: number;
  percent: number;
  /** a state for each of its points */
  boxInfo: string[];
}

/** How far the player has come in the campaign, as the server tells it. Its records stay the same objects. */
export class MainChallengeModel {
  /** the chapters reached so far */
  chapterMap = new Map<number, ChapterRecord>();
  arrChapter: ChapterRecord[] = [];
  /** the last challenge cleared, 0 before the first */
  challengeId = 0;
  /** steps made toward the next one */
  moveNum = 0;
  isAuto = false;
  /** the automatic march may be fast */
  doubleFunc = false;
  luckDateNum = 0;
  /** adventures kept for later, and since when */
  eventIds: number[] = [];
  eventTimes: number[] = [];
  auToExpire = 0;
  /** 1 while a story comes before the march */
  watchPlot = 0;
  isInit = false;

  /** no further adventure can be kept */
  get isFull() {
    return this.eventIds.length >= MOST_ADVENTURES;
  }

  constructor() {
    receive(PointsGetChapterListOkPro, this.updateChapterInfo, this);
    receive(PointsSetAutoChallengeOkPro, this.updateAutoState, this);
    receive(PointsWatchPointsPlotOkPro, this.updateWatchPointsPlot, this);
  }

  /** none after the last one */
  get nextChallenge(): PointChallengeConfig | undefined {
    return ConfigHelper.getPointChallengeConfig(
      ConfigHelper.getPointChallengeConfig(this.challengeId)?.next_id ?? 1,
    );
  }
  /** the challenges of a point, in their order */
  getPointById(pointId: number) {
    return ConfigManager.getConfigListByType('PointChallengeConfig', pointId);
  }
  /** of a chapter that nobody has told of yet, nothing is done */
  recordOf(chapterId: number) {
    let record = this.chapterMap.get(chapterId);
    if (!record) {
      record = { chapterId, percent: 0, boxInfo: Array(5).fill(BOX.closed) };
      this.chapterMap.set(chapterId, record);
    }
    return record;
  }
  hasBox({ boxInfo }: ChapterRecord) {
    return boxInfo.includes(BOX.ready);
  }

  requestChapterInfo() {
    return send(PointsGetChapterListPro);
  }
  /** A step, or what it led to. The answer of a choice and the team of an errand stay as they were for all others. */
  beginChallenge(
    autoChallenge: boolean,
    moveSign: boolean,
    challengeId = 0,
    challengeType = 0,
    choice = 0,
    team: number[] = [],
  ) {
    const { chooseIndex, employeeIds } = messageOf(PointsBeginPointsPro);
    return send(PointsBeginPointsPro, {
      autoChallenge,
      moveSign,
      challengeId,
      challengeType,
      chooseIndex: challengeType === PointChallengeType.Choice ? choice : chooseIndex,
      employeeIds: challengeType === PointChallengeType.Dispatch ? [...team] : employeeIds,
    });
  }
  /** Marches as far as possible, or only asks how far that is. */
  quickMove(isMarching = true) {
    return send(PointsDirectPointsPro, { show: !isMarching });
  }
  /** settles an adventure that was kept for later, or all with -1 */
  onCommitPointEvent(eventId: number, param: string) {
    return send(PointsCommitPointEventPro, { eventId, param })?.answered(({ eventIds, eventTimes }) => {
      Object.assign(this, { eventIds, eventTimes });
      EventMgr.raiseEvent(GameEvent.CHAPTER_INFO_UPDATE);
    });
  }
  ReceiveChapterReward(chapterId: number, index: number) {
    return send(PointsReceiveChapterRewardPro, { chapterId, index });
  }
  setAutoChallenge(operation: number, state: boolean) {
    return send(PointsSetAutoChallengePro, { operation, state });
  }
  setWatchPointsPlot() {
    return send(PointsWatchPointsPlotPro);
  }

  private updateChapterInfo(list: PointsGetChapterListOkPro) {
    const { moveNum, challengeId, watchPlot, doubleFunc, eventIds, eventTimes, auToExpire } = list;
    Object.assign(this, { moveNum, challengeId, watchPlot, doubleFunc, eventIds, eventTimes, auToExpire });
    this.isAuto = list.autoChallengeMark;
    this.luckDateNum = list.luckDateNum / 1000;
    list.chapterIds.forEach((id, i) =>
      Object.assign(this.recordOf(id), {
        boxInfo: list.awards[i]!.split('|'),
        percent: list.percents[i]!,
      }),
    );
    this.arrChapter = [...this.chapterMap.values()];
    this.isInit = true;
    this.updateRedPoints();
    EventMgr.raiseEvent(GameEvent.CHAPTER_INFO_UPDATE);
  }
  private updateAutoState({ autoChallengeMark }: PointsSetAutoChallengeOkPro) {
    this.isAuto = autoChallengeMark;
    EventMgr.raiseEvent(GameEvent.CHALLENGE_AUTO_GOTO);
    this.requestChapterInfo();
  }
  private updateWatchPointsPlot() {
    this.watchPlot = 0;
  }

  /** the dot that tells of boxes to open */
  updateRedPoints() {
    RedDotControl.interest.opeRedDot(redDotType.Box, this.arrChapter.some(this.hasBox));
  }
}
export const campaign = modelOf(MainChallengeModel);
