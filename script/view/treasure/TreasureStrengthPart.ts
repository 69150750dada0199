/*
 * Shows the present grade of a treasure beside its next refinement, and carries that refinement
 * out. setInfo keeps the treasure and draws it; refine works out the next step again at the tap
 * and checks level and costs in turn before asking the server. An ordinary step ends in the
 * inherited onRaised, a breakthrough in a screen of its own.
 */
import { Button, Label, Node, ref, Sprite } from '@engine';
import { Face } from '@kit';
import { getGood } from '../../data/bag/goods';
import { nextRefinement } from '../../data/treasure/growth';
import { treasures } from '../../data/treasure/TreasureModel';
import type { TreasureVo } from '../../data/treasure/TreasureVo';
import { UIID } from '../../names/UIID';
import { hasGood } from '../../screens/cost';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { Materials } from '../../ui/Materials';
import { getWeaponQuality } from '../../utils/names';
import { StatGrowth } from './StatGrowth';
import { TreasureGrowth } from './TreasureGrowth';

/** A treasure is refined: ten steps within a grade, then it breaks through to the next. */
export class TreasureStrengthPart extends TreasureGrowth {
  private growth = ref(StatGrowth);
  private gradeName = ref(Label);
  private pips = ref(Node);
  private cost = ref(Node);
  private materials = ref(Materials);
  private refineBtn = ref(Button);
  private finished = ref(Node);
  private treasure!: TreasureVo;

  onLoad() {
    this.refineBtn.onTap = () => this.refine();
  }
  setInfo(treasure: TreasureVo) {
    this.treasure = treasure;
    const { id, upgrade, upLevel } = treasure,
      next = nextRefinement(treasure);
    this.growth.value = { of: id, now: treasure, next: next?.stats };
    this.gradeName.text = getWeaponQuality(upgrade) + (upLevel > 0 ? `+${upLevel}` : '');
    // Pips count from 0, so an upLevel of 3 lights the pips 0, 1 and 2.
    this.pips.children.forEach((pip, step) => {
      pip.get(Sprite)!.frame = step < upLevel ? 'light:gold' : 'light:ink';
    });
    this.cost.active = !!next;
    this.finished.active = !next;
    // After the last refinement an empty list takes the place of the costs, so no old ones linger.
    this.materials.data = next?.costs ?? [];
    this.refineBtn.node.get(Face)!.value = {
      text: next?.isBreakthrough ? '突破' : '精炼',
      gray: !next,
      dot:
        !!next && treasure.level >= next.limit && next.costs.every(([good, need]) => getGood(good) >= need),
    };
  }

  private refine() {
    const { treasure } = this,
      { id, weaponId, level } = treasure,
      next = nextRefinement(treasure);
    if (!next) return TipsMgr.showTips('已精炼至最高等级');
    // The level has to reach the limit, not pass it: level 3 is refused at a limit of 6, level 6
    // goes through.
    if (level < next.limit) return TipsMgr.showTips(`请把神器强化至${next.limit}级`);
    // The check stops at the first cost that hasGood refuses, so later ones are not asked about.
    if (!next.costs.every(cost => hasGood(...cost))) return;
    if (!next.isBreakthrough)
      return void treasures().requestRandom(id, weaponId)?.answered(this.onRaised, this);
    // Copied before the request, so the screen can compare old and new numbers even if the
    // treasure itself is changed by the answer. The copy is shallow: objects inside it are still
    // shared.
    const before = { ...treasure };
    treasures()
      .requestRankUp(id, weaponId)
      ?.answered(() => uiManager.open(UIID.UITreasureRankUp, { treasure, before }), this);
  }
}
