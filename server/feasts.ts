// The feasts that are held now: who hosts them, who has come, what each has added to the mood, and what is told there.
import { rowsById, rowsOf } from '@content/tables';
import {
  type Player,
  aside,
  atRollCall,
  draw,
  now,
  part,
  pick,
  playerOf,
  refuse,
  sequence,
  sum,
  world,
} from './frame';
import { neighbours } from './neighbours';
import { nameOf } from './unions';

export interface Guest {
  lord: number;
  /** PartyGiftConfig id of what he has brought; the host brings nothing */
  gift: number;
  time: number;
  /** the host has taken it */
  isTaken: boolean;
  /** what he has added to the mood */
  mood: number;
  /** what he has done to the guest of honour */
  damage?: number;
  /** boxes of the mood that he has opened, 1 to 3 */
  boxes: number[];
}
export interface Envelope {
  index: number;
  /** place in PartyRedConfig, from 1 */
  tier: number;
  sender: number;
  words: string;
  time: number;
  /** players who have taken a share */
  taken: number[];
}
export interface Feast {
  /** PartyConfig id */
  kind: number;
  host: number;
  ends: number;
  /** the host first */
  guests: Guest[];
  envelopes: Envelope[];
  /** until when the world and the host's union can't be invited again */
  invited: [world: number, union: number];
  /** rich text */
  news: string[];
  /** up to when its simulated guests have lived */
  since: number;
}

/** a simulated lord opens his doors every so many seconds */
const HOSTS = 300,
  /** of the three kinds of feast */
  FAVOURED = [5, 3, 1],
  /** seconds between the turns of simulated guests */
  TURN = 15,
  TOLD = 20;
const KINDS = rowsById('PartyConfig'),
  book = part('feasts', () => ({ held: [] as Feast[], hosts: 0 })),
  seat = part('feastSeat', () => ({ host: 0 }));

atRollCall(isGone => {
  const state = book(world);
  state.held = state.held.filter(({ host, kind }) => !isGone(host) && KINDS.has(kind));
  for (const feast of state.held) feast.guests = feast.guests.filter(({ lord }) => !isGone(lord));
});

const habits: ((feast: Feast, time: number, chance: () => number) => void)[] = [],
  endings: ((feast: Feast) => void)[] = [];
/** what simulated guests may do at every turn of a feast, and what follows its end */
export const atTurn = (deed: (typeof habits)[number]) => void habits.push(deed),
  atEnd = (work: (typeof endings)[number]) => void endings.push(work);

export const kindOf = ({ kind }: Pick<Feast, 'kind'>) => KINDS.get(kind) ?? refuse('没有这种宴席');
export const moodOf = ({ guests }: Feast) => sum(guests, ({ mood }) => mood);
export const guestOf = ({ guests }: Feast, id: number) => guests.find(({ lord }) => lord === id);
export const tell = (feast: Feast, lord: number, deed: string) =>
  void (feast.news = [`<color=#ffd98a>${nameOf(lord)}</color>${deed}`, ...feast.news].slice(0, TOLD));

export function hold(kind: number, host: number, time = now()) {
  const feast: Feast = {
    ...{ kind, host, guests: [], envelopes: [], invited: [0, 0], news: [] },
    ends: time + 60 * kindOf({ kind }).time,
    since: time,
  };
  book(world).held.push(feast);
  attend(feast, host, 0, time);
  tell(feast, host, '大开府门，静候佳宾');
}
export function attend(feast: Feast, lord: number, gift: number, time: number) {
  const guest: Guest = { lord, gift, time, isTaken: !gift, mood: 0, boxes: [] },
    player = playerOf(lord);
  feast.guests.push(guest);
  if (player) sit(player, feast);
  return guest;
}
/** a player is at one feast at a time; his place at another is kept */
export const sit = (player: Player, { host }: Feast) => void (seat(player).host = host);
/** simulated lords who are at no feast */
export function idlers(time: number) {
  const feasts = book(world).held.filter(({ ends }) => ends > time),
    busy = new Set(feasts.flatMap(({ guests }) => guests.map(({ lord }) => lord)));
  return neighbours().filter(({ id }) => !busy.has(id));
}

/** the next simulated lord opens his doors, if one is free */
function openDoors(turn: number) {
  const time = turn * HOSTS,
    chance = sequence(turn),
    kind = draw(FAVOURED, chance) + 1,
    free = idlers(time);
  if (free.length) hold(kind, pick(free, chance).id, time);
}
function liveOn(feast: Feast, until: number) {
  while (feast.since + TURN <= until) {
    feast.since += TURN;
    const chance = sequence(7919 * feast.host + feast.since);
    for (const live of habits) live(feast, feast.since, chance);
  }
}
/** All feasts as they are now: what simulated lords have done meanwhile comes first. */
export function feasts() {
  const state = book(world),
    turn = Math.floor(now() / HOSTS),
    longest = Math.max(...rowsOf('PartyConfig').map(({ time }) => 60 * time));
  state.hosts = Math.min(turn, Math.max(state.hosts, turn - Math.floor(longest / HOSTS)));
  while (state.hosts < turn) {
    state.hosts++;
    aside(() => openDoors(state.hosts));
  }
  for (const feast of state.held) {
    const until = Math.min(now(), feast.ends);
    if (feast.since + TURN <= until && !aside(() => liveOn(feast, until))) feast.since = until;
  }
  const over = state.held.filter(({ ends }) => ends <= now());
  state.held = state.held.filter(({ ends }) => ends > now());
  for (const feast of over) for (const end of endings) aside(() => end(feast));
  return state.held;
}

/** where a player sits, as things were when somebody last asked */
export const tableOf = (player: Player) =>
  book(world).held.find(
    feast => feast.host === seat(player).host && feast.ends > now() && guestOf(feast, player.id),
  );
/** the feast at which a player is, and he himself there */
export function atTable(player: Player) {
  feasts();
  const feast = tableOf(player) ?? refuse('宴会已结束');
  return { feast, guest: guestOf(feast, player.id)! };
}
/** players who are at a feast now, but for one */
export const companyOf = (feast: Feast, but = 0) =>
  feast.guests
    .flatMap(({ lord }) => (lord === but ? [] : (playerOf(lord) ?? [])))
    .filter(player => tableOf(player) === feast);
