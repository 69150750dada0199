/*
 * Celebrates a rise in grade. On opening, the old and the new grade are looked up in the level
 * table, which fills the texts, the pairs of old and new values and the unlocks; the rewards come
 * from the server's promotion message. Then the figure stands in its old robe for a moment, and
 * changes as the heading springs up. On closing, the plot that belongs to the new grade is set, if
 * it has one.
 */
import { Node, ref, tween } from '@engine';
import { Change, effect, play, Words } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import { getRewards } from '../../data/bag/goods';
import { minutesOf, unlockedBy } from '../../data/player/grades';
import { player } from '../../data/player/PlayerInfoModel';
import { plots } from '../../data/plot/PlotModel';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { redDotType } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { messageOf } from '../../network/talk';
import { PlayerUpgradePlayerLevelOkPro } from '../../proto/player';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/TsLayout';
import { Master } from './Master';

/** seconds for which the old robe is still to be seen */
const BEFORE = 0.9;

/** A new grade: light, a new robe, and all that it brings. */
export class AdvancedView extends UIView {
  private light = ref(Node);
  private master = ref(Master);
  private lbGroupclass = ref(Words);
  private lbGroupLevel = ref(Words);
  private tribute = ref(Change);
  private discipleNum = ref(Change);
  private discipleLevel = ref(Change);
  private cumulativeTime = ref(Change);
  private unlocks = ref(TsLayout);
  private rewards = ref(TsLayout);
  private level = 0;

  onOpen(below: UIID | 0, [before, now]: [before: number, now: number]) {
    // Set first, since the delayed change of robe and onClose both read it.
    this.level = now;
    // Grades count from 1 and rows from 0: a rise from 4 to 5 reads rows[3] and rows[4]. If either
    // is absent, the view leaves without showing anything.
    const rows = ConfigManager.getConfig('PlayerLevelConfig') ?? [],
      [ago, later] = [rows[before - 1], rows[now - 1]];
    if (!ago || !later) return this.leave();
    this.lbGroupclass.value = `荣升${later.name}`;
    this.lbGroupLevel.value = `宗门${now}级`;
    this.tribute.value = [ago.item_nums, later.item_nums];
    this.discipleNum.value = [ago.emp_num, later.emp_num];
    this.discipleLevel.value = [`${ago.emp_level}`, `${later.emp_level}`];
    this.cumulativeTime.value = [minutesOf(ago), minutesOf(later)];
    // Covers grades that were skipped too: from 4 to 6 the slice holds rows 4 and 5, which are
    // grades 5 and 6.
    this.unlocks.data = rows.slice(before, now).flatMap(unlockedBy);
    this.rewards.data = rewardsFor(now);
    RedDotControl.interest.redOpew(redDotType.PayTribute);
    this.celebrate(before);
  }
  private celebrate(before: number) {
    const { roleId } = player().playerInfo,
      heading = this.lbGroupclass.node;
    this.master.value = [roleId, before];
    const change = () => {
      this.sound('main/win/game_win');
      play(this.light, effect('gift-burst')).scale = 2.4;
      this.master.value = [roleId, this.level];
    };
    heading.scale = 0;
    play(this.light, effect('gift-light')).scale = 2.8;
    // The heading stays at scale 0 for 0.9 seconds, then robe, sound and burst come together, and
    // it grows for another 0.3.
    tween(heading).wait(BEFORE).call(change).to(0.3, { scale: 1 }, 'backOut').start();
  }
  onClose() {
    const plot = ConfigHelper.getPlayerLevelConfig(this.level)?.plot_id ?? 0;
    if (plot > 0) plots().setPlotData(plot);
  }
}

/** what the promotion to that level has granted */
function rewardsFor(level: number) {
  const { newLevel, itemId, itemNum } = messageOf(PlayerUpgradePlayerLevelOkPro);
  // A message about another level grants nothing here. The lists are joined because getRewards
  // reads them as text: [1, 2] becomes 1|2.
  return newLevel === level ? getRewards(itemId.join('|'), itemNum.join('|')) : [];
}
