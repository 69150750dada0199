/*
 * Builds the star-up popup, which sets the present stars beside the next ones, lists four gains
 * and shows the pieces needed. The full stamp and the upgrade button both stand in the tree,
 * whichever state applies.
 */
import { comp, prefab } from '@engine';
import { Btn, Card, ChangeRow, Column, Overlay, Pic, Row, Section, Stamp } from '@kit';
import { StarUpPanel } from '@script/given/view/StarUpPanel';
import { CloseType, Goods, TouchOutBgClose } from '@script/ui/widgets';
import { DiscipleStars } from '@script/view/disciple/DiscipleStars';

/**
 * bgNode refers to the card by its name, so renaming panel means changing both places.
 */
export default prefab('prefab/disciple/StarUpPanel', () => (
  <Overlay name="StarUpPanel">
    {comp(StarUpPanel)}
    <TouchOutBgClose bgNode="panel" closeType={CloseType.NODE_ACTIVE} />
    <Card name="panel" x={0} y={0} w={560} gap={16} pad={[20, 30, 28, 30]}>
      <Section text="升星" />
      <Row spread="center" gap={18}>
        <DiscipleStars name="before" size={34} />
        <Pic frame="caret:jade" w={30} h={30} />
        <DiscipleStars name="after" size={34} />
      </Row>
      <Column name="gains" gap={8}>
        {['统率', '武力', '统率加成', '武力加成'].map(text => (
          <ChangeRow text={text} />
        ))}
      </Column>
      <Goods name="pieces" self="center" />
      <Stamp name="full" text="已满级" self="center" />
      <Btn name="upStarBtn" text="升星" look="red" size="big" self="center" />
    </Card>
  </Overlay>
));
/**
 * The gain rows have no names, so pairs go by position: [120, 150] belongs to the first label,
 * command, and 8% to 9% to the fourth.
 */
export const sample = {
  before: 7,
  after: 8,
  gains: [
    [120, 150],
    [200, 240],
    ['6%', '7%'],
    ['8%', '9%'],
  ],
  pieces: { id: 36004, count: 40, needcount: 30 },
  full: false,
};
