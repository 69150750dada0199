/*
 * Lays out the details of one stage before an attack: the enemy leader's picture beside the stage
 * name, stars and the three deeds, then description, rewards and the attack button. The deeds are
 * three copies of one small row, each with its own StarDeed.
 */
import { prefab } from '@engine';
import { Btn, Column, FULL, NameSign, Pic, Rim, Row, Section, StarRow, Text, Window } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { ExpeditionsView } from '@script/view/Weiguozi/ExpeditionsView';
import { StarDeed } from '@script/view/Weiguozi/StarDeed';

/**
 * Its text node is named `deed`, the key that each entry of the sample's `deeds` uses.
 */
const Deed = () => (
  <Row gap={10}>
    <StarDeed />
    <Pic name="sign" frame="star:gold" w={32} h={32} />
    <Text name="deed" kind="light" size={23} />
  </Row>
);

/**
 * The leader's picture is 520 high and starts 20 down in a node of 420, so it reaches 120 past the
 * foot; the inner node clips that part off. Rim stays outside the clipped node and after it, so it
 * frames the picture. The star row is set to three, as many as there are Deed rows.
 */
export default prefab('prefab/Weiguozi/ExpeditionsView', () => (
  <Window name="ExpeditionsView" title="关卡详情" gap={16}>
    <ExpeditionsView quickClose />
    <node h={420}>
      <node clip {...FULL}>
        <Pic frame="heavens" {...FULL} />
        <Pic name="leader" w={300} h={520} left={20} top={20} />
      </node>
      <Rim />
      <NameSign name="leaderName" size={30} left={24} top={26} />
      <Column right={26} top={34} w={290} gap={16}>
        <Text name="stageName" kind="title" size={38} />
        <StarRow name="stars" of={3} size={44} self="center" />
        <Column name="deeds" frame="row:dark" pad={[18, 18, 22, 20]} gap={12}>
          <Deed />
          <Deed />
          <Deed />
        </Column>
      </Column>
    </node>
    <Text name="desc" kind="body" size={22} align="center" wrap />
    <Section text="关卡奖励" />
    <GoodsRow name="rewards" size={104} spread="center" gap={18} named />
    <Btn name="attackBtn" text="讨伐" look="red" size="big" self="center" />
  </Window>
));
/**
 * The map turns each string into an object with a `deed` key, so that it reaches the text node
 * inside its row.
 */
export const sample = {
  leader: 'full:铁浮屠?sex=man&calling=general&camp=iron',
  leaderName: '铁浮屠',
  stageName: '青龙无声殿',
  desc: '殿中一切声音都会迟到一刻，包括刀声。',
  stars: 2,
  deeds: ['取得胜利', '阵亡不超过1人', '6回合内获胜'].map(deed => ({ deed })),
  rewards: [
    { id: 10012, count: 3 },
    { id: 10011, count: 5 },
    { id: 10004, count: 16000 },
  ],
};
