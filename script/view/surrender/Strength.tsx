// The strength that visits take: how much there is of it, in the title bar of their screens, and when there is more.
import { bind, Button, comp, Component, Countdown, Label, type Node, ref, Sprite } from '@engine';
import { Money } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { visits } from '../../data/PVECopy/PVECopyModel';
import { AppConst } from '../../misc/AppConst';
import { TiliType } from '../../misc/enums';
import { UIID } from '../../misc/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { uiManager } from '../../ui/UIManager';
import { formatSecond } from '../../utils/durations';

export const buyStrength = () => uiManager.open(UIID.UIBuyPhysicalStrength, TiliType.Surrender);
export const strengthText = () => `${visits().getCurHfCount()}/${visits().getMaxOmeWine()}`;

export class StrengthCounter extends ResKeeper {
  private icon = ref(Sprite);
  private count = ref(Label);

  onLoad() {
    const { icon } = ConfigHelper.getShopItemConfig(visits().itemId_hufu)!;
    this.setSprite(AppConst.iconItemPath + icon, this.icon);
    this.node.get(Button)!.onTap = buyStrength;
    this.show();
  }
  show() {
    this.count.text = strengthText();
  }
}
export const StrengthBar = () =>
  bind(
    Money({ name: 'strength', coin: 'token', bar: true, reach: 8 }).with(comp(Button), comp(StrengthCounter)),
  ) as Node;

/** Tells when there will be more, and hides when there is enough. */
export class Recovery extends Component {
  private time = ref(Countdown);

  onLoad() {
    this.time.format = formatSecond;
    this.time.onEnd = () => (this.node.active = false);
  }
  show() {
    const seconds = visits().getRecoverTime();
    this.node.active = seconds > 0;
    this.time.value = Math.max(0, seconds);
  }
}
