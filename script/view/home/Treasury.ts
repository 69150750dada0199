/*
 * Turns a tap on the treasury into a request, and the reply into new figures and flying coins. The
 * tap stores where it fell, because the reply comes later and carries no place of its own. The
 * count of taps left lives in the building model: the reply writes it, and the label is redrawn
 * from there, as it also is on any building update.
 */
import { Button, Label, Node, ref, tween, type Touch } from '@engine';
import { effect, play } from '@kit';
import { buildings } from '../../data/building/BuildingModel';
import { home } from '../../data/home/HomeModel';
import { showLiuGuang } from '../../effect/Coin_fly_to_wallet';
import { coinTargetOf } from '../../effect/CoinTarget';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ArchitectureID, CCYID } from '../../names/enums';
import type { BuildingClickBuildingVaultOkPro } from '../../proto/building';
import { getNodePosInTargetNode } from '../../res/nodes';
import { ResKeeper } from '../../res/ResKeeper';
import { canvas } from '../../screens/canvas';
import { TipsMgr } from '../../screens/TipsMgr';
import { EarningsView } from '../building/EarningsView';

/** how much larger the coins of a lucky tap are */
const LUCKY = 1.4;

/** Each tap on the treasury brings coins, so many times a day. */
export class Treasury extends ResKeeper {
  private house = ref(Node);
  private taps = ref(Label);
  earnings = ref(EarningsView);
  /** where it was touched last, on the canvas */
  private touched = { x: 0, y: 0 };

  onLoad() {
    this.node.get(Button)!.onTap = touch => this.clickBuildingVault(touch);
    EventMgr.addEventListener(GameEvent.BUILDING_INFO_UPDATE, this.showTaps, this);
    this.showTaps();
  }
  private showTaps() {
    this.taps.text = `${buildings().guoKuClickNum}次`;
  }

  private clickBuildingVault({ x, y }: Touch) {
    EventMgr.raiseEvent(GameEvent.HIDE_HAND);
    // With no taps left only the tip is shown: no request is sent and the house does not bounce.
    // The guiding hand has been hidden all the same.
    if (!buildings().guoKuClickNum) return TipsMgr.showTips('领取次数不足');
    // A second tap before the first reply overwrites this, so coins start from the latest touch.
    [this.touched.x, this.touched.y] = canvas.toLocal(x, y);
    // Ends a bounce still under way, so that quick taps begin again at 0.94 and do not run two
    // tweens on one scale.
    this.house.stop();
    tween(this.house).set({ scale: 0.94 }).to(0.25, { scale: 1 }, 'backOut').start();
    // The call may give nothing to wait for, and then no handler is attached.
    home().onclickBuildingVault()?.answered(this.onClickBuildingVaultOk, this);
  }
  private onClickBuildingVaultOk({ clickNum, goldNum, rate }: BuildingClickBuildingVaultOkPro) {
    const model = buildings(),
      purse = coinTargetOf(CCYID.DIAMONDS),
      isLucky = rate > 1;
    // Must come before showTaps, which reads the count from the model.
    model.guoKuClickNum = clickNum;
    model.guoKugoldNum = goldNum;
    // Income is kept as text in the building's record, hence the String.
    model.getBuildingVo(ArchitectureID.Treasury)!.MineVo.income = String(goldNum);
    this.showTaps();
    this.earnings.onPlayIncome(this.touched, isLucky ? LUCKY : 1);
    // Without a counter for this currency the flight is left out, but the rest still plays.
    if (purse) void showLiuGuang(CCYID.DIAMONDS, this.touched, purse, 0.5);
    // A rate of 1 is an ordinary tap and ends here; anything above it adds the burst and the tip
    // with the rate.
    if (!isLucky) return;
    play(this.node, effect('gift-burst'));
    void TipsMgr.showCritTips(getNodePosInTargetNode(this.node, canvas), rate);
  }
}
