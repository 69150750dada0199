/*
 * Shows a stage before the fight: its leader, the deeds that earn stars and the rewards that a
 * victory brings now. Opening paints what is fixed for the stage and then listens for news of the
 * chart, on which only stars, deeds and rewards are painted again. From here the way leads on to
 * the line-up view with the same stage.
 */
import { Button, Label, ref, refs, Sprite } from '@engine';
import { Stars, Words } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { PointsConfig } from '../../config/rows';
import { getRewards } from '../../data/bag/goods';
import { generalOf } from '../../data/battle/record';
import { starChart, starCount, starsIn } from '../../data/Weiguozi/WuiguoziModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/TsLayout';
import { StarDeed } from './StarDeed';

/** A stage of the star chart: who waits there, and what earns its stars. */
export class ExpeditionsView extends UIView {
  private leader = ref(Sprite);
  private leaderName = ref(Words);
  private stageName = ref(Label);
  private desc = ref(Label);
  private stars = ref(Stars);
  private deeds = refs(StarDeed);
  private rewards = ref(TsLayout);
  private attackBtn = ref(Button);

  onOpen(below: UIID | 0, args?: { levelId: number; star: string }) {
    if (!args) return;
    const { levelId, star } = args,
      stage = ConfigHelper.getPointsConfig(levelId)!,
      [leader] = ConfigHelper.getNpcConfig(stage.npc_id)!.employee_ids.split('|'),
      { name, whole } = generalOf(Number(leader));
    this.leader.outdated = true;
    this.setSprite(whole, this.leader);
    this.leaderName.value = name;
    this.stageName.text = stage.name;
    this.desc.text = stage.desc;
    // Set at each opening, as the handler holds the id of the stage just opened.
    this.attackBtn.onTap = () => uiManager.open(UIID.UIEmbattleView, { levelId });
    this.showStars(stage, star);
    // a victory of which a lost line has told nothing is seen in the chart
    EventMgr.addEventListener(
      GameEvent.UPDATE_COPY,
      () => this.showStars(stage, starChart().starsOf(levelId) ?? star),
      this,
    );
  }
  /** what has been done here, and what a victory brings now */
  private showStars(stage: PointsConfig, star: string) {
    const deeds = stage.condition_content.split('|');
    this.stars.value = starCount(star);
    // Deeds and stars go by the same index: the second text of the condition belongs to the second
    // star.
    starsIn(star).forEach((isDone, i) => this.deeds[i]!.show(deeds[i]!, isDone));
    // Without a star the stage has yet to be won and shows the rewards of a first victory; with
    // one or more it shows the ordinary ones.
    this.rewards.data = starCount(star)
      ? getRewards(stage.item_ids, stage.item_nums)
      : getRewards(stage.first_item_ids, stage.first_item_nums);
  }
}
