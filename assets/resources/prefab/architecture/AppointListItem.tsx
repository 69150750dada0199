/*
 * Builds one candidate in the grid of generals, pressed as a whole. The selection frame comes
 * before the face so that it lies behind it, and the tags follow so that they stay readable on
 * top.
 */
import { Button, comp, prefab } from '@engine';
import { Pic, Row, Tag } from '@kit';
import { AppointListItem } from '@script/view/building/AppointListItem';
import { Face } from '@script/view/building/DiscipleFace';

export default prefab('prefab/architecture/AppointListItem', () => (
  <node name="candidate" w={142} h={174}>
    {comp(Button)}
    {comp(AppointListItem)}
    <Pic name="selectBox" frame="chosen" w={122} h={122} x={0} top={-5} />
    <Face x={0} top={4} />
    <Tag name="recommend" look="gold" text="推荐" right={4} top={2} />
    <Row x={0} bottom={6} gap={2}>
      <Tag name="weirenzhong" look="jade" text="委任中" />
      <Tag name="yishangzhen" look="violet" text="已上阵" />
    </Row>
  </node>
));
/**
 * Four of the flags are independent, so a general can be recommended, chosen and already in the
 * line-up at once.
 */
export const sample = {
  face: 20201,
  recommend: true,
  selectBox: true,
  weirenzhong: false,
  yishangzhen: true,
};
