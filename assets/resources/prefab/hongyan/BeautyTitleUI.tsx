/*
 * Lays out the panel of ranks, with the total bonus fixed on top and the titles scrolling below
 * it.
 */
import { prefab } from '@engine';
import { Column, ColumnOf, FULL, Row, Scroll, Text } from '@kit';
import { BeautyTitleUI } from '@script/view/hongyan/BeautyTitleUI';
import beautyRankItem, { sample as title } from './item/beautyRankItem';

export default prefab('prefab/hongyan/BeautyTitleUI', () => (
  <Column name="BeautyTitleUI" gap={12} {...FULL}>
    <BeautyTitleUI />
    <Row frame="row:dark" pad={[12, 20, 16, 20]} spread="center" gap={4}>
      <Text kind="light" text="位分总加成：所有子嗣赚速" />
      <Text name="total" kind="number" size={26} color="gold" />
    </Row>
    <Scroll grow={1} frame="inset" pad={8}>
      <ColumnOf name="titles" gap={8} of={beautyRankItem} />
    </Scroll>
  </Column>
));
/**
 * The first number in a title matches its holders: one id for 1/1 and two for 2/3. The spread
 * comes first so that the later keys replace its values.
 */
export const sample = {
  total: '+11.5%',
  titles: [
    { ...title, title: '尚宫(1/1)', holders: [1012] },
    title,
    { ...title, title: '司籍(2/3)', holders: [1004, 1002] },
  ],
};
