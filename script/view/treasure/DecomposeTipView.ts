import { Label, ref } from '@engine';
import { qualityColor } from '@kit';
import { Parting } from '../../data/treasure/parting';
import type { UIID } from '../../names/UIID';
import { getWeaponQuality } from '../../utils/names';
import { Question } from '../common/Question';

interface Args {
  type: Parting;
  /** aptitude of what is at stake */
  quality: number;
  fun: () => void;
}

/** Asks once more before a precious treasure is given up. */
export class DecomposeTipView extends Question {
  private screenTitle = ref(Label);

  onOpen(_below: UIID | 0, { type, quality, fun }: Args) {
    const deed = type === Parting.Decompose ? '分解' : '重铸',
      grade = `<color=${qualityColor(quality - 1)}>${getWeaponQuality(quality)}</color>`;
    this.screenTitle.text = `神器${deed}`;
    this.pose(`当前为${grade}的武器，是否确定要${deed}`, fun);
  }
}
