/*
 * Draws one day of the sign-in list as a card with a label and a goods icon, over which a glow, a
 * checked shade and a hanging tag are placed by coordinates.
 */
import { comp, prefab } from '@engine';
import { Column, Pic, Tag, Text } from '@kit';
import { Goods } from '@script/ui/widgets';
import { item_SignIn } from '@script/view/welfare/item_SignIn';

/**
 * The glow is written before the goods and the shade after them; the order of siblings decides
 * what covers what, so the check mark must stay behind neither.
 */
export default prefab('prefab/SignInActivity/item_SignIn', () => (
  <Column frame="card" h={158} pad={[8, 8, 12, 8]} gap={4} align="center">
    {comp(item_SignIn)}
    <Text name="day" kind="small" size={19} />
    <Pic name="anim" frame="fx:glow:gold" w={150} h={150} x={0} y={-14} />
    <Goods name="grid" size={100} isShowEff={false} />
    <Pic name="node_zhezhao" frame="shade" opacity={120} left={4} right={4} top={4} bottom={6}>
      <Pic frame="check:on" w={56} h={56} x={0} y={-10} />
    </Pic>
    <Tag name="lab_VIP" look="red" hang left={-4} top={36} h={30} />
  </Column>
));
/**
 * A card on its own leaves out `anim` and `node_zhezhao`, which the list's sample sets for each
 * day.
 */
export const sample = { day: '第3天', grid: { id: 10002, count: 20 }, lab_VIP: 'V1双倍' };
