import { Label, ref } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { starChart } from '../../data/Weiguozi/WuiguoziModel';
import { ResKeeper } from '../../res/ResKeeper';
import { DiziHeadItem } from '../disciple/heads';

const GAIN = '#6BDB26',
  LOSS = '#FF5370';

/** A place of the line-up, and what the chapter does to the strength of whoever stands there. */
export class BattlePlace extends ResKeeper {
  private general = ref(DiziHeadItem);
  private bonus = ref(Label);

  /** the disciple, 0 for nobody */
  set data(id: number) {
    const camp = ConfigHelper.getEmployeeConfig(id)?.type ?? 0,
      { effect_content } = ConfigHelper.getChapterConfig(starChart().towerPointData!.chapterId)!,
      percent = effect_content.split('|')[camp - 1] ?? '';
    this.general.setDiziId(id);
    this.bonus.node.active = !!id;
    this.bonus.text = `${percent}%`;
    this.bonus.accent = Number(percent) > 0 ? GAIN : LOSS;
  }
}
