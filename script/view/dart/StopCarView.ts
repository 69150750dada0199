/*
 * Shows one cart and offers the action that fits its owner: finishing the player's own, or
 * intercepting another's. The record comes from the opener and is replaced from each new list,
 * matched by player id; when the id is gone, the window closes. While another's cart is shown, an
 * event holds the column on the road still, and closing the window releases it. A successful
 * interception updates the model's list and leads into the fight.
 */
import { Button, Label, Node, ref, Sprite } from '@engine';
import { Face } from '@kit';
import { getRewards } from '../../data/bag/goods';
import { battle } from '../../data/battle/BattleModel';
import { dart, isOwn, type RunningCart } from '../../data/dart/DartModel';
import { gradeOf } from '../../data/dart/grades';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { MOST_INTERCEPTIONS } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { receive } from '../../network/talk';
import { PvpReceivePvpDefendPlaceOkPro, type PvpRobPlayerDefendOkPro } from '../../proto/pvp';
import { UIView } from '../../screens/UIView';
import { GridItem, TsLayout } from '../../ui/widgets';
import { currencyConvert } from '../../utils/format';
import { quickFinish } from './quickFinish';

/** of the better carts only goods in larger numbers are shown */
const BETTER = 4,
  MANY = 10;

/** A cart on the road: the player's own can arrive at once, another's can be intercepted. */
export class StopCarView extends UIView {
  private screenTitle = ref(Label);
  private playerName = ref(Label);
  private playerCombat = ref(Label);
  private playerAlliance = ref(Label);
  private horseIcon = ref(Sprite);
  private grainTruck = ref(Sprite);
  private intercept = ref(Label);
  private interceptRow = ref(Node);
  private rewardHint = ref(Label);
  private rewardList = ref(TsLayout);
  private act = ref(Button);
  private record?: RunningCart;

  init() {
    this.act.onTap = () => this.interceptor();
  }
  onOpen(below: UIID | 0, record?: RunningCart) {
    // Without a cart there is nothing to show, and the methods below rely on `record` being set.
    if (!record) return this.close();
    this.record = record;
    receive(PvpReceivePvpDefendPlaceOkPro, this.ask, this);
    this.initialize(record);
  }
  /**
   * Requested again on each place message, so that the interception count stays current and an
   * arrived cart is noticed.
   */
  ask() {
    dart()
      .onGetPvpDefendPlaceList()
      ?.answered(list => {
        dart().onPvpDefendPlaceListOk(list);
        const { playerId } = this.record!,
          record = dart().playDarList.find(cart => cart.playerId === playerId);
        // it may have arrived meanwhile
        if (record) this.initialize((this.record = record));
        else this.close();
      }, this);
  }
  onClose() {
    // Sent for the own cart too, where nothing was halted and it changes nothing.
    EventMgr.raiseEvent(GameEvent.STOP_DART_ANIM, false);
  }

  private initialize({
    playerId,
    playerName,
    combat,
    consortiaName,
    defend,
    robNum,
    itemId,
    itemNum,
  }: RunningCart) {
    const isMine = isOwn(playerId),
      rewards = getRewards(itemId, itemNum);
    this.playerName.text = playerName;
    this.playerCombat.text = currencyConvert(combat);
    this.playerAlliance.text = consortiaName || '暂无';
    this.setCommonSprite(this.grainTruck, gradeOf(defend).sprite, 'Pvp', 'Dart/');
    this.setCommonSprite(this.horseIcon, `mc${defend}`, 'Pvp', 'Dart/');
    this.screenTitle.text = isMine ? '我的粮车' : '拦截粮车';
    this.rewardHint.text = isMine ? '护送奖励：' : '拦截奖励：';
    this.act.node.get(Face)!.value = isMine ? '快速完成' : '立即拦截';
    this.interceptRow.active = !isMine;
    // Shows what is left: with a limit of 2, a cart robbed once reads "1/2".
    this.intercept.text = `${MOST_INTERCEPTIONS - robNum}/${MOST_INTERCEPTIONS}`;
    this.rewardList.renderEvent = (cell, reward) => {
      const item = cell.get(GridItem)!;
      // The numbers are shown only to the owner; an interceptor sees just the kinds of goods.
      item.isShowCount = isMine;
      item.data = reward;
    };
    // A cart of grade 3 shows all its goods. From grade 4 on, a stack of 9 is left out and one of
    // 10 stays.
    this.rewardList.data = defend < BETTER ? rewards : rewards.filter(({ count }) => count >= MANY);
    // The column halts for another's cart only; the own one keeps moving behind the window.
    EventMgr.raiseEvent(GameEvent.STOP_DART_ANIM, !isMine);
  }

  private interceptor() {
    const { playerId } = this.record!;
    // The event is raised only if a request really went out, and makes the road's screen redraw
    // its counters.
    if (isOwn(playerId)) quickFinish();
    else if (dart().onRobPlayerDefend(playerId)?.answered(this.RobPlayerDefendOk, this))
      EventMgr.raiseEvent(GameEvent.UPDATE_DART_DATA);
  }
  private RobPlayerDefendOk(fight: PvpRobPlayerDefendOkPro) {
    // The count is raised in the model's list, from which the carts on the road get their records,
    // so their limit check sees this interception without a new list.
    for (const cart of dart().playDarList) if (cart.playerId === this.record!.playerId) cart.robNum++;
    this.leave();
    battle().goBattle(fight);
  }
}
