/*
 * Shows one washed part of a mount as a frame for its quality, a rank, a score and a bar, and
 * hands taps to the handler that its owner sets.
 */
import { Button, Label, Node, Progress, ref, Sprite } from '@engine';
import { qualityColor } from '@kit';
import type { PetRandomConfig } from '../../config/rows';
import { PlayerConst } from '../../names/PlayerConst';
import { ResKeeper } from '../../res/ResKeeper';

/** A part of a mount, and what washing has made of it. */
export class WashedPart extends ResKeeper {
  private frame = ref(Sprite);
  private chosen = ref(Node);
  private rank = ref(Label);
  private score = ref(Label);
  private progress = ref(Progress);

  set onTap(tap: () => void) {
    this.node.get(Button)!.onTap = tap;
  }
  show({ score, quality, name }: PetRandomConfig, isChosen: boolean) {
    this.setCommonSprite(this.frame, `kuang${quality}`);
    this.chosen.active = isChosen;
    this.rank.text = score ? name : '';
    // Quality counts from 1 here and from 0 for the colour: quality 4 takes colour 3.
    this.rank.accent = qualityColor(quality - 1);
    this.score.text = score ? `${score}分` : '0';
    // The bar takes a fraction, so half of the highest score gives 0.5.
    this.progress.value = score / PlayerConst.petWashMaxScore;
  }
}
