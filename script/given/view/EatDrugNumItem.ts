import { Label, ref } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ResKeeper } from '../../res/ResKeeper';

/** How much of a drug a disciple has taken, and may take at most. */
export interface EatDrugInfo {
  id: number;
  curEatNum: number;
  maxEatNum: number;
}

const FREE = '#00a21e',
  FULL = '#e00101';

/** How much of a drug a disciple has taken, of what he may take. */
export class EatDrugNumItem extends ResKeeper {
  private drugName = ref(Label);
  private eaten = ref(Label);

  set data({ id, curEatNum, maxEatNum }: EatDrugInfo) {
    this.drugName.text = `${ConfigHelper.getShopItemConfig(id)?.name ?? ''}：`;
    this.eaten.text = `${curEatNum}/${maxEatNum}`;
    this.eaten.accent = curEatNum < maxEatNum ? FREE : FULL;
  }
}
