/*
 * Lays out a list row of three disciple cards under a heading line that holds a caption picture, a
 * count and the switch for incomplete disciples. Heading and cards are separate named rows inside
 * one column.
 */
import { prefab } from '@engine';
import { Column, Pic, Row, Space, Switch, Text } from '@kit';
import { DiscipleItemList } from '@script/view/disciple/DiscipleItemList';
import DiscipleItem, { sample as card } from './DiscipleItem';

/**
 * Three cards of 228 and two gaps of 13 make 710 units. Starting from the left keeps a partly
 * filled row aligned with the rows above it.
 */
export default prefab('prefab/disciple/DiscipleItemList', () => (
  <Column name="DiscipleItemList" gap={10}>
    <DiscipleItemList />
    <Row name="tips" h={54} gap={12} pad={[0, 8]}>
      <Pic name="lineUpDiscipleLbl" w={168} h={50} />
      <Text name="lbCount" kind="value" size={25} />
      <Space />
      <Switch name="showNode" text="显示未集齐" w={250} />
    </Row>
    <Row name="layoutrVss" h={300} spread="start" gap={13}>
      <DiscipleItem />
      <DiscipleItem />
      <DiscipleItem />
    </Row>
  </Column>
));
/**
 * The cards share one node name, so layoutrVss pairs values with them by position.
 */
export const sample = {
  lineUpDiscipleLbl: 'Disciple/wj_szwj',
  lbCount: '3/5',
  showNode: true,
  layoutrVss: [card, card, card],
};
