import { prefab } from '@engine';
import { Pic, Rich, RoundBtn, Row } from '@kit';
import { RollingTips } from '@script/view/common/RollingTips';

export default prefab('prefabDir/common/CommonRollingTips', () => (
  <Row name="rolling" frame="pill:solid" w={580} h={56} pad={[4, 8, 4, 20]} gap={12}>
    <RollingTips />
    <Pic frame="gi:megaphone/gold" w={34} h={34} />
    <node name="band" grow={1} h={46} clip>
      <Rich name="lb" size={24} color="#fff3d2" ax={0} x={-215} y={0} />
    </node>
    <RoundBtn name="skip" sign="right" w={40} />
  </Row>
));
export const sample = {
  lb: '贺 <color=#ffd24a>沈听澜</color> 攻克天阙第九重',
};
