/*
 * Shows what a treasure gains with its next star and sends the request that raises it. setInfo
 * keeps the treasure and fills the view from starsOf; the button then works on that kept treasure,
 * so setInfo has to run before a tap. The materials are counted afresh at the tap, and the
 * inherited onRaised follows the answer.
 */
import { Button, Node, ref, RichText } from '@engine';
import { BAD, Each, Face, GOOD, Stars } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { bondLines, STARS, starsOf } from '../../data/treasure/growth';
import { treasures } from '../../data/treasure/TreasureModel';
import type { TreasureVo } from '../../data/treasure/TreasureVo';
import { AppConst } from '../../names/AppConst';
import { pictureAt } from '../../res/pictures';
import { hasGood } from '../../screens/cost';
import { GridItem } from '../../ui/GridItem';
import { StatGrowth } from './StatGrowth';
import { TreasureGrowth } from './TreasureGrowth';

/** A treasure gains a star by taking in others of its kind, and its bonds grow with it. */
export class TreasureStarUpPart extends TreasureGrowth {
  private growth = ref(StatGrowth);
  private curStars = ref(Stars);
  private nextStars = ref(Stars);
  private bonds = ref(Each);
  private cost = ref(Node);
  private finished = ref(Node);
  private material = ref(GridItem);
  private owned = ref(RichText);
  private starBtn = ref(Button);
  private treasure!: TreasureVo;

  onLoad() {
    this.starBtn.onTap = () => this.rise();
  }
  setInfo(treasure: TreasureVo) {
    this.treasure = treasure;
    const { id, star, base } = treasure,
      { skills, next } = starsOf(treasure)!,
      owned = treasures().getMaterials(id).length;
    this.growth.value = { of: id, now: treasure, next: next?.stats };
    this.curStars.value = star;
    // At the last star the preview stays at STARS and does not count past it.
    this.nextStars.value = Math.min(STARS, star + 1);
    // The next star lists plain skill ids, the present one pairs of id and level, so the pairs are
    // cut down to their ids first.
    this.bonds.value = (next?.skills ?? skills.map(([skill]) => skill)).map(skill => bondWith(skill, star));
    this.cost.active = !!next;
    this.finished.active = !next;
    if (!next) return;
    this.material.data = { base, count: 1 };
    // With one material and a need of one this reads 1/1 in the good colour; with none, 0/1 in the
    // bad one.
    this.owned.text = `<color=${owned >= next.need ? GOOD : BAD}>${owned}</color>/${next.need}`;
    this.starBtn.node.get(Face)!.value = { dot: owned >= next.need };
  }

  private rise() {
    const { id, weaponId } = this.treasure,
      { need } = starsOf(this.treasure)!.next!,
      materials = treasures().getMaterials(id);
    // Just as many as needed are handed over, from the front of the list: of five with a need of
    // two, the first two go.
    if (materials.length >= need)
      treasures().requestUpStar(id, weaponId, materials.slice(0, need))?.answered(this.onRaised, this);
    else hasGood(weaponId);
  }
}

/** a bond as a row shows it */
function bondWith(id: number, star: number) {
  const skill = ConfigHelper.getSkillConfig(id)!;
  return {
    icon: pictureAt(AppConst.iconSkillPath + skill.icon),
    skillName: skill.name,
    lines: bondLines(skill, star).join('\n'),
  };
}
