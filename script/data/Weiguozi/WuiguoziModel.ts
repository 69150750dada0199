import { ConfigHelper } from '../../config/ConfigHelper';
import { type FieldsOf, send } from '../../network/talk';
import {
  PointsBeginTowerPointsPro,
  type PointsGetTowerPointOkPro,
  PointsGetTowerPointPro,
  PointsRaidsPointsTowerPro,
} from '../../proto/points';
import { modelOf } from '../modelOf';

/** lets the server choose */
const FURTHEST = -1;

/** The star chart: chapters of stages, each with three stars. */
export class WuiguoziModel {
  /** the chapter that is looked at, whatever others ask meanwhile; none before the first */
  towerPointData?: FieldsOf<PointsGetTowerPointOkPro>;

  /** the stars of a stage, if its chapter is looked at */
  starsOf(stage: number) {
    const { chapterId = 0, stars = [] } = this.towerPointData ?? {};
    return stars[ConfigHelper.getChapterConfig(chapterId)?.points_ids.split('|').indexOf(`${stage}`) ?? -1];
  }
  /** without a chapter it is the one of the furthest stage */
  onGetTowerPoint(chapterId = FURTHEST) {
    return send(PointsGetTowerPointPro, { chapterId: chapterId > 0 ? chapterId : FURTHEST });
  }
  /** five places, 0 for one that stays empty */
  onBeginTowerPoints(employeeIds: number[], pointId: number) {
    return send(PointsBeginTowerPointsPro, { employeeIds, pointId });
  }
  onRaidsPointsTower(pointId: number, sweepNum: number) {
    return send(PointsRaidsPointsTowerPro, { pointId, sweepNum });
  }
}
export const starChart = modelOf(WuiguoziModel);

/** which of a stage's three stars are won */
export const starsIn = (text: string) => [0, 1, 2].map(place => Number(text.split('|')[place]) > 0);
export const starCount = (text: string) => starsIn(text).filter(Boolean).length;
