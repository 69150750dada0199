// What the pages of disciples have in common below the figure.
import { Section, Column, RowOf, Scroll, Text } from '@kit';
import { SkillIcon } from '../CommonSkillItem';

export const Skills = () => (
  <RowOf name="lySkill" spread="center" gap={26} of={() => <SkillIcon size={102} />} />
);
export const Story = () => (
  <Column grow={1} gap={10}>
    <Section text="个人传记" />
    <Scroll grow={1} pad={[8, 14]}>
      <Text name="lbStory" size={26} wrap leading={1.7} />
    </Scroll>
  </Column>
);
