import { ref, RichText } from '@engine';
import { HallUIID } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import type { UIHall } from '../hall/UIHall';

/** seconds of a step, and steps of the whole count */
const STEP = 0.05,
  STEPS = 60;

interface Speeds {
  lastNumber: number;
  curNumber: number;
}

/** The city earns more each second than it did: the difference is counted up. */
export class MoneySpeedTip extends UIView {
  private timeLab = ref(RichText);
  private speeds: Speeds = { lastNumber: 0, curNumber: 0 };
  private changeNum = 0;

  onOpen(below: UIID | 0, speeds: Speeds) {
    const hall = uiManager.getUI(UIID.UIHall) as UIHall | undefined;
    if (!hall?.panelNodes.has(HallUIID.Group)) return this.leave();
    this.begin(speeds);
  }
  /** another rise before the first has been counted */
  onOpenAgain({ curNumber }: Speeds) {
    this.begin({ ...this.speeds, curNumber });
  }
  private begin(speeds: Speeds) {
    this.speeds = speeds;
    this.changeNum = 0;
    this.unschedule();
    this.schedule(this.count, STEP);
    this.count();
  }
  private count() {
    const { lastNumber, curNumber } = this.speeds,
      rise = curNumber - lastNumber;
    this.changeNum += Math.ceil(rise / STEPS);
    if (this.changeNum <= rise)
      this.timeLab.text = `<color=#d86100>${lastNumber}</c><color=#00bf0d>+${this.changeNum}</color>`;
    else {
      this.unschedule(this.count);
      this.once(() => this.close(), 1);
    }
  }
}
