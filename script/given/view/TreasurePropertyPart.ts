import { Label, Node, ref } from '@engine';
import { treasures } from '../../data/treasure/TreasureModel';
import { ResKeeper } from '../../res/ResKeeper';
import { TsLayout } from '../../ui/TsLayout';
import { setSkillIcon } from '../nodes';

/** What a treasure gives to whoever wears it, and the bonds that it knows. */
export class TreasurePropertyPart extends ResKeeper {
  private hp = ref(Label);
  private attack = ref(Label);
  private skills = ref(TsLayout);
  private none = ref(Node);

  setInfo(id: number) {
    const { hp, attack, weaponConfig } = treasures().getAllMap().get(id)!,
      skills = `${weaponConfig.skills}`.split('|').filter(Boolean);
    this.hp.value = hp;
    this.attack.value = attack;
    this.skills.node.active = skills.length > 0;
    this.none.active = !skills.length;
    this.skills.renderEvent = this.onSkillRender;
    this.skills.data = skills;
  }
  private onSkillRender = (icon: Node, skill: string) => setSkillIcon(icon, skill);
}
