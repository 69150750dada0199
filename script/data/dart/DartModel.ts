import { ConfigHelper } from '../../config/ConfigHelper';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { GradeRequest, redDotType, Tunable } from '../../names/enums';
import { send } from '../../network/talk';
import {
  PvpBeginPvpDefendPlacePro,
  type PvpGetPvpDefendPlaceListOkPro,
  PvpGetPvpDefendPlaceListPro,
  PvpGetPvpDefendPro,
  PvpGetPvpDefendRecordListPro,
  PvpReceivePvpDefendPlacePro,
  PvpRobPlayerDefendPro,
} from '../../proto/pvp';
import { recordsIn } from '../../utils/columns';
import { modelOf } from '../modelOf';
import { player } from '../player/PlayerInfoModel';
import { RedDotControl } from '../redDot/RedDotControl';
import { CART_GRADES } from './grades';

/** a cart on the road */
export interface RunningCart {
  /** whose it is */
  playerId: number;
  playerName: string;
  combat: string;
  /** its grade, 1 to 5 */
  defend: number;
  /** how often it has been intercepted */
  robNum: number;
  /** when it arrives, in epoch seconds */
  endTime: number;
  consortiaName: string;
  /** what it carries, joined by "|" */
  itemId: string;
  itemNum: string;
}
/** The escorts of grain carts: who is on the road, and what the player may still do today. */
export class DartModel {
  playDarList: RunningCart[] = [];
  /** when the player's own cart arrives, in epoch seconds; 0 without one */
  endTime = 0;
  /** escorts and interceptions of today, and how many there can be */
  defendNum = 0;
  robNum = 0;
  defendMaxNum = 0;
  robMaxNum = 0;
  /** jade that lifts a cart to the highest grade */
  oneKeyNum = 0;
  /** escorts ever made */
  allDefendNum = 0;
  /** at these hours an escort is paid double: "12:00-13:00" */
  doubleTime: string[] = [];

  onGetPvpDefendPlaceList() {
    return send(PvpGetPvpDefendPlaceListPro);
  }
  onBeginPvpDefendPlace() {
    return send(PvpBeginPvpDefendPlacePro);
  }
  onReceivePvpDefendPlace() {
    return send(PvpReceivePvpDefendPlacePro);
  }
  onGetPvpDefendRecordList() {
    return send(PvpGetPvpDefendRecordListPro);
  }
  onGetPvpDefend(operation: GradeRequest) {
    return send(PvpGetPvpDefendPro, { operation });
  }
  /** It counts at once, before the fight is over. */
  onRobPlayerDefend(playerId: number) {
    const isSent = send(PvpRobPlayerDefendPro, { playerId });
    if (isSent) this.robNum++;
    return isSent;
  }

  onPvpDefendPlaceListOk(list: PvpGetPvpDefendPlaceListOkPro) {
    this.playDarList = recordsIn(
      list,
      'playerId playerName combat defend robNum endTime consortiaName itemId itemNum',
    );
    this.endTime = this.ownCart?.endTime ?? 0;
    this.defendNum = list.defendNum;
    this.robNum = list.robNum;
    this.allDefendNum = list.allDefendNum;
    this.getDartConfig();
    this.callOff();
  }
  /** a cart that had arrived is unloaded with the first look */
  private callOff() {
    if (!RedDotControl.interest.isLit(redDotType.Escort)) return;
    RedDotControl.interest.opeRedDot(redDotType.Escort, false);
    EventMgr.raiseEvent(GameEvent.UPDATE_COPY);
  }
  getDartConfig() {
    const counts = ConfigHelper.getDispersionConfig(Tunable.Escorts)!,
      { value3, value4 } = ConfigHelper.getDispersionConfig(Tunable.EscortHours)!;
    this.defendMaxNum = Number(counts.value1);
    this.robMaxNum = Number(counts.value2);
    this.oneKeyNum = Number(counts.value4);
    this.doubleTime = [value3, value4];
  }

  get ownCart() {
    return this.playDarList.findLast(({ playerId }) => isOwn(playerId));
  }
  /** It has arrived. */
  removeCart(owner: number) {
    this.playDarList = this.playDarList.filter(({ playerId }) => playerId !== owner);
  }
  /** The VIP level from which an escort can be finished at once, and its price in jade. */
  get quickFinish() {
    const { value1, value2 } = ConfigHelper.getDispersionConfig(Tunable.EscortHours)!;
    return { vip: Math.trunc(Number(value1)), price: Number(value2) };
  }
  /** what a cart of a grade, from 0, brings at the player's level */
  getDartItem(index: number) {
    const row = ConfigHelper.getPlayerLevelConfig(player().playerInfo.playerLevel)!,
      { column } = CART_GRADES[index]!;
    return { item_ids: row[`${column}_item_ids`], item_nums: row[`${column}_item_nums`] };
  }
  /** spirit stones that an escort takes */
  get startPrice() {
    return ConfigHelper.getPlayerLevelConfig(player().playerInfo.playerLevel)?.defend_cost_num ?? 0;
  }
}
export const isOwn = (playerId: number) => playerId === player().playerInfo.playerId;
export const dart = modelOf(DartModel);
