// The stamina of the copies. A point of each kind comes back by itself every so many minutes, up to as many as one may
// hold; further ones are sold.
//   const visits = stamina(TiliType.Surrender, 10);
//   visits.spend(player, 1);
import { rowsOf } from '@content/tables';
import { CCYID } from '@script/names/enums/goods';
import type { TiliType } from '@script/names/enums/world';
import { TradeGetMobilityInfoOkPro, TradeGetMobilityInfoPro } from '@script/proto/trade';
import { sells, tierPrice } from './counts';
import { type Growing, type Player, change, growing, grown, now, on, part, refuse, reply } from './frame';

const RECOVERY = new Map(rowsOf('MobilityConfig').map(({ id, recovery }) => [id, 60 * recovery])),
  /** growth is reckoned in fractions: what is this close to a whole point is one */
  NEARLY = 1e-6;
const stocks = part('stamina', (): Record<number, Growing> => ({}));

interface Stamina {
  left(player: Player): number;
  /** what there is, when the next point comes or 0, and how many there can be */
  info(player: Player): [amount: number, next: number, most: number];
  spend(player: Player, count: number): void;
  /** gives back a fifth of what one may hold, also to whoever has it all */
  refresh(player: Player): void;
}
const kinds = new Map<number, Stamina>();
/** so many points of a kind can be held, and so many bought in a day */
export function stamina(kind: TiliType, most: number, sold = (_player: Player) => 20): Stamina {
  const seconds = RECOVERY.get(kind)!,
    stockOf = (player: Player) => (stocks(player)[kind] ??= growing(most, 1 / seconds)),
    exactly = (player: Player) => grown(stockOf(player), most) + NEARLY,
    left = (player: Player) => Math.floor(exactly(player)),
    add = (player: Player, count: number) => change(stockOf(player), count, most);
  const copy: Stamina = {
    left,
    info(player) {
      const amount = left(player),
        missing = amount + 1 - exactly(player);
      return [amount, amount < most ? now() + Math.ceil(missing * seconds) : 0, most];
    },
    spend(player, count) {
      if (left(player) < count) refuse('体力不足');
      add(player, -count);
    },
    refresh: player => add(player, Math.ceil(most / 5)),
  };
  kinds.set(kind, copy);
  sells(kind, { coin: CCYID.JADE, price: tierPrice(kind), most: sold, add });
  return copy;
}

/** somebody has rested, or eaten well */
export function refreshAll(player: Player) {
  for (const copy of kinds.values()) copy.refresh(player);
}

on(TradeGetMobilityInfoPro, (player, { mobilityIds }) => {
  const asked = [...kinds].filter(([kind]) => !mobilityIds.length || mobilityIds.includes(kind));
  return reply(TradeGetMobilityInfoOkPro, {
    mobilityIds: asked.map(([kind]) => kind),
    mobilityInfos: asked.map(([, copy]) => copy.info(player).join('|')),
  });
});
