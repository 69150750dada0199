/*
 * Builds a list of daily gift and discount pack rows out of the VIP tables and the award state
 * held by the VIP model. The request has no answer handler here: `VIP_DATA_UPDATE` brings control
 * back to `show`, which rebuilds the rows from the model. `giftOf` and `packOf` give the parts
 * that depend on a level alone, and the functions below them add the button, the tap and the done
 * mark.
 */
import { List, ref } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getRewards, isCCYEnoughToBuy } from '../../data/bag/goods';
import { vipPay, vipRow } from '../../data/pay/VipPayModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ResKeeper } from '../../res/ResKeeper';
import { canPay } from '../../screens/cost';
import type { Offer } from './OfferRow';
import { PayTab } from './PayPrivilegeView';
import { type Welfare, WelfareItem } from './WelfareItem';

/** What his VIP level brings every day, and what the next one would. */
export class vipWelfare extends ResKeeper {
  private list = ref(List);

  onLoad() {
    EventMgr.addEventListener(GameEvent.VIP_DATA_UPDATE, this.show, this);
    this.showOwned();
  }
  ask() {
    vipPay().GetVipList();
  }
  showOwned() {
    // The rows read `vipAwardListData` without a check, so nothing is drawn from here until the
    // model holds it.
    if (vipPay().vipAwardListData) this.show();
  }

  private show() {
    // Below the top level there are four rows: at level 3 of 10, gift 3, pack 3, gift 4 and pack
    // 4. At the top level just the first two remain, since no row exists to look up beyond it.
    const { level, maxLevel } = vipPay(),
      rows: Welfare[] = [dailyGift(level), dailyPack(level), ...(level < maxLevel ? ahead(level + 1) : [])];
    this.list.onCell = (cell, i) => (cell.get(WelfareItem)!.data = rows[i]!);
    this.list.count = rows.length;
  }
}

const giftOf = (level: number) => {
    const { item_ids, item_nums } = vipRow(level)!;
    return { title: `VIP${level}每日福利`, goods: getRewards(item_ids, item_nums) };
  },
  packOf = (level: number) => {
    const { id, shop_item_id, shop_item_num, price_num, predict_price, coin_item_id } =
        ConfigHelper.getShopConfig(vipRow(level)!.day_shop_id)!,
      { name } = ConfigHelper.getShopItemConfig(coin_item_id)!;
    return {
      id,
      offer: {
        title: `VIP${level}折扣礼包`,
        note: `原价:${predict_price}\n现价:${price_num}${name}`,
        goods: getRewards(shop_item_id, shop_item_num),
      },
    };
  };

function dailyGift(level: number): Offer {
  const isTaken = vipPay().vipAwardListData!.wealStatus;
  return {
    ...giftOf(level),
    button: { text: '领取', dot: true },
    onTap: () => vipPay().receiveVipAward(),
    done: isTaken && '已领取',
  };
}
function dailyPack(level: number): Offer {
  // The shop id stays outside the offer, because the dot, the payment check and the lookup need it
  // while the row does not.
  const { id, offer } = packOf(level);
  return {
    ...offer,
    button: { text: '购买', look: 'gold', dot: isCCYEnoughToBuy(id) },
    onTap: () => canPay(id) && vipPay().onBuyVipWeal(),
    done: vipPay().vipAwardListData!.wealPayStatus && '已购买',
  };
}
/** both of the next level, and the way there */
function ahead(level: number): Welfare[] {
  const { yuan } = vipPay().progress,
    way = {
      isAhead: true,
      button: { text: '充值', look: 'jade' } as const,
      onTap: () => EventMgr.raiseEvent(GameEvent.VIP_VIEW_SKIP, PayTab.Pay),
    };
  // Spread order matters: `note` stands last so that it replaces the price note that comes with
  // the pack's offer.
  return [
    { ...giftOf(level), ...way, note: `再充值${yuan}元\n即可领取更高额\n专属福利！` },
    { ...packOf(level).offer, ...way, note: `再充值${yuan}元\n即可购买更高额\n特惠商品！` },
  ];
}
