// Numbers about a player that several services ask for, and that the services who know them tell.
import type { Goal } from '@content/goals';
import { part } from './document';
import type { Player } from './player';

/** goals that compare with how things stand, and what only the player's record shows */
export type Figure =
  | Goal['kind']
  /** coins a second, of the city and of the children; income is both */
  | 'cityIncome'
  | 'childrenIncome'
  /** by which share the titles of beauties raise what children earn */
  | 'childrenBonus'
  /** ids of the union and of the campaign point reached */
  | 'union'
  | 'point'
  /** of the disciple with that id, as what his craft adds in office, in thousandths */
  | 'politics'
  | 'craft';
type Teller = (player: Player, of: number) => number;
const tellers = new Map<Figure, Teller[]>();

/** Tells a figure. What several services tell of the same one is summed up. */
export const figure = (name: Figure, teller: Teller) =>
  void tellers.set(name, [...(tellers.get(name) ?? []), teller]);
export const figureOf = (player: Player, name: Figure, of = 0) =>
  (tellers.get(name) ?? []).reduce((sum, teller) => sum + teller(player, of), 0);

type Deeds = { [Kind in Goal['kind']]?: number };
/** how often the player has done what tasks count, ever and today */
export const deeds = part('deeds', (): Deeds => ({})),
  deedsToday = part('deedsToday', (): Deeds => ({}), 'daily');
export function count(player: Player, deed: Goal['kind'], times: number) {
  for (const book of [deeds(player), deedsToday(player)]) book[deed] = (book[deed] ?? 0) + times;
}
