/*
 * Lays out the overlay that ends a banquet contest: an animation above a card with the damage
 * total and a button for the battle details.
 */
import { comp, prefab, Skeleton } from '@engine';
import { Btn, Card, CloseHint, Column, Overlay, Text } from '@kit';
import { PartyBattleResult } from '@script/view/battle/PartyBattleResult';

/**
 * The animation is centred at 280 and is 300 high, so it reaches down to 130. The column below is
 * centred at -60 and grows both ways, so a taller card moves towards the animation.
 */
export default prefab('prefab/battle/PartyBattleResult', () => (
  <Overlay name="PartyBattleResult" dark={196}>
    <PartyBattleResult isPlay={false} quickClose />
    <node name="sk_icon" w={640} h={300} x={0} y={280}>
      {comp(Skeleton)}
    </node>
    <Column left={60} right={60} y={-60} gap={20} align="center">
      <Card gap={16} pad={[28, 30, 34, 30]} self="stretch" align="center">
        <Text kind="body" size={26} wrap align="center" text="经过一番切磋，宴会嘉宾对你的实力十分认可！" />
        <Text name="lb_sum" kind="value" size={38} color="#a32c16" />
        <Btn name="btn_info" text="战斗详情" look="wood" w={200} />
      </Card>
      <CloseHint />
    </Column>
  </Overlay>
));
export const sample = { lb_sum: '伤害数值：547119' };
