/*
 * Asks the server about the contest and keeps the latest answer of five kinds, one field for each.
 * The constructor ties an answer's class to its field and its event, so a request returns without
 * the list, and a view reads the field once the event has come. A new answer replaces the old one
 * whole; nothing is merged.
 */
import { modelOf } from '../../data/modelOf';
import { EventMgr } from '../../events/EventMgr';
import { type MessageClass, receive, send } from '../../network/talk';
import type { AbstractData } from '../../proto/Base/AbstractData';
import {
  GvgAttackGvgPointPro,
  GvgDefendGvgPointPro,
  GvgGetGvgConsortiaHistoryOkPro,
  GvgGetGvgConsortiaHistoryPro,
  GvgGetGvgConsortiaRecordListOkPro,
  GvgGetGvgConsortiaRecordListPro,
  GvgGetGvgHistoryListOkPro,
  GvgGetGvgHistoryListPro,
  GvgGetGvgPointListOkPro,
  GvgGetGvgPointListPro,
  GvgGetLastGvgTopListOkPro,
  GvgGetLastGvgTopListPro,
  GvgPushGvgStatusPro,
} from '../../proto/unused/gvg';
import { GameEvent } from '../EventConst';

/** The contest of unions for points, season after season: the last list of each kind. The server knows who asks. */
export class SociatyCombatModel {
  /**
   * Like the four below, undefined until the first answer of its kind has come.
   */
  gvgHistoryList?: GvgGetGvgHistoryListOkPro;
  gvgPointList?: GvgGetGvgPointListOkPro;
  gvgTopList?: GvgGetLastGvgTopListOkPro;
  gvgConsortiaHistory?: GvgGetGvgConsortiaHistoryOkPro;
  gvgConsortiaRecord?: GvgGetGvgConsortiaRecordListOkPro;

  constructor() {
    // List is inferred from the class, so take can only store the answer in a field of a fitting
    // type. The event must be a key of GameEvent that starts with SOCIATY and ends in _INFO_INIT.
    const keep = <List extends AbstractData>(
      Class: MessageClass<List>,
      event: `SOCIATY${string}_INFO_INIT` & keyof typeof GameEvent,
      take: (list: List) => void,
    ) =>
      receive(
        Class,
        list => {
          // Stored before the event is raised, or listeners would still read the previous list.
          take(list);
          EventMgr.raiseEvent(event);
        },
        this,
      );
    keep(GvgGetGvgHistoryListOkPro, GameEvent.SOCIATYCOMBAT_INFO_INIT, list => (this.gvgHistoryList = list));
    keep(GvgGetGvgPointListOkPro, GameEvent.SOCIATYPLYCE_INFO_INIT, list => (this.gvgPointList = list));
    keep(GvgGetLastGvgTopListOkPro, GameEvent.SOCIATYRANKING_INFO_INIT, list => (this.gvgTopList = list));
    keep(
      GvgGetGvgConsortiaHistoryOkPro,
      GameEvent.SOCIATYCONSORTIAHISTOTY_INFO_INIT,
      list => (this.gvgConsortiaHistory = list),
    );
    keep(
      GvgGetGvgConsortiaRecordListOkPro,
      GameEvent.SOCIATYCONSORTIARECORD_INFO_INIT,
      list => (this.gvgConsortiaRecord = list),
    );
  }

  onGetGvgHistoryList() {
    return send(GvgGetGvgHistoryListPro, { areaId: 0 });
  }
  onGetLastGvgTopList() {
    return send(GvgGetLastGvgTopListPro);
  }
  onGetGvgPointList(consortiaId: number) {
    // Only the union is named; the player and cid go out as 0.
    return send(GvgGetGvgPointListPro, { playerId: 0, cid: 0, consortiaId });
  }
  onDefendGvgPoint(actType: number, pointId: number) {
    // Both ids go out as 0 and combat stays empty, so the caller decides just the action and the
    // point.
    return send(GvgDefendGvgPointPro, { consortiaId: 0, playerId: 0, combat: '', actType, pointId });
  }
  onAttackGvgPoint(pointId: number) {
    // The list of disciples goes out empty; the point is all that the caller chooses.
    return send(GvgAttackGvgPointPro, { consortiaId: 0, playerId: 0, employeeInfoJsons: [], pointId });
  }
  onGetGvgConsortiaHistory() {
    return send(GvgGetGvgConsortiaHistoryPro, { consortiaId: 0 });
  }
  onGetGvgConsortiaRecordList() {
    return send(GvgGetGvgConsortiaRecordListPro, { consortiaId: 0 });
  }
  onPushGvgStatus() {
    return send(GvgPushGvgStatusPro);
  }
}

export const unionWar = modelOf(SociatyCombatModel);
