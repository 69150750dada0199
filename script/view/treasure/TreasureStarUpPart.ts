import { Button, Label, Node, ref, RichText } from '@engine';
import { BAD, Face, GOOD, Stars } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { bondLines, STARS, starsOf } from '../../data/treasure/growth';
import { treasures } from '../../data/treasure/TreasureModel';
import type { TreasureVo } from '../../data/treasure/TreasureVo';
import { UIID } from '../../misc/UIID';
import { GridItem } from '../../ui/GridItem';
import { TsLayout } from '../../ui/TsLayout';
import { uiManager } from '../../ui/UIManager';
import { getReward } from '../../utils/goods';
import { setSkillIcon } from '../../utils/nodes';
import { GrowthPart } from './GrowthPart';
import { StatGrowth } from './StatGrowth';

/** A treasure gains a star by taking in others of its kind, and its bonds grow with it. */
export class TreasureStarUpPart extends GrowthPart {
  private growth = ref(StatGrowth);
  private curStars = ref(Stars);
  private nextStars = ref(Stars);
  private bonds = ref(TsLayout<number>);
  private cost = ref(Node);
  private finished = ref(Node);
  private material = ref(GridItem);
  private owned = ref(RichText);
  private starBtn = ref(Button);
  private treasure!: TreasureVo;

  onLoad() {
    this.starBtn.onTap = () => this.rise();
    this.bonds.renderEvent = (row, skill) => this.showBond(row, skill);
  }
  setInfo(treasure: TreasureVo) {
    this.treasure = treasure;
    const { id, star, base } = treasure,
      { skills, next } = starsOf(treasure)!,
      owned = treasures().getMaterials(id).length;
    this.growth.show(id, treasure, next?.stats);
    this.curStars.value = star;
    this.nextStars.value = Math.min(STARS, star + 1);
    this.bonds.data = next?.skills ?? skills.map(([skill]) => skill);
    this.cost.active = !!next;
    this.finished.active = !next;
    if (!next) return;
    this.material.data = { base, count: 1 };
    this.owned.text = `<color=${owned >= next.need ? GOOD : BAD}>${owned}</color>/${next.need}`;
    this.starBtn.node.get(Face)!.value = { dot: owned >= next.need };
  }
  private showBond(row: Node, id: number) {
    const skill = ConfigHelper.getSkillConfig(id)!;
    setSkillIcon(row.find('icon')!, id);
    row.find('skillName')!.get(Label)!.text = skill.name;
    row.find('lines')!.get(Label)!.text = bondLines(skill, this.treasure.star).join('\n');
  }

  private rise() {
    const { id, weaponId } = this.treasure,
      { need } = starsOf(this.treasure)!.next!,
      materials = treasures().getMaterials(id);
    if (materials.length >= need) treasures().requestUpStar(id, weaponId, materials.slice(0, need));
    else uiManager.open(UIID.UIUseItemTip, getReward(weaponId));
  }
}
