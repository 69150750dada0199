import { Button, Node, ref, Skeleton, Sprite, tween } from '@engine';
import { Story } from '@kit';
import type { PlotDialogueConfig } from '../../config/rows';
import { player } from '../../data/player/PlayerInfoModel';
import { plots } from '../../data/plot/PlotModel';
import { AppConst } from '../../names/AppConst';
import { UIID } from '../../names/UIID';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { lookOf } from '../player/Master';

const LEFT = 1,
  /** a man says so to his elder */
  MAN = 1;
/** seconds of the way in and out, and until the box is there */
const WAY = 0.2,
  FADE = 0.5;
/** where a speaker stands, and where he comes from */
const PLACE = 150,
  OUTSIDE = 700;
/** of a line that appear in a second */
export const LETTERS = 10;
/** of the dark behind the speakers */
const OPACITY = 178;

/** Without a figure of his own it is the player, or who usually stands on that side. */
function figureOf({ bgHero, roleName, appearDirection }: PlotDialogueConfig) {
  const { playerLevel, roleId } = player().playerInfo;
  if (bgHero) return `discipleEffect/act_${bgHero}`;
  if (!roleName) return lookOf(roleId, playerLevel);
  return appearDirection === LEFT ? 'effect/act_guide_zg' : 'effect/act_guide_xhfr';
}

/** Somebody steps up and speaks. The next tap finishes his line, the one after that leads on. */
export class PlotDialogueView extends UIView {
  isPassing = true;
  holds = true;
  private imgBg = ref(Sprite);
  private role = ref(Node);
  private speaker = ref(Skeleton);
  private talk = ref(Story);
  private skip = ref(Button);
  private side = LEFT;

  init() {
    this.talk.words.speed = LETTERS;
    this.talk.onNext = () => this.stepOut();
    this.node.get(Button)!.onTap = () => this.talk.goOn();
    this.skip.onTap = () => plots().end();
    this.ways = [this.skip];
  }
  /** with a story that has waited for its time, or else for the present step */
  onOpen(_below: UIID | 0, plotId?: number) {
    if (plotId) this.whenSeen(() => this.begin(plotId));
    else this.initialize();
  }
  private begin(plotId: number) {
    plots().setPlotData(plotId);
    if (!plots().plotOpen) this.leave();
  }
  onOpenAgain() {
    this.initialize();
  }
  /** the question before it stays until now */
  onOpenAniOver(id: UIID) {
    super.onOpenAniOver(id);
    uiManager.close(UIID.UIPlotAlternative);
  }

  private initialize() {
    const { plotData } = plots().getPlotData(),
      { bgName, appearDirection, roleName, showText } = plotData as PlotDialogueConfig,
      { playerName, roleId } = player().playerInfo,
      { talk, speaker, role, imgBg } = this;
    if (bgName) this.setSprite(AppConst.bjImg + bgName, imgBg);
    else imgBg.frame = 'shade';
    imgBg.node.opacity = bgName ? 255 : OPACITY;
    this.side = appearDirection === LEFT ? -1 : 1;
    speaker.value = figureOf(plotData as PlotDialogueConfig);
    speaker.node.sx = -this.side * speaker.node.sy;
    talk.node.opacity = 0;
    this.canTap = false;
    talk.value = {
      who: '',
      name: roleName || playerName,
      text: '',
      right: this.side > 0,
    };
    const speak = () => {
      this.canTap = true;
      talk.words.value = showText.replaceAll('sex', roleId === MAN ? '师兄' : '师姐');
    };
    role.stop();
    talk.node.stop();
    role.x = this.side * OUTSIDE;
    tween(role)
      .to(WAY, { x: this.side * PLACE }, 'quadOut')
      .start();
    tween(talk.node).wait(WAY).to(FADE, { opacity: 255 }).call(speak).start();
  }
  /** only while he speaks, and not on the way in or out */
  private set canTap(isOn: boolean) {
    for (const { node } of [this, this.talk]) node.get(Button)!.enabled = isOn;
  }
  private stepOut() {
    this.canTap = false;
    tween(this.role)
      .to(WAY, { x: this.side * OUTSIDE }, 'quadIn')
      .call(() => plots().goOn())
      .start();
  }
}
