/*
 * Shows the prize pool as a scrolling list of PrizeRowItem blocks in a window 1080 high.
 */
import { prefab } from '@engine';
import { ListView, Window } from '@kit';
import { GeneralPrizeView } from '@script/view/employeeLottery/GeneralPrizeView';
import PrizeRowItem, { sample as row } from './item/PrizeRowItem';

export default prefab('prefab/employeeLottery/GeneralPrizeView', () => (
  <Window name="GeneralPrizeView" title="奖池一览" h={1080}>
    <GeneralPrizeView quickClose />
    <ListView name="awardList" cell={PrizeRowItem} gap={8} pad={8} />
  </Window>
));
/**
 * The same row object is used three times, so editing it changes all three.
 */
export const sample = { awardList: [row, row, row] };
