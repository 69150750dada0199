/*
 * Draws one summoned partner: her portrait, scaled up to 192 by 250, above a pill with the charm
 * gained. The partner field is a bare number, like face elsewhere.
 */
import { prefab } from '@engine';
import { Column, Row, Text } from '@kit';
import { summonsItem as Item } from '@script/view/hongyan/summonsItem';
import BeautyItem from './beautyItem';

export default prefab('prefab/hongyan/item/summonsItem', () => (
  <Column name="summonsItem" h={300} gap={8} align="center">
    <Item />
    <BeautyItem name="partner" w={192} h={250} />
    <Row frame="pill" pad={[4, 20]}>
      <Text name="charm" kind="number" font="body" size={22} color="gold" />
    </Row>
  </Column>
));
export const sample = { partner: 1003, charm: '魅力值+26' };
