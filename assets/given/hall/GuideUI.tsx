/*
 * Lays out the full-screen guide: its view, the spotlight layer, and after them a golden ring that
 * starts inactive, so it stays hidden until something switches it on.
 */
import { prefab } from '@engine';
import { FULL, Pic } from '@kit';
import { GuideView } from '@script/given/view/GuideView';
import { UIShowTypes } from '@script/screens/UIView';
import SpotlightLayer from '../../resources/prefab/guide/Spotlight';

export default prefab('hall/GuideUI', () => (
  <node name="GuideUI" {...FULL}>
    <GuideView showType={UIShowTypes.UIFullScreen} />
    <SpotlightLayer />
    <Pic name="wave" frame="fx:ring:gold" w={110} h={110} x={0} y={0} active={false} />
  </node>
));
export const sample = {
  opening: true,
  pointer: true,
  tip: true,
  btn_skip: true,
  said: '掌门，市集开张了，进去看看吧。',
};
