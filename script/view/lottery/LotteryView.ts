/*
 * Shows how long the vault stays open, its picture and its first prizes, with a button that leads
 * there. The countdown is set when the view is enabled; the rest waits in show until the request
 * sent by ask is answered.
 */
import { Button, Countdown, ref, Sprite } from '@engine';
import { Face } from '@kit';
import { home } from '../../data/home/HomeModel';
import { lottery } from '../../data/lottery/LotteryModel';
import { ActId } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { leadTo } from '../../screens/ways';
import { TsLayout } from '../../ui/widgets';

const SHOWN = 5;

/** The way to the secret vault, and the best of what it holds today. */
export class LotteryView extends ResKeeper {
  private picture = ref(Sprite);
  private left = ref(Countdown);
  private prizes = ref(TsLayout);
  private go = ref(Button);

  onLoad() {
    this.go.onTap = () => leadTo(UIID.UILuckLotteryView);
  }
  onEnable() {
    this.left.until = 1000 * home().getActEndTime(ActId.LuckDrawCard);
  }
  ask() {
    // sendLuckDrawData may return nothing, and then show is not called from here.
    this.veilUntil(lottery().sendLuckDrawData()?.answered(this.show, this), this.go);
  }
  private show() {
    const { luckDrawData: info, pool, prizes } = lottery();
    if (!info || !pool) return;
    this.setSprite(pool.iconPath, this.picture);
    this.prizes.data = prizes.slice(0, SHOWN);
    // freeLottery is true once today's free draw has been used, so the free offer and its dot
    // belong to false.
    this.go.node.get(Face)!.value = {
      text: info.freeLottery ? '前往秘库' : '免费开启',
      dot: !info.freeLottery,
    };
  }
}
