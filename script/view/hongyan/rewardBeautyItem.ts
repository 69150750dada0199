/*
 * Shows one gift with its stock and gain, and sends it to the beauty in partnerId when tapped. The
 * setter reads the effect from the good's own text, and the tap uses the same values for its
 * message.
 */
import { Button, Label, ref } from '@engine';
import { Face } from '@kit';
import { getReward } from '../../data/bag/goods';
import { beauties } from '../../data/hongyan/HongYanModel';
import { ResKeeper } from '../../res/ResKeeper';
import { hasGood } from '../../screens/cost';
import { TipsMgr } from '../../screens/TipsMgr';
import { GridItem } from '../../ui/widgets';

/** `type` of a gift's effect; all others raise charm */
const INTIMACY = 1,
  /** seconds for which the gain is told */
  STAY = 0.5;

/** A gift for a beauty, and what it does. */
export class rewardBeautyItem extends ResKeeper {
  private good = ref(GridItem);
  private title = ref(Label);
  private amount = ref(Label);
  private effect = ref(Label);
  btn = ref(Button);
  partnerId = 0;

  set data(id: number) {
    const { base, count } = getReward(id)!,
      [type, gain = 0] = base.use_effect.split('|').map(part => Number(part.split('=')[1]) || 0),
      value = type === INTIMACY ? '亲密度' : '魅力值';
    this.good.data = { base, count };
    this.title.text = base.name;
    this.amount.text = `数量：${count}`;
    this.effect.text = `赏赐后${value}+${gain}`;
    this.btn.node.get(Face)!.value = { dot: count > 0 };
    this.btn.onTap = () => {
      // Sound and message follow only if a gift is in stock and the request went out.
      if (!hasGood(id, 1) || !beauties().partnerSendPartnerGift(this.partnerId, id)) return;
      this.sound('main/get/effect_dress_open_one');
      void TipsMgr.showPartnerTips(`红颜${value} +${gain}`, 0, STAY);
    };
  }
}
