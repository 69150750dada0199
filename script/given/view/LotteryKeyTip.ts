import { Label, ref, Toggle } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { GodLotteryPoolConfig } from '../../config/rows';
import { getGood } from '../../data/bag/goods';
import { CCYID } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { PriceTag } from '../../ui/Price';

const KEY = 70022;

/** he has asked not to be asked again */
let isSilent = false;

/** Asks whether missing keys of the vault are to be bought. */
export class LotteryKeyTip extends UIView {
  private lbNum = ref(Label);
  private lbSpend = ref(PriceTag);
  private noTip = ref(Toggle);
  private pool?: GodLotteryPoolConfig;

  onOpen(below: UIID | 0, args?: { id: number; fun?: () => void }) {
    this.pool = ConfigHelper.getGodLotteryPoolConfig(args?.id ?? 0);
    this.showOwned();
    this.noTip.value = isSilent;
    this.noTip.onChange = isOn => (isSilent = isOn);
    this.taps({
      ok: () => {
        args!.fun?.();
        this.close();
      },
    });
  }
  showOwned() {
    if (!this.pool) return;
    const { cost_num, cost_diamond_num } = this.pool,
      missing = Math.max(0, cost_num - getGood(KEY));
    this.lbNum.text = `购买${missing}个秘宝钥匙补齐？`;
    this.lbSpend.value = { id: CCYID.JADE, num: missing * cost_diamond_num };
  }
}
