/*
 * Lays out the invitation to a mini-game: picture, name, short intro and a button. All four are
 * blank here, even the button's text, so one window can serve different games.
 */
import { prefab } from '@engine';
import { Btn, Column, FULL, Pic, Rim, Text, Window } from '@kit';
import { SmallGameEntrance } from '@script/view/miniGames/SmallGameEntrance';

/**
 * The picture is 374 high in a clip of 300, so 37 are cut off at the top and at the bottom. The
 * rim is outside the clipping node and after it, so it is drawn whole over the cut edges.
 */
export default prefab('prefab/miniGames/SmallGameEntrance', () => (
  <Window name="SmallGameEntrance" title="城中奇事" gap={18}>
    <SmallGameEntrance quickClose />
    <node w={560} h={300} self="center">
      <node clip {...FULL}>
        <Pic name="img_icon" w={560} h={374} x={0} y={0} />
      </node>
      <Rim />
    </node>
    <Column frame="letter" pad={[28, 40, 32, 40]} gap={12} align="center">
      <Text name="lab_name" kind="head" size={32} />
      <Text name="lab_intro" size={25} wrap w={520} align="center" />
    </Column>
    <Btn name="enter" look="red" size="big" self="center" />
  </Window>
));
export const sample = {
  img_icon: 'sea:great',
  lab_name: '灵兽进化',
  lab_intro: '掌门，宗门有一头鲲迟迟无法完成进化',
  enter: '前往查看',
};
