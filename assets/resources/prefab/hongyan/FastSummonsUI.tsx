/*
 * Shows the results of a quick summons in two columns over falling petals. The petals fill the
 * screen behind the frame, and the ribbon and the closing hint hang outside the frame by negative
 * offsets, so the list can use its whole area.
 */
import { comp, prefab } from '@engine';
import { FULL, ListView, Overlay, Ribbon, Text } from '@kit';
import { FastSummonsUI } from '@script/view/hongyan/FastSummonsUI';
import { PetalFall } from '@script/view/hongyan/PetalFall';
import summonsItem, { sample as guest } from './item/summonsItem';

export default prefab('prefab/hongyan/FastSummonsUI', () => (
  <Overlay name="FastSummonsUI" dark={215}>
    <FastSummonsUI quickClose isPlay={false} />
    <node name="petals" {...FULL}>
      {comp(PetalFall)}
    </node>
    <node name="frame" w={620} h={656} x={0} y={0}>
      <Ribbon text="群芳来会" x={0} top={-84} w={420} />
      <ListView name="list" cell={summonsItem} cols={2} frame="" {...FULL} />
      <Text kind="light" text="点击任意位置关闭" x={0} bottom={-50} />
    </node>
  </Overlay>
));
/**
 * Four guests in two columns fill two rows.
 */
export const sample = {
  list: [
    guest,
    { partner: 1001, charm: '魅力值+31' },
    { partner: 1002, charm: '魅力值+9' },
    { partner: 1004, charm: '魅力值+18' },
  ],
};
