/*
 * Shows queued texts as toasts, one started after another. The text being prepared stays at the
 * head of the queue until its animation has begun; then a timer turns to the next.
 */
import { assets, RichText, timers, tween } from '@engine';
import { canvas } from '../ui/canvas';
import { AppConst } from './AppConst';
import { UILayer } from './enums';

/** Short texts that float above the screens. */
export class TipsManager {
  private normalQueue: string[] = [];

  /** a toast: one line that rises and fades */
  showTips(text: string) {
    this.normalQueue.push(text);
    // A longer queue means a toast is still loading, and its run will reach this text.
    if (this.normalQueue.length === 1) void this.showWord();
  }

  private showWord = async () => {
    const text = this.normalQueue[0];
    if (text === undefined) return;
    const { data } = await assets.load(AppConst.commonTips),
      toast = data(),
      rise = 0.1 * canvas.h;
    toast.below(RichText)!.text = text;
    Object.assign(toast, { y: 0.2 * canvas.h, z: UILayer.Tips });
    canvas.add(toast);
    // On a canvas 1000 high the toast climbs from 200 to 300, rests, then fades while rising to
    // 400.
    tween(toast)
      .by(0.3, { y: rise })
      .wait(0.5)
      .by(0.3, { y: rise, opacity: -255 })
      .call(() => toast.destroy())
      .start();
    this.normalQueue.shift();
    timers.once(this.showWord, 0.1);
  };
}

export const TipsMgr = new TipsManager();
