/*
 * Carries an icon with a comet behind it, wider than the node itself.
 */
import { prefab } from '@engine';
import { Pic } from '@kit';

export default prefab('prefabDir/common/liuguang', () => (
  <node name="liuguang" w={120} h={120}>
    <Pic name="bg" frame="fx:comet:gold" w={280} h={120} ax={0.8} x={0} y={0} />
    <Pic name="icon" w={72} h={72} x={0} y={0} />
  </node>
));
/**
 * The icon has no frame in the tree, so it has to be given.
 */
export const sample = { icon: 'currency:spirit-stone' };
