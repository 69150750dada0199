/*
 * Lays out the skill upgrade window, which sets the current level beside the next one. The header
 * holds icon, type, level step and trigger chance; the dark box below compares both descriptions,
 * and the foot holds cost and upgrade button. SkillUpLevelView is mounted as the window's
 * component, and the named nodes match the keys of the sample.
 */
import { prefab } from '@engine';
import { Btn, Column, Cost, GOOD, Pic, Rich, Row, Tag, Text, Window } from '@kit';
import { SkillUpLevelView } from '@script/view/disciple/SkillUpLevelView';

/**
 * upAnim is an empty node inside the icon, so an effect placed there stays centred on the icon
 * wherever the row puts it.
 */
export default prefab('prefab/disciple/SkillUpLevelView', () => (
  <Window name="skillUp" title="技能信息" w={660}>
    <SkillUpLevelView quickClose />
    <Row gap={22}>
      <Pic name="spIcon" w={136} h={136}>
        <node name="upAnim" x={0} y={0} />
      </Pic>
      <Column grow={1} gap={10} align="start">
        <Row gap={12}>
          <Text name="skillName" kind="head" size={30} />
          <Tag name="skillType" look="jade" text="主动技能" />
        </Row>
        <Row gap={10}>
          <Text name="curLevel" kind="value" size={25} />
          <Pic name="arrows" frame="caret:jade" w={24} h={24} />
          <Text name="nextLevel" kind="value" size={25} color={GOOD} />
        </Row>
        <Row gap={10}>
          <Text text="发动概率" />
          <Text name="probability" kind="value" size={23} />
        </Row>
      </Column>
    </Row>
    <Column frame="row:dark" pad={[18, 26, 22, 26]} gap={10}>
      <Rich name="depict" size={23} light />
      <Row gap={10} align="start">
        <Tag look="jade" text="下一级" />
        <Rich name="nextDepict" size={23} color="#a9ecbd" grow={1} />
      </Row>
    </Column>
    <Row h={84} spread="center" gap={22}>
      <Row gap={4}>
        <Text text="消耗:" size={24} />
        <Cost name="cost" size={25} />
      </Row>
      <Btn name="upgradeBtn" text="升级" look="red" size="big" w={240} />
    </Row>
  </Window>
));
/**
 * The two descriptions differ in one figure, 168% at Lv.6 and 176% at Lv.7, which makes the gain
 * easy to check. The cost is covered, as 128400 is owned and 46000 needed.
 */
export const sample = {
  spIcon: 'good:火:4',
  skillName: '燎原枪势',
  curLevel: 'Lv.6',
  nextLevel: 'Lv.7',
  probability: '40%',
  depict: '对敌方两人造成<color=#78C14A>168%</c>武力伤害，30%几率附加灼烧',
  nextDepict: '对敌方两人造成<color=#78C14A>176%</c>武力伤害，30%几率附加灼烧',
  cost: { art: 'icon:铜币', have: 128400, need: 46000 },
};
