import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import type { BeginFighting } from '../../proto/Base/AbstractData';
import { uiManager } from '../../screens/UIManager';
import { modelOf } from '../modelOf';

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
    EventMgr.raiseEvent(GameEvent.BATTLE_END);
  }
}
export const battle = modelOf(BattleModel);
