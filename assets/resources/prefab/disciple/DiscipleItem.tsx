/*
 * Draws a disciple's card together with its other states in one prefab: the normal face, a layer
 * for a disciple not yet obtained, an empty slot that invites deployment, and a locked slot. The
 * states are full-size layers at the same spot, so whoever fills the card has to switch off those
 * that don't apply. Other prefabs reuse both the card and its sample.
 */
import { Button, prefab } from '@engine';
import { Bar, Column, Dot, FULL, Pic, Row, Text } from '@kit';
import { DiscipleItem } from '@script/view/disciple/DiscipleItem';
import { DiscipleStars } from '@script/view/disciple/DiscipleStars';

/** what lies over a disciple who is still to come */
const StillToCome = () => (
  <node name="noGetVss" {...FULL}>
    <Pic name="pieceBadge" w={100} h={38} x={0} bottom={72} />
    <Bar name="progress" look="gold" h={26} left={18} right={18} bottom={14} />
  </node>
);

/**
 * StillToCome comes last inside the face so that it lies over the portrait, name and stars. Its
 * badge sits at bottom 72, the same height as the appoint pill, and its bar spans 14 to 40 and
 * covers the stars. The empty and locked slots are siblings of the face, not children, so they can
 * show while the face is hidden. The red dot is last, so no layer covers it.
 */
export default prefab('prefab/disciple/DiscipleItem', () => (
  <node name="DiscipleItem" w={228} h={300}>
    <DiscipleItem />
    <node name="generalsVss" {...FULL}>
      <Button />
      <Pic name="generalsIcon" left={5} right={5} top={5} bottom={5} />
      <Pic name="bg" {...FULL} />
      <Pic name="generalsStarLevel" w={56} h={34} left={10} top={10}>
        <Text name="lbLevel" kind="number" size={20} y={1} />
      </Pic>
      <Column right={10} top={10} gap={2}>
        <Pic name="generalsForce" w={44} h={44} />
        <Pic name="generalsCorps" w={44} h={44} />
      </Column>
      <Pic name="generalsQuality" w={70} h={32} left={8} top={48} />
      <Row name="appoint" frame="pill" h={28} pad={[0, 10]} left={8} bottom={72}>
        <Text name="lbBuilding" kind="light" size={18} />
      </Row>
      <Text name="generalsName" kind="number" font="body" size={27} bottom={36} />
      <DiscipleStars size={25} x={0} bottom={10} />
      <StillToCome />
    </node>
    <Pic name="battleBtn" frame="inset" {...FULL}>
      <Button />
      <Pic frame="round:plus" w={78} h={78} y={16} />
      <Text kind="head" size={25} text="上阵" y={-52} />
    </Pic>
    <Pic name="noUnlockVss" frame="inset" {...FULL}>
      <Pic frame="gi:padlock/wood" w={62} h={62} y={34} />
      <Text name="lbUnlock" kind="small" size={21} wrap align="center" w={130} y={-36} />
    </Pic>
    <Dot name="red" right={-4} top={-4} />
  </node>
));
/**
 * Shows the normal face, with the three other states set to false. Portrait, rim and level plate
 * each carry quality 4 and should be changed together. generalsStar matches no node in the markup
 * here; it belongs with DiscipleStars.
 */
export const sample = {
  generalsIcon: 'half:沈听澜?sex=woman&calling=general&quality=4',
  bg: 'rim:4',
  generalsStarLevel: 'plate:4',
  lbLevel: '45',
  generalsForce: 'Disciple/wjhd_shug',
  generalsCorps: 'Common/gun',
  generalsQuality: 'Disciple/wjhd_mj',
  generalsName: '沈听澜',
  generalsStar: 7,
  lbBuilding: '工坊',
  noGetVss: false,
  battleBtn: false,
  noUnlockVss: false,
};
