// What a service needs. README.md shows one.
export { on, onGuest, refuse, reply } from './answer';
export { awake } from './asleep';
export { atDayEnd, atMidnight, onBeat, onDay, onEnter, onLeave } from './client';
export { aside, part, takeAll } from './document';
export { deeds, deedsToday, figure } from './figures';
export { atRollCall, everybody, newPlayer, playerOf, playerWith, world } from './game';
export { COINS, CURRENCIES, type Goods, bag, coins, goodIn, goodOf, keeps, purse, together } from './goods';
export { type Growing, change, growing, grown, regrow } from './growing';
export { byIds, columnsOf, dropFrom, idsIn, numbers, sum, takeOnce } from './lists';
export { mirror } from './mirror';
export { Player, profile } from './player';
export { between, draw, pick, random, seed, sequence } from './random';
export {
  asOf,
  clock,
  dayOf,
  midnight,
  minuteOfDay,
  minutesOf,
  now,
  thisMonth,
  thisWeek,
  today,
  weekOf,
} from './time';
export { catchUp } from './turns';
