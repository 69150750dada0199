/*
 * Draws one partner as a tappable row: portrait on the left, then name, position, description and
 * values.
 */
import { Button, prefab } from '@engine';
import { Column, Dot, FULL, ListRow, Pic, Row, Space, Tag, Text } from '@kit';
import { partnerItem as Item } from '@script/view/hongyan/partnerItem';

/**
 * Caption and number are separate texts here, so the data holds the bare number, such as 2180.
 */
const Value = ({ icon, text, name }: { icon: string; text: string; name: string }) => (
  <Row gap={6}>
    <Pic frame={icon} w={30} h={30} />
    <Text text={text} size={21} />
    <Text name={name} kind="value" size={23} />
  </Row>
);
/**
 * The face is inset by 4 on each side, 144 by 190 inside the 152 by 198 node, so the rim can run
 * around it. The rim follows the mask and therefore stays visible over the shade of a locked
 * partner.
 */
export default prefab('prefab/hongyan/item/partnerItem', () => (
  <ListRow name="partnerItem" h={226} gap={18} pad={[12, 20, 16, 14]}>
    <Item />
    <Button />
    <node w={152} h={198}>
      <Pic name="face" left={4} right={4} top={4} bottom={4} />
      <Pic name="mask" frame="shade" opacity={120} left={4} right={4} top={4} bottom={4}>
        <Pic frame="gi:padlock/gold" w={50} h={50} x={0} y={0} />
      </Pic>
      <Pic name="rim" frame="rim:0" {...FULL} />
    </node>
    <Column grow={1} gap={10}>
      <Row gap={12}>
        <Text name="title" kind="head" size={30} />
        <Tag name="position" />
        <Space />
        <Dot />
      </Row>
      <Text name="description" size={21} wrap lineLimit={2} />
      <Row gap={26}>
        <Value icon="gi:hearts/red" text="亲密度" name="intimacy" />
        <Value icon="gi:lotus-flower/violet" text="魅力值" name="charm" />
      </Row>
      <Row name="stranger" frame="inset" pad={[6, 14]} gap={12}>
        <Text kind="small" text="解锁途径" />
        <Text name="road" size={21} color="#a32c16" grow={1} />
      </Row>
    </Column>
  </ListRow>
));
/**
 * mask and stranger go together: both are false for a partner already met, while one not yet met
 * needs the padlock and the row naming the way to unlock her.
 */
export const sample = {
  face: '/resources/images/hongyan/bg/hy1001.png',
  rim: 'rim:3',
  title: '苏玉容',
  position: { text: '司乐', look: 'violet' },
  description: '太傅府的二小姐，通诗书，善丹青。第一幅云岭图，就挂在大殿正中。',
  intimacy: 2180,
  charm: 3025,
  mask: false,
  stranger: false,
};
