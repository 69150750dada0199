import { ref } from '@engine';
import { type Offer, OfferRow } from './OfferRow';
import { isShowpiece, Showpiece } from './Showpiece';

/** A pack whose price comes back. The first of its goods is shown at half length, if that is a disciple or a mount. */
export class item_purchase extends OfferRow {
  private showpiece = ref(Showpiece);

  set data(offer: Offer) {
    const [first, ...rest] = offer.goods,
      hasPiece = !!first && isShowpiece(first);
    super.data = hasPiece ? { ...offer, goods: rest } : offer;
    this.showpiece.node.active = hasPiece;
    if (hasPiece) this.showpiece.value = first;
  }
}
