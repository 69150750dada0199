/*
 * The opening screen of a new game in two stages: a story scene that leads on at a tap, then a
 * card for choosing a name. Both stages are in the tree from the start, with node_2 inactive and
 * node_1 shown, and CreateCharacterView sits above them both. The two exported data sets stand for
 * the two stages.
 */
import { Button, prefab } from '@engine';
import { Card, Field, FULL, IconBtn, Painting, Pic, Rich, Row, Slowly, StoryBox, Text } from '@kit';
import { CreateCharacterView } from '@script/view/login/CreateCharacterView';

/**
 * node_1 comes after node_2 and is therefore drawn over it. Its Button sits on the full-size node,
 * so the tap need not hit the story box. The box is called as a function so that the hint can be
 * added to it as a child.
 */
export default prefab('prefab/CreateCharacterUI', () => (
  <node name="create-role" {...FULL}>
    <CreateCharacterView />
    <node name="node_2" {...FULL} active={false}>
      <Painting name="painting" frame="scene:swordsman" />
      <Card x={0} bottom={70} w={640} gap={20} pad={[26, 30, 32, 30]}>
        <Rich name="rt_desc" size={25} self="center" />
        <Row gap={12}>
          <Field name="nameEdBox" hint="请输入名字" max={6} h={72} />
          <IconBtn name="dice" icon="gi:perspective-dice-six-faces-random/paper" look="jade" w={72} />
        </Row>
        <Pic name="begin" frame="button:red" w={380} h={82} self="center">
          <Button />
          <Slowly />
          <Rich name="rt_btn" light size={31} align="center" x={0} y={3} />
        </Pic>
      </Card>
    </node>
    <node name="node_1" {...FULL}>
      {/* a tap anywhere leads on */}
      <Button />
      <Painting frame="scene:ruin" />
      {StoryBox({ name: 'talk' }).add(
        Text({ kind: 'light', size: 20, text: '点击继续', right: 80, bottom: 26 }),
      )}
    </node>
  </node>
));
/**
 * The first stage. It has no entries for node_1 and node_2, so their starting states hold. The
 * string who carries the speaker's name before the question mark and the features of the face
 * after it.
 */
export const sample = {
  talk: {
    who: '姬长庚?sex=man&calling=servant&age=elder&beard=long&eyes=phoenix',
    text: '山门荒了三十年，今日总算等到有人推开它。',
  },
};
/**
 * The second stage. Both nodes have to be switched here, as the layout starts with the story;
 * otherwise node_1 would still cover the card. The name has three characters, within the limit of
 * six.
 */
export const naming = {
  node_1: false,
  node_2: true,
  rt_desc: '<color=#6A3906>请留下名号，让九州记住你。</c>',
  nameEdBox: '云中鹤',
  rt_btn: '<color=#FFFBCA>执掌山门</c>',
};
