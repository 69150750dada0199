/*
 * Shows packs bought with jade that return jade after a number of days. The request has no handler
 * here: the model raises an event when its data is in, and `show` then reads the end time and the
 * packs from the model.
 */
import { Countdown, List, ref } from '@engine';
import { getRewards } from '../../data/bag/goods';
import { home } from '../../data/home/HomeModel';
import { zeroDollarsBuy, type FreeBuy } from '../../data/pay/ZeroDollarsBuyModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ActId, CCYID } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { hasGood } from '../../screens/cost';
import { UIView } from '../../screens/UIView';
import { type Offer, showOffers } from './OfferRow';

/** Packs whose price comes back after some days. */
export class ZeroDollarsBuyViewUI extends UIView {
  private left = ref(Countdown);
  private list = ref(List);

  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.ZERODOLLARSBUY_DATA_INIT_SUCCEED, this.show, this);
    this.activity = ActId.ZeroDollarsBuy;
    // A first end time from the home model lets the countdown run before the packs arrive; `show`
    // replaces it with the one from their own data.
    this.left.until = home().getActEndTime(this.activity) * 1000;
  }
  ask() {
    zeroDollarsBuy().getFreeBuyInfo();
  }
  private show() {
    this.left.until = zeroDollarsBuy().getEndTime() * 1000;
    showOffers(this.list, zeroDollarsBuy().getArrFreebuy().map(offerOf));
  }
}

function offerOf({ data, buyFlag }: FreeBuy): Offer {
  const { id, name, cost_item_num: price, return_day, return_num, item_id, item_num } = data;
  return {
    title: `${name}\n<color=#b3200f>${return_day}天后返还${return_num}仙玉</color>`,
    goods: getRewards(item_id, item_num),
    button: { text: `${price}仙玉` },
    done: buyFlag && '已购买',
    // Jade is checked against the price first, and the purchase is sent just when `hasGood`
    // agrees.
    onTap: () => hasGood(CCYID.JADE, price) && zeroDollarsBuy().buyFreeBuy(id),
  };
}
