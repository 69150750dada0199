/*
 * Spreads one treasure over its grade icon, stars, bonds and combat number whenever value is set.
 * The treasure shown last is remembered to decide whether the combat number runs or jumps.
 */
import { ref, Sprite } from '@engine';
import { Stars } from '@kit';
import type { TreasureVo } from '../../data/treasure/TreasureVo';
import { ResKeeper } from '../../res/ResKeeper';
import { RollingNumber } from '../../ui/RollingNumber';
import { currencyConvert } from '../../utils/format';
import { getWeaponQualityIcon } from '../../utils/names';
import { TreasureSkills } from './TreasureSkills';

/** What can be seen of a treasure wherever it stands: its grade and stars, its strength and its bonds. */
export class TreasureFacts extends ResKeeper {
  private grade = ref(Sprite);
  private combat = ref(RollingNumber);
  private stars = ref(Stars);
  private skills = ref(TreasureSkills);
  private shown?: TreasureVo;

  set value(treasure: TreasureVo) {
    const { upgrade, star } = treasure,
      combat = Number(treasure.combat);
    // A treasure not yet refined, with upgrade 0, shares the icon of grade 1.
    this.setSprite(getWeaponQualityIcon(Math.max(1, upgrade)), this.grade);
    this.stars.value = star;
    this.skills.value = treasure;
    this.combat.format = currencyConvert;
    // Compares the object and not its id: the number runs only when the same object comes again
    // with a new strength, and otherwise it jumps.
    if (treasure === this.shown) this.combat.growTo(combat);
    else this.combat.value = combat;
    this.shown = treasure;
  }
}
