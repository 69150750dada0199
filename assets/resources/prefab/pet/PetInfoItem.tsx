/*
 * Draws one mount tile of the room's list. The face leaves the bottom 40 units free for the combat
 * strip, while level, rider and pick mark are pinned near the top. Button belongs to the root
 * node, so the tile as a whole takes the tap.
 */
import { Button, prefab } from '@engine';
import { Pic, Row, Text } from '@kit';
import { MountCard } from '@script/view/pet/MountFace';
import { PetInfoItem } from '@script/view/pet/PetInfoItem';

export default prefab('prefab/pet/PetInfoItem', () => (
  <node name="PetInfoItem" h={272}>
    <PetInfoItem />
    <Button />
    <MountCard name="face" left={0} right={0} top={0} bottom={40} />
    <Row frame="pill" left={12} top={12} pad={[3, 12]}>
      <Text name="level" kind="number" size={20} />
    </Row>
    <Row name="rider" frame="tag:jade" left={12} top={48} pad={[2, 10]} gap={4}>
      <Pic frame="gi:cavalry/gold" w={22} h={22} />
      <Text name="riderName" kind="number" font="body" size={19} />
    </Row>
    <Pic name="pick" w={48} h={48} right={10} top={10} />
    <Row frame="strip" left={0} right={0} bottom={0} h={38} spread="center">
      <Text name="combat" kind="light" size={20} />
    </Row>
  </node>
));
/**
 * The rider flag is not set here; PetRoomView adds it for each row, derived from riderName.
 */
export const sample = { face: 50601, level: '36级', riderName: '沈听澜', combat: '战力:8640', pick: false };
