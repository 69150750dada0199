/*
 * Draws one tab of the activity strip: icon, title, a glow for the chosen state and a red dot. The
 * glow is slightly larger than the node, 132 against 122, and comes first so the icon lies over
 * it.
 */
import { comp, prefab } from '@engine';
import { Pic, Text } from '@kit';
import { RedDot } from '@script/ui/RedDot';
import { activityItem } from '@script/view/activity/activityItem';

export default prefab('prefab/activity/activityItem', () => (
  <node w={122} h={128}>
    {comp(activityItem)}
    <Pic name="chosen" frame="fx:glow:gold" w={132} h={132} x={0} y={12} />
    <Pic name="icon" w={82} h={82} x={0} y={14} />
    <Text name="title" kind="light" size={21} x={0} y={-44} />
    <Pic name="red" frame="Common/red_dian" w={26} h={26} right={10} top={4}>
      <RedDot />
    </Pic>
  </node>
));
export const sample = { icon: 'crest:签到:jade', title: '每日签到' };
