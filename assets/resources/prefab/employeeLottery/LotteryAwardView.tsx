/*
 * Builds the full-screen reveal of a recruitment result, with a table of cards, a list of
 * ten-prize blocks, a row of buttons and two skeleton animations. The table and the list take up
 * the same band of the screen, so they are alternatives, and the sample fills the first while
 * turning the second one's box off. Siblings run from back to front: painting, shade and rays come
 * first, and Skip comes last so that the cover does not lie over it.
 */
import { comp, prefab, Skeleton, type Node } from '@engine';
import { Btn, Column, Each, FULL, ListView, Painting, Pic, Rich, Row, Skip, Slowly, Text } from '@kit';
import { ItemType } from '@script/names/enums';
import { AwardCard } from '@script/view/employeeLottery/AwardItem';
import { CardTable } from '@script/view/employeeLottery/CardTable';
import { LotteryAwardView } from '@script/view/employeeLottery/LotteryAwardView';
import TenPrizes from './item/LotteryRewardItem';

/**
 * The shared band starts 200 from the top and ends 230 from the bottom, which leaves 1334 - 430 =
 * 904 units. A TenPrizes block is 372 high with gaps of 14, so two need 758 and three need 1144,
 * which has to scroll. Move both bands together if the heading or the buttons need more room.
 */
export default prefab('prefab/employeeLottery/LotteryAwardView', () => (
  <node name="LotteryAwardView" {...FULL} w={750} h={1334}>
    <LotteryAwardView />
    <Painting frame="room:banquet@night" />
    <Pic frame="shade" opacity={130} {...FULL} />
    <Pic frame="fx:rays:gold" w={1500} h={1500} x={0} y={20} opacity={60} />
    <node name="rewardNode" {...FULL}>
      <Column top={44} x={0} gap={10} align="center">
        <Text name="heading" kind="title" size={60} text="群贤毕至" />
        <Rich name="coin" size={24} color="#fff3d2" />
      </Column>
      <node name="table" left={0} right={0} top={200} bottom={230}>
        <CardTable />
        <AwardCard name="grid" w={360} x={0} y={0} />
        <node name="lyReward" x={0} y={0}>
          {comp(Each, { of: () => (<AwardCard w={168} />) as Node })}
        </node>
        <Pic name="link" frame="fx:comet:gold" w={260} h={120} x={0} y={0} z={9} opacity={0} />
      </node>
      <ListView
        name="lyMoreReward"
        cell={TenPrizes}
        frame=""
        gap={14}
        left={16}
        right={16}
        top={200}
        bottom={230}
      />
      <Row name="buttons" left={30} right={30} bottom={64} spread="around" align="end">
        <Slowly />
        <Btn name="inToBagBtn" text="纳入麾下" look="jade" size="big" w={290} />
        <Column gap={6} align="center">
          <Row frame="pill" h={46} pad={[0, 18, 0, 12]} gap={6}>
            <Pic name="rewardIcon" w={42} h={42} />
            <Text name="rewardNum" kind="number" size={23} />
          </Row>
          <Btn name="againBtn" text="再招10次" look="red" size="big" w={290} />
        </Column>
      </Row>
    </node>
    <node name="animVss" {...FULL}>
      <node name="anim2" x={0} y={20}>
        {comp(Skeleton)}
      </node>
      <node name="anim1" x={0} y={20}>
        {comp(Skeleton)}
      </node>
    </node>
    <node name="cover" {...FULL} />
    <Skip right={24} top={28} />
  </node>
));

/**
 * fill puts one and the same object in all ten slots, so a change made through one slot shows in
 * the others.
 */
export const sample = {
  coin: '召唤成功，额外铜币9600，并获得',
  rewardIcon: 'icon:求仙令',
  rewardNum: '3/10',
  skip: false,
  animVss: false,
  table: Array(10).fill({ base: { id: 20101, type: ItemType.Disciple, quality_type: 5 }, count: 1 }),
  'lyMoreReward-box': false,
};
