import { Countdown, List, ref } from '@engine';
import { ConfigManager } from '../../common/ConfigManager';
import type { FreeBuyConfig } from '../../config/rows';
import type { UIID } from '../../misc/UIID';
import { sendOnce } from '../../network/sendOnce';
import { receive, send } from '../../network/talk';
import {
  ActivitiesBuyFreeBuyOkPro,
  ActivitiesBuyFreeBuyPro,
  ActivitiesGetFreeBuyInfoOkPro,
  ActivitiesGetFreeBuyInfoPro,
} from '../../proto/activities';
import { UIView } from '../../ui/UIView';
import { getRewards } from '../../utils/goods';
import { hasJade } from '../../ui/offerJade';
import { type Offer, showOffers } from './OfferRow';

/** Packs whose price comes back after some days. */
export class ZeroDollarsBuyViewUI extends UIView {
  private left = ref(Countdown);
  private list = ref(List);

  onOpen(below: UIID | 0) {
    super.onOpen(below);
    const ask = () => void send(ActivitiesGetFreeBuyInfoPro);
    receive(ActivitiesGetFreeBuyInfoOkPro, this.show, this);
    receive(ActivitiesBuyFreeBuyOkPro, ask, this);
    ask();
  }
  private show({ buyFlag, endTime }: ActivitiesGetFreeBuyInfoOkPro) {
    this.left.until = endTime * 1000;
    showOffers(
      this.list,
      ConfigManager.getConfig('FreeBuyConfig')!.map((pack, i) => offerOf(pack, !!buyFlag[i])),
    );
  }
}

function offerOf(pack: FreeBuyConfig, isBought: boolean): Offer {
  const { id, name, cost_item_num: price, return_day, return_num, item_id, item_num } = pack;
  return {
    title: `${name}　<color=#b3200f>${return_day}天后返还${return_num}仙玉</color>`,
    goods: getRewards(item_id, item_num),
    button: { text: `${price}仙玉` },
    done: isBought && '已购买',
    onTap: () => hasJade(price) && sendOnce(ActivitiesBuyFreeBuyPro, { freeBuyId: id }),
  };
}
