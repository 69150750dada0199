/*
 * A tab for one gift bag, with its name above and its remaining time below. The ground comes first
 * among the children so that both texts are drawn over it, and it is stretched to the edges of the
 * node.
 */
import { Button, comp, prefab } from '@engine';
import { Pic, Text, Timer } from '@kit';
import { secToHMS2 } from '@script/utils/durations';
import { item_tog } from '@script/view/pay/item_tog';

export default prefab('prefab/ChanceGiftBag/item_tog', () => (
  <node name="item_tog" w={164} h={84}>
    {comp(item_tog)}
    {comp(Button)}
    <Pic name="ground" frame="tab:off" left={0} right={0} top={0} bottom={0} />
    <Text name="lab_PackageName" kind="light" size={24} bold y={12} />
    <Timer name="lab_time" kind="light" size={19} y={-18} format={secToHMS2} />
  </node>
));
/**
 * Shown in the chosen state, whereas the layout starts out with tab:off.
 */
export const sample = { lab_PackageName: '势如破竹', lab_time: 62000, ground: 'tab:on' };
