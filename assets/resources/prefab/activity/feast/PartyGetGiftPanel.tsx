/*
 * Builds the window where presents of the banquet are collected, with one list mixing gifts and
 * envelopes. The button that takes everything starts inactive.
 */
import { prefab } from '@engine';
import { Btn, ListView, Text, Window } from '@kit';
import { PartyGetGiftPanel } from '@script/view/feast/PartyGetGiftPanel';
import PartyGetGiftListItem, { envelope, gift } from './PartyGetGiftListItem';

export default prefab('prefab/activity/feast/PartyGetGiftPanel', () => (
  <Window name="PartyGetGiftPanel" title="领取物品" h={1010}>
    <PartyGetGiftPanel quickClose />
    <ListView name="list_gitf" cell={PartyGetGiftListItem} empty="宾客还在路上" />
    <Text kind="small" size={21} align="center" text="未领取的礼物会在宴会结束后通过邮件发送" />
    <Btn name="btn_getAll" text="全部领取" look="red" w={260} self="center" active={false} />
  </Window>
));
/**
 * Covers the four row states: a taken gift, waiting gifts, an emptied envelope and one with 5
 * left. The key must match the list's node name letter by letter.
 */
export const sample = {
  list_gitf: [
    gift('顾长风送来清茶一盏', true),
    gift('沈清歌送来美酒一坛'),
    envelope('山高水长，情谊不散', 0),
    gift('裴无咎送来清茶一盏'),
    envelope('主人家好酒，当浮一大白！', 5),
  ],
};
