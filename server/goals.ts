// How far a player is with the goals of activities.
import type { Goal } from '@content/goals';
import { TaskStatus } from '@script/names/enums/tasks';
import { type Player, deeds, deedsToday } from './frame';

export type Deeds = ReturnType<typeof deeds>;
const less = (all: Deeds, some: Deeds) =>
  Object.fromEntries(
    Object.entries(all).map(([kind, times]) => [kind, times - (some[kind as keyof Deeds] ?? 0)]),
  ) as Deeds;
/** what he had done before today */
export const deedsBeforeToday = (player: Player) => less(deeds(player), deedsToday(player));
/** what he has done since he had done this */
export const deedsSince = (player: Player, before: Deeds) => less(deeds(player), before);

/** What is counted is taken from these books of deeds: all that he ever did, or the same less what went before. */
export function progressOf(
  player: Player,
  { kind, of, need, counted }: Goal,
  isClaimed: boolean,
  done = deeds(player),
) {
  const now = counted ? (done[kind] ?? 0) : player.figure(kind, of),
    status = isClaimed ? TaskStatus.Received : now >= need ? TaskStatus.Completed : TaskStatus.Ongoing;
  return { now: `${Math.min(now, need)}`, need: `${need}`, status };
}
