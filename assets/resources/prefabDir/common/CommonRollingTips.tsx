/*
 * Passes a line of news through a narrow pill, clipped to the band between the megaphone and the
 * button. The button closes it through TipsMgr directly.
 */
import { prefab } from '@engine';
import { Pic, Rich, RoundBtn, Row } from '@kit';
import { TipsMgr } from '@script/screens/TipsMgr';
import { Passing } from '@script/view/common/Passing';

/**
 * The band is left 450 of the 560, after padding, icon, button and gaps; -215 from its middle is
 * 10 inside the left edge.
 */
export default prefab('prefabDir/common/CommonRollingTips', () => (
  <Row name="rolling" frame="pill:solid" w={560} h={40} pad={[2, 16, 2, 18]} gap={10}>
    <Passing />
    <Pic frame="gi:megaphone/gold" w={26} h={26} />
    <node name="band" grow={1} h={36} clip>
      <Rich name="lb" size={22} color="#fff3d2" ax={0} x={-215} y={0} />
    </node>
    <RoundBtn sign="right" w={30} onTap={() => TipsMgr.closeRollingWord()} />
  </Row>
));
export const sample = {
  lb: '贺 <color=#ffd24a>沈听澜</color> 攻克天阙第九重',
};
