/*
 * Shows the star upgrade window: the disciple before and after, the attribute growth, the skill
 * gained and the materials needed. Both cards are the DiscipleItem prefab under different names,
 * so the names lyGenerals1 and lyGenerals2 decide which one receives which data.
 * GeneralsUpStarView is attached at the window.
 */
import { prefab } from '@engine';
import { Btn, Column, Pic, Row, Section, Text, Window } from '@kit';
import { MaterialRow } from '@script/ui/Materials';
import { SkillIcon } from '@script/view/disciple/CommonSkillItem';
import { GeneralsUpStarView } from '@script/view/disciple/GeneralsUpStarView';
import { GrowthTable } from '@script/view/disciple/Growth';
import DiscipleItem, { sample as disciple } from './DiscipleItem';

export default prefab('prefab/disciple/GeneralsUpStarView', () => (
  <Window name="upStar" title="升星" gap={16}>
    <GeneralsUpStarView quickClose />
    <Row spread="center" gap={18}>
      <DiscipleItem name="lyGenerals1" />
      <Pic frame="caret:jade" w={54} h={54} />
      <DiscipleItem name="lyGenerals2" />
    </Row>
    <Column frame="inset" pad={[14, 22, 18, 22]} gap={10}>
      <GrowthTable />
    </Column>
    <Row gap={14} spread="center">
      <SkillIcon name="skill" size={76} />
      <Text name="skillName" kind="head" size={23} />
    </Row>
    <Column gap={10}>
      <Section text="所需材料" />
      <MaterialRow name="lyReward" />
    </Column>
    <Btn name="upStarBtn" text="升星" look="red" size="big" self="center" />
  </Window>
));
/**
 * Both cards start from one sample with badge and dot hidden, and the second overrides the star
 * count, 7 becoming 8. In growth, before is text and after is a number. skill is a single entry,
 * while lyReward is a list of entries and so is nested one level deeper.
 */
export const sample = {
  lyGenerals1: { ...disciple, appoint: false, red: false },
  lyGenerals2: { ...disciple, appoint: false, red: false, generalsStar: 8 },
  growth: {
    lines: [
      { before: '1268', after: 1412 },
      { before: '763', after: 848 },
      { before: '1200', after: 1335 },
      { before: '562', after: 624 },
    ],
  },
  skill: [3014],
  skillName: '可解锁新技能：枪出如龙',
  lyReward: [[30201, 30]],
};
