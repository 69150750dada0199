/*
 * Lays out one figure on a page of 700 by 520: a looping light, a tall picture in front of it, and
 * a name plate near the upper right corner. The VIP gift page takes this prefab as the cell of its
 * paged list and the sample as the one entry there.
 */
import { prefab, Skeleton } from '@engine';
import { NameSign, Pic } from '@kit';
import { Item_hua } from '@script/view/pay/Item_hua';

export default prefab('prefab/vip/Item_hua', () => (
  <node name="face" w={700} h={520}>
    <Item_hua />
    <node name="figure" x={0} bottom={10} w={0} h={0}>
      <node name="light" y={300} scale={2}>
        <Skeleton data="ef_vip_prize" animation="play" loop />
      </node>
      <Pic name="picture" w={346} h={600} ay={0} />
    </node>
    <NameSign name="title" right={36} top={26} size={34} />
  </node>
));
export const sample = {
  picture: 'full:沈听澜?sex=woman&calling=general&quality=4&camp=azure',
  title: '沈听澜',
};
