import { assets, type Owner } from '@engine';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import type { BeginFighting } from '../../proto/Base/AbstractData';
import { uiManager } from '../../screens/UIManager';
import { modelOf } from '../modelOf';

/** a fight from the first look to the last word */
const SCREENS = ['FightAnimeView', 'FightingUI', 'BattleResult', 'PartyBattleResult'];

interface FightOptions {
  /** its ground, a picture of the bundle GameBg */
  bgName?: string;
  /** what led to the fight is seen until then */
  onShown?: () => void;
}

/** Leads into the replay of a fight. */
export class BattleModel {
  /** a fight is being shown */
  isBattle = false;
  /** factor on every time in a fight */
  combatSpeed = 0.5;
  /** how many have begun in this run */
  private fights = 0;

  /** Brings all of its screens ahead of the first: the line may break while the armies meet. Tells whether they are there. */
  prepare = () =>
    assets.loadAll(SCREENS.map(screen => `prefab/battle/${screen}`)).then(
      () => true,
      () => false,
    );
  /** under which whoever began the present fight waits for its end */
  private get name() {
    return `fight ${this.fights}` as const;
  }

  /** Shows a fight that the server has decided. */
  goBattle(combatData: BeginFighting, told: FightOptions = {}) {
    this.fights++;
    void this.prepare();
    uiManager.open(UIID.UIFightAnimeView, { combatData, ...told });
  }
  /** For whoever has just begun a fight: calls him when its outcome has been shown, unless he has left. */
  whenOver(handler: (hasWon: boolean) => void, owner: Owner) {
    EventMgr.once(this.name, (_, hasWon) => handler.call(owner, !!hasWon), owner);
  }
  /** the player has seen the outcome */
  finish(hasWon: boolean) {
    EventMgr.raiseEvent(this.name, hasWon);
  }
  battleEnd() {
    this.isBattle = false;
    EventMgr.raiseEvent(GameEvent.BATTLE_END);
  }
}
export const battle = modelOf(BattleModel);
