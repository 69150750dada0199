import { assets, RichText, tween, type Node, type Tween } from '@engine';
import { AppConst } from '../names/AppConst';
import { UILayer } from '../names/enums';
import { canvas } from './canvas';

/** seconds for which a text runs, and before the next one */
const RUN = 5,
  PAUSE = 1,
  /** by its share of the screen's height above the middle: in the city's sky, below the buttons */
  PLACE = 0.17;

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
    this.band.y = PLACE * canvas.h;
    canvas.add(this.band);
    this.next();
  }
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
