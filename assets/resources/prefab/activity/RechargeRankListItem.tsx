/*
 * Draws one row of the recharge ranking: rank, player, amount and prizes. The rank mark and the 参与
 * text sit at the same spot in one fixed box, and the text starts inactive, so only one of them
 * should be active at a time. The sample leaves others out and so shows the mark.
 */
import { comp, prefab } from '@engine';
import { Column, ListRow, RankMark, Text } from '@kit';
import { GoodsRow, PlayerHead } from '@script/ui/widgets';
import { RechargeRankListItem } from '@script/view/pay/RechargeRankListItem';

export default prefab('prefab/activity/RechargeRankListItem', () => (
  <ListRow h={130} pad={[10, 20, 14, 14]} gap={18}>
    {comp(RechargeRankListItem)}
    <node w={66} h={80}>
      <RankMark name="place" x={0} />
      <Text name="others" kind="value" size={24} text="参与" x={0} active={false} />
    </node>
    <PlayerHead name="avatar" size={76} />
    <Column grow={1} gap={6} align="start">
      <Text name="holder" kind="head" size={23} />
      <Text name="amount" kind="small" size={20} />
    </Column>
    <GoodsRow name="goods" size={80} isShowName={false} />
  </ListRow>
));
export const sample = {
  place: 1,
  holder: '虚位以待',
  amount: '累计充值5000元',
  goods: [
    { id: 70002, count: 100 },
    { id: 10002, count: 10 },
  ],
};
