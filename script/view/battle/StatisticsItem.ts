// A general's line in the statistics of a fight, and the skills that he has used.
import { Button, Label, Node, ref, setGray, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { fighterOf, generalOf, reportOf } from '../../data/battle/record';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { uiManager } from '../../screens/UIManager';
import { TsLayout } from '../../ui/TsLayout';
import { currencyConvert } from '../../utils/format';
import { StarSteps } from '../disciple/DiscipleStars';

/** captions of the columns, and their widths */
export const COLUMNS = [
  ['武将', 104],
  ['击杀个数', 82],
  ['普攻伤害', 92],
  ['技能释放', 142],
  ['技能伤害', 92],
  ['本场战损', 92],
] as const;
/** SkillConfig type of skills for the buildings */
const CRAFT = 1;

/**
 * What the line of a used skill needs; skillConst carries the number of casts.
 */
export interface SkillUse {
  skillId: number;
  skillLevel: number;
  skillConst: number;
}
/** A skill that was used, and how often; a tap tells more about it. */
export class SkillConstItem extends ResKeeper {
  private label = ref(Label);
  private skill?: SkillUse;

  onLoad() {
    this.node.get(Button)!.onTap = () => this.onCilckSkillTip();
  }
  set data(skill: SkillUse | undefined) {
    if (!skill) return;
    // Kept for the tap, which passes the id and level on to the details.
    this.skill = skill;
    // A skill without config still gets its line, with an empty name before the count.
    this.label.text = `${ConfigHelper.getSkillConfig(skill.skillId)?.name ?? ''} ${skill.skillConst}次`;
  }
  private onCilckSkillTip() {
    // Relies on data having been set before the tap, since the skill comes from there.
    const { skillId, skillLevel } = this.skill!;
    uiManager.open(UIID.UISkillDetails, [skillId, skillLevel]);
  }
}

export class StatisticsItem extends ResKeeper {
  private frame = ref(Sprite);
  private generalsIcon = ref(Sprite);
  private generalsName = ref(Label);
  private generalsStar = ref(StarSteps);
  private survival = ref(Sprite);
  private kills = ref(Label);
  private attackHarm = ref(Label);
  private skillHarm = ref(Label);
  private losses = ref(Label);
  private none = ref(Node);
  private skills = ref(TsLayout);

  /**
   * Joins two records of one general: the fighter state tells who he is, the report how he fared.
   * Without data the line keeps what it shows.
   */
  set data(data: { fighterStates: string; reportRecords: string; idx: number } | undefined) {
    if (!data) return;
    const { id, quality, star } = fighterOf(data.fighterStates),
      { isStanding, kills, damage, skillDamage, losses, skills } = reportOf(data.reportRecords),
      { name, head } = generalOf(id);
    this.setCommonSprite(this.frame, 'kuang' + quality);
    this.setSprite(head, this.generalsIcon);
    this.generalsName.text = name;
    this.generalsStar.value = star;
    this.setCommonSprite(this.survival, isStanding ? 'zdxq_ch' : 'zdxq_zw', 'Battle');
    setGray(this.frame.node, !isStanding);
    // Kills are written just as the report has them, while damage and losses go through
    // currencyConvert.
    this.kills.text = kills;
    this.attackHarm.text = currencyConvert(damage);
    this.skillHarm.text = currencyConvert(skillDamage);
    this.losses.text = currencyConvert(losses);
    // Keeps skills that were cast at least once and are not of type CRAFT. Of three skills cast 3,
    // 2 and 0 times, the first of type CRAFT, the second alone is left. A skill without config
    // passes, because its missing type differs from CRAFT.
    const used = skills.filter(
      skill => skill.casts > 0 && ConfigHelper.getSkillConfig(skill.id)?.type !== CRAFT,
    );
    // Either the placeholder or the list of skills is shown, depending on whether the filter left
    // anything.
    this.none.active = !used.length;
    this.skills.node.active = !!used.length;
    this.skills.data = used.map(({ id, level, casts }): SkillUse => ({
      skillId: id,
      skillLevel: level,
      skillConst: casts,
    }));
  }
}
