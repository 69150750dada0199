import { Button, Label, List, ref, RichText } from '@engine';
import { getReward } from '../../data/bag/goods';
import { tower } from '../../data/passBeheading/PassBeheadingModel';
import { getPlayerInformation } from '../../data/player/PlayerInfoVo';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { redDotType, RedPointCorner, RuleExplain } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { PointsGetClimbTowerInfoOkPro } from '../../proto/points';
import { opens } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { addRedDot } from '../../ui/redPoints';
import { GridItem, playerAvatar } from '../../ui/widgets';
import { passBeheadingMainItem } from './passBeheadingMainItem';

/** its height */
const STOREY = 274,
  /** from this floor on the tower is higher than the screen, and one closed floor is seen above the player's */
  HIGH = 3,
  /** seconds in which a reset leads down */
  DOWN = 1;

/** The tower of a thousand floors, the lowest at its foot. */
export class passBeheadingMainView extends UIView {
  rules = RuleExplain.passBeheading;
  private topHead = ref(playerAvatar);
  private topName = ref(Label);
  private topFloors = ref(Label);
  private nextReward = ref(GridItem);
  private hint = ref(RichText);
  private list = ref(List);
  private rewardBtn = ref(Button);
  /** where the player stood when the tower was last shown from there */
  private here = -1;

  init() {
    this.taps({
      rankBtn: opens(UIID.UIPassBeheadingRankingView),
      rewardBtn: opens(UIID.UIPassBeheadingProgressRewardView),
      nextStep: opens(UIID.UIPassBeheadingProgressRewardView),
      shopBtn: opens(UIID.UIPassBeheadingShopView),
    });
    addRedDot(this.rewardBtn.node, redDotType.PassTheTest, RedPointCorner.RightUp);
    this.list.onCell = (row, place) => {
      const index = this.list.count - 1 - place;
      const item = row.get(passBeheadingMainItem)!;
      item.data = { data: tower().floors[index]!, index, myLayers: tower().position };
      item.onCleared = () => this.ask();
    };
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.SHOW_BG_PASS, this.onReset, this);
    this.here = -1;
    this.topHead.onStopCilck(false);
  }
  ask() {
    const answer = tower().onGetPassBeheadingInfo()?.answered(this.show, this);
    this.veilUntil(answer, this.topHead, this.nextReward);
  }

  private show(info: PointsGetClimbTowerInfoOkPro) {
    const { position, floors } = tower(),
      isHigh = position >= HIGH;
    this.showBest(info);
    this.showNextReward(info);
    // on a tall screen the tower stands on its foot as well
    const seen = Math.ceil(this.list.node.h / STOREY);
    this.list.count = Math.min(floors.length, isHigh ? position + 2 : Math.max(position + 4, seen));
    if (position !== this.here) this.list.scrollTo(isHigh ? 0 : Infinity);
    this.here = position;
    this.list.enabled = isHigh;
  }
  private showBest({ topInfoJson, topValue }: PointsGetClimbTowerInfoOkPro) {
    const best = topInfoJson ? getPlayerInformation(topInfoJson) : undefined;
    if (best) this.topHead.value = best;
    this.topName.text = best ? `本服最强：${best.name}` : '无';
    this.topFloors.text = `层数:${topValue}层`;
  }
  private showNextReward({ receives }: PointsGetClimbTowerInfoOkPro) {
    const next = tower().steps[receives.filter(Boolean).length],
      missing = next ? next.score - tower().getMaxLayers() : 0;
    this.nextReward.node.active = !!next;
    if (next) this.nextReward.data = getReward(next.item_ids.split('|')[0], next.item_nums.split('|')[0]);
    this.hint.text = !next
      ? '<color=#FFFFFF>已经领取完了</c>'
      : missing <= 0
        ? '<color=#00FFF6>可领取</color>'
        : `<color=#FFFFFF>还差</c><color=#00FFF6>${missing}</color><color=#FFFFFF>层</c>`;
  }

  /** The doors close, and the way leads ten floors down. */
  private onReset() {
    this.list.refresh();
    const here = this.list.count - 1 - tower().position;
    this.list.scrollToIndex(Math.max(0, here - 1), DOWN);
  }
}
