/*
 * Draws one rank in a pick list: name with places taken, requirements, and a marker for the
 * current rank. The padlock is placed outside the ListRow, so turning it on or off does not shift
 * the texts.
 */
import { Button, prefab } from '@engine';
import { FULL, ListRow, Pic, Space, Text } from '@kit';
import { canonizationRankItem as Item } from '@script/view/hongyan/canonizationRankItem';

export default prefab('prefab/hongyan/item/canonizationRankItem', () => (
  <node name="canonizationRankItem" h={88}>
    <Item />
    <Button />
    <ListRow {...FULL}>
      <Text name="title" kind="head" size={26} />
      <Text name="mark" text="（当前位分）" size={21} color="#a32c16" />
      <Space />
      <Text name="needs" kind="small" size={21} />
    </ListRow>
    <Pic name="mask" frame="gi:padlock/wood" w={40} h={40} x={-20} y={2} />
  </node>
));
export const sample = { title: '司乐(1/4)', needs: '1800亲密度 1800魅力', mark: false, mask: false };
