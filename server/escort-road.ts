// The highway of the grain carts: whose are on it, what they carry and how often they have been stopped.
import { functionOf } from '@content/functions';
import { rowsOf, settings } from '@content/tables';
import { Tunable } from '@script/names/enums/tunables';
import { draw, everybody, minuteOfDay, minutesOf, now, part, pick, sequence, world } from './frame';
import { neighbours } from './neighbours';

export interface Cart {
  lord: number;
  /** 1 to 5 */
  grade: number;
  /** what it carries, as tables name it */
  ids: string;
  nums: string;
  end: number;
}
/** seconds of the way to the capital */
export const WAY = 1200;

/** seconds from one simulated lord's departure to the next */
const PAUSE = 60,
  OPENS_AT = functionOf('UIDartView').player_level,
  LEVELS = rowsOf('PlayerLevelConfig'),
  { value3, value4 } = settings(Tunable.EscortHours),
  DOUBLE = [value3, value4].map(minutesOf),
  COLUMNS = ['primary', 'middle', 'senior', 'top', 'super'] as const;

/** A cart that sets out at that time; at some hours it is paid double. */
export function cartOf({ id, level }: { id: number; level: number }, grade: number, start = now()): Cart {
  const row = LEVELS[level - 1]!,
    column = COLUMNS[grade - 1]!,
    minute = minuteOfDay(start),
    times = DOUBLE.some(([first, last]) => first <= minute && minute <= last) ? 2 : 1,
    nums = row[`${column}_item_nums`].split('|').map(num => times * Number(num));
  return { lord: id, grade, ids: row[`${column}_item_ids`], nums: nums.join('|'), end: start + WAY };
}

export const stable = part('escort', () => ({
  /** of the next cart */
  grade: 1,
  /** the one that he has sent, until he has had its reward */
  cart: null as Cart | null,
  /** when raiders try it */
  ambushes: [] as number[],
}));

/** simulated lords, the weakest first */
export const travellers = () =>
  neighbours()
    .filter(({ level }) => level >= OPENS_AT)
    .sort((one, other) => one.power - other.power);
/** how often their carts have the grades */
const GRADES = [35, 25, 20, 12, 8];
/** At each turn one of them departs, a weak, a middling and a strong one after another. */
function departure(turn: number) {
  const chance = sequence(7919 * turn),
    all = travellers(),
    third = turn % 3,
    some = all.slice((third * all.length) / 3, ((third + 1) * all.length) / 3);
  return cartOf(pick(some, chance), 1 + draw(GRADES, chance), turn * PAUSE);
}

/** All who are on the road. No lord has two carts there. */
export function road(): Cart[] {
  const turn = Math.floor(now() / PAUSE),
    carts = new Map<number, Cart>();
  for (const player of everybody()) {
    const { cart } = stable(player);
    if (cart && cart.end > now()) carts.set(player.id, cart);
  }
  for (let ago = WAY / PAUSE - 1; ago >= 0; ago--) {
    const cart = departure(turn - ago);
    if (!carts.has(cart.lord)) carts.set(cart.lord, cart);
  }
  return [...carts.values()];
}

const stops = part('roadStops', (): Record<number, { end: number; count: number }> => ({}));
export function stopsOf({ lord, end }: Cart) {
  const known = stops(world)[lord];
  return known?.end === end ? known.count : 0;
}
export const stop = (cart: Cart) =>
  void (stops(world)[cart.lord] = { end: cart.end, count: stopsOf(cart) + 1 });
