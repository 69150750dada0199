/*
 * Lays out a log entry 690 wide: a 350 by 470 portrait block with rim and lock, and a name sign
 * placed apart from it by its own right and top offsets.
 */
import { prefab } from '@engine';
import { Lock, NameSign, Pic, Rim } from '@kit';
import { SgzLogItem } from '@script/view/shuCountryLog/SgzLogItem';

export default prefab('prefab/ShuCountryLog/generalsItem', () => (
  <node name="generalsItem" w={690} h={470}>
    <SgzLogItem />
    <node w={350} h={470} x={0} y={0}>
      <Pic name="generalsIcon" w={340} h={454} x={0} y={0} />
      <Rim />
      <Lock name="closed" />
    </node>
    <NameSign name="sign" size={36} right={129} top={26} />
  </node>
));
/**
 * Keys repeat the node names above, so renaming a node means renaming its key here too.
 */
export const sample = {
  generalsIcon: 'half:秦远山?calling=general&sex=man&age=elder&quality=3',
  sign: '秦远山',
  closed: false,
};
