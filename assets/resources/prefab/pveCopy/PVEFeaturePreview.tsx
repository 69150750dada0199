/*
 * Announces a feature that is still to be unlocked: a picture with its title, a letter-like
 * description and the unlock condition.
 */
import { prefab } from '@engine';
import { Column, FULL, Pic, Rim, Rich, Row, Text, Window } from '@kit';
import { FeaturePreview } from '@script/view/pveCopy/FeaturePreview';

/**
 * The picture is 1138 high in a box of 500, so the clip node shows a slice of it. Rim stands
 * outside that node and is not cut.
 */
export default prefab('prefab/pveCopy/PVEFeaturePreview', () => (
  <Window name="PVEFeaturePreview" title="功能预告" w={690} gap={18}>
    <FeaturePreview quickClose />
    <node h={500}>
      <node clip {...FULL}>
        <Pic name="bg" w={640} h={1138} x={0} y={-60} />
      </node>
      <Rim />
      <Pic name="wayName" w={380} h={158} x={0} top={40} />
    </node>
    <Column frame="letter" pad={[34, 40, 36, 40]} gap={10}>
      <Text name="desc" kind="head" align="center" />
      <Rich name="remark" size={24} color="#4a3420" align="center" wrap={540} />
    </Column>
    <Row frame="row:dark" pad={[14, 24, 18, 24]} spread="center">
      <Rich name="unlock" light size={23} />
    </Row>
  </Window>
));
/**
 * The condition carries its own colours, white for the label and red for the requirement.
 */
export const sample = {
  bg: 'Pve/preview_bg5',
  wayName: 'Pve/preview_title5',
  desc: '访贤',
  remark: '携礼拜访隐居的名将，切磋武艺，结为知己。',
  unlock: '<color=#FFFFFF>解锁条件：</c><color=#FF1D1D>玩家等级达到16级 </color>',
};
