/*
 * Lets the player choose how many purchases to make, shows what they cost together and sends the
 * request. onOpen keeps the kind, ask fetches the day's counts, and show turns the reply into the
 * cap, the price and the remainder. The choice and its cost change together in choose, and confirm
 * relies on both.
 */
import { Button, Label, ref, RichText, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { pictureOf } from '../../data/bag/goods';
import { visits } from '../../data/PVECopy/PVECopyModel';
import { shop } from '../../data/shop/ShopModel';
import { TiliType } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import type { TradeGetCountInfoOkPro } from '../../proto/trade';
import { hasGood } from '../../screens/cost';
import { UIView } from '../../screens/UIView';

/** as many as the server sells at once, where the day has no limit */
const MOST = 100;

/** Sells stamina, or further goes of the day, for any mode of play: it opens with a TiliType. */
export class BuyPhysicalStrength extends UIView {
  private screenTitle = ref(Label);
  private count = ref(Label);
  private price = ref(Label);
  private coin = ref(Sprite);
  private remainder = ref(RichText);
  private ok = ref(Button);
  private least = ref(Button);
  private minus = ref(Button);
  private plus = ref(Button);
  private most = ref(Button);
  private kind = TiliType.Weiguozhi;
  /** what the chosen number costs */
  private cost = { id: 0, num: 0 };
  private chosen = 1;
  private bought = 0;
  private cap = MOST;

  init() {
    this.least.onTap = () => this.choose(1);
    this.most.onTap = () => this.choose(this.cap);
    // The outer max keeps plus from lowering the number: with a cap of 0 and 1 chosen, it stays at
    // 1.
    this.plus.onTap = () => this.choose(Math.max(this.chosen, Math.min(this.cap, this.chosen + 1)));
    // Minus may go down to 0, which confirm takes as a wish to leave.
    this.minus.onTap = () => this.choose(Math.max(0, this.chosen - 1));
    this.ok.onTap = () => this.confirm();
  }
  onOpen(below: UIID | 0, kind: TiliType) {
    this.kind = kind;
    this.screenTitle.text = kind === TiliType.SurrenderGift ? '购买次数' : '购买体力';
    this.chosen = 1;
  }
  ask() {
    shop().onGetCountInfo(this.kind)?.answered(this.show, this);
  }

  private show({ itemId, maxCount, nowCount }: TradeGetCountInfoOkPro) {
    this.bought = nowCount;
    // A negative maxCount stands for no daily limit. With maxCount 10 and nowCount 4 there are 6
    // left; for SurrenderGift a giftsWelcome of 3 would lower that to 3.
    const left = Math.min(
      maxCount < 0 ? Infinity : maxCount - nowCount,
      this.kind === TiliType.SurrenderGift ? visits().giftsWelcome : Infinity,
    );
    this.cap = Math.min(left, MOST);
    this.cost.id = itemId;
    // A later reply keeps the player's choice but lowers it to the cap: 8 chosen with a cap of 6
    // become 6. The limit itself is at least 1, so a cap of 0 still shows the price of one. bought
    // and cap must be set before this, since choose prices from bought.
    this.choose(Math.min(this.chosen, Math.max(1, this.cap)));
    this.coin.frame = pictureOf(itemId);
    // Shows what the day has left, not the cap: 250 left are shown as 250, though only 100 can be
    // chosen at once.
    const times = left < Infinity ? left : '无数';
    this.remainder.text = `<color=#CEC19D>今日可购买</c><color=#00FF18>${times}</color><color=#CEC19D>次</c>`;
  }
  private choose(count: number) {
    this.chosen = count;
    this.count.text = `${count}`;
    this.cost.num = priceOf(this.kind, this.bought, count);
    this.price.text = `${this.cost.num}`;
  }
  private confirm() {
    if (this.chosen <= 0) return this.close();
    // Without enough of the good nothing is sent and the screen stays open.
    if (!hasGood(this.cost.id, this.cost.num)) return;
    const request =
      this.kind === TiliType.SurrenderGift
        ? visits().addHeroGiftCount(this.chosen)
        : shop().onBuyCount(this.kind, this.chosen);
    // the screen below asks anew how much there is
    request?.answered(() => this.close(), this);
  }
}

/** Of so many purchases, after those that were made today. Each tier adds its price to those below. */
function priceOf(kind: TiliType, bought: number, count: number) {
  // Both columns are lists split by '|'. The kind must have a row, or the destructuring throws.
  const { section, item_num } = ConfigHelper.getCountPriceConfig(kind)!,
    ends = section.split('|').map(Number),
    prices = item_num.split('|').map(Number);
  // The first price counts for every purchase, each further one once the purchase's number exceeds
  // the end before it. With ends 3|6 and prices 10|5|5, the 3rd purchase costs 10, the 4th 15 and
  // the 7th 20. After 2 bought today, 3 more are numbers 3, 4 and 5: 10 + 15 + 15 = 40.
  const tierOf = (number: number) => prices.filter((_, tier) => !tier || number > ends[tier - 1]!);
  return Array.from({ length: count }, (_, place) => tierOf(bought + place + 1))
    .flat()
    .reduce((sum, price) => sum + price, 0);
}
