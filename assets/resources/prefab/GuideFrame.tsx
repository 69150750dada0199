/*
 * Stretches the guide over the full screen, pairing the GuideFrame component with the spotlight
 * layer beneath the same root node.
 */
import { prefab } from '@engine';
import { FULL } from '@kit';
import { UIShowTypes } from '@script/screens/UIView';
import { GuideFrame } from '@script/view/guide/GuideFrame';
import SpotlightLayer from './guide/Spotlight';

export default prefab('prefab/GuideFrame', () => (
  <node name="GuideFrame" {...FULL}>
    <GuideFrame showType={UIShowTypes.UIFullScreen} />
    <SpotlightLayer />
  </node>
));
export const sample = { said: '掌门，先把工坊修起来，匠人们才肯回来。' };
