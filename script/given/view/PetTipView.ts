import { Button, Label, ref } from '@engine';
import { beauties } from '../../data/hongyan/HongYanModel';
import { CCYID } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import type { PartnerHeartPartnerOkPro } from '../../proto/partner';
import { hasGood } from '../../screens/cost';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { PriceTag } from '../../ui/Price';

const STAY = 0.5;

/** Time with the current beauty, again and again, and what it brings each time. */
export class PetTipView extends UIView {
  private intimacy = ref(Label);
  private charm = ref(Label);
  private exp = ref(Label);
  private cost = ref(PriceTag);
  private dote = ref(Button);

  onOpen(below: UIID | 0) {
    this.dote.onTap = () => this.heartPartner();
    this.show(0, 0);
  }
  private get price() {
    return Number(beauties().getHeartCost() ?? 0);
  }
  private show(intimacy: number, exp: number) {
    this.cost.value = { id: CCYID.JADE, num: this.price };
    this.intimacy.value = intimacy;
    this.charm.value = 0;
    this.exp.value = exp;
  }
  private heartPartner() {
    if (hasGood(CCYID.JADE, this.price)) beauties().heartPartner()?.answered(this.onDoted, this);
  }
  private onDoted({ addIntimacy, addExp }: PartnerHeartPartnerOkPro) {
    this.show(addIntimacy, addExp);
    if (addIntimacy) void TipsMgr.showPartnerTips(`亲密度+${addIntimacy}`, 0, STAY);
    if (addExp) void TipsMgr.showPartnerTips(`红颜经验+${addExp}`, 1, STAY);
  }
}
