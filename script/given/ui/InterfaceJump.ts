import { Button, ref, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { AppConst } from '../../names/AppConst';
import { ResKeeper } from '../../res/ResKeeper';

/** A function by its picture alone. Where a tap leads is up to who shows it. */
export class InterfaceJump extends ResKeeper {
  private spIcon = ref(Sprite);
  private callback?: () => void;

  onLoad() {
    const button = this.node.get(Button);
    if (button) button.onTap = () => this.onJump();
  }
  setData(functionId: number) {
    const row = ConfigHelper.getFunctionConfig(functionId);
    if (row) this.setSprite(AppConst.iconFunctionPath + row.icon, this.spIcon);
  }
  setCallback(callback: () => void) {
    this.callback = callback;
  }
  onJump() {
    this.callback?.();
  }
}
