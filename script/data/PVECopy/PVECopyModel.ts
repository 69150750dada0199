import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import { receive, send } from '../../network/talk';
import {
  EmployeeEmployeeGiftFavorCountPro,
  EmployeeEmployeeGiftFightPro,
  EmployeeEmployeeGiftFollowListPro,
  EmployeeEmployeeGiftFollowPro,
  EmployeeEmployeeGiftGivingPro,
  EmployeeEmployeeGiftMapGetListOkPro,
  EmployeeEmployeeGiftMapGetListPro,
  EmployeeEmployeeGiftMapOpenPro,
} from '../../proto/employee';
import { uiManager } from '../../screens/UIManager';
import { modelOf } from '../modelOf';

/** The visits to renowned generals, who live in four regions. */
export class PVECopyModel {
  /** the token that stands for the strength which a visit takes */
  readonly itemId_hufu = 11008;
  /** the last that the server said of the regions; nothing before that */
  mapData?: EmployeeEmployeeGiftMapGetListOkPro;
  /** the general who is to take further gifts today, and how many he would take at most */
  cacheBuyCountHeroId = 0;
  giftsWelcome = 0;

  constructor() {
    receive(EmployeeEmployeeGiftMapGetListOkPro, this.onGetMapDatas, this);
  }
  private onGetMapDatas(regions: EmployeeEmployeeGiftMapGetListOkPro) {
    this.mapData = regions;
    EventMgr.raiseEvent(GameEvent.UPDATE_COPY);
  }

  getMapListData() {
    return send(EmployeeEmployeeGiftMapGetListPro);
  }
  getMapData(map: number) {
    return send(EmployeeEmployeeGiftMapOpenPro, { map });
  }
  getFollowListData() {
    return send(EmployeeEmployeeGiftFollowListPro);
  }
  giveGiftToHero(employeeId: number[]) {
    return send(EmployeeEmployeeGiftGivingPro, { employeeId });
  }
  fightToHero(employeeId: number) {
    return send(EmployeeEmployeeGiftFightPro, { employeeId });
  }
  gzHero(employeeId: number, follow: boolean) {
    return send(EmployeeEmployeeGiftFollowPro, { employeeId, follow });
  }
  SetCacheBuyCountHeroId(employeeId: number, giftsWelcome = 0) {
    Object.assign(this, { cacheBuyCountHeroId: employeeId, giftsWelcome });
  }
  addHeroGiftCount(count: number) {
    return send(EmployeeEmployeeGiftFavorCountPro, { employeeId: this.cacheBuyCountHeroId, count });
  }

  enterMap(map: number) {
    uiManager.open(UIID.UISurrenderView, map);
  }
  enterGzList() {
    uiManager.open(UIID.UISurrenderGzListPanel);
  }

  getCurHfCount() {
    return this.mapData?.mobilityInfo[0] ?? 0;
  }
  /** when there is more of it, in epoch seconds */
  get recoversAt() {
    return this.mapData?.mobilityInfo[1] ?? 0;
  }
  getMaxOmeWine() {
    return this.mapData?.mobilityInfo[2] ?? 0;
  }
}
export const visits = modelOf(PVECopyModel);
