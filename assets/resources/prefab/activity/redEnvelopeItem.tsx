/*
 * Builds the card of a red envelope earned by reaching a level. The glow is placed by coordinates
 * while its siblings stack in the card, and it precedes the envelope so as to lie behind it.
 */
import { comp, prefab } from '@engine';
import { Btn, Card, Pic, Text } from '@kit';
import { redEnvelopeItem } from '@script/view/welfare/redEnvelopeItem';

export default prefab('prefab/activity/redEnvelopeItem', () => (
  <Card h={306} gap={6} align="center">
    {comp(redEnvelopeItem)}
    <Text name="lb_level" kind="small" size={21} />
    <Pic name="anim" frame="fx:glow:gold" w={210} h={210} x={0} y={14} />
    <Pic name="envelope" frame="icon:红包" w={130} h={130} />
    <Text name="lb_coin" kind="value" size={28} />
    <Btn name="take" text="领取" size="small" />
  </Card>
));
export const sample = { lb_level: '宗门达到10级', lb_coin: '2元' };
