import { Node, ref, Sprite } from '@engine';
import { Change, effect, play } from '@kit';
import type { Stats } from '../../data/treasure/growth';
import type { TreasureVo } from '../../data/treasure/TreasureVo';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { rankName } from '../../utils/format';
import { getWeaponQualityIcon } from '../../utils/names';
import { StatGrowth } from './StatGrowth';
import { TreasureStand } from './TreasureStand';

interface Args {
  /** as it is now, and as it was in the grade below */
  treasure: TreasureVo;
  before: Stats;
  /** the rank from which washing has brought it to the next; without it a grade has been refined */
  rank?: number;
}

/** A treasure has broken through to the next grade, or to the next rank of washing. */
export class RankUpSuccessTip extends UIView {
  isPassing = true;
  private light = ref(Node);
  private stand = ref(TreasureStand);
  private rank = ref(Change);
  private grades = ref(Node);
  private grade = ref(Sprite);
  private nextGrade = ref(Sprite);
  private growth = ref(StatGrowth);

  onOpen(below: UIID | 0, args?: Args) {
    if (!args) return;
    const { treasure, before, rank } = args,
      { w, h } = this.stand.node;
    this.stand.value = treasure;
    this.grades.active = !rank;
    this.rank.node.active = !!rank;
    if (rank) this.rank.value = [rankName(rank), rankName(rank + 1)];
    this.setSprite(getWeaponQualityIcon(treasure.upgrade - 1), this.grade);
    this.setSprite(getWeaponQualityIcon(treasure.upgrade), this.nextGrade);
    this.growth.value = { of: treasure.id, now: before, next: treasure };
    this.sound('main/get/effect_dress_open_one');
    play(this.light, effect('gift-light')).scale = 2.8;
    play(this.stand.node, effect('quality-up', { w, h }));
  }
}
