import { Label, ref, Sprite, tween } from '@engine';
import { getRewards } from '../../data/bag/goods';
import { gradeWith, LOG_PICTURES } from '../../data/shuCountryLog/lives';
import { lifeStory } from '../../data/shuCountryLog/ShuCountryLogModel';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/TsLayout';
import { LifeTraits } from './LifeTraits';

/** seconds until the seal falls, and for how long it does */
const WAIT = 0.35,
  FALL = 0.3;

/** What later ages say of a life that has just ended. */
export class LifeEvaluationView extends UIView {
  private lifeName = ref(Label);
  private score = ref(Sprite);
  private titles = ref(Label);
  private comment = ref(Label);
  private propertys = ref(LifeTraits);
  private lyReward = ref(TsLayout);

  onOpen(below: UIID | 0) {
    const { data, score } = gradeWith(lifeStory().resultDate!.grandId)!;
    this.lifeName.text = `${lifeStory().curEmployee.name}传`;
    this.setSprite(LOG_PICTURES + score, this.score);
    this.titles.text = data.titles;
    this.comment.text = data.comment;
    this.propertys.value = lifeStory().lastTraits;
    this.lyReward.data = getRewards(data.item_ids, data.item_nums);
    this.stamp();
  }
  onClose() {
    lifeStory().sendCharacterList();
  }
  private stamp() {
    const { node } = this.score;
    Object.assign(node, { scale: 2.6, opacity: 0 });
    tween(node).wait(WAIT).to(FALL, { scale: 1, opacity: 255 }, 'quadIn').start();
  }
}
