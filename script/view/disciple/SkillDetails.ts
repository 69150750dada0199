/*
 * Describes a skill and lets one button switch between the disciple's own level and the top level.
 * Opening works out both levels once, and the inner show function redraws the text and gives the
 * button its next target.
 */
import { Button, Label, ref, RichText, Sprite } from '@engine';
import { Face, qualityColor } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { describe, topLevelOf } from '../../data/disciple/skills';
import type { UIID } from '../../names/UIID';
import { setSkillIcon } from '../../res/nodes';
import { UIView } from '../../screens/UIView';
import { numberConvertToUppercase } from '../../utils/format';

/** What a skill does at its level, and at the highest. */
export class SkillDetails extends UIView {
  private spIcon = ref(Sprite);
  private skillName = ref(Label);
  private skillLevel = ref(Label);
  private depict = ref(RichText);
  private examineBtn = ref(Button);

  onOpen(below: UIID | 0, args?: [skill: number, level?: number, slot?: number]) {
    const skill = ConfigHelper.getSkillConfig(args?.[0] ?? 0);
    if (!skill) return this.close();
    const [, level = 1, slot] = args!,
      own = Math.max(1, level),
      top = topLevelOf(skill);
    // With own 3 and top 10 it starts at 3 and the button offers the full level; a tap shows 10
    // and the button offers 3 again. If own is already the top, both targets are the same level.
    const show = (shown: number) => {
      const isTop = shown >= top;
      this.skillLevel.text = `${shown}级`;
      this.depict.text = describe(skill, shown, slot);
      this.examineBtn.node.get(Face)!.value =
        (isTop ? numberConvertToUppercase(own) || own : '满') + '级效果查看';
      this.examineBtn.onTap = () => show(isTop ? own : top);
    };
    setSkillIcon(this.spIcon, skill.id);
    this.skillName.text = skill.name;
    this.skillName.accent = qualityColor(skill.quality - 1);
    show(own);
  }
}
