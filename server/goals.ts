// How far a player is with the goals of activities.
import type { Goal } from '@content/goals';
import { TaskStatus } from '@script/names/enums/tasks';
import { type Player, deeds } from './frame';

export type Deeds = ReturnType<typeof deeds>;
/** what has been done since a book was written */
export const less = (all: Deeds, before: Deeds) =>
  Object.fromEntries(
    Object.entries(all).map(([kind, times]) => [kind, times - (before[kind as keyof Deeds] ?? 0)]),
  ) as Deeds;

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
