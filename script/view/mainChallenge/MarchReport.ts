/*
 * Writes what the next victory brings and what the way there costs. `show` fills in every label
 * for one challenge and keeps the price of a step; `showFunds` divides the player's funds by it,
 * once within `show` and then every second, so only that label follows the funds in between.
 */
import { Component, Label, ref, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { PointChallengeConfig } from '../../config/rows';
import { getGood, pictureOf } from '../../data/bag/goods';
import { costRate, prizeOf, stepCost } from '../../data/mainChallenge/march';
import { player } from '../../data/player/PlayerInfoModel';
import { CCYID } from '../../names/enums';
import { TsLayout } from '../../ui/widgets';
import { currencyConvert } from '../../utils/format';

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
  private step = 0;

  onLoad() {
    this.schedule(this.showFunds, 1);
  }

  show(challenge: PointChallengeConfig) {
    const own = Number(player().playerInfo.combat),
      { name, id, chapter_id } = ConfigHelper.getPointsConfig(challenge.point_id)!;
    this.prizeName.text = `攻克 ${name}`;
    this.prize.data = prizeOf(chapter_id, id);
    this.coin.frame = pictureOf(CCYID.DIAMONDS);
    // Kept with its fraction for the division, while the label below shows it rounded. It must be
    // set before `showFunds` is called.
    this.step = stepCost(challenge);
    this.cost.text = currencyConvert(Math.round(this.step));
    this.showFunds();
    this.rate.text = `军费损耗：${costRate(challenge)}%`;
    this.combat.text = `当前战力：${currencyConvert(own)}`;
    this.enemy.text = `守军战力：${currencyConvert(challenge.combat)}`;
    // Equal strength counts as enough, as in the panel of `MainChallenge`.
    this.enemy.accent = own >= challenge.combat ? '#3c7a26' : '#c8381f';
  }
  /** the city fills them up all the time */
  private showFunds() {
    // The timer may fire before the first `show`, when `step` is still 0; this also prevents a
    // division by 0.
    if (!this.step) return;
    // Only whole steps count: funds of 100 at 30 a step last for 3. The income is added to the
    // text only when it is above 0.
    const { mineIncome } = player(),
      steps = currencyConvert(Math.floor(getGood(CCYID.DIAMONDS) / this.step));
    this.lasts.text = `尚可行${steps}步` + (mineIncome > 0 ? `　每秒+${currencyConvert(mineIncome)}` : '');
  }
}
