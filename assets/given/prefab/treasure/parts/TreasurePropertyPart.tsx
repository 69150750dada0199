/*
 * Builds the treasure tab that lists two attributes and the bond skills, with a line of text for a
 * treasure without any.
 */
import { comp, prefab } from '@engine';
import { Card, Column, Fact, Pic, Row, Section, Text } from '@kit';
import { TreasurePropertyPart } from '@script/given/view/TreasurePropertyPart';
import { TsLayout } from '@script/ui/widgets';

/**
 * Template for one skill picture, without a frame; the entries in skills supply it.
 */
const Skill = () => <Pic w={88} h={88} />;
/**
 * The cast to never fits any parameter type, so the compiler no longer checks Skill against what
 * TsLayout expects.
 */
export default prefab('prefab/treasure/parts/TreasurePropertyPart', () => (
  <Column name="TreasurePropertyPart" w={660} gap={16}>
    <TreasurePropertyPart />
    <Section text="法宝属性" />
    <Card>
      <Row spread="around">
        <Fact name="hp" text="统率：" size={26} />
        <Fact name="attack" text="武力：" size={26} />
      </Row>
    </Card>
    <Section text="羁绊技能" />
    <Card align="center">
      <Row name="skills" gap={22}>
        {comp(TsLayout, { of: Skill as never })}
      </Row>
      <Text name="none" kind="small" size={23} text="该法宝无羁绊技能" />
    </Card>
  </Column>
));
export const sample = {
  hp: 3086,
  attack: 4423,
  skills: ['gi:crossed-swords/gold', 'gi:scroll-unfurled/violet'],
  none: false,
};
