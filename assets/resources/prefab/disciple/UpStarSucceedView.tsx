/*
 * Presents the result of a star upgrade: the general before and after, the growth in attributes,
 * and a skill with its name. Its preview data comes from the upgrade screen's own sample, so both
 * screens show the same step.
 */
import { prefab } from '@engine';
import { Btn, Card, Column, Overlay, Pic, Row, Text } from '@kit';
import { SkillIcon } from '@script/view/disciple/CommonSkillItem';
import { GrowthTable } from '@script/view/disciple/Growth';
import { UpStarSucceedView } from '@script/view/disciple/UpStarSucceedView';
import DiscipleItem from './DiscipleItem';
import { sample as step } from './GeneralsUpStarView';

/**
 * The light node precedes the column and so lies behind the heading and cards.
 */
export default prefab('prefab/disciple/UpStarSucceedView', () => (
  <Overlay name="succeed" dark={196}>
    <UpStarSucceedView quickClose isPlay={false} />
    <node name="light" x={0} y={190} />
    <Column x={0} y={0} w={640} gap={24} align="center">
      <Pic name="heading" w={400} h={106} />
      <Row gap={18}>
        <DiscipleItem name="before" />
        <Pic frame="caret:gold" w={58} h={58} />
        <DiscipleItem name="after" />
      </Row>
      <Card self="stretch" pad={[22, 34, 26, 34]} gap={14}>
        <GrowthTable />
        <Row gap={14} spread="center">
          <SkillIcon name="skill" size={76} />
          <Text name="skillName" kind="head" size={23} />
        </Row>
      </Card>
      <Btn name="sureBtn" text="确定" look="red" />
    </Column>
  </Overlay>
));
/**
 * lyGenerals1 must stay the state before the upgrade and lyGenerals2 the state after; swapping
 * them would turn the arrow between the cards the wrong way.
 */
export const sample = {
  heading: 'Disciple/wjsj_sxcg',
  before: step.lyGenerals1,
  after: step.lyGenerals2,
  growth: step.growth,
  skill: step.skill,
  skillName: '解锁新技能：枪出如龙',
};
