/*
 * Holds one picture of 440 square on a node without a size, so the user of the stand sets it, as
 * RankUpTip does with 430.
 */
import { prefab } from '@engine';
import { Pic } from '@kit';
import { TreasureStand } from '@script/view/treasure/TreasureStand';

export default prefab('prefab/treasure/TreasureStand', () => (
  <node name="TreasureStand">
    <TreasureStand />
    <Pic name="picture" w={440} h={440} x={0} y={0} />
  </node>
));
export const sample = { picture: 'treasure:crimson-sky' };
