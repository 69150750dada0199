import { Countdown, Label, ref, Sprite } from '@engine';
import type { ChancePack } from '../../data/pay/ChanceGiftBagModel';
import { ResKeeper } from '../../res/ResKeeper';
import { detailsOf } from './TimedPacks';

/** The tab of a pack, with the time that is left for it. */
export class item_tog extends ResKeeper {
  private ground = ref(Sprite);
  private lab_PackageName = ref(Label);
  private lab_time = ref(Countdown);

  set data(pack: ChancePack) {
    this.lab_PackageName.text = detailsOf(pack).name;
    this.lab_time.until = pack.endTimes * 1000;
  }
  set isChosen(isChosen: boolean) {
    this.ground.frame = `tab:${isChosen ? 'on' : 'off'}`;
  }
}
