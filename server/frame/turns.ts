import { aside } from './document';
import { now } from './time';

/** What goes on while nobody looks is brought up to now, a turn every so many seconds; of a long pause only the last `most`
 *  seconds count. When a turn fails, what was done since the last time is left out. */
export function catchUp(
  state: { since: number },
  turn: number,
  live: (time: number) => void,
  most = Infinity,
) {
  const last = turn * Math.floor(now() / turn),
    since = Math.max(state.since, now() - most);
  if (state.since === last) return;
  aside(() => {
    for (let time = turn * (Math.floor(since / turn) + 1); time <= last; time += turn) live(time);
  });
  state.since = last;
}
