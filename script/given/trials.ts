// The same for the modes in which disciples fight, travel and train.
import { clock } from '@engine';
import { ConfigHelper } from '../config/ConfigHelper';
import { ConfigManager } from '../config/ConfigManager';
import type { PointsConfig } from '../config/rows';
import { DartModel } from '../data/dart/DartModel';
import { DragonVentureModel } from '../data/dragonVenture/DragonVentureModel';
import { BOX, MainChallengeModel } from '../data/mainChallenge/MainChallengeModel';
import { MartialArtsModel } from '../data/martialArts/MartialArtsModel';
import { OfficialdomModel } from '../data/officialdom/OfficialdomModel';
import { PVECopyModel } from '../data/PVECopy/PVECopyModel';
import { shop } from '../data/shop/ShopModel';
import { gradeWith } from '../data/shuCountryLog/lives';
import { ShuCountryLogModel } from '../data/shuCountryLog/ShuCountryLogModel';
import { EventMgr } from '../events/EventMgr';
import { messageOf } from '../network/talk';
import { PointsChallengeCharacterOkPro } from '../proto/points';
import type { TradeGetCountInfoOkPro } from '../proto/trade';
import { minutesOf } from '../utils/moments';
import { promise } from './promise';
import { RedPointConst, RedPointMgr } from './RedPointMgr';

promise(PVECopyModel, {
  /** seconds until there is more of it: negative once the moment has passed */
  getRecoverTime() {
    return this.recoversAt && this.recoversAt - clock.now() / 1000;
  },
});

/** `type` of the campaign's points */
const CAMPAIGN = 4;
/** The red points of the campaign's boxes. They are made with the first news of it, when the tables are there. */
let boxes: PointsConfig[] | undefined;
function makeBoxPoints() {
  const { MAIN_CHALLENGE, MAIN_CHALLENGE_BOX } = RedPointConst,
    rows = ConfigManager.getConfig('PointsConfig')!.filter(({ type }) => type === CAMPAIGN);
  RedPointMgr.addRedPoint(MAIN_CHALLENGE);
  for (const { id } of rows)
    RedPointMgr.addRedPoint(MAIN_CHALLENGE_BOX + id, MAIN_CHALLENGE, () =>
      EventMgr.raiseEvent(MAIN_CHALLENGE_BOX),
    );
  return rows;
}
const { updateRedPoints } = MainChallengeModel.prototype;

promise(MainChallengeModel, {
  updateRedPoints() {
    updateRedPoints.call(this);
    for (const { id } of (boxes ??= makeBoxPoints()))
      RedPointMgr.setRedPointFlagByName(RedPointConst.MAIN_CHALLENGE_BOX + id, this.isBoxRed(id));
  },
  /** everybody may march by himself */
  isHasFreeAuto() {
    return true;
  },
  /** whether the box of a point can be opened */
  isBoxRed(pointId: number) {
    const chapter = ConfigHelper.getPointsConfig(pointId)?.chapter_id ?? 0,
      place = ConfigHelper.getChapterConfig(chapter)?.points_ids.split('|').indexOf(`${pointId}`) ?? -1;
    return this.chapterMap.get(chapter)?.boxInfo[place] === BOX.ready;
  },
});

promise(MartialArtsModel, {
  getTrainNum() {
    return this.trainNum;
  },
  getCurFrequency() {
    return this.period;
  },
  getFrequency() {
    return this.periods;
  },
  onUpdateTrainNum(periods: number) {
    this.periods = periods;
  },
  getTrainerDate() {
    return this.trainer?.config;
  },
  getEmployeeIds() {
    return this.employeeIds;
  },
  isExistEmployeeIds() {
    return this.employeeIds.length > 0;
  },
  /** begins with so many periods; less than one ends it */
  onMartialTrain(periods: number) {
    if (periods < 0) return this.onStop();
    this.periods = periods;
    this.onStart();
  },
  /** seconds left */
  getTime() {
    return Math.max(0, (this.until - clock.now()) / 1000);
  },
  getBuyCount(countId: number) {
    shop().onGetCountInfo(countId);
  },
  onBuyCount(countId: number, counts: number) {
    return shop().onBuyCount(countId, counts);
  },
  /** talismans that may still be bought */
  countInfoDate: undefined as TradeGetCountInfoOkPro | undefined,
  getCountInfo() {
    return this.countInfoDate;
  },
});

promise(OfficialdomModel, {
  getContendListInfo() {
    return this.contendListInfo;
  },
});

promise(ShuCountryLogModel, {
  /** whether that life has been lived to its end */
  getClearanceById(id: number) {
    return !!this.characterData?.characterIds.includes(id);
  },
  /** what the present year takes in that life */
  getCharacterLife(id: number) {
    return ConfigHelper.getCharacterLifeConfig(id, this.eventIds.length || 1);
  },
  getCharacterEvent(id: number) {
    return ConfigHelper.getCharacterEventConfig(id);
  },
  getCharacterOptionConfig(id: number) {
    return ConfigHelper.getCharacterOptionConfig(id);
  },
  getFirstCharacterEvent() {
    return this.curEmployee.beginning;
  },
  getCurGrandByScore(grade: number) {
    return gradeWith(grade);
  },
  get bossId() {
    return this.curEmployee.boss_id;
  },
  get eventParams() {
    return this.exploreDate?.eventParams ?? [];
  },
  get sweepDate() {
    return messageOf(PointsChallengeCharacterOkPro);
  },
  /** what another cup of wine costs */
  countDate: undefined as TradeGetCountInfoOkPro | undefined,
  TRADE_GetCountInfoOk(price: TradeGetCountInfoOkPro) {
    this.countDate = price;
  },
});

promise(DragonVentureModel, {
  /** the hours are looked up whenever somebody asks */
  isNationalMineDisparkTime() {
    return this.isOccupyMineField;
  },
  /** "19:00" in milliseconds */
  timeCycle(time: string) {
    return minutesOf(time) * 60_000;
  },
});

promise(DartModel, {
  /** how often a cart may be intercepted */
  get carRobNum() {
    return Number(ConfigHelper.getDispersionConfig(18)!.value3);
  },
});
