import { EventMgr } from '../../common/EventMgr';
import { RankType } from '../../misc/enums';
import { GameEvent } from '../../misc/EventConst';
import { sendOnce } from '../../network/sendOnce';
import { messageOf, receive, send } from '../../network/talk';
import {
  ActivitiesGetActivitiesListPro,
  ActivitiesGetActivitiesTemplateLotteryPro,
  ActivitiesGetActivitiesTemplateTaskPro,
  ActivitiesGetRankActivityInfoOkPro,
  ActivitiesGetRankActivityInfoPro,
  ActivitiesGetRoundPackListPro,
  ActivitiesLotteryActivitiesTemplateLotteryPro,
  ActivitiesReceiveActivitiesContentPro,
  ActivitiesReceiveFreeRoundPackPro,
  ActivitiesReceiveItemPro,
} from '../../proto/activities';
import { ActivityGetActivityRedPackPro, ActivityReceiveActivityRedPackPro } from '../../proto/activity';
import { CenterGetCenterTopListOkPro, CenterGetScoreActivityTemplateTopPro } from '../../proto/center';
import { TaskReceiveTaskScorePro } from '../../proto/task';
import { TradePreviewLotteryPro } from '../../proto/trade';
import { player } from '../player/PlayerInfoModel';
import { ranks } from '../rank/RankModel';
import { FeastModel } from './FeastModel';

/** `receiveType` of the gift for payments on a new server */
const NEW_SERVER = 2;

/** What is asked for activities whose screens read the answers themselves. */
export abstract class ActivityRequests extends FeastModel {
  /** the places by what players have paid, and by what they have spent, as they were told last */
  private rankData = new Map<RankType, CenterGetCenterTopListOkPro>();

  constructor() {
    super();
    receive(CenterGetCenterTopListOkPro, this.onRanks, this);
  }

  onGetActivitiesList() {
    return send(ActivitiesGetActivitiesListPro);
  }
  onGetActivitiesTemplateTask() {
    return send(ActivitiesGetActivitiesTemplateTaskPro);
  }
  onGetActivitiesTemplateLottery() {
    return send(ActivitiesGetActivitiesTemplateLotteryPro);
  }
  onLotteryActivitiesTemplateLottery(lotteryId: number) {
    return sendOnce(ActivitiesLotteryActivitiesTemplateLotteryPro, { lotteryId });
  }
  onPreviewLottery(lotteryType: number) {
    return send(TradePreviewLotteryPro, { lotteryType });
  }
  onGetScoreActivityTemplateTop(playerId: number) {
    return send(CenterGetScoreActivityTemplateTopPro, { playerId, topGroup: '' });
  }

  /** takes a reward that is named by its kind alone */
  receiveItem(receiveType: number) {
    return sendOnce(ActivitiesReceiveItemPro, { receiveType });
  }
  getNewSeverGift() {
    return this.receiveItem(NEW_SERVER);
  }
  /** takes the reward of an activity's task */
  onReceiveActivitiesContent(contentId: number) {
    return sendOnce(ActivitiesReceiveActivitiesContentPro, { contentId });
  }
  /** takes a step of a score */
  onReceiveTaskScore(receiveType: number, sort: number) {
    return sendOnce(TaskReceiveTaskScorePro, { receiveType, sort });
  }

  onGetActivityRedPack() {
    return send(ActivityGetActivityRedPackPro);
  }
  onReceiveActivityRedPack(contentId: number) {
    return sendOnce(ActivityReceiveActivityRedPackPro, { contentId });
  }

  /** the packs of a week or a month, by their activity */
  sendWeekGiftData(activityId: number) {
    return send(ActivitiesGetRoundPackListPro, { activityId });
  }
  /** takes one that costs nothing */
  buyWeekGift(activityId: number, packId: number) {
    return sendOnce(ActivitiesReceiveFreeRoundPackPro, { activityId, packId });
  }

  sendRechargeRankData() {
    this.askRanks(RankType.recharge);
  }
  sendBuyRankData() {
    this.askRanks(RankType.buy);
  }
  private askRanks(type: RankType) {
    ranks().GetCenterTopList(player().playerInfo.playerId, type);
  }
  getRechargeRankData() {
    return this.rankData.get(RankType.recharge);
  }
  getBuyRankData() {
    return this.rankData.get(RankType.buy);
  }
  private onRanks(list: CenterGetCenterTopListOkPro) {
    this.rankData.set(list.topType, Object.assign(new CenterGetCenterTopListOkPro(), list));
    EventMgr.raiseEvent(GameEvent.REFRESH_UI);
  }
  /** the servers that compete */
  sendRankData() {
    return send(ActivitiesGetRankActivityInfoPro);
  }
  getRankData() {
    return messageOf(ActivitiesGetRankActivityInfoOkPro);
  }
}
