/*
 * Shows a window of short-lived offers by handing OfferBoard its texts, art and cell type. The
 * time left belongs to each row, so the board gets no format here.
 */
import { comp, prefab } from '@engine';
import { CloseHint, Window } from '@kit';
import { OfferBoard } from '@script/view/pay/OfferBoard';
import { TimerGift } from '@script/view/pay/TimerGift';
import TimeGiftListItem, { sample as pack } from './TimeGiftListItem';

export default prefab('prefab/activity/TimerGift', () => (
  <Window name="TimerGift" title="限时礼包" h={1000}>
    {comp(TimerGift, { quickClose: true })}
    <OfferBoard
      title="机缘已至"
      text="每份礼包只出现一日，限购一次"
      view="dusk:red"
      art="icon:礼包"
      cell={TimeGiftListItem}
    />
    <CloseHint kind="small" size={20} self="center" />
  </Window>
));
/**
 * The second entry copies the first but has 4000 seconds left, or 1:06:40.
 */
export const sample = { list: [pack, { ...pack, lb_time: 4000, badge: 'seal:六倍:red' }] };
