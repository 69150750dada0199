/*
 * Shows the end of a game from the grade and the server's answer that onOpen receives. The
 * affair's id leads to its event, whose two texts serve for success and failure, while the grade
 * only picks the seal. The rewards come from the answer alone, and without them their part is
 * hidden and the button reads differently.
 */
import { Button, Label, Node, ref, Sprite } from '@engine';
import { effect, Face, play } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getRewards } from '../../data/bag/goods';
import type { UIID } from '../../names/UIID';
import type { TaskCommitAffairTaskOkPro } from '../../proto/task';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/widgets';

/** the best first */
const SEALS = ['z_jia', 'z_yi', 'z_bing', 'z_ding'];
interface Result {
  id: number;
  grade: number;
  data: TaskCommitAffairTaskOkPro;
}

/** How a game went: a grade, what came of it, and its reward. */
export class miniGamesResults extends UIView {
  private img_grade = ref(Sprite);
  private lab_remark = ref(Label);
  private gains = ref(Node);
  private list = ref(TsLayout);
  private ok = ref(Button);

  init() {
    this.ok.onTap = () => this.close();
  }
  onOpen(below: UIID | 0, { id, grade, data }: Result) {
    const { event_id } = ConfigHelper.getAffairsConfig(id)!,
      { result1Desc, result2Desc } = ConfigHelper.getChapterEventConfig(event_id)!;
    this.lab_remark.text = data.affairResult ? result1Desc : result2Desc;
    // The grade is an index into SEALS, so it must be from 0 to 3.
    this.setCommonSprite(this.img_grade, SEALS[grade]!, 'Function', 'XiaoYouXi/');
    // getRewards takes ids and amounts as two texts joined by bars, with matching places.
    this.list.data = getRewards(data.itemId.join('|'), data.itemNum.join('|'));
    this.gains.active = data.itemId.length > 0;
    this.ok.node.get(Face)!.value = this.gains.active ? '收下' : '确定';
    if (data.affairResult) play(this.img_grade.node.parent!, effect('gift-burst'));
  }
}
