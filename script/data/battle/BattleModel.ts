import { assets } from '@engine';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import type { BeginFighting } from '../../proto/Base/AbstractData';
import { uiManager } from '../../screens/UIManager';
import { modelOf } from '../modelOf';

/** a fight from the first look to the last word */
const SCREENS = ['FightAnimeView', 'FightingUI', 'BattleResult', 'PartyBattleResult'];

/** Leads into the replay of a fight. */
export class BattleModel {
  /** a fight is being shown */
  isBattle = false;
  /** factor on every time in a fight */
  combatSpeed = 0.5;

  /** Brings all of its screens ahead of the first: the line may break while the armies meet. Tells whether they are there. */
  prepare = () =>
    assets.loadAll(SCREENS.map(screen => `prefab/battle/${screen}`)).then(
      () => true,
      () => false,
    );
  /** Shows a fight that the server has decided; `bgName` is its ground, a picture of the bundle GameBg. What led to it
   *  is seen until `onShown`. */
  goBattle(combatData: BeginFighting, bgName?: string, onShown?: () => void) {
    void this.prepare();
    uiManager.open(UIID.UIFightAnimeView, { combatData, bgName, onShown });
  }
  battleEnd() {
    this.isBattle = false;
    EventMgr.raiseEvent(GameEvent.BATTLE_END);
  }
}
export const battle = modelOf(BattleModel);
