/*
 * Displays one cart of the column and reacts to a tap on it. Setting `data` fills the labels and
 * starts the countdown, whose end hides the cart and removes it from the model's list. The
 * position is not handled here: `stopCar` freezes only the animations, while the column itself is
 * halted by its owner. A tap opens the detail window if the limits allow it.
 */
import { Button, Countdown, Label, Node, ref, Skeleton } from '@engine';
import { dart, isOwn, type RunningCart } from '../../data/dart/DartModel';
import { MOST_INTERCEPTIONS } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { formatSecond } from '../../utils/durations';
import { currencyConvert } from '../../utils/format';

/** A cart on the road, which a tap stops. */
export class dartCarItem extends ResKeeper {
  private myIcon = ref(Node);
  private link = ref(Skeleton);
  private combat = ref(Label);
  private playerName = ref(Label);
  private carriage = ref(Skeleton);
  private time = ref(Countdown);
  private record!: RunningCart;

  onLoad() {
    this.node.get(Button)!.onTap = () => this.intercept();
    this.time.format = formatSecond;
    this.time.onEnd = () => this.arrive();
  }
  get data() {
    return this.record;
  }
  set data(record) {
    const { playerId, playerName, combat, defend, endTime } = record;
    this.record = record;
    this.myIcon.active = this.link.node.active = isOwn(playerId);
    this.combat.text = `战力:${currencyConvert(combat)}`;
    this.playerName.text = playerName;
    this.setCommonSkeleton(`dart/act_mc${defend}`, this.carriage, true, defend > 1 ? 'play_light' : 'play');
    this.time.until = 1000 * endTime;
    // A cart whose time is already over when it is set has nothing left to count down, so it is
    // taken off at once.
    if (!this.time.value) this.arrive();
  }
  private arrive() {
    // The node is only hidden and keeps its index among the children, so the carts behind it do
    // not move up.
    this.node.active = false;
    dart().removeCart(this.record.playerId);
  }
  stopCar(isStop: boolean) {
    this.carriage.timeScale = this.link.timeScale = isStop ? 0 : 1;
  }

  private intercept() {
    // Two counts share a name: `robNum` is how often this cart was robbed, `made` how many
    // interceptions the player has used today.
    const { playerId, robNum } = this.record,
      { robNum: made, robMaxNum } = dart();
    // The first reason that applies is the one shown: a cart already robbed twice is refused as
    // such, even if the player has no interceptions left.
    if (robNum >= MOST_INTERCEPTIONS) TipsMgr.showTips('已达到拦截最大数');
    else if (made >= robMaxNum) TipsMgr.showTips('今日拦截次数已用完');
    else if (isOwn(playerId)) TipsMgr.showTips('您不可拦截自己的镖车');
    else uiManager.open(UIID.UIStopCarView, this.record);
  }
}
