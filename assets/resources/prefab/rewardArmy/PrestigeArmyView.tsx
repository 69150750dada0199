/*
 * Shows the full-screen moment of rewarding the army: a banner, a progress bar with its result and
 * a button to skip the animation. The PrestigeArmyView script is mounted on the root with the
 * full-screen show type.
 */
import { prefab } from '@engine';
import { Bar, Btn, Column, FULL, Pic, Row, Text } from '@kit';
import { UIShowTypes } from '@script/screens/UIView';
import { PrestigeArmyView } from '@script/view/rewardarmy/PrestigeArmyView';

/**
 * The three marks under the bar are fixed captions without names, so they stay the same whatever
 * the progress. The banner and the schedule are separate named nodes, which lets each be handled
 * on its own.
 */
export default prefab('prefab/rewardArmy/PrestigeArmyView', () => (
  <node name="PrestigeArmyView" {...FULL}>
    <PrestigeArmyView showType={UIShowTypes.UIFullScreen} />
    <node name="anim" x={0} y={140}>
      <Pic frame="streamer:red" w={560} h={110} />
      <Text kind="title" size={64} text="犒赏三军" y={8} />
    </node>
    <node name="node_schedule" w={700} h={150} x={0} top={210}>
      <Column frame="row:dark" {...FULL} pad={[16, 34, 22, 34]} gap={10}>
        <Row spread="between">
          <Text name="lb_num" kind="light" bold size={24} />
          <Btn name="btn_jump" text="跳过动画" size="small" look="wood" />
        </Row>
        <Bar name="progress" look="gold" h={24} />
        <Row spread="around">
          {['较差', '一般', '优异'].map(mark => (
            <Text kind="light" size={18} text={mark} />
          ))}
        </Row>
      </Column>
      <Pic name="link" frame="light:gold" w={90} h={90} left={-20} y={-10} opacity={150} />
    </node>
  </node>
));
/**
 * The bar takes a fraction while the label takes a whole number, so 36 goes with 0.36.
 */
export const sample = { lb_num: '效果：36', progress: 0.36 };
