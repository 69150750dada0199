/*
 * Points at a spot with a ring and a tilted hand. The node has no size, and the ring is centred on
 * its origin.
 */
import { prefab } from '@engine';
import { Pic } from '@kit';
import { Hand } from '@script/view/guide/Hand';

export default prefab('prefabDir/common/hand', () => (
  <node name="hand" w={0} h={0} z={9}>
    <Hand />
    <Pic name="ring" frame="fx:ring:gold" w={110} h={110} x={0} y={0} />
    <Pic name="handImg" frame="fx:hand:gold" w={92} h={92} x={44} y={-52} angle={24} />
  </node>
));
export const sample = {};
