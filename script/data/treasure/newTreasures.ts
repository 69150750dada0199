import { ConfigHelper } from '../../config/ConfigHelper';
import { AppConst } from '../../misc/AppConst';
import { UIID } from '../../misc/UIID';
import { uiManager } from '../../ui/UIManager';
import { battle } from '../battle/BattleModel';
import type { TreasureVo } from './TreasureVo';

/** from this aptitude on a treasure is presented when it is the first of its kind, and not given up without a warning */
export const PRECIOUS = 4;

/** Presents the precious kinds that have come, if none of them was there before. */
export function announce(kinds: readonly number[], before: readonly TreasureVo[]) {
  const news = [...new Set(kinds)].filter(
    kind =>
      ConfigHelper.getWeaponConfig(kind)!.aptitude >= PRECIOUS &&
      !before.some(({ weaponId }) => weaponId === kind),
  );
  if (!news.length) return;
  AppConst.awaitShowWeapon.push(...news);
  battle().afterBattle(() => uiManager.open(UIID.UINewWeaponView));
}
