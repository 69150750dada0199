import { assets, RichText, timers, tween, type Node, type Tween } from '@engine';
import { AppConst } from '../names/AppConst';
import { UILayer } from '../names/enums';
import { canvas } from './canvas';
import { isShowSeen, titleBar } from './outlook';

/** seconds for which a text runs, and before the next one */
const RUN = 5,
  PAUSE = 1,
  /** in the city's sky, below the buttons: by its share of the screen's height above the middle */
  SKY = 0.17,
  /** in the title bar of a page, as far as there is no way back: from the screen's middle, and how wide */
  BAR = { x: 40, w: 640 },
  WHOLE = { x: 0, w: 720 },
  /** and from its upper edge */
  DOWN = 46,
  WIDTH = 580,
  /** how often it looks where there is room */
  LOOK = 0.2;

/** Texts that run through a band across the screen, one after the other. */
export class RollingNotice {
  private queue: string[] = [];
  private isShown = false;
  private band!: Node;
  private running?: Tween;

  async show(text: string) {
    this.queue.push(text);
    if (this.isShown) return;
    this.isShown = true;
    const band = await assets.load(AppConst.commonRollingTips).catch(console.error);
    // the texts wait for the next one, which tries again
    if (!band) return void (this.isShown = false);
    this.band = band.data({ z: UILayer.Rolling });
    canvas.add(this.band);
    timers.schedule(this.place, LOOK);
    this.place();
    this.next();
  }
  /** Below the title of a page is what the player reads. */
  private place = () => {
    const bar = titleBar(),
      place = !bar ? { x: 0, w: WIDTH } : bar.find('back')?.shown ? BAR : WHOLE;
    this.band.active = !isShowSeen();
    Object.assign(this.band, place, {
      y: bar ? canvas.h / 2 - AppConst.adaptationHeight - DOWN : SKY * canvas.h,
    });
  };
  /** goes on with the next text at once */
  skip() {
    if (!this.running) return;
    this.running.stop();
    this.next();
  }

  private next = () => {
    const text = this.queue.shift();
    if (text === undefined) {
      this.band.destroy();
      timers.unschedule(this.place);
      this.isShown = false;
      this.running = undefined;
      return;
    }
    const rich = this.band.below(RichText)!,
      line = rich.node,
      room = line.parent!.w;
    rich.text = text;
    line.x = room / 2 + 10;
    this.running = tween(line)
      .by(RUN, { x: -room - 10 - line.w }, 'linear')
      .wait(PAUSE)
      .call(this.next)
      .start();
  };
}
