import { Component, Label, ref, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { PointChallengeConfig } from '../../config/rows';
import { costRate, FUNDS, prizeOf, stepCost } from '../../data/mainChallenge/march';
import { player } from '../../data/player/PlayerInfoModel';
import { TsLayout } from '../../ui/widgets';
import { getGood } from '../../utils/goods';
import { currencyConvert } from '../../utils/format';
import { setCCYIcon } from '../../utils/nodes';

/** What the next victory brings, what a step costs, for how many the funds last, and how strong both armies are. */
export class MarchReport extends Component {
  private prizeName = ref(Label);
  private prize = ref(TsLayout);
  private coin = ref(Sprite);
  private cost = ref(Label);
  private lasts = ref(Label);
  private rate = ref(Label);
  private combat = ref(Label);
  private enemy = ref(Label);

  show(challenge: PointChallengeConfig) {
    const own = Number(player().playerInfo.combat),
      cost = stepCost(challenge),
      { name, id, chapter_id } = ConfigHelper.getPointsConfig(challenge.point_id)!;
    this.prizeName.text = `攻克 ${name}`;
    this.prize.data = prizeOf(chapter_id, id);
    setCCYIcon(this.coin, FUNDS);
    this.cost.text = currencyConvert(Math.round(cost));
    this.lasts.text = `尚可行${currencyConvert(Math.floor(getGood(FUNDS) / cost))}步`;
    this.rate.text = `军费损耗：${costRate(challenge)}%`;
    this.combat.text = `当前战力：${currencyConvert(own)}`;
    this.enemy.text = `守军战力：${currencyConvert(challenge.combat)}`;
    this.enemy.color = own >= challenge.combat ? '#3c7a26' : '#c8381f';
  }
}
