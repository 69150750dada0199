/*
 * Repeats the washing of one part as a loop of timer, request and answer. run schedules step after
 * a pause, step checks the last score and the stock before it sends a request, and the answer is
 * logged and calls run again. Pausing takes the pending step off the timer, and the button resumes
 * through run. The loop pauses by itself when the target is reached, the stock is short or a
 * request fails.
 */
import { Button, Label, List, ref, RichText } from '@engine';
import { Face, qualityColor } from '@kit';
import { getGood, getReward } from '../../data/bag/goods';
import { numbersIn } from '../../data/disciple/lists';
import { pets } from '../../data/pet/PetModel';
import type { PetVo } from '../../data/pet/PetVo';
import { scoreRow, TARGETS } from '../../data/pet/washing';
import { PlayerConst } from '../../names/PlayerConst';
import type { UIID } from '../../names/UIID';
import type { PetRandomPetPartOkPro } from '../../proto/pet';
import { setCostColor } from '../../res/nodes';
import { hasGood } from '../../screens/cost';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { GridItem } from '../../ui/widgets';
import { currencyConvert } from '../../utils/format';
import { getColor } from '../../utils/names';

const DEW = PlayerConst.petWashItemId,
  /** what one washing takes here */
  COST = 100,
  /** seconds from an answer to the next washing */
  PAUSE = 0.5,
  /** lines of the log that are seen at once */
  SEEN = 15;

interface Args {
  petVo: PetVo;
  /** the part */
  index: number;
  /** washed until the part is of this quality */
  quality: number;
}

/** Washes a part of a mount again and again until it is good enough. */
export class VoluntarilyView extends UIView {
  private item = ref(GridItem);
  private have = ref(Label);
  private expectation = ref(Label);
  private state = ref(Label);
  private log = ref(List);
  private stopBtn = ref(Button);
  private args!: Args;
  private results: string[] = [];
  /**
   * The score that the last answer brought, 0 before the first one.
   */
  private score = 0;
  private isPaused = false;
  /** what the last washing has brought is only known from the mount itself */
  private isUnsure = false;

  onOpen(below: UIID | 0, args?: Args) {
    const target = TARGETS.find(({ quality }) => quality === args?.quality);
    // Without arguments, or with a quality that TARGETS doesn't list, no washing starts.
    if (!args || !target) return;
    this.args = args;
    this.item.data = getReward(DEW, 1);
    this.expectation.text = target.name;
    this.expectation.accent = qualityColor(target.quality - 1);
    this.log.onCell = (line, place) => (line.below(RichText)!.text = this.results[place]!);
    this.stopBtn.onTap = () => (this.isPaused ? this.run() : this.pause());
    this.run();
  }

  private run() {
    const { petVo, index } = this.args;
    // After a failed request the score is read back from the mount, with 0 if the part has none.
    // This comes before the flag is reset in the next line.
    if (this.isUnsure) this.score = numbersIn(petVo.part)[index] ?? 0;
    this.isPaused = this.isUnsure = false;
    this.showState();
    this.once(this.step, PAUSE);
  }
  private pause() {
    this.isPaused = true;
    // Takes off the same function that run scheduled. A request already sent is not recalled by
    // this.
    this.unschedule(this.step);
    this.showState();
  }
  private showState() {
    this.state.text = this.isPaused ? '自动洗炼已暂停' : '自动洗炼中···';
    this.stopBtn.node.get(Face)!.value = this.isPaused ? '继续洗炼' : '停止洗炼';
    this.showOwned();
  }
  showOwned() {
    const have = getGood(DEW);
    this.have.text = currencyConvert(have);
    // 100 in stock counts as enough, 99 does not.
    setCostColor(this.have.node, have >= COST);
  }
  private step() {
    const { petVo, index, quality } = this.args;
    // The score is tested before the stock, so a target reached with the last of the stock is
    // still announced.
    if (scoreRow(this.score).quality >= quality) {
      TipsMgr.showTips('洗炼完成!');
      this.pause();
    } else if (!hasGood(DEW, COST)) this.pause();
    else pets().randomPetPart(petVo, index)?.answered(this.onRandomPetPartOk, this).failed(this.lose, this);
  }
  private lose() {
    // Set before pausing, so that the next run knows it can't rely on the score it holds.
    this.isUnsure = true;
    this.pause();
  }
  private onRandomPetPartOk({ randomId }: PetRandomPetPartOkPro) {
    const { quality, name } = scoreRow(randomId),
      place = this.results.length + 1;
    // The answer's number is the new score itself: it finds the quality row, is printed in the log
    // and is what step compares next.
    this.score = randomId;
    this.results.push(
      `第${place}次: 消耗洗炼道具 <color=#AEDE29>${COST}</c> 改造出 <color=${getColor(quality)}>${name}${randomId}</c>`,
    );
    this.log.count = place;
    if (place > SEEN) this.log.scrollTo(Infinity);
    // An answer may arrive after the player has paused; it is logged, but the loop is not started
    // again.
    if (this.isPaused) this.showState();
    else this.run();
  }
}
