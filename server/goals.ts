// How far a player is with the goals of activities.
import type { Goal } from '@content/goals';
import type { ActivitiesContentConfig } from '@script/config/rows';
import { TaskStatus } from '@script/names/enums/tasks';
import { type Player, deeds, deedsToday, onBeat, onLeave, part } from './frame';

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

type Row = ActivitiesContentConfig;
type Progress = (player: Player, row: Row) => ReturnType<typeof progressOf>;
/** ids of what he has reached */
const reached = part('reachedGoals', () => ({ ids: [] as number[] }));
/** Who has reached a goal has done so, even if a new version of the game asks for more. `open` tells which he can reach now. */
export function lasting(open: (player: Player) => Row[], progress: Progress): Progress {
  const note = (player: Player) => {
    const { ids } = reached(player);
    for (const row of open(player))
      if (!ids.includes(row.id) && progress(player, row).status === TaskStatus.Completed) ids.push(row.id);
  };
  onBeat(note);
  onLeave(note);
  return (player, row) => {
    const step = progress(player, row),
      isKept = step.status === TaskStatus.Ongoing && reached(player).ids.includes(row.id);
    return isKept ? { ...step, now: step.need, status: TaskStatus.Completed } : step;
  };
}
