/*
 * Lays out one skill as a dark row, with its icon on the left and the name, level and description
 * stacked beside it.
 */
import { comp, prefab } from '@engine';
import { Column, Pic, Rich, Row, Text } from '@kit';
import { SkillPanel } from '@script/given/view/SkillPanel';

export default prefab('prefab/disciple/SkillPanel', () => (
  <Row name="skillPanel" frame="row:dark" w={600} pad={[16, 22, 20, 22]} gap={18}>
    {comp(SkillPanel)}
    <Pic name="spIcon" w={92} h={92} />
    <Column grow={1} gap={6} align="start">
      <Row gap={14}>
        <Text name="skillName" kind="light" size={26} bold />
        <Text name="skillLevel" kind="number" size={22} color="gold" />
      </Row>
      <Rich name="depict" size={21} light />
    </Column>
  </Row>
));
/**
 * The level arrives as finished text with its unit, while depict carries a colour tag around the
 * 6%.
 */
export const sample = {
  spIcon: 'icon:营造令',
  skillName: '督造有方',
  skillLevel: '3级',
  depict: '任职的建筑产量提升<color=#78C14A>6%</c>',
};
