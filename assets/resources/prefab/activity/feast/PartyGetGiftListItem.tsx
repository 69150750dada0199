/*
 * Builds one row of the gift list, which serves both plain gifts and red envelopes. The two icons
 * share one plate, and each builder below switches one of them off, so a row shows a single
 * picture.
 */
import { prefab } from '@engine';
import { Btn, Column, ListRow, Pic, Text } from '@kit';
import { PartyGetGiftListItem } from '@script/view/feast/PartyGetGiftListItem';

export default prefab('prefab/activity/feast/PartyGetGiftListItem', () => (
  <ListRow name="PartyGetGiftListItem" h={112}>
    <PartyGetGiftListItem />
    <Pic frame="plate:2" w={76} h={76}>
      <Pic name="sp_icon" frame="good:宴令:3" w={66} h={66} />
      <Pic name="node_red" frame="icon:红包" w={66} h={66} />
    </Pic>
    <Column grow={1} gap={6}>
      <Text name="rt_desc" size={22} wrap lineLimit={2} />
      <Text name="lb_num" kind="small" size={20} />
    </Column>
    <Btn name="btn_get" text="领取" look="red" size="small" />
  </ListRow>
));
export const gift = (rt_desc: string, isTaken = false) => ({
  rt_desc,
  node_red: false,
  lb_num: false,
  btn_get: isTaken ? { text: '已领取', gray: true } : '领取',
});
/**
 * With 5 left the counter reads 5/8 and the button can be pressed; with 0 left it reads 0/8 and
 * the button turns gray.
 */
export const envelope = (rt_desc: string, left: number) => ({
  rt_desc,
  sp_icon: false,
  lb_num: `领取：${left}/8`,
  btn_get: left ? '领取' : { text: '已抢完', gray: true },
});
export const sample = gift('顾长风送来清茶一盏');
