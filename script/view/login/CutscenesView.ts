import { assets, Button, Label, Node, ref, refs, Skeleton, tween } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { Phrase } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { UICF } from '../../screens/UICF';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { linger } from './linger';

// in seconds
const SKIP_AFTER = 4,
  LETTER = 0.15,
  FADE = 2,
  /** a caption waits, comes and stays */
  WAIT = 0.5,
  COME = 0.5,
  STAY = 2,
  /** in which the paintings still stand behind the last fire */
  BURN = 1;
/** units a second at which the first painting drifts */
const DRIFT = 10;

const textsOf = (row: number) => ConfigHelper.getstringConfig(row)?.text.split('|') ?? [];

/** The story of the founding, for a player who is about to become master of the sect. */
export class CutscenesView extends UIView {
  isPassing = true;
  private loadNode = refs(Node);
  private bg = ref(Node);
  private labNode = refs(Label);
  private zsdb = ref(Node);
  private caption = ref(Label);
  private anim = ref(Skeleton);
  private anim1 = ref(Skeleton);
  private anim2 = ref(Skeleton);
  private stop = ref(Button);
  /** the gate at which the player will be awaited: a city without a master is no sight for him */
  private gate = ref(Node);
  private lines: string[] = [];
  private captions: string[] = [];
  private line = 0;
  private letters = 0;

  init() {
    this.lines = textsOf(Phrase.Prologue);
    this.captions = textsOf(Phrase.PrologueCaptions);
    this.stop.onTap = () => this.onStop();
    void assets.load(UICF[UIID.UICreateRole]!.prefab).catch(console.warn);
  }
  onOpen(below: UIID | 0) {
    this.gate.veiled = true;
    this.fitPaintings();
    this.initialize();
  }
  /** the paintings are as high as the window, and wider than it */
  private fitPaintings() {
    const { w, h } = this.node,
      { bg } = this;
    bg.scale = h / bg.h;
    bg.x = -w / 2;
    this.anim1.node.scale = this.anim2.node.scale = Math.max(1, bg.scale);
  }

  private initialize() {
    const { bg, stop } = this;
    this.loadNode[1]!.active = false;
    for (const label of this.labNode) label.text = '';
    stop.node.active = false;
    this.once(() => (stop.node.active = true), SKIP_AFTER);
    this.setCommonSkeleton('ef_loading_fire', this.anim, true, 'play');
    const way = bg.w * bg.scale - this.node.w;
    tween(bg)
      .by(way / DRIFT, { x: -way }, 'linear')
      .start();
    bg.opacity = 0;
    tween(bg)
      .to(FADE, { opacity: 255 })
      .call(() => this.schedule(this.textAnim, LETTER))
      .start();
  }
  /** one letter more; the last one of a line leads to the next line */
  private textAnim = () => {
    const text = this.lines[this.line] ?? '';
    this.labNode[this.line]!.text = text.slice(0, this.letters);
    if (this.letters++ < text.length) return;
    this.letters = 0;
    if (++this.line < this.labNode.length) return;
    this.unschedule(this.textAnim);
    tween(this.loadNode[0]!)
      .to(FADE, { opacity: 0 })
      .call(() => this.onShowLoad())
      .start();
  };

  private onShowLoad() {
    this.loadNode[0]!.active = false;
    this.loadNode[1]!.active = true;
    this.setCommonSkeleton('ef_cj_story', this.anim1, true, 'play');
    this.textAnim1(0);
  }
  private textAnim1(index: number) {
    const { node } = this.caption;
    this.caption.text = this.captions[index] ?? '';
    node.opacity = 0;
    const next = () => (index + 1 < this.captions.length ? this.textAnim1(index + 1) : this.storyFire());
    tween(node).wait(WAIT).to(COME, { opacity: 255 }).wait(STAY).call(next).start();
  }
  /** flames sweep over the last painting and leave the gate */
  private storyFire() {
    this.end();
    this.once(() => this.clear(), BURN);
    this.anim2.onComplete = () => this.leave();
    this.setCommonSkeleton('ef_cj_bg_fire', this.anim2, false, 'play');
  }
  private onStop() {
    this.end();
    this.leave();
  }
  private end() {
    this.unschedule();
    this.stop.node.active = false;
    EventMgr.raiseEvent(GameEvent.SHOW_HALL);
  }
  private clear() {
    this.gate.veiled = false;
    this.zsdb.active = this.anim1.node.active = false;
  }
  onClose() {
    this.gate.veiled = false;
    linger(this.gate, false);
    uiManager.open(UIID.UICreateRole);
  }
}
