/*
 * Lays out a small window describing one skill, with icon, name and level above a rich text
 * description, and a button for viewing the effect at full level.
 */
import { prefab } from '@engine';
import { Btn, Pic, Rich, Row, Text, Window } from '@kit';
import { SkillDetails } from '@script/view/disciple/SkillDetails';

/**
 * The description row has no fixed height, unlike the icon at 112 by 112.
 */
export default prefab('prefab/disciple/SkillDetails', () => (
  <Window name="skillDetails" title="技能详情" w={600}>
    <SkillDetails quickClose />
    <Row gap={20} spread="center">
      <Pic name="spIcon" w={112} h={112} />
      <Text name="skillName" kind="head" size={30} />
      <Text name="skillLevel" kind="value" size={26} />
    </Row>
    <Row frame="row:dark" pad={[20, 28, 26, 28]}>
      <Rich name="depict" size={24} light grow={1} />
    </Row>
    <Btn name="examineBtn" text="满级效果查看" look="jade" w={250} self="center" />
  </Window>
));
/**
 * depict carries its own colour tags, so it needs the Rich node.
 */
export const sample = {
  spIcon: 'good:火:4',
  skillName: '燎原枪势',
  skillLevel: '6级',
  depict: '对敌方两人造成<color=#78C14A>168%</c>武力伤害，30%几率附加灼烧',
};
