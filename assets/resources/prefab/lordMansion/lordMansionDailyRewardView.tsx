/*
 * Lays out the daily salary window: a centred row of goods in an inset and one receive button. The
 * component is imported as View because a lowercase JSX tag would be read as a built-in element.
 */
import { prefab } from '@engine';
import { Btn, Inset, Window } from '@kit';
import { GoodsRow } from '@script/ui/widgets';
import { lordMansionDailyRewardView as View } from '@script/view/lordMansion/lordMansionDailyRewardView';

export default prefab('prefab/lordMansion/lordMansionDailyRewardView', () => (
  <Window name="lordMansionDailyRewardView" title="每日俸禄" w={560} gap={26}>
    <View quickClose />
    <Inset pad={[24, 16, 20, 16]}>
      <GoodsRow name="goods" size={120} named spread="center" gap={20} />
    </Inset>
    <Btn name="receiveBtn" text="领取" look="red" size="big" self="center" />
  </Window>
));
export const sample = { goods: [{ id: 10002, count: 55 }] };
