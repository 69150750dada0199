/*
 * Shows the seven gifts and two countdowns, one to the next gift and one to the start or end of
 * the activity. `ask` requests the data, and the model's event calls `show`; when either countdown
 * ends the data are asked for again.
 */
import { clock, Countdown, ref } from '@engine';
import { Each } from '@kit';
import { signin } from '../../data/activity/SigninModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ResKeeper } from '../../res/ResKeeper';
import { SigninItem } from './SigninItem';

/** the last day, which has the great prize */
const LAST = 6,
  DAY = 86400;

/** Gifts of the first seven days. */
export class SigninView extends ResKeeper {
  private mineItems = ref(Each);
  private prize = ref(SigninItem);
  private residueTime = ref(Countdown);
  private next = ref(Countdown);

  onLoad() {
    this.next.onEnd = this.residueTime.onEnd = () => this.ask();
    EventMgr.addEventListener(GameEvent.SEVENDAYS_LOGIN_DATA, this.show, this);
  }
  onEnable() {
    this.show();
  }
  ask() {
    signin().onGetSevenLoginInfo();
  }

  private show() {
    const info = signin().SevenLoginInfo;
    if (!info) return;
    this.mineItems.onChild = (cell, day) => (cell.get(SigninItem)!.data = day);
    // The row holds days 0 to 5; day 6 goes to the separate prize cell.
    this.mineItems.count = LAST;
    this.prize.data = LAST;
    // The server's times are in seconds, while the clock and the countdowns work in milliseconds.
    this.next.until = info.nextTime * 1000;
    this.next.node.active = info.stage <= LAST && info.nextTime < info.endTime;
    const hasBegun = clock.now() >= info.startTime * 1000;
    // Before the start the countdown runs to `startTime` behind a fixed text; its end asks for the
    // data again, and the redraw then counts to `endTime`.
    this.residueTime.format = hasBegun ? daysLeft : () => '活动还未开始';
    this.residueTime.until = 1000 * (hasBegun ? info.endTime : info.startTime);
  }
}

/**
 * Only whole days count: 90000 seconds show 1 day and 3600 show 0. Rounding first keeps a fraction
 * lost by the clock from costing a day: 86399.6 still shows 1.
 */
export const daysLeft = (seconds: number) =>
  seconds > 0 ? `还有${Math.floor(Math.round(seconds) / DAY)}天` : '活动已结束';
