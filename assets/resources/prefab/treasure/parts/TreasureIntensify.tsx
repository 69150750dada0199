/*
 * Lays out the level training part: current and next level, the growth in stats, and two buttons
 * with their costs, for one blow or five.
 */
import { prefab } from '@engine';
import { Btn, Column, Cost, GOOD, Pic, Row, Section, Space, Text } from '@kit';
import { StatGrowthGrid } from '@script/view/treasure/StatGrowth';
import { TreasureIntensify } from '@script/view/treasure/TreasureIntensify';

/**
 * Node names are built from the prefix: one gives oneCost and oneBtn, five gives fiveCost and
 * fiveBtn. The sample's cost keys follow the same pattern.
 */
const Blows = ({ name, text, look }: { name: string; text: string; look: 'red' | 'jade' }) => (
  <Column gap={6} align="center">
    <Cost name={`${name}Cost`} size={23} />
    <Btn name={`${name}Btn`} text={text} look={look} w={230} h={76} />
  </Column>
);
/**
 * Both the finished message and the blows are in the tree; the message is for the highest level,
 * where there is no next one to pay for.
 */
export default prefab('prefab/treasure/parts/TreasureIntensify', () => (
  <Column name="TreasureIntensify" grow={1} gap={16}>
    <TreasureIntensify />
    <Section text="强化加成" />
    <Row spread="center" gap={14}>
      <Text text="等级：" size={25} />
      <Text name="level" kind="value" size={32} />
      <Pic frame="caret:jade" w={30} h={30} />
      <Text name="nextLevel" kind="value" size={32} color={GOOD} />
    </Row>
    <StatGrowthGrid />
    <Space />
    <Text name="finished" kind="head" size={24} text="已强化至最高等级" self="center" />
    <Row name="blows" spread="around">
      <Blows name="one" text="强化1次" look="red" />
      <Blows name="five" text="强化5次" look="jade" />
    </Row>
  </Column>
));
/**
 * have is the same stock in both costs. Five blows need 5980, more than 5 × 860 = 4300, so the
 * price is not a plain multiple.
 */
export const sample = {
  level: 137,
  nextLevel: 138,
  growth: {
    of: 1,
    now: { hp: 3086, attack: 4423, intelligence: 3161, speed: 2716 },
    next: { hp: 3132, attack: 4461, intelligence: 3199, speed: 2735 },
  },
  finished: false,
  oneCost: { art: 'currency:gold', have: 128400, need: 860 },
  fiveCost: { art: 'currency:gold', have: 128400, need: 5980 },
};
