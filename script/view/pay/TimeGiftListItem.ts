/*
 * Draws one row of a list of timed packs. The texts, goods and purchase come from detailsOf and go
 * to the shared OfferRow, while the countdown and the badge are handled here.
 */
import { Countdown, ref, Sprite } from '@engine';
import type { ChancePack } from '../../data/pay/ChanceGiftBagModel';
import { AppConst } from '../../names/AppConst';
import { ResKeeper } from '../../res/ResKeeper';
import { OfferRow } from './OfferRow';
import { detailsOf } from './TimedPacks';

/** A pack with the time that is left for it, and how many times its price it is worth. */
export class TimeGiftListItem extends ResKeeper {
  private offer = ref(OfferRow);
  private lb_time = ref(Countdown);
  private badge = ref(Sprite);

  setInfo(pack: ChancePack, onEnd: () => void) {
    // The description's own tags are cut out, so that the size and colour set below hold
    // throughout: "<b>Half</b> price" becomes "Half price".
    const { name, desc, rebate, price, original_price, goods, buy } = detailsOf(pack),
      words = desc.replace(/<[^>]*>/g, '');
    this.offer.data = {
      title: `<b>${name}</b> <size=18><color=#705839>${words}</color></size>`,
      note: `原价：${original_price}元`,
      goods,
      button: { text: `充点小钱${price}元`, look: 'gold' },
      onTap: buy,
    };
    // The rebate is part of the picture's name, so each value needs its picture.
    this.setSprite(`${AppConst.activityPath}xslb_wz${rebate}`, this.badge);
    this.lb_time.until = pack.endTimes * 1000;
    this.lb_time.onEnd = onEnd;
  }
}
