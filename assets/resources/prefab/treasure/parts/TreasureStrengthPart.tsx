/*
 * Lays out the refining part: the grade with ten pips, the growth in stats, and the materials with
 * the button.
 */
import { prefab } from '@engine';
import { Btn, Column, Pic, Row, Section, Space, Text } from '@kit';
import { MaterialRow } from '@script/ui/Materials';
import { StatGrowthGrid } from '@script/view/treasure/StatGrowth';
import { TreasureStrengthPart } from '@script/view/treasure/TreasureStrengthPart';

/**
 * Array.from makes ten real entries holding undefined, so map visits them all; the holes of a bare
 * Array(10) would be skipped.
 */
const STEPS = Array.from({ length: 10 });
/**
 * The pips have no names or pictures of their own and are filled by position from the data.
 */
export default prefab('prefab/treasure/parts/TreasureStrengthPart', () => (
  <Column name="TreasureStrengthPart" grow={1} gap={16}>
    <TreasureStrengthPart />
    <Section text="精炼加成" />
    <Row spread="center" gap={20}>
      <Text name="gradeName" kind="head" />
      <Row name="pips" gap={6}>
        {STEPS.map(() => (
          <Pic w={28} h={28} />
        ))}
      </Row>
    </Row>
    <StatGrowthGrid />
    <Space />
    <Row>
      <Row name="cost" gap={14}>
        <Text text="精炼消耗" size={23} />
        <MaterialRow name="materials" gap={16} />
      </Row>
      <Text name="finished" kind="head" size={23} text="该武器已精炼至最大等级" />
      <Space />
      <Btn name="refineBtn" text="精炼" look="red" w={200} h={76} />
    </Row>
  </Column>
));
/**
 * step counts from zero, so step < 4 lights the first four pips and leaves six dark, in line with
 * +4. A material is a pair, id then amount.
 */
export const sample = {
  gradeName: '精品+4',
  pips: STEPS.map((_, step) => (step < 4 ? 'light:gold' : 'light:ink')),
  growth: {
    of: 1,
    now: { hp: 3086, attack: 4423, intelligence: 3161, speed: 2716 },
    next: { hp: 3132, attack: 4461, intelligence: 3199, speed: 2735 },
  },
  materials: [
    [10001, 2400],
    [10002, 4],
  ],
  finished: false,
};
