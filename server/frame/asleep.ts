// Saves outlive tables. What no table knows any more sleeps in its player's file, and is his again once one knows it.
import { part } from './document';
import { atRollCall, everybody } from './game';
import type { Player } from './player';

const asleep = part('asleep', (): Record<string, Record<string, unknown>> => ({}));

/**
 * Of what a player has by id, only this is awake: `awake('disciples', disciples, (_, id) => PEOPLE.has(id))`.
 * `forget` leaves out what refers to the others.
 */
export function awake<Entry>(
  name: string,
  entriesOf: (player: Player) => Record<number, Entry>,
  isKnown: (entry: Entry, id: number) => boolean,
  forget?: (player: Player, sleeps: (id: number) => boolean) => void,
) {
  atRollCall(() => {
    for (const player of everybody()) {
      const entries: Record<string, Entry> = entriesOf(player),
        all = { ...(asleep(player)[name] as typeof entries | undefined), ...entries },
        sleeping = Object.fromEntries(Object.entries(all).filter(([id, entry]) => !isKnown(entry, +id)));
      Object.assign(entries, all);
      for (const id in sleeping) delete entries[id];
      asleep(player)[name] = sleeping;
      forget?.(player, id => id in sleeping);
    }
  });
}
