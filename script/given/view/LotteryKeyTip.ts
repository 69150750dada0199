import { Label, ref, Toggle } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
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

  onOpen(below: UIID | 0, args?: { id: number; fun?: () => void }) {
    const pool = ConfigHelper.getGodLotteryPoolConfig(args?.id ?? 0);
    if (!pool) return;
    const missing = Math.max(0, pool.cost_num - getGood(KEY));
    this.lbNum.text = `购买${missing}个秘宝钥匙补齐？`;
    this.lbSpend.value = { id: CCYID.JADE, num: missing * pool.cost_diamond_num };
    this.noTip.value = isSilent;
    this.noTip.onChange = isOn => (isSilent = isOn);
    this.taps({
      ok: () => {
        args!.fun?.();
        this.close();
      },
    });
  }
}
