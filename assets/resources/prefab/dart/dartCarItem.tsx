/*
 * Draws one cart on the road, with a halo and a carriage skeleton under a pill that holds name,
 * timer and combat value. DartView stamps this prefab into its road, whose height is three of
 * these cells. The carriage skeleton has no data here and needs it set at run time.
 */
import { HIGHWAY } from '@art/places/highway-sizes';
import { Button, comp, prefab, Skeleton } from '@engine';
import { Column, Pic, Row, Text, Timer } from '@kit';
import { dartCarItem } from '@script/view/dart/dartCarItem';

/** of the drawn cart, and how far its wheels stand below its middle */
const SCALE = 0.56,
  WHEELS = 112;

/**
 * The skeletons hang on a tiny anchor raised so that the wheels touch the road: 112 below the
 * middle at scale 0.56 is 62.72 above HIGHWAY.road. Change SCALE alone and the anchor follows. The
 * halo keeps its own scale of 0.9.
 */
export default prefab('prefab/dart/dartCarItem', () => (
  <node name="dartCarItem" w={236} h={HIGHWAY.lane} ay={1}>
    {comp(Button)}
    {comp(dartCarItem)}
    <node w={1} h={1} x={0} bottom={HIGHWAY.road + SCALE * WHEELS}>
      <node name="link" scale={0.9}>
        {comp(Skeleton, { data: 'effect/halo' })}
      </node>
      <node name="carriage" scale={SCALE}>
        {comp(Skeleton)}
      </node>
    </node>
    <Column frame="pill" x={0} top={2} pad={[3, 18, 4, 18]} gap={0} align="center">
      <Row gap={4} h={26}>
        <Pic name="myIcon" frame="seal:我:red" w={26} h={26} />
        <Text name="playerName" kind="light" bold size={20} />
        <Timer name="time" kind="light" size={18} color="#ffd978" />
      </Row>
      <Text name="combat" kind="light" size={18} />
    </Column>
  </node>
));
export const sample = { playerName: '顾长风', combat: '战力:12.8万', time: 812 };
