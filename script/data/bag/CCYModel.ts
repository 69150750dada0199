/*
 * Holds the currency amounts as numbers, filled in bulk by initCCY and then kept current by the
 * server's pushes, whose amounts are totals. An unknown id gives null, which callers can tell from
 * an owned 0.
 */
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { receive } from '../../network/talk';
import { PlayerUpdatePlayerInfoPro } from '../../proto/player';
import { modelOf } from '../modelOf';

/** What the player owns of each currency, by its goods id. */
export class CCYModel {
  private counts = new Map<number, number>();

  constructor() {
    receive(PlayerUpdatePlayerInfoPro, push => this.onCCYChange(push), this);
  }

  getCCY(id: number) {
    return this.counts.get(id) ?? null;
  }

  initCCY(ids: number[], counts: (number | string)[]) {
    ids.forEach((id, index) => this.counts.set(id, Number(counts[index])));
    EventMgr.raiseEvent(GameEvent.REFRESH_CURREBCY_ICON);
  }

  private onCCYChange({ moneyId, moneyGold, coinItemId, coinItemNum }: PlayerUpdatePlayerInfoPro) {
    const counts = [moneyGold, ...coinItemNum];
    [moneyId, ...coinItemId].forEach((id, index) => {
      const count = Number(counts[index]),
        before = this.counts.get(id);
      this.counts.set(id, count);
      // From 20 to 90 the offset is 70; a repeated total raises nothing, but a first amount does,
      // even 0.
      if (count !== before) EventMgr.raiseEvent(GameEvent.CCY_CHANGE, { id, offset: count - (before ?? 0) });
    });
  }
}

export const ccy = modelOf(CCYModel);
