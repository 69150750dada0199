/*
 * Lays out the adventure window met during a challenge: a scene with a chest or a stranger, a
 * description, and one of three panels. The panels overlap in one node and follow the order
 * reward, choice, errand, which the sample's booleans rely on. The button for deciding later
 * stands outside that node, so it does not depend on which panel is chosen.
 */
import { prefab } from '@engine';
import { Btn, Column, Pic, Row, Scenery, Text, Window } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { ErrandPanel } from '@script/view/building/Errand';
import { ChallengeAdventureUI } from '@script/view/mainChallenge/ChallengeAdventureUI';

/**
 * lyReward and nothing share the centre of a fixed 136-high box, so swapping one for the other
 * leaves the confirm button where it is. The two option buttons have no names and are told apart
 * by their order.
 */
export default prefab('prefab/mainChallenge/ChallengeAdventure', () => (
  <Window name="adventure" title="" gap={18}>
    <ChallengeAdventureUI />
    <Scenery view="dawn:bare" h={264} clip>
      <Pic name="chest" frame="fx:rays:gold" w={420} h={420} x={0} y={0}>
        <Pic frame="MainChallenge/mainHall/baoxiang_open" w={200} h={200} />
      </Pic>
      <Pic name="stranger" w={198} h={264} x={0} y={-10} />
    </Scenery>
    <Column frame="letter" pad={[30, 40, 34, 40]}>
      <Text name="lbDesc" size={24} wrap />
    </Column>
    <node name="panels" h={290}>
      <Column left={0} right={0} top={10} gap={20} align="center">
        <node h={136} w={600}>
          <GoodsRow name="lyReward" size={104} named x={0} y={0} />
          <Text name="nothing" kind="small" text="这一趟，空手而归。" x={0} y={0} />
        </node>
        <Btn name="confirmBtn" text="确定" look="red" size="big" />
      </Column>
      <Column name="options" left={0} right={0} top={26} gap={20} align="center">
        <Btn look="jade" size="big" w={470} />
        <Btn look="gold" size="big" w={470} />
      </Column>
      <Column left={0} right={0} top={0} gap={12} align="center">
        <ErrandPanel />
        <Btn name="sendBtn" text="派遣" look="red" size="big" />
      </Column>
    </node>
    <Row spread="center" h={58}>
      <Btn name="later" text="容我想想" look="wood" size="small" />
    </Row>
  </Window>
));
/**
 * A choice event: panel 1 is on, chest is false and stranger gives a portrait. The two labels in
 * options line up with the two unnamed buttons.
 */
export const sample = {
  screenTitle: '拦路老者',
  chest: false,
  stranger: 'half:老者?sex=man&age=elder&calling=taoist&bare=1',
  lbDesc: '一位老者横坐山道当中，说自己在等一个肯陪他下棋的人。',
  panels: [false, true, false],
  options: ['陪他下一局', '绕道而行'],
};
