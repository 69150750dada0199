import { Button, Node, ref, Sprite } from '@engine';
import { arriveSlowly, Face, Typewriter } from '@kit';
import type { PlotAlternativeConfig } from '../../config/rows';
import { plots } from '../../data/plot/PlotModel';
import { AppConst } from '../../names/AppConst';
import { UIID } from '../../names/UIID';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';

/** of the dark behind the question */
const OPACITY = 128;

/** A question of the story. The answer decides how it goes on. */
export class PlotAlternativeView extends UIView {
  holds = true;
  private imgBg = ref(Sprite);
  private question = ref(Button);
  private dialogueDetails = ref(Typewriter);
  private answers = ref(Node);
  private selectBtn1 = ref(Button);
  private selectBtn2 = ref(Button);

  onOpen() {
    const { bgName, showText, selectText1, selectText2 } = plots().getPlotData()
        .plotData as PlotAlternativeConfig,
      { imgBg, dialogueDetails, answers } = this;
    if (bgName) this.setSprite(AppConst.bjImg + bgName, imgBg);
    imgBg.node.opacity = bgName ? 255 : OPACITY;
    [this.selectBtn1, this.selectBtn2].forEach((button, answer) => {
      button.node.get(Face)!.value = [selectText1, selectText2][answer]!;
      button.onTap = () => this.onselectBtn(answer);
    });
    answers.veiled = true;
    this.question.onTap = () => dialogueDetails.finish();
    dialogueDetails.onEnd = () => this.offer();
    dialogueDetails.value = showText;
    // without a question there is nothing to wait for
    if (dialogueDetails.done) this.offer();
  }
  /** one question follows another */
  onOpenAgain() {
    this.onOpen();
  }
  /** who has spoken stays until now: it doesn't grow light in between */
  onOpenAniOver(id: UIID) {
    super.onOpenAniOver(id);
    uiManager.close(UIID.UIPlotDialogue);
  }
  private offer() {
    this.answers.veiled = false;
    arriveSlowly(this.answers);
  }
  /** it stays until the next words are seen */
  private onselectBtn(answer: number) {
    this.answers.veiled = true;
    plots().goOn(answer);
  }
}
