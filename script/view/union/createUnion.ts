/*
 * Holds the form that founds a union, and the check of rank and jade that renaming one shares with
 * it. On a tap the form is read first, then mayName() judges VIP level and price, and only then
 * does the request go out. Once it is answered, the hall of the union takes the place of the
 * screen for those without one.
 */
import { Button, Label, ref } from '@engine';
import { Face } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { pictureOf } from '../../data/bag/goods';
import { sociaty } from '../../data/consortia/SociatyModel';
import { player } from '../../data/player/PlayerInfoModel';
import { CCYID, Phrase, Tunable } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { hasGood } from '../../screens/cost';
import { phrase } from '../../screens/phrases';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { FlagForm } from './FlagForm';

/** Whether the player is known well enough and can pay for a name; else he is told what he lacks. Nobody is sent for jade
 *  that he couldn't use here. */
export function mayName(price: number, vip: number) {
  if (player().playerInfo.playerVipLevel >= vip) return hasGood(CCYID.JADE, price);
  TipsMgr.showTips(`VIP${vip}级才可以创建联盟!`);
  return false;
}

/** Founds a union. */
export class createUnion extends ResKeeper {
  private flagForm = ref(FlagForm);
  private limit = ref(Label);
  private create = ref(Button);

  onLoad() {
    // The two settings sit in different columns, the price in value2 and the VIP level in value1.
    // Both rows must exist, or loading throws here.
    const price = Number(ConfigHelper.getDispersionConfig(Tunable.UnionPrice)!.value2),
      vip = Number(ConfigHelper.getDispersionConfig(Tunable.UnionVip)!.value1);
    this.flagForm.value = { name: '', sign: '', icon: 1 };
    this.limit.text = `(${phrase(Phrase.FoundingLimit)})`;
    this.create.node.get(Face)!.value = { price, coin: pictureOf(CCYID.JADE) };
    this.create.onTap = () => {
      const flag = this.flagForm.take();
      // A form that can't be used yields no flag, and then neither VIP level nor jade is looked
      // at.
      if (!flag || !mayName(price, vip)) return;
      sociaty()
        .onCreateConsortia(...flag)
        ?.answered(() => {
          TipsMgr.showTips('恭喜您成功创立联盟！');
          // The hall is opened before the old screen is closed, the same order as when a player
          // joins a union.
          uiManager.open(UIID.UIUnionMainView);
          uiManager.close(UIID.UIUnion);
        }, this);
    };
  }
}
