/*
 * Lays out one block of a multiple recruitment, with its turn number above a wrapping row of
 * prizes.
 */
import { prefab } from '@engine';
import { Column, Text } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { LotteryRewardItem } from '@script/view/employeeLottery/LotteryRewardItem';

/**
 * Five cells need 5 * 104 + 4 * 20 = 600 units and a sixth would need 724, so ten prizes form two
 * rows on a screen 750 wide.
 */
export default prefab('prefab/employeeLottery/item/LotteryRewardItem', () => (
  <Column name="ten" frame="tooltip" h={372} pad={[14, 12, 20, 12]} gap={10}>
    <LotteryRewardItem />
    <Text name="frequency" kind="number" font="body" size={24} color="gold" self="center" />
    <GoodsRow name="lyReward" wrap spread="center" gap={20} size={104} named light />
  </Column>
));
/**
 * 20107 appears twice because one draw can give duplicates, so ids are not unique keys here.
 */
const FOUND = [20107, 20108, 20103, 20109, 20306, 20107, 20203, 20405, 20101, 20308];
export const sample = { frequency: '第 1 次', lyReward: FOUND.map(id => ({ id })) };
