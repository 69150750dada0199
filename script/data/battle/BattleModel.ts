import { modelOf } from '../../common/modelOf';
import { UIID } from '../../misc/UIID';
import type { BeginFighting } from '../../proto/Base/AbstractData';
import { uiManager } from '../../ui/UIManager';
import { chanceGiftBag } from '../pay/ChanceGiftBagModel';

/** Leads into the replay of a fight. */
export class BattleModel {
  /** a fight is being shown */
  isBattle = false;
  /** factor on every time in a fight */
  combatSpeed = 0.5;

  /** Shows a fight that the server has decided; `bgName` is its ground, a picture of the bundle GameBg. What led to it
   *  is seen until `onShown`. */
  goBattle(combatData: BeginFighting, bgName?: string, onShown?: () => void) {
    uiManager.open(UIID.UIFightAnimeView, { combatData, bgName, onShown });
  }
  battleEnd() {
    this.isBattle = false;
    chanceGiftBag().addPetsCache();
  }
}
export const battle = modelOf(BattleModel);
