import { UIID } from '../../names/UIID';
import { uiManager } from '../../screens/UIManager';
import { PRECIOUS } from './newTreasures';
import type { TreasureVo } from './TreasureVo';

/** what a treasure can be given up for */
export enum Parting {
  /** its materials */
  Decompose = 1,
  /** a new beginning */
  Recast,
}

/** Shows what would come back, after a warning if they are precious. All are of one aptitude. */
export function askToPart(type: Parting, treasures: readonly TreasureVo[]) {
  const quality = treasures[0]!.weaponConfig.aptitude,
    treasureId = treasures.map(({ weaponId }) => weaponId),
    idx = treasures.map(({ id }) => id),
    fun = () => uiManager.open(UIID.UIDecomposeAffirm, { type, treasureId, idx });
  if (quality < PRECIOUS) fun();
  else uiManager.open(UIID.UIDecomposeTipView, { type, quality, fun });
}
