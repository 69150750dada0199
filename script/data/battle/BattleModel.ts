import { modelOf } from '../../common/modelOf';
import { UIID } from '../../misc/UIID';
import type { BeginFighting } from '../../proto/Base/AbstractData';
import { uiManager } from '../../ui/UIManager';

/** Leads into the replay of a fight, and keeps the rest of the game quiet meanwhile. */
export class BattleModel {
  /** a fight is being shown */
  isBattle = false;
  /** factor on every time in a fight */
  combatSpeed = 0.5;
  private waiting: (() => void)[] = [];

  /** Shows a fight that the server has decided; `bgName` is its ground, a picture of the bundle GameBg. What led to it
   *  is seen until `onShown`. */
  goBattle(combatData: BeginFighting, bgName?: string, onShown?: () => void) {
    uiManager.open(UIID.UIFightAnimeView, { combatData, bgName, onShown });
  }
  /** Does it at once, or when the fight that is being shown is over. */
  afterBattle(work: () => void) {
    if (this.isBattle) this.afterNextBattle(work);
    else work();
  }
  /** Does it when the fight that is being shown is over, or else the next one. */
  afterNextBattle(work: () => void) {
    this.waiting.push(work);
  }
  battleEnd() {
    this.isBattle = false;
    for (const work of this.waiting.splice(0)) work();
  }
}
export const battle = modelOf(BattleModel);
