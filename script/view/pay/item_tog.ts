import { Countdown, Label, ref, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { ChancePack } from '../../data/pay/ChanceGiftBagModel';
import { ResKeeper } from '../../res/ResKeeper';

/** The tab of a pack, with the time that is left for it. */
export class item_tog extends ResKeeper {
  private ground = ref(Sprite);
  private lab_PackageName = ref(Label);
  private lab_time = ref(Countdown);

  set data({ id, endTimes }: ChancePack) {
    this.lab_PackageName.text = ConfigHelper.getTimePackConfig(id)?.name ?? '';
    this.lab_time.until = endTimes * 1000;
  }
  set isChosen(isChosen: boolean) {
    this.ground.frame = `tab:${isChosen ? 'on' : 'off'}`;
  }
}
