/*
 * Draws one entry of the host's list, which is either a gift or an envelope, and lets him take it.
 * Whichever of the two is present decides on the picture or the red node with its count, and on
 * the request that the button sends.
 */
import { Button, Label, Node, ref, Sprite } from '@engine';
import { Face } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { feasts } from '../../data/activity/FeastModel';
import { getRewards, pictureOf } from '../../data/bag/goods';
import { ResKeeper } from '../../res/ResKeeper';
import type { Given } from './given';

/** What a guest has brought, or an envelope of which the host may take his share. */
export class PartyGetGiftListItem extends ResKeeper {
  private sp_icon = ref(Sprite);
  private node_red = ref(Node);
  private lb_num = ref(Label);
  private rt_desc = ref(Label);
  private btn_get = ref(Button);

  set data({ gift, envelope, isTaken, text }: Given) {
    const { get_ids = '', get_nums = '' } = (gift && ConfigHelper.getPartyGiftConfig(gift.id)) || {},
      [first] = getRewards(get_ids, get_nums),
      canTake = !isTaken && !(envelope && envelope.left < 0);
    this.sp_icon.node.active = !!gift;
    // An entry without a first reward leaves the frame untouched; for an envelope the icon is
    // hidden anyway.
    if (first) this.sp_icon.frame = pictureOf(first.base.id);
    this.node_red.active = this.lb_num.node.active = !!envelope;
    if (envelope) this.lb_num.text = `领取：${envelope.left}/${envelope.most}`;
    this.rt_desc.text = text;
    this.btn_get.enabled = canTake;
    this.btn_get.node.get(Face)!.value = {
      text: isTaken ? (envelope && envelope.left <= 0 ? '已抢完' : '已领取') : '领取',
      gray: !canTake,
    };
    // A gift is claimed by the guest it is from, an envelope by its index.
    this.btn_get.onTap = () => {
      if (gift) feasts().getGuestGift(gift.from);
      if (envelope) feasts().getGuestRed(envelope.index);
    };
  }
}
