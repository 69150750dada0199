import { prefab, type Node } from '@engine';
import { Btn, Column, Pic, Rich, Row, Section, Space, StarRow, Text } from '@kit';
import { Goods, TsLayout } from '@script/ui/widgets';
import { StatGrowthGrid } from '@script/view/treasure/StatGrowth';
import { TreasureStarUpPart } from '@script/view/treasure/TreasureStarUpPart';

const Bond = () =>
  (
    <Row gap={10} grow={1}>
      <Pic name="icon" w={64} h={64} />
      <Column grow={1} gap={2}>
        <Text name="skillName" kind="head" size={22} />
        <Text name="lines" size={18} />
      </Column>
    </Row>
  ) as Node;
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
    <Row name="bonds" gap={14}>
      <TsLayout of={Bond} />
    </Row>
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
