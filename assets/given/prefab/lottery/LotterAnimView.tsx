/*
 * Sets a night treasury with faint golden rays behind two empty, zero-sized nodes, which share the
 * rays' centre as mounts for the lottery animation.
 */
import { prefab } from '@engine';
import { FULL, Painting, Pic } from '@kit';
import { LotterAnimView } from '@script/given/view/LotterAnimView';

export default prefab('prefab/lottery/LotterAnimView', () => (
  <node name="LotterAnimView" {...FULL} w={750} h={1334}>
    <LotterAnimView quickClose />
    <Painting frame="room:treasury@night" />
    <Pic frame="fx:rays:gold" w={760} h={760} x={0} y={20} opacity={150} />
    <node name="anim1" x={0} y={20} w={0} h={0} />
    <node name="anim2" x={0} y={20} w={0} h={0} />
  </node>
));
export const sample = {};
