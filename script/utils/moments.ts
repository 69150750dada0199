// Dates and times of day. The server's moments and its hours are those of the game's zone, wherever the player is; where
// a day or a week begins is the player's own.
import { clock } from '@engine';
import { zeroFill } from './format';

/** the game's zone is UTC+8 */
const GAME_ZONE = 8 * 60;

const two = (value: number) => zeroFill(value, 2);
const now = () => Math.floor(clock.now() / 1000);

/** A date whose UTC fields read as the clocks of the game's zone do. */
export const gameClock = (milliseconds = clock.now()) => new Date(milliseconds + GAME_ZONE * 60_000);
/** Calendar and time of day in the game's zone, by epoch seconds; now for 0. */
export function parseTimeToYMDHMS(seconds = 0) {
  const date = gameClock((seconds || now()) * 1000);
  return {
    year: date.getUTCFullYear(),
    month: date.getUTCMonth() + 1,
    day: date.getUTCDate(),
    hour: date.getUTCHours(),
    min: date.getUTCMinutes(),
    sec: date.getUTCSeconds(),
  };
}
/** 2023/11/15 */
export function secToYMD(seconds?: number) {
  const { year, month, day } = parseTimeToYMDHMS(seconds);
  return `${year}/${two(month)}/${two(day)}`;
}
/** 11月15日 */
export function getMD(seconds?: number) {
  const { month, day } = parseTimeToYMDHMS(seconds);
  return `${month}月${day}日`;
}
/** 2023年11月15日 */
export function getYMD(seconds?: number) {
  return `${parseTimeToYMDHMS(seconds).year}年${getMD(seconds)}`;
}
/** 2023.11.15  06:13:20 */
export function secToYMDHMS(seconds?: number) {
  const { year, month, day, hour, min, sec } = parseTimeToYMDHMS(seconds);
  return `${year}.${two(month)}.${two(day)}  ${two(hour)}:${two(min)}:${two(sec)}`;
}

/** Where the player is, the beginning of a day that lies some days after that of the moment; in epoch seconds. */
function startOfDay(milliseconds: number, days: number) {
  const date = clock.local(milliseconds),
    shown = Date.UTC(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate() + days),
    guess = shown - clock.zone(shown) * 60_000;
  return (shown - clock.zone(guess) * 60_000) / 1000;
}

export function getNextDayStartTime() {
  return startOfDay(clock.now(), 1);
}
/** With the offset 1 the next Monday; from a Monday it is a week away. */
export function secToNextWeek(seconds: number, offset: number) {
  const weekday = clock.local(seconds * 1000).getUTCDay();
  return startOfDay(seconds * 1000, ((7 - weekday) % 7) + offset);
}
/** the Monday of the week, in milliseconds */
export function getWeekFirstDayDateZeroTime(milliseconds: number) {
  const weekday = clock.local(milliseconds).getUTCDay() || 7;
  return startOfDay(milliseconds, 1 - weekday) * 1000;
}

/** 12:30 as minutes since midnight */
const minutesOf = (time: string) => {
  const [hours, minutes] = time.split(':').map(Number);
  return hours! * 60 + minutes!;
};
/** The first and the last minute of a window such as "12:00-13:59", in which the server opens something each day. */
export const windowOf = (window: string) => window.split('-').map(minutesOf) as [start: number, end: number];
/** Whether such a window is open now, its last minute included. */
export function isInTimePeriod(window: string) {
  const [start, end] = windowOf(window),
    date = gameClock(),
    minute = date.getUTCHours() * 60 + date.getUTCMinutes();
  return start <= minute && minute <= end;
}

/** Seconds left until a deadline. */
export function onByCurTime(seconds: number) {
  return seconds - now();
}

export function parseTimeToDate(milliseconds: number) {
  const date = clock.local(milliseconds);
  return { year: date.getUTCFullYear(), month: date.getUTCMonth() + 1, day: date.getUTCDate() };
}
/** 6:13:20 */
export function getFormatBySecond3(milliseconds: number) {
  if (milliseconds <= 0) return '00:00:00';
  const date = clock.local(milliseconds);
  return [date.getUTCHours(), date.getUTCMinutes(), date.getUTCSeconds()].join(':');
}
