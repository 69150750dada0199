/*
 * Builds the card of one building in the appointment list: picture, name, post and bonus, and
 * below them a row of seats for generals. Each seat is a separate prefab made from one entry of
 * lyGenerals.
 */
import { comp, prefab } from '@engine';
import { Card, Column, Pic, Rich, Row, RowOf, Space, Tag, Text } from '@kit';
import { AppointItem } from '@script/view/building/AppointItem';
import GeneralsAppointItem from './GeneralsAppointItem';

export default prefab('prefab/architecture/AppointItem', () => (
  <Card h={304} gap={8} pad={[10, 18, 18, 14]}>
    {comp(AppointItem)}
    <Row gap={14} h={102}>
      <Pic name="jzIcon" w={136} h={102} />
      <Column gap={6} grow={1}>
        <Row gap={10}>
          <Text name="jzName" kind="head" size={25} />
          <Tag name="position" look="gold" />
          <Space />
          <Text name="politics" kind="small" />
        </Row>
        <Row frame="pill" h={38} pad={[2, 18]} self="start">
          <Rich name="addition" size={20} light />
        </Row>
      </Column>
    </Row>
    <RowOf name="lyGenerals" gap={14} spread="center" of={GeneralsAppointItem} />
  </Card>
));
/**
 * A generalsId above zero is a seated general. For the building at level 12, the seat from level
 * 10 has 0 as it is open but vacant, while those from 20 and 35 have -1.
 */
const seat = (generalsId: number, enterLevel: number) => ({
  generalsId,
  enterLevel,
  architectureId: 102,
  index: 0,
});
export const sample = {
  jzIcon: 'building:workshop:2',
  jzName: '工坊  Lv12',
  position: '工曹',
  politics: '总政治: 1712',
  addition: '铜币产量     <color=#78C14A>+14%</color>',
  lyGenerals: [seat(20201, 1), seat(0, 10), seat(-1, 20), seat(-1, 35)],
};
