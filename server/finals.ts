// What has ended stays as it ended: a list that pays, or is looked at afterwards, keeps the places of its last moment,
// however much everybody grows before the next one comes to see it.
import { atMidnight, atRollCall, dayOf, now, part, today, world } from './frame';

/** a lord's id, and what he has reached */
export interface Entry {
  id: number;
  value: number;
}
const finals = part('finals', (): Record<string, { end: number; list: Entry[] }> => ({})),
  /** in seconds: until the next contest of a month begins */
  KEPT = 20 * 86_400;

/**
 * A list as it stands, or as it stood when it ended. It ends at a midnight, and whoever pays by it does so `atMidnight`:
 * then nobody has done anything since. The simulated lords are asked for as they were on its last day.
 */
export function listUntil(name: string, end: number, list: (day: number) => Entry[]): Entry[] {
  if (now() < end) return list(today());
  return (finals(world)[`${name} ${end}`] ??= { end, list: list(dayOf(end - 1)) }).list;
}
atMidnight(() => {
  const all = finals(world);
  for (const key in all) if (now() > all[key]!.end + KEPT) delete all[key];
});
atRollCall(isGone => {
  for (const final of Object.values(finals(world))) final.list = final.list.filter(({ id }) => !isGone(id));
});
