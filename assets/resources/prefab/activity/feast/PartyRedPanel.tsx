/*
 * Builds the overlay for opening a red envelope, in three states: still closed, opened with a
 * prize, and come too late. Each state is a node of its own in the same middle area, so exactly
 * one of them should be active at a time. The line naming the sender lies outside all three and
 * stays through every state.
 */
import { comp, prefab, Skeleton } from '@engine';
import { Btn, Column, Overlay, Pic, Rich, Row, Text } from '@kit';
import { PartyRedPanel } from '@script/view/feast/PartyRedPanel';

const Words = ({ text }: { text: string }) => <Text kind="title" size={46} align="center" text={text} />;

export default prefab('prefab/activity/feast/PartyRedPanel', () => (
  <Overlay name="PartyRedPanel" dark={190}>
    <PartyRedPanel quickClose />
    <Rich name="rt_content" light size={30} x={0} y={370} align="center" />
    <Pic name="node_normal" frame="fx:envelope" w={420} h={560} y={20}>
      <Column x={0} y={120} gap={4} align="center">
        <Words text="恭喜发财！" />
        <Words text="大吉大利！" />
      </Column>
      <Btn name="btn_open" text="拆开" look="gold" size="big" x={0} bottom={50} />
    </Pic>
    <node name="node_open" w={600} h={600}>
      <node name="sk_open" w={600} h={600}>
        {comp(Skeleton, { data: 'opened' })}
      </node>
      <Column name="node_icon" x={0} y={-250} gap={10} align="center">
        <Words text="恭喜主公" />
        <Row gap={8}>
          <Pic frame="good:宴令:3" w={72} h={72} />
          <Text name="lb_num" kind="number" size={54} color="gold" />
        </Row>
      </Column>
    </node>
    <node name="node_null" w={600} h={600}>
      <node name="sk_null" w={600} h={600}>
        {comp(Skeleton, { data: 'empty' })}
      </node>
      <Text kind="title" size={40} align="center" text="手慢了！ 红包派完了！" y={-230} />
    </node>
  </Overlay>
));
/**
 * The closed envelope is not mentioned, as it is active by default; the other two must be switched
 * off here.
 */
export const sample = {
  rt_content: '<color=#00FF0C>顾长风</c><color=#FFFFFF>的助兴红包</color>',
  node_open: false,
  node_null: false,
};
/**
 * The spread comes first so that the later keys win: node_open turns from false to true while
 * node_null stays false.
 */
export const opened = { ...sample, node_normal: false, node_open: true, lb_num: '28' };
export const missed = { ...sample, node_normal: false, node_null: true };
