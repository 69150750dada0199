// The strength that visits take: how much there is of it, in the title bar of their screens, and when there is more.
import { bind, Button, comp, Countdown, Label, type Node, ref, Sprite } from '@engine';
import { Money } from '@kit';
import { pictureOf } from '../../data/bag/goods';
import { visits } from '../../data/PVECopy/PVECopyModel';
import { TiliType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { uiManager } from '../../screens/UIManager';

export const buyStrength = () => uiManager.open(UIID.UIBuyPhysicalStrength, TiliType.Surrender);
/**
 * Empty until the map data has arrived, so no false count is shown meanwhile.
 */
export const strengthText = () =>
  visits().mapData ? `${visits().getCurHfCount()}/${visits().getMaxOmeWine()}` : '';

/**
 * Shows the strength and counts down to the next recovery. It doesn't listen for changes itself:
 * the screen that holds it calls show again when the data is updated.
 */
export class StrengthCounter extends ResKeeper {
  private icon = ref(Sprite);
  private count = ref(Label);
  private recovery = new Countdown();

  onLoad() {
    this.icon.frame = pictureOf(visits().itemId_hufu);
    this.node.get(Button)!.onTap = buyStrength;
    this.node.use(this.recovery);
    // The count isn't raised here; the map data is asked for again, and the new number comes with
    // the answer.
    this.recovery.onEnd = () => visits().getMapListData();
    this.show();
  }
  show() {
    this.count.text = strengthText();
    // recoversAt is in seconds and the countdown wants milliseconds: 1700 becomes 1700000.
    this.recovery.until = 1000 * visits().recoversAt;
  }
}
export const StrengthBar = () =>
  bind(
    Money({ name: 'strength', coin: 'token', bar: true, reach: 8 }).with(comp(Button), comp(StrengthCounter)),
  ) as Node;
