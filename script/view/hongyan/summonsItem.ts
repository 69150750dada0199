import { Label, ref } from '@engine';
import { beauties } from '../../data/hongyan/HongYanModel';
import { ResKeeper } from '../../res/ResKeeper';
import { beautyItem } from './beautyItem';

/** One of those whom a summons has brought, and the charm that she has gained. */
export class summonsItem extends ResKeeper {
  private partner = ref(beautyItem);
  private charm = ref(Label);

  set data(id: number) {
    this.partner.data = { partner: beauties().allPartnerMap.get(id) };
    this.partner.isClick = false;
    this.charm.text = `魅力值+${beauties().attributesMap.get(id)?.split('|')[1] ?? 0}`;
  }
}
