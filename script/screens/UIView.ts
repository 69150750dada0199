import { Button, Node, ref, tween, type Touch, type Tween } from '@engine';
import { arrive } from '@kit';
import type { ActId, RuleExplain } from '../names/enums';
import type { UIID } from '../names/UIID';
import { ResKeeper } from '../res/ResKeeper';

export enum UIShowTypes {
  /** always seen, and lets touches through where nothing hears them */
  UIFullScreen,
  /** a pop-up over whatever is there, which can't be touched meanwhile */
  UIAddition,
  /** a page: only the topmost one is seen, and nothing below it can be touched */
  UISingle,
}

/** keeps touches from what lies beneath */
export const swallow = () => {};

/** names of the shade behind a pop-up's panel: its own one, or the one that the screen manager lends */
const SHADES = ['backdrop', 'CommonViewMask'];

/** in seconds */
const POP_IN = 0.1,
  POP_OUT = 0.2,
  SHADE_IN = 0.15,
  /** until something that nobody has asked for comes out of the dark, and how long that takes */
  DUSK = 0.6,
  DAWN = 0.3,
  /** for so long what others may change is believed */
  STALE = 10;

/** The base of every screen; it sits on the root of the screen's prefab and is opened by `uiManager.open`. */
export abstract class UIView extends ResKeeper {
  // what a prefab says about its screen
  /** a tap beside the panel closes it */
  quickClose = false;
  /** the panel, where it is not the one of a Window; without any, a tap on whatever is no control closes the screen */
  bgNode = ref(Node, true);
  /** stays ready for the next time when it closes */
  cache = false;
  /** where the prefab does not say: a Window or an Overlay is a pop-up, everything else a page */
  showType!: UIShowTypes;
  /** a pop-up grows when it opens and shrinks when it closes */
  isPlay = true;
  /** While it is seen, nothing shows itself in front of it: see `presently`. */
  holds = false;
  /** Taps go on through it as quickly as they come: a story, a fight, a reward, a success. */
  isPassing = false;
  /** It belongs to this activity, and goes when the term is over in which it was opened. */
  activity?: ActId;
  /** the end of that term, kept by the screen manager */
  term?: number;
  /** what the question mark beside the title explains */
  rules?: RuleExplain;

  /** buttons that lead out of it, or on: the way back takes the first that is shown */
  ways: Button[] = [];

  UIid: UIID | 0 = 0;
  /** the button that leads back, if there is one */
  btnBaCK: Node | null = null;
  /** takes the screen off the stack, without any effect; kept by the screen manager */
  leave = () => {};
  /** whether another screen lies in front of this one; kept by the screen manager */
  isCovered = () => false;
  /** opens the rules; kept by the screen manager */
  explain = () => {};
  /** it shrinks away; also when it has found nothing to show */
  isLeaving = false;
  private popping?: Tween;
  /** opacity of the shade behind the panel */
  private dark?: number;

  /** once, when the screen has been built and is not yet seen */
  init(_args?: any) {}
  /** each time it opens, with the id of the screen below; here it says what it hears */
  onOpen(_below: UIID | 0, _args?: any) {}
  /** right after that, while the screen grows */
  onOpenAniOver(_id: UIID) {
    this.popping?.stop();
    if (this.isLeaving) return this.leave();
    if (!this.isPopping) return;
    this.node.scale = 0;
    this.hideShade();
    this.popping = tween(this.node)
      .to(POP_IN, { scale: 1 })
      .call(() => this.showShade())
      .start();
  }
  /** when it is to be opened although it is open; most screens stay as they are */
  onOpenAgain(_args?: any) {}
  /** When it leaves the stack; what it returns reaches `onTop` of the screen below. It hears nothing from then on. */
  onClose(): unknown {
    return undefined;
  }
  /** when the screen above it has closed */
  onTop(_closed: UIID, _result?: any) {}

  /** shrinks, then leaves */
  close() {
    if (this.isLeaving) return;
    this.isLeaving = true;
    this.closeTween(() => this.leave());
  }
  /** The player goes back, by his browser or by Escape: does what he would tap for that, if there is anything. False where
   *  there is nothing to go back to. */
  goBack(): boolean | void {
    const way = this.ways.find(({ node }) => node.shown);
    if (way) way.click();
    else if (this.quickClose) this.close();
  }
  /** one that is kept must not go on shrinking when it opens again */
  onDisable() {
    this.popping?.stop();
  }
  closeTween(done: () => void) {
    if (!this.isPopping) return done();
    this.hideShade();
    this.popping?.stop();
    this.popping = tween(this.node).to(POP_OUT, { scale: 0 }, 'quadIn').call(done).start();
  }

  /** For what other players change: asks again every few seconds, while nothing lies in front. Called once. */
  protected keepsAsking() {
    this.schedule(() => void (this.isCovered() || this.ask?.()), STALE);
  }
  /** what its buttons do, by their names */
  protected taps(deeds: Record<string, () => void>) {
    for (const name in deeds) this.node.find(name)!.get(Button)!.onTap = deeds[name]!;
  }
  /** The way back, the cross and `cancel` close the screen, the question mark explains it, unless it says otherwise. Called
   *  once. */
  prepare() {
    this.showType ??= this.shade ? UIShowTypes.UIAddition : UIShowTypes.UISingle;
    this.bgNode ??= this.node.find('panel') as Node;
    this.btnBaCK = this.node.find('btnBaCK') ?? this.node.find('back') ?? null;
    for (const [node, tap] of [
      [this.btnBaCK, () => this.leave()],
      [this.node.find('close'), () => this.close()],
      [this.node.find('cancel'), () => this.close()],
    ] as const) {
      const button = node?.get(Button);
      if (!button) continue;
      button.onTap ??= tap;
      this.ways.push(button);
    }
    const help = this.node.find('help')?.get(Button);
    if (help) help.onTap ??= () => this.explain();
    if (this.quickClose) this.node.on('tap', this.onTapBeside, this);
    // what still shrinks has done its work: a late tap must not do it again
    for (const event of ['capture-down', 'capture-up'] as const)
      this.node.on(event, touch => this.isLeaving && touch.stop(), this);
  }
  private onTapBeside({ x, y, from }: Touch) {
    const isOn = (place: Touch['from']) => this.bgNode?.holds(...place);
    if (this.quickClose && !isOn(from) && !isOn([x, y])) this.close();
  }

  /** For what nobody has asked for: it grows dark first, so that the page behind isn't read through it. Its time begins when
   *  it is seen. */
  emerge() {
    const parts = this.node.children.filter(part => part !== this.shade);
    for (const part of parts) Object.assign(part, { frozen: true, opacity: 0 });
    arrive(this.node, DUSK + DAWN);
    this.showShade();
    this.once(() => {
      arrive(this.node, DAWN);
      for (const part of parts) {
        part.frozen = false;
        tween(part).to(DAWN, { opacity: 255 }).start();
      }
    }, DUSK);
  }
  get shade() {
    return this.node.children.find(({ name }) => SHADES.includes(name));
  }
  /** it went slowly enough to show what lies behind it */
  get hasShrunk() {
    return this.isLeaving && this.isPopping;
  }
  private get isPopping() {
    return this.showType === UIShowTypes.UIAddition && this.isPlay;
  }
  private hideShade() {
    if (this.shade) this.shade.active = false;
  }
  private showShade() {
    const { shade } = this;
    if (!shade) return;
    const opacity = (this.dark ??= shade.opacity);
    shade.stop();
    shade.active = true;
    shade.opacity = 0;
    tween(shade).to(SHADE_IN, { opacity }).start();
  }
}
