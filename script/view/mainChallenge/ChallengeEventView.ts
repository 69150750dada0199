/*
 * Lists the adventures put off during the march and can settle all of them at once. The rows are
 * read straight from the campaign's parallel arrays of ids and times, so this view keeps no copy.
 * Each update of the chapter info redraws the list, or closes the view once nothing is left.
 */
import { Button, Label, List, ref } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getRewards } from '../../data/bag/goods';
import { campaign } from '../../data/mainChallenge/MainChallengeModel';
import { player } from '../../data/player/PlayerInfoModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { Feature, MOST_ADVENTURES, Phrase } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { PointsCommitPointEventOkPro } from '../../proto/points';
import { offerVip } from '../../screens/cost';
import { phrase } from '../../screens/phrases';
import { presently } from '../../screens/presently';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { ChallengeEventItem } from './ChallengeEventItem';

/** The adventures that were kept for later. */
export class ChallengeEventView extends UIView {
  private list = ref(List);
  private count = ref(Label);
  private all = ref(Button);

  init() {
    this.all.onTap = () => this.onCilckOnekeyDispose();
    // Id and time together name a row, since the same challenge id with another time is a
    // different event.
    this.list.idOf = idx => `${campaign().eventIds[idx]} ${campaign().eventTimes[idx]}`;
    this.list.onCell = (row, idx) => {
      const { eventIds, eventTimes } = campaign();
      row.get(ChallengeEventItem)!.data = { challengeId: eventIds[idx]!, eventTime: eventTimes[idx]!, idx };
    };
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.CHAPTER_INFO_UPDATE, this.refresh, this);
    // Draws what is already known without waiting for the request in ask. An empty list doesn't
    // close the view here; only refresh does that.
    if (campaign().eventIds.length) this.initialize();
  }
  ask() {
    campaign().requestChapterInfo();
  }
  private refresh() {
    if (campaign().eventIds.length) return this.initialize();
    TipsMgr.showTips('事件已全部处理!');
    this.close();
  }
  private initialize() {
    const { length } = campaign().eventIds;
    this.list.count = length;
    this.count.text = `未处理事件: ${length}/${MOST_ADVENTURES}`;
  }

  private onCilckOnekeyDispose() {
    const { vip_level, point_id } = ConfigHelper.getFunctionConfig(Feature.SettleAll)!,
      { playerVipLevel, pointId } = player().playerInfo;
    // Either condition is enough: if the config asks for level 3 or point 20, a player of level 0
    // at point 20 may settle all. The -1 takes the place of a single challenge's id.
    if (playerVipLevel >= vip_level || pointId >= point_id)
      return campaign().onCommitPointEvent(-1, '')?.answered(this.onSettled, this);
    offerVip(phrase(Phrase.SettleAllLocked));
  }
  private onSettled({ itemId, itemNum }: PointsCommitPointEventOkPro) {
    const reward = getRewards(itemId.join('|'), itemNum.join('|'));
    // Settling may bring no goods at all, and then no reward tip is opened.
    if (reward.length) presently(UIID.UIRewardTip, { reward });
  }
}
