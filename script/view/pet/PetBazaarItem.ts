/*
 * Draws one entry of the market on its card and starts its purchase. Setting `data` fills the card
 * and binds the button to that entry; the purchase itself goes through `buyOrAsk`, which gets
 * `onBought` to report back to the market.
 */
import { Button, Label, Node, ref } from '@engine';
import { Face } from '@kit';
import { pictureOf } from '../../data/bag/goods';
import type { ShopEntry } from '../../data/shop/entries';
import { ResKeeper } from '../../res/ResKeeper';
import { buyOrAsk } from '../shop/ShopCard';
import { MountFace } from './MountFace';

/** What the mount market sells. */
export class PetBazaarItem extends ResKeeper {
  private face = ref(MountFace);
  private recommended = ref(Node);
  private limit = ref(Label);
  private soldOut = ref(Node);
  /** the guide points at it */
  buyBtn = ref(Button);

  /** what the market does when a mount was bought here */
  onBought = () => {};

  set data(entry: ShopEntry) {
    // `left` has three meanings: 0 is sold out, below 0 is without limit, and above 0 is what
    // remains, as in 2/5.
    const { rewards, row, coin, price, left } = entry,
      isSold = left === 0;
    this.face.value = rewards[0]!.base.id;
    this.recommended.active = row.recommend === 1;
    this.limit.text = `限购：${left < 0 ? '不限量' : `${left}/${row.daily_count}`}`;
    this.soldOut.active = isSold;
    this.buyBtn.enabled = !isSold;
    this.buyBtn.node.get(Face)!.value = { price, coin: pictureOf(coin), gray: isSold };
    this.buyBtn.onTap = () => this.onCilckBuy(entry);
  }
  private onCilckBuy(entry: ShopEntry) {
    // `onBought` is read at the tap and not when `data` is set, so the market may assign it
    // afterwards.
    buyOrAsk(entry, this.onBought, this);
  }
}
