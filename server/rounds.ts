// What a player has reached in a round isn't lost when that ends: what he hasn't taken by then comes by letter.
import {
  type Goods,
  type Player,
  aside,
  atDayEnd,
  everybody,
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

atDayEnd(() => {
  for (const player of everybody()) aside(() => settle(player));
});
function settle(player: Player) {
  const names = new Set<string>(),
    goods: Goods[] = [];
  for (const { name, days, take } of rounds) {
    const [from, to] = days(player);
    // who hasn't come while it ran has no part in it
    if (to !== today() + 1 || profile(player).day < from) continue;
    aside(() => {
      const rest = takeAll([player], take).flat();
      goods.push(...rest);
      if (rest.length) names.add(name);
    });
  }
  if (!goods.length) return;
  const text = `「${[...names].join('」「')}」已告一段落，掌门尚未领取的奖励，谨随信奉上。`;
  sendLetter(player, { from: '司库', title: '未领奖励', text, ...together(goods) }, now() + 1);
}
