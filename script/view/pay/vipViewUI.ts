/*
 * Turns through the VIP levels and sells the gift of the one shown. `turnTo` alone draws a level:
 * the arrows call it for a neighbour, and `show` calls it when VIP data comes, with the level the
 * player chose or else one it picks. `isChosen` carries that difference from one update to the
 * next. After a purchase the list is asked for again.
 */
import { Button, List, Node, ref } from '@engine';
import { arriveSlowly, Face, Words } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getRewards } from '../../data/bag/goods';
import { GiftState, vipPay, vipRow } from '../../data/pay/VipPayModel';
import { shop } from '../../data/shop/ShopModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ResKeeper } from '../../res/ResKeeper';
import { TipsMgr } from '../../screens/TipsMgr';
import { PriceTag, TsLayout } from '../../ui/widgets';
import { Item_hua } from './Item_hua';
import { PayTab } from './PayPrivilegeView';

/** seconds in which a page is turned */
const TURN = 0.5;

/** The gift of each VIP level, sold once to who has reached it. */
export class vipViewUI extends ResKeeper {
  private faces = ref(List);
  private left = ref(Button);
  private right = ref(Button);
  private leftDot = ref(Node);
  private rightDot = ref(Node);
  private gift = ref(Words);
  private goods = ref(TsLayout);
  private full = ref(PriceTag);
  private price = ref(PriceTag);
  private buy = ref(Button);
  /** the level whose gift is shown, which only the arrows change */
  private shown = 0;
  /** the player has turned there himself */
  private isChosen = false;

  onLoad() {
    this.faces.onCell = (face, level) => (face.get(Item_hua)!.data = level);
    this.left.onTap = () => this.turnTo(this.shown - 1, true);
    this.right.onTap = () => this.turnTo(this.shown + 1, true);
    this.buy.onTap = () => this.onBuy();
    EventMgr.addEventListener(GameEvent.VIP_DATA_UPDATE, this.show, this);
    this.showOwned();
  }
  setInfo() {
    // Forgets where he had turned, so the next `show` picks the level itself.
    this.isChosen = false;
  }
  ask() {
    vipPay().GetVipList();
  }

  showOwned() {
    // `turnTo` reads the award data of its level, so nothing is drawn until there is some; the
    // update event then calls `show`.
    if (vipPay().vipAwardListData) this.show();
  }
  /** the lowest gift that he can buy, or else that of the next level */
  private show() {
    const { nextGift, level, maxLevel } = vipPay();
    this.faces.count = maxLevel + 1;
    // With no gift to buy, level 3 of 12 opens on 4, and level 12 stays on 12. The `??` matters,
    // since 0 is a level too and must not be passed over.
    this.turnTo(this.isChosen ? this.shown : (nextGift ?? Math.min(level + 1, maxLevel)), this.isChosen);
  }
  private turnTo(level: number, isChosen: boolean) {
    const model = vipPay(),
      { shop_item_id, shop_item_num, coin_item_id: id, price_num, predict_price } = giftOf(level),
      isBought = model.vipAwardData[level]!.receiveStatus === GiftState.Bought;
    this.shown = level;
    this.isChosen = isChosen;
    // Only a turn of his own is seen moving; a level picked by `show` is there at once.
    this.faces.turn(level, isChosen ? TURN : 0);
    this.left.node.active = level > 0;
    this.right.node.active = level < model.maxLevel;
    // At the two ends this asks about level -1 or `maxLevel + 1`, so `canBuyGift` must have an
    // answer for levels that do not exist.
    this.leftDot.active = model.canBuyGift(level - 1);
    this.rightDot.active = model.canBuyGift(level + 1);
    this.gift.value = `VIP${level}专享礼包`;
    this.goods.data = getRewards(shop_item_id, shop_item_num);
    this.full.value = { id, num: predict_price };
    this.price.value = { id, num: price_num };
    this.buy.enabled = !isBought;
    this.buy.node.get(Face)!.value = {
      text: isBought ? '已购买' : '购买',
      gray: isBought,
      dot: model.canBuyGift(level),
    };
  }
  private onBuy() {
    const { shown } = this;
    // A level he has not reached cannot be bought, so the tap leads to the tab where he can top
    // up.
    if (shown > vipPay().level) EventMgr.raiseEvent(GameEvent.VIP_VIEW_SKIP, PayTab.Pay);
    else
      shop()
        .buyRow(giftOf(shown).id)
        ?.answered(() => {
          TipsMgr.showTips('购买成功！');
          // `shown` is the level of the tap, `this.shown` that of now. If they are equal, the
          // choice is dropped and `show` may move to the next gift; if he turned on while the
          // purchase ran, he stays where he is.
          this.isChosen &&= shown !== this.shown;
          // the next one comes in its place
          arriveSlowly(this.buy.node);
          this.ask();
        });
  }
}
const giftOf = (level: number) => ConfigHelper.getShopConfig(vipRow(level)!.shop_id)!;
