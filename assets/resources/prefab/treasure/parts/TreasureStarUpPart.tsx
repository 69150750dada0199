/*
 * Lays out the star training part: current and next stars, the growth in stats, the bonds with
 * their effects, and the material that the step costs.
 */
import { prefab } from '@engine';
import { Btn, Column, Pic, Rich, Row, RowOf, Section, Space, StarRow, Text } from '@kit';
import { Goods } from '@script/ui/widgets';
import { StatGrowthGrid } from '@script/view/treasure/StatGrowth';
import { TreasureStarUpPart } from '@script/view/treasure/TreasureStarUpPart';

/**
 * lines is a single text that may hold several effects split by line breaks, as the second bond in
 * the sample shows.
 */
const Bond = () => (
  <Row gap={10} grow={1}>
    <Pic name="icon" w={64} h={64} />
    <Column grow={1} gap={2}>
      <Text name="skillName" kind="head" size={22} />
      <Text name="lines" size={18} />
    </Column>
  </Row>
);
/**
 * The goods icon hides its count, because owned beside it already sets the stock against the need.
 */
export default prefab('prefab/treasure/parts/TreasureStarUpPart', () => (
  <Column name="TreasureStarUpPart" grow={1} gap={12}>
    <TreasureStarUpPart />
    <Section text="铸灵升星" />
    <Row spread="center" gap={14}>
      <Text text="星级：" size={25} />
      <StarRow name="curStars" size={34} />
      <Pic frame="caret:jade" w={26} h={26} />
      <StarRow name="nextStars" size={34} />
    </Row>
    <StatGrowthGrid />
    <RowOf name="bonds" gap={14} of={Bond} />
    <Space />
    <Text name="finished" kind="head" size={24} text="五星齐明，灵性圆满" self="center" />
    <Row name="cost">
      <Text text="铸灵消耗" size={23} />
      <Goods name="material" size={92} isShowCount={false} />
      <Rich name="owned" size={26} />
      <Space />
      <Btn name="starBtn" text="铸灵" look="red" w={200} h={76} />
    </Row>
  </Column>
));
/**
 * A step from 2 stars to 3. The material has the id 60030, which other samples use as the weapon's
 * own, so the cost is paid in copies of it; 1/2 means one more is wanted.
 */
export const sample = {
  curStars: 2,
  nextStars: 3,
  growth: {
    of: 1,
    now: { hp: 3086, attack: 4423, intelligence: 3161, speed: 2716 },
    next: { hp: 3132, attack: 4461, intelligence: 3199, speed: 2735 },
  },
  bonds: [
    { icon: 'icon:剑', skillName: '人剑合一', lines: '武力达到107(7)%' },
    { icon: 'icon:剑气', skillName: '剑气纵横', lines: '武力达到104(4)%\n暴击达到103(3)%' },
  ],
  finished: false,
  material: { id: 60030 },
  owned: '1/2',
};
