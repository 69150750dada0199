import { Button, Label, ref, Sprite } from '@engine';
import { ConfigHelper } from '../config/ConfigHelper';
import { AppConst } from '../names/AppConst';
import type { UIID } from '../names/UIID';
import { ResKeeper } from '../res/ResKeeper';
import { leaveFor } from '../screens/ways';

/** A way to obtain something: a function, and the button that leads there. */
export class InterfaceJumpNew extends ResKeeper {
  private spIcon = ref(Sprite);
  private theName = ref(Label);
  private desc = ref(Label);
  private go = ref(Button);
  /** runs after the jump */
  private callback?: () => void;

  /** The function, the screens that a jump leaves, and the good for which the player goes. */
  setData(functionId: number, from: UIID | UIID[], good?: number) {
    const row = ConfigHelper.getFunctionConfig(functionId);
    if (!row) return;
    this.setSprite(AppConst.iconFunctionPath + row.icon, this.spIcon);
    this.theName.text = row.name;
    this.desc.text = row.desc;
    this.go.node.active = row.ui_id !== '0';
    this.go.onTap = () => {
      if (leaveFor(functionId, from, good)) this.callback?.();
    };
  }
  setCallback(callback: () => void) {
    this.callback = callback;
  }
}
