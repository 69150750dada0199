/*
 * Shows another player's cart in a window before it is intercepted: a scene with the horse and
 * truck pictures, facts about the owner, the rewards and the confirm button. StopCarView is
 * attached inside the window. Both pictures are declared without a frame, so they have nothing to
 * draw until a sprite path is given, as the sample does.
 */
import { prefab } from '@engine';
import { Btn, Column, Fact, Inset, Pic, Row, Scenery, Text, Window } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { StopCarView } from '@script/view/dart/StopCarView';

/**
 * The intercept fact has a named column around it, so that line can be addressed as a unit, label
 * and value together, apart from the three facts above.
 */
export default prefab('prefab/dart/StopCarView', () => (
  <Window name="StopCarView" title="拦截粮车" gap={16}>
    <StopCarView quickClose />
    <Scenery view="dawn" h={300}>
      <Pic name="horseIcon" w={330} h={228} x={0} y={-14} />
      <Pic name="grainTruck" w={180} h={54} left={16} top={12} />
    </Scenery>
    <Column gap={8} pad={[0, 18, 0, 18]} align="start">
      <Fact text="名字：" name="playerName" />
      <Fact text="战力：" name="playerCombat" />
      <Fact text="联盟：" name="playerAlliance" />
      <Column name="interceptRow">
        <Fact text="可被拦截数：" name="intercept" />
      </Column>
    </Column>
    <Inset>
      <Text name="rewardHint" kind="head" size={24} />
      <GoodsRow name="rewardList" size={92} spread="center" />
    </Inset>
    <Row spread="center">
      <Btn name="act" size="big" look="red" text="立即拦截" />
    </Row>
  </Window>
));
/**
 * The truck sprite zzjl is the one that grainTruckItem's table gives for grade 5.
 */
export const sample = {
  horseIcon: 'Pvp/Dart/mc5',
  grainTruck: 'Pvp/Dart/zzjl',
  playerName: '顾长风',
  playerCombat: '12.8万',
  playerAlliance: '听涛盟',
  intercept: '2/2',
  rewardHint: '拦截奖励：',
  rewardList: [
    { id: 10001, count: 150000 },
    { id: 10002, count: 50 },
  ],
};
