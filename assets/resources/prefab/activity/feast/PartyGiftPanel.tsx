/*
 * Builds the window for choosing a gift before attending a banquet. The cards are not written out:
 * the layout gets a function that makes one card, and the sample holds one entry per card.
 */
import { prefab } from '@engine';
import { Column, Text, Window } from '@kit';
import { TsLayout } from '@script/ui/TsLayout';
import { PartyGiftPanel } from '@script/view/feast/PartyGiftPanel';
import PartyGiftListItem, { gift } from './PartyGiftListItem';

export default prefab('prefab/activity/feast/PartyGiftPanel', () => (
  <Window name="PartyGiftPanel" title="备礼赴宴">
    <PartyGiftPanel quickClose />
    <Text kind="body" size={23} align="center" text="礼轻情意重，选一份薄礼赴宴吧" />
    <Column name="layout_party" gap={12}>
      <TsLayout of={() => <PartyGiftListItem />} />
    </Column>
  </Window>
));
export const sample = {
  layout_party: [
    gift('清茶一盏', '#30FF00', 20, 50),
    gift('美酒一坛', '#FF00F6', 60, 160),
    gift('明珠一斛', '#FFA200', 150, 420),
  ],
};
