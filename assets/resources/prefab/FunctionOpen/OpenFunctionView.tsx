/*
 * Announces a newly opened function on a dark overlay: a heading, the icon on top of a light node,
 * and a card with the name, a tip and a button to go there.
 */
import { prefab } from '@engine';
import { Btn, Card, Column, Overlay, Pic, Ribbon, Text } from '@kit';
import { OpenFunctionView } from '@script/view/guide/OpenFunctionView';

/**
 * The ribbon sits 40 above the card's top edge, so the card's top padding of 56 keeps the tip
 * clear of it. The closing caption tells the player that a tap on blank space continues the game,
 * which goes with quickClose.
 */
export default prefab('prefab/FunctionOpen/OpenFunctionView', () => (
  <Overlay name="OpenFunctionView" dark={234}>
    <OpenFunctionView quickClose isPlay={false} />
    <Column x={0} y={0} w={600} gap={20} align="center">
      <Text kind="title" size={50} text="新功能开启" />
      <node w={330} h={330}>
        <node name="light" x={0} y={0} />
        <Pic name="functionIcon" w={210} h={210} x={0} y={0} />
      </node>
      <Card self="stretch" gap={22} align="center" pad={[56, 36, 30, 36]}>
        <Ribbon name="title" text="" x={0} top={-40} />
        <Text name="functionTip" size={26} wrap align="center" />
        <Btn name="look" text="前往查看" look="red" />
      </Card>
      <Text kind="light" text="点击任意空白区域继续游戏" />
    </Column>
  </Overlay>
));
/**
 * The ribbon text is left blank in the layout and comes from title here.
 */
export const sample = {
  functionIcon: 'crest:坐骑:wood',
  title: '坐骑',
  functionTip: '为弟子选一匹良驹，出阵更添威势。',
};
