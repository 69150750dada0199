/*
 * Confirms a reset of the tower before it is sent. Opening drops the old offer, ask() fetches the
 * cost and the day's count, show() displays them and keeps them in offer, and a tap on ok acts on
 * that stored offer alone. The reset goes out through the tower model, and its outcome is not
 * awaited here.
 */
import { Button, ref, RichText, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { pictureOf } from '../../data/bag/goods';
import { tower } from '../../data/passBeheading/PassBeheadingModel';
import { shop } from '../../data/shop/ShopModel';
import { TiliType, Tunable } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import type { TradeGetCountInfoOkPro } from '../../proto/trade';
import { hasGood } from '../../screens/cost';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';

/** Asks whether to go down again for what the last floors hold. */
export class passBeheadingMoppingUp extends UIView {
  private coin = ref(Sprite);
  private price = ref(RichText);
  private times = ref(RichText);
  private ok = ref(Button);
  /** what the server asks for; none until it has told */
  private offer?: { itemId: number; itemNum: number; left: number };

  init() {
    this.ok.onTap = () => this.onConfirm();
  }
  onOpen(below: UIID | 0) {
    // An offer kept from an earlier opening could hold an old price or count. Without one, a tap
    // on ok does nothing.
    this.offer = undefined;
  }
  ask() {
    shop().onGetCountInfo(TiliType.TowerReset)?.answered(this.show, this);
  }
  private show({ itemId, itemNum, maxCount, nowCount }: TradeGetCountInfoOkPro) {
    // With maxCount 3 and nowCount 1, left is 2. At 0 onConfirm() shows a tip in place of the
    // reset.
    this.offer = { itemId, itemNum, left: maxCount - nowCount };
    this.coin.frame = pictureOf(ConfigHelper.getDispersionConfig(Tunable.TowerReset)!.value1);
    this.price.text = `<color=#FFFFFF>是否花费</c><color=#FF7800>${itemNum}</c>`;
    this.times.text = `<color=#FFFFFF>重置次数（${nowCount}/${maxCount}）</c>`;
  }
  private onConfirm() {
    if (!this.offer) return;
    const { itemId, itemNum, left } = this.offer;
    if (left <= 0) TipsMgr.showTips('今日剩余重置次数不足');
    else if (hasGood(itemId, itemNum)) tower().onResetClimbTower();
    this.close();
  }
}
