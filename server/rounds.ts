// What a player has reached in a round isn't lost when that ends: what he hasn't taken by then comes by letter.
import {
  type Goods,
  type Player,
  aside,
  asOf,
  atDayEnd,
  everybody,
  midnight,
  now,
  profile,
  takeAll,
  thisWeek,
  today,
  together,
} from './frame';
import { sendLetter } from './mail';

/** first day, and the day on which it is over */
export type Days = [from: number, to: number];
export const week = (): Days => [7 * thisWeek() - 3, 7 * thisWeek() + 4];

interface Round {
  /** as the letter calls it */
  name: string;
  /** when the one runs that runs now, or ran last */
  days: (player: Player) => Days;
  /** takes what he may take now and tells what it was, or refuses */
  take: (player: Player) => Goods[];
}
const rounds: Round[] = [];
export const atRoundEnd = (round: Round) => void rounds.push(round);

/** the rounds in which he has been that are over by then, by the day */
function endsOf(player: Player, next: number) {
  const ends = new Map<number, Round[]>();
  for (const round of rounds) {
    const [from, to] = round.days(player);
    if (from <= profile(player).day && to > today() && to <= next)
      ends.set(to, [...(ends.get(to) ?? []), round]);
  }
  return ends;
}
// nobody has done anything since: each ends as it would have if somebody had looked on
atDayEnd(next => {
  const players = everybody().map(player => ({ player, ends: endsOf(player, next) })),
    days = new Set(players.flatMap(({ ends }) => [...ends.keys()]));
  for (const day of [...days].sort((one, other) => one - other))
    asOf(midnight(day) - 1, () => {
      for (const { player, ends } of players) aside(() => settle(player, ends.get(day) ?? []));
    });
});
function settle(player: Player, over: Round[]) {
  const names = new Set<string>(),
    goods: Goods[] = [];
  for (const { name, take } of over)
    aside(() => {
      const rest = takeAll([player], take).flat();
      goods.push(...rest);
      if (rest.length) names.add(name);
    });
  if (!goods.length) return;
  const text = `「${[...names].join('」「')}」已告一段落，掌门尚未领取的奖励，谨随信奉上。`;
  sendLetter(player, { from: '司库', title: '未领奖励', text, ...together(goods) }, now() + 1);
}
