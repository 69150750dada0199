import { Label, ref, refs, RichText, Sprite } from '@engine';
import { gradeWith, LOG_PICTURES, TRAITS } from '../../data/shuCountryLog/lives';
import type { PointsGetCharacterHistoryListOkPro } from '../../proto/points';
import { ResKeeper } from '../../res/ResKeeper';
import { numberConvertToUppercase } from '../../utils/format';

/** A past life: what became of him, and what later ages say. */
export class CourseItem extends ResKeeper {
  private life = ref(Label);
  private propertys = refs(Label);
  private score = ref(Sprite);
  private titles = ref(Label);
  private comment = ref(RichText);

  /** the latest life comes first; the earliest is number zero */
  onUpdateItem({ grands, property }: PointsGetCharacterHistoryListOkPro, index: number) {
    const traits = property[index]!.split('|'),
      { data, score } = gradeWith(grands[index]!)!;
    this.life.text = `第${numberConvertToUppercase(grands.length - 1 - index)}世`;
    this.propertys.forEach((label, i) => (label.text = `${TRAITS[i]}：${traits[i]}`));
    this.setSprite(LOG_PICTURES + score, this.score);
    this.titles.text = data.titles;
    this.comment.text = `后世评语：<color=#2f6f3a>${data.comment}</color>`;
  }
}
