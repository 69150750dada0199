/*
 * Asks for two rankings, by recharge and by spending, and keeps the latest answer to each. Both
 * come back in the same message type, so they are told apart by `topType`. The list of competing
 * servers is not stored here but read from its last message.
 */
import { RankType } from '../../names/enums';
import { send, messageOf, receive } from '../../network/talk';
import { ActivitiesGetRankActivityInfoOkPro, ActivitiesGetRankActivityInfoPro } from '../../proto/activities';
import { CenterGetCenterTopListOkPro } from '../../proto/center';
import { modelOf } from '../modelOf';
import { player } from '../player/PlayerInfoModel';
import { ranks } from '../rank/RankModel';
/** Races between players and between servers: who has paid most, and who has spent most. */
export class RaceModel {
  /** the places as they were told last */
  private rankData = new Map<RankType, CenterGetCenterTopListOkPro>();

  constructor() {
    receive(CenterGetCenterTopListOkPro, this.onRanks, this);
  }

  sendRechargeRankData() {
    return this.askRanks(RankType.recharge);
  }
  sendBuyRankData() {
    return this.askRanks(RankType.buy);
  }
  private askRanks(type: RankType) {
    return ranks().GetCenterTopList(player().playerInfo.playerId, type);
  }
  getRechargeRankData() {
    // Undefined until a list of this type has arrived, so callers must allow for that.
    return this.rankData.get(RankType.recharge);
  }
  getBuyRankData() {
    return this.rankData.get(RankType.buy);
  }
  private onRanks(list: CenterGetCenterTopListOkPro) {
    // A new list replaces the earlier one of its type and leaves the others alone. The copy is
    // shallow: nested arrays are still shared with the message.
    this.rankData.set(list.topType, Object.assign(new CenterGetCenterTopListOkPro(), list));
  }
  /** the servers that compete */
  sendRankData() {
    return send(ActivitiesGetRankActivityInfoPro);
  }
  getRankData() {
    return messageOf(ActivitiesGetRankActivityInfoOkPro);
  }
}

export const races = modelOf(RaceModel);
