import { Button, ref } from '@engine';
import { ResKeeper } from '../../res/ResKeeper';
import { TipsMgr } from '../../screens/TipsMgr';

/** The band of the rolling notice; its button skips what is running. */
export class RollingTips extends ResKeeper {
  private skip = ref(Button);

  onLoad() {
    this.skip.onTap = () => TipsMgr.closeRollingWord();
  }
}
