import { assets, Label, Node, type Point, RichText, timers, tween, type Tween } from '@engine';
import { AppConst } from '../names/AppConst';
import { UILayer, type TaskType as TaskKind } from '../names/enums';
import { TaskType } from '../names/looks';
import { canvas, putInSight } from './canvas';

interface Toast {
  text: string;
  position?: Point;
}

/** seconds from one toast to the next */
const SPACING = 0.1,
  /** until a prefab that did not arrive is asked for again */
  RETRY = 2,
  /** between toasts that are shown together */
  GAP = 8,
  /** for which a notice runs through its band, and before the next one */
  RUN = 5,
  PAUSE = 1;

/** What is to be said is said as soon as its prefab is there. */
async function prefabOf(path: string) {
  for (;;)
    try {
      return (await assets.load(path)).data;
    } catch (error) {
      console.error(error);
      await new Promise<void>(done => timers.once(done, RETRY));
    }
}

/** Short texts that float above the screens. Places are those on the canvas. */
export class TipsManager {
  static getInstance = () => TipsMgr;
  private normalQueue: Toast[] = [];
  private isRunning = false;
  private toasts: Node[] = [];

  /** A toast: a line that rises and fades. With a position it rises to that place, for what concerns something there. */
  showTips(text: string, position?: Point) {
    this.normalQueue.push({ text, position });
    if (!this.isRunning) this.showWord();
  }
  /** several toasts at once, one below the other, with those that still wait */
  showAllTips(texts: string[], seconds: number) {
    const waiting = this.normalQueue.splice(0).map(toast => toast.text);
    [...waiting, ...texts].forEach(async (text, row) => {
      const tip = await this.show(AppConst.commonTips, text);
      if (row) this.rise(tip, -1.1 * row, seconds);
      else this.rise(this.pile(tip), 0, seconds);
    });
  }

  /** A notice that runs through a band. Of several, and of the notes of tasks, one passes after the other. */
  showRollingTips(text: string) {
    const isKnown = this.notices.some(notice => notice.below(RichText)!.text === text);
    if (!isKnown) void this.roll(text);
  }
  private async roll(text: string) {
    const band = await this.show(AppConst.commonRollingTips, text),
      line = band.below(RichText)!.node,
      room = line.parent!.w;
    band.z = UILayer.Rolling;
    line.x = room / 2 + 10;
    this.play(
      band,
      tween(line)
        .by(RUN, { x: -room - 10 - line.w }, 'linear')
        .wait(PAUSE),
    );
  }
  /** goes on with the next one at once */
  closeRollingWord() {
    this.notices[0]?.destroy();
  }
  /** what was said on the way into the game means nothing in it */
  forgetNotices() {
    for (const band of this.notices) band.destroy();
  }
  private get notices() {
    return canvas.children.filter(({ name, valid }) => valid && name === 'rolling');
  }
  /** The note of a task that has reached its goal slides in from the upper edge. */
  async showTaskTips(text: string, type: TaskKind) {
    const tip = await this.show(AppConst.taskTips, text),
      note = tip.find('note')!;
    tip.find('title')!.get(Label)!.text = TaskType[type] ?? '';
    note.y = canvas.h / 2 - tip.y + note.h;
    this.play(tip, tween(note).to(0.5, { y: 0 }).wait(1.5).to(0.5, { opacity: 0 }));
  }
  /** whoever claims its reward knows that it is done */
  forgetTask(name: string) {
    for (const tip of canvas.children)
      if (tip.name === 'taskTips' && tip.below(RichText)!.text.includes(name)) tip.destroy();
  }
  /** what a gift has changed in a beauty, one row above the other */
  async showPartnerTips(text: string, row: number, seconds = 0) {
    this.rise(await this.show(AppConst.partnerTips, text), 1.1 * row, seconds);
  }
  /** what has changed in a disciple: lines that pile up at the screen's left edge */
  async showDiscipleTips(text: string, row: number, seconds = 0) {
    const tip = await this.show(AppConst.discipleTips, text);
    tip.x = -canvas.w / 2;
    this.play(
      tip,
      tween(tip)
        .wait(0.1)
        .by(0.05 * row, { y: tip.h * row })
        .wait(seconds)
        .by(0.1, { x: -tip.w, opacity: -255 }),
    );
  }
  /** by how much the luck of a moment has multiplied something */
  async showCritTips(position: Point, value: number | string, seconds = 0.5) {
    const tip = await this.show(AppConst.critTips, String(value));
    putInSight(tip, position);
    this.play(
      tip,
      tween(tip)
        .by(0.3, { y: 0.1 * canvas.h }, 'backOut')
        .wait(seconds),
    );
  }

  private showWord = () => {
    const toast = this.normalQueue.shift();
    this.isRunning = Boolean(toast);
    if (!toast) return;
    timers.once(this.showWord, SPACING);
    void this.run(toast);
  };
  private async run({ text, position }: Toast) {
    const tip = await this.show(AppConst.commonTips, text);
    if (!position) return this.rise(this.pile(tip), 0, 0.5);
    Object.assign(tip, { x: position.x, y: position.y - 0.2 * canvas.h });
    this.play(
      tip,
      tween(tip)
        .by(0.3, { y: 0.15 * canvas.h })
        .wait(0.5),
    );
  }
  /** gives a toast a place of its own; earlier ones make room */
  private pile(toast: Node) {
    this.toasts = [...this.toasts.filter(({ valid }) => valid), toast];
    let foot = -toast.h / 2;
    for (const each of this.toasts.toReversed()) {
      each.stop();
      tween(each)
        .to(SPACING, { y: foot + each.h / 2 })
        .start();
      foot += each.h + GAP;
    }
    const place = new Node({ name: 'toast', z: UILayer.Tips }).add(toast);
    canvas.add(place);
    return place;
  }

  /** a tip of its own on the canvas, as large as its text */
  private async show(path: string, text: string) {
    const make = await prefabOf(path),
      tip = make({ z: UILayer.Tips }),
      place = tip.below(RichText) ?? tip.below(Label)!;
    place.text = text;
    canvas.add(tip);
    tip.layout?.now();
    return tip;
  }
  /** from the row's place up, and away while it rises on */
  private rise(tip: Node, row: number, seconds: number) {
    const way = 0.1 * canvas.h;
    tip.y = 2 * way + tip.h * row;
    this.play(tip, tween(tip).by(0.3, { y: way }).wait(seconds).by(0.3, { y: way, opacity: -255 }, 'quadIn'));
  }
  private play(tip: Node, way: Tween<Node>) {
    way.call(() => tip.destroy()).start();
  }
}

export const TipsMgr = new TipsManager();
