import { ConfigHelper } from '../../config/ConfigHelper';
import { UIID } from '../../names/UIID';
import { presently } from '../../screens/presently';
import type { TreasureVo } from './TreasureVo';

/** from this aptitude on a treasure is presented when it is the first of its kind, and not given up without a warning */
export const PRECIOUS = 4;

/** Presents the precious kinds that have come, if none of them was there before. */
export function announce(kinds: readonly number[], before: readonly TreasureVo[]) {
  for (const kind of kinds)
    if (
      Number(ConfigHelper.getWeaponConfig(kind)?.aptitude) >= PRECIOUS &&
      !before.some(({ weaponId }) => weaponId === kind)
    )
      presently(UIID.UINewWeaponView, kind);
}
