/*
 * Builds the small entry button of an activity: icon, animation, caption, remaining time and red
 * dot on a node of 79 by 94. The button component sits on the root, so the whole node answers a
 * press.
 */
import { Button, comp, prefab, Skeleton } from '@engine';
import { Pic, Row, Text } from '@kit';
import { RedDot } from '@script/ui/RedDot';
import { activityBtn } from '@script/view/activity/activityBtn';

export default prefab('prefab/activity/items/activityBtn', () => (
  <node name="activityBtn" w={79} h={94}>
    {comp(Button)}
    {comp(activityBtn)}
    <Pic name="icon" w={68} h={68} top={0} />
    <node name="anim" x={0} y={12} w={0} h={0}>
      {comp(Skeleton)}
    </node>
    <Row frame="pill:solid" x={0} y={-35} h={27} pad={[0, 3]}>
      <Text name="caption" kind="light" size={18} />
    </Row>
    <Pic name="djjs" frame="pill" w={77} h={24} x={0} y={-12} active={false}>
      <Text name="surplusTime" kind="number" size={18} />
    </Pic>
    <Pic name="red_0" frame="Common/red_dian" w={26} h={26} right={0} top={-2}>
      <RedDot />
    </Pic>
  </node>
));

/**
 * The time strip starts inactive, so djjs must be true here, or the text inside it would stay
 * hidden.
 */
export const sample = {
  icon: 'crest:更漏:wood',
  caption: '在线好礼',
  djjs: true,
  surplusTime: '00:04:12',
};
