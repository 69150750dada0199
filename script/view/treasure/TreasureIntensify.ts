/*
 * Shows what the next forging level brings and costs, and sends one blow or several to the model.
 * setInfo keeps the treasure and redraws everything from it; strike works out the cost again,
 * sends the levels and lets onRaised tell the owner once it is answered. New numbers appear when
 * setInfo is called again.
 */
import { Button, Label, Node, ref } from '@engine';
import { CostLine, Face } from '@kit';
import { getGood, pictureOf } from '../../data/bag/goods';
import { forged, forgingCost, HIGHEST, levelsOf } from '../../data/treasure/growth';
import { treasures } from '../../data/treasure/TreasureModel';
import type { TreasureVo } from '../../data/treasure/TreasureVo';
import { hasGood } from '../../screens/cost';
import { StatGrowth } from './StatGrowth';
import { TreasureGrowth } from './TreasureGrowth';

const SEVERAL = 5;

/** A treasure is forged, by one blow or by several. */
export class TreasureIntensify extends TreasureGrowth {
  private growth = ref(StatGrowth);
  private level = ref(Label);
  private nextLevel = ref(Label);
  private blows = ref(Node);
  private finished = ref(Node);
  private oneCost = ref(CostLine);
  private oneBtn = ref(Button);
  private fiveCost = ref(CostLine);
  private fiveBtn = ref(Button);
  private treasure!: TreasureVo;

  onLoad() {
    this.oneBtn.onTap = () => this.strike(1);
    this.fiveBtn.onTap = () => this.strike(SEVERAL);
  }
  setInfo(treasure: TreasureVo) {
    const { id, level, weaponConfig } = treasure,
      canRise = level < weaponConfig.max_level,
      isSeveral = level + SEVERAL <= HIGHEST;
    // Must come before showCost, which reads the treasure from here, as a later strike does.
    this.treasure = treasure;
    this.growth.value = {
      of: id,
      now: forged(treasure, level),
      next: canRise ? forged(treasure, level + 1) : undefined,
    };
    this.level.text = String(level);
    this.nextLevel.text = canRise ? String(level + 1) : '已满级';
    this.blows.active = canRise;
    this.finished.active = !canRise;
    this.showCost(this.oneCost, this.oneBtn, 1);
    // Zero blows means that several are not on offer, and showCost then turns the button off.
    this.showCost(this.fiveCost, this.fiveBtn, isSeveral ? SEVERAL : 0);
  }
  private showCost(line: CostLine, button: Button, blows: number) {
    // For zero blows the price of one is looked up, just to learn which good to picture. Without
    // any price the good is 0 and the line is left as it was.
    const [good, need] = forgingCost(this.treasure, Math.max(1, blows)) ?? [0, 0],
      have = getGood(good);
    // Zero blows also bring the need down to 0, so the price of a single blow is not shown as that
    // of several.
    if (good) line.value = { art: pictureOf(good), have, need: blows && need };
    button.enabled = blows > 0;
    // With 60 at hand and 50 needed there is a dot. With 40 the dot goes but the button stays on,
    // and strike stops at hasGood.
    button.node.get(Face)!.value = { gray: !blows, dot: blows > 0 && have >= need };
  }

  private strike(blows: number) {
    const cost = forgingCost(this.treasure, blows);
    if (!cost || !hasGood(...cost)) return;
    treasures().strength(this.treasure.id, levelsOf(this.treasure, blows))?.answered(this.onRaised, this);
  }
}
