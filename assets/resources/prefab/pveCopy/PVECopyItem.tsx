/*
 * Draws one wide banner of the adventure list, with its title picture, a caption, a strength pill
 * and a lock on top. The way helper fills one banner, and ways collects five of them.
 */
import { Button, comp, prefab } from '@engine';
import { FULL, Lock, Pic, Rim, Row, Text } from '@kit';
import { PVECopyItem } from '@script/view/pveCopy/PVECopyItem';

export default prefab('prefab/pveCopy/PVECopyItem', () => (
  <node name="PVECopyItem" w={702} h={198}>
    {comp(Button)}
    <PVECopyItem />
    <Pic name="banner" {...FULL} />
    <Pic frame="shade" opacity={110} left={0} right={0} bottom={0} h={74} />
    <Rim />
    <Pic name="wayName" w={250} h={104} left={26} top={20} />
    <Text name="wayTitle" kind="number" font="body" size={25} left={34} bottom={22} />
    <Row name="purse" frame="pill" h={46} pad={[4, 20]} gap={8} right={20} bottom={16}>
      <Text name="strength" kind="light" size={22} />
      <Pic name="ready" frame="dot" w={20} h={20} />
    </Row>
    <node name="dots" {...FULL} />
    <Lock name="closed" />
  </node>
));
/**
 * False and 0 mean different things for strength: false switches the purse off, while 0 keeps it
 * and turns just the ready dot off. A value of 4 turns both on.
 */
const way = (picture: number, wayTitle: string, strength: number | false) => ({
  banner: `Pve/copy_banner${picture}`,
  wayName: `Pve/preview_title${picture}`,
  wayTitle,
  purse: strength !== false,
  strength: `剩余体力: ${strength}`,
  ready: !!strength,
  closed: false,
});
/**
 * The last two are locked: their overrides come after the spread so that they win, and closed
 * changes from false to the unlock condition.
 */
export const ways = [
  way(3, '历经一世，名留青史', 4),
  way(1, '更上一层，别有洞天', false),
  way(2, '点亮星图，叩问苍穹', 10),
  { ...way(4, '', false), banner: 'Pve/copy_banner4_lock', wayTitle: false, closed: '宗门14级开启' },
  { ...way(5, '', false), banner: 'Pve/copy_banner5_lock', wayTitle: false, closed: '宗门16级开启' },
];
/**
 * Index 2 is the third entry, with strength 10 and the dot on.
 */
export const sample = ways[2];
