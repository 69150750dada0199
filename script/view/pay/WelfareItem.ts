import { ref, Sprite } from '@engine';
import { type Offer, OfferRow } from './OfferRow';

export interface Welfare extends Offer {
  /** it belongs to the next level */
  isAhead?: boolean;
}

/** What a VIP level brings: red for his own, golden for the one ahead. */
export class WelfareItem extends OfferRow {
  private ribbon = ref(Sprite);

  set data(welfare: Welfare) {
    const [ribbon, ink] = welfare.isAhead ? ['czfl_yellow', '#4a2f12'] : ['czfl_red', '#f6ead0'];
    super.data = welfare;
    this.title.color = ink;
    this.setCommonSprite(this.ribbon, ribbon, 'Pay', 'vipPay/');
  }
}
