/*
 * Builds the guide overlay from a shade with a hole, a frame around the target, a pointing hand
 * and a speech bubble. The opening and the pointer start with no size at the centre, and their
 * pictures are placed relative to them, so moving the parents carries the pictures along. The
 * light keeps 6 units outside the opening: for one of 100 by 40 it measures 112 by 52.
 */
import { Button, comp, Hole, prefab } from '@engine';
import { Column, FULL, Pic, Rich, Row, Text } from '@kit';
import { Spotlight } from '@script/view/guide/Spotlight';

/** he has kept the gate while it was empty, and knows his way about */
const COMPANION = 'avatar:老茶头?sex=man&calling=servant&age=elder&quality=0';

/**
 * Sets x but no y. The skip row is just 30 high, and reach is there to make it easier to hit.
 */
const Speech = () => (
  <Row name="tip" frame="tooltip" x={0} w={660} pad={[16, 20, 22, 20]} gap={16}>
    <Pic frame={COMPANION} w={92} h={92} />
    <Column grow={1} gap={6}>
      <Rich name="said" size={24} light text="点击任务" />
      <Row name="btn_skip" self="end" h={30} reach={18} gap={2}>
        {comp(Button)}
        <Text kind="light" size={19} color="#c9b48c" text="不用引路" />
        <Pic frame="caret:gold" w={16} h={16} />
      </Row>
    </Column>
  </Row>
);

/** Darkens the screen around what the hand points at. */
export default prefab('prefab/guide/Spotlight', () => (
  <node name="spotlight" {...FULL}>
    <Spotlight />
    <Pic name="btn_bg" frame="shade" opacity={0} {...FULL}>
      {comp(Button)}
      {comp(Hole)}
    </Pic>
    <node name="opening" x={0} y={0} w={0} h={0}>
      <Pic name="light" frame="chosen" left={-6} right={-6} top={-6} bottom={-6} />
    </node>
    <node name="pointer" x={0} y={0} w={0} h={0}>
      <Pic name="hand" frame="fx:hand:gold" w={92} h={92} x={44} y={-52} angle={24} />
    </node>
    <Speech />
  </node>
));
export const sample = { tip: true, said: '掌门，先看看眼下的任务。' };
