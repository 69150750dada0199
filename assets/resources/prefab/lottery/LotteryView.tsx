/*
 * Lays out the treasure lottery screen: a night scene with title, countdown and a large picture
 * above a card of prizes and one button. LotteryView is attached to the root column through comp,
 * while the parts that change carry names. The sample data uses those same names as keys, so
 * renaming a node means renaming its key too.
 */
import { comp, prefab } from '@engine';
import { Btn, Card, Column, FULL, Pic, Row, Scenery, Section, Text, Timer } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { LotteryView } from '@script/view/lottery/LotteryView';

export default prefab('prefab/lottery/LotteryView', () => (
  <Column name="LotteryView" {...FULL} gap={16}>
    {comp(LotteryView)}
    <Scenery view="night:violet" grow={1}>
      <Pic frame="fx:rays:gold" w={700} h={700} x={0} y={-10} opacity={130} />
      <Text kind="title" size={58} text="天帝夺宝" left={32} top={20} />
      <Row left={32} top={102} frame="pill" h={44} pad={[0, 18]}>
        <Timer name="left" kind="light" size={21} before="秘库关闭：" />
      </Row>
      <Pic name="picture" w={380} h={380} x={0} y={-40} />
    </Scenery>
    <Card align="center" gap={20} pad={[18, 20, 26, 20]}>
      <Section text="今日珍藏" />
      <GoodsRow name="prizes" size={104} gap={16} spread="center" named />
      <Btn name="go" text="前往秘库" look="red" size="big" />
    </Card>
  </Column>
));
/**
 * prizes is an ordered list, not a map by id: 10002 appears twice, with counts 200 and 50.
 */
export const sample = {
  left: 432000,
  picture: 'treasure:crimson-sky',
  prizes: [
    { id: 10002, count: 200 },
    { id: 70002, count: 5 },
    { id: 70036, count: 1 },
    { id: 70001, count: 5 },
    { id: 10002, count: 50 },
  ],
  go: { text: '免费开启', dot: true },
};
