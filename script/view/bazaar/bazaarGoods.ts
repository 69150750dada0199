/*
 * Shows a supply as an offer card and buys it. The data setter keeps the supply that onBuyBtn()
 * reads, so it must be set before the button is tapped. onBought runs once the purchase has been
 * answered.
 */
import { getReward } from '../../data/bag/goods';
import { bazaar, type Supply } from '../../data/bazaar/BazaarModel';
import { hasGood } from '../../screens/cost';
import { askToOverfill } from '../building/ways';
import { OfferCard } from '../shop/OfferCard';

/** One of the market's supplies. */
export class bazaarGoods extends OfferCard {
  private supply!: Supply;
  onBought = () => {};

  set data(supply: Supply) {
    const { itemId, num, left, coin, price } = supply,
      good = getReward(itemId, num)!;
    this.supply = supply;
    this.show({
      name: good.base.name,
      goods: [good],
      limit: `每日限购：${left}`,
      isSold: left <= 0,
      coin,
      // what is sold out names no price
      price: left > 0 ? price : 0,
    });
  }

  protected onBuyBtn() {
    const { itemId, num, coin, price } = this.supply,
      buy = () => bazaar().onBuyBtn(itemId)?.answered(this.onBought, this);
    // Payment is checked first, so nobody is asked about a full warehouse for something he can't
    // pay.
    if (!hasGood(coin, price)) return;
    // The whole pack has to fit: with room for 10, a pack of 100 asks before buying.
    if (bazaar().roomFor(itemId) >= num) return void buy();
    askToOverfill(buy);
  }
}
