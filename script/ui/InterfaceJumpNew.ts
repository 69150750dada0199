import { Button, Label, ref, Sprite } from '@engine';
import { ConfigHelper } from '../config/ConfigHelper';
import { AppConst } from '../misc/AppConst';
import { UIID } from '../misc/UIID';
import { ResKeeper } from '../res/ResKeeper';
import { leaveFor, pageOf } from './DetectionOpen';
import { uiManager } from './UIManager';

/** A way to obtain something: a function, and the button that leads there. */
export class InterfaceJumpNew extends ResKeeper {
  private spIcon = ref(Sprite);
  private theName = ref(Label);
  private desc = ref(Label);
  private go = ref(Button);
  /** runs after the jump */
  private callback?: () => void;

  /** The function, and the screen that a jump leaves. */
  setData(functionId: number, from: UIID) {
    const row = ConfigHelper.getFunctionConfig(functionId);
    if (!row) return;
    this.setSprite(AppConst.iconFunctionPath + row.icon, this.spIcon);
    this.theName.text = row.name;
    this.desc.text = row.desc;
    this.go.onTap = () => {
      const screen = UIID[from] === row.ui_id ? uiManager.getUI(from) : undefined;
      // the function lives on the very screen that the player comes from
      if (screen) screen.onOpen(from, pageOf(row));
      else leaveFor(functionId, from);
      this.callback?.();
    };
  }
  setCallback(callback: () => void) {
    this.callback = callback;
  }
}
