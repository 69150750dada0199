/*
 * Lays out one spot where the army is rewarded: a bubble with a progress bar, a second bubble with
 * a face and thanks, and a line for the result. All three overlap around the same place and are
 * handed to the ArmyItem script on the root.
 */
import { prefab } from '@engine';
import { Bar, Column, Pic, Row, Text } from '@kit';
import { ArmyItem } from '@script/view/home/ArmyItem';

export default prefab('hall/Home/ArmyItem', () => (
  <node name="ArmyItem" w={200} h={160}>
    <ArmyItem />
    <Column name="reward" frame="bubble:left" x={0} y={0} pad={[14, 18, 26, 18]} gap={6} align="center">
      <Text kind="head" size={24} text="犒赏中..." />
      <Bar name="bar" w={140} h={16} look="gold" />
    </Column>
    <Row name="hint" frame="bubble:right" x={0} y={100} pad={[12, 18, 24, 14]} gap={8}>
      <Pic name="thanks" w={44} h={44} />
      <Text name="words" size={24} wrap={220} />
    </Row>
    <Text name="result" kind="number" size={26} color="#8dff6a" x={0} y={111} />
  </node>
));
export const sample = { thanks: 'emoji:smile', words: '主公万岁！', result: '效果 +5', bar: 0.4 };
