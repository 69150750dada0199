import { Label, ref, RichText, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { describe } from '../../data/disciple/skills';
import { AppConst } from '../../names/AppConst';
import { ResKeeper } from '../../res/ResKeeper';

/** A skill, its level, and what it does there. */
export class SkillPanel extends ResKeeper {
  private spIcon = ref(Sprite);
  private skillName = ref(Label);
  private skillLevel = ref(Label);
  private depict = ref(RichText);

  setData(skillId: number, level: number) {
    const skill = ConfigHelper.getSkillConfig(skillId);
    if (!skill) return;
    this.setSprite(AppConst.empSkill + skill.icon, this.spIcon);
    this.skillName.text = skill.name;
    this.skillLevel.text = `${level}级`;
    this.depict.text = describe(skill, level);
  }
}
