/*
 * Builds the pop-up for one talent: a card in the middle of a dark overlay, with icon, name and
 * effect.
 */
import { prefab } from '@engine';
import { Column, Overlay, Pic, Rich, Text } from '@kit';
import { TalentDetails } from '@script/given/view/TalentDetails';

export default prefab('prefab/Talent/TalentDetails', () => (
  <Overlay name="TalentDetails" dark={150}>
    <TalentDetails quickClose />
    <Column frame="card" w={460} x={0} y={0} pad={[28, 32, 34, 32]} gap={14} align="center">
      <Pic name="spIcon" w={110} h={110} />
      <Text name="lbName" kind="head" />
      <Rich name="result" w={380} align="center" />
    </Column>
  </Overlay>
));
/**
 * Keys are node names; result carries colour tags, hence its Rich node.
 */
export const sample = {
  spIcon: 'icon:悟道残卷',
  lbName: '勤勉',
  result: '弟子修炼速度<color=#2f6f3a>+5%</color>',
};
