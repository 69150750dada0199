/*
 * Lays out one rank as a header with its requirements and effect, above a sideways list of the
 * beauties who hold it.
 */
import { Button, prefab } from '@engine';
import { Column, GOOD, ListView, Pic, Row, Space, Text } from '@kit';
import { beautyRankItem as Item } from '@script/view/hongyan/beautyRankItem';
import beautyItem from './beautyItem';

/**
 * The Button belongs to the header column alone, so the portraits below keep their own taps.
 * Heights nest: a 195 high beautyItem fits the 210 list, which fits the 214 shelf that clips it.
 */
export default prefab('prefab/hongyan/item/beautyRankItem', () => (
  <Column name="beautyRankItem" frame="row:plain" pad={[10, 16, 14, 16]} gap={6}>
    <Item />
    <Column name="header" gap={4}>
      <Button />
      <Row>
        <Text name="title" kind="head" size={27} />
        <Space />
        <Text name="needs" kind="small" />
        <Pic name="arrow" frame="arrow:down" w={26} h={26} />
      </Row>
      <Text name="effect" size={20} color={GOOD} />
    </Column>
    <node name="shelf" h={214} clip>
      <ListView name="holders" cell={beautyItem} axes="x" left={0} right={0} top={0} h={210} />
    </node>
  </Column>
));
export const sample = {
  title: '尚仪(1/2)',
  needs: '解锁条件：5000亲密度 5000魅力',
  effect: '解锁效果：所有子嗣赚速+7%',
  holders: [1001, 1010],
};
