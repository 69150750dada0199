// Dates and times of day. The server's moments, its hours, days and weeks are those of the game's zone, wherever the player
// is. Of the others, where a day or a week begins is the player's own: nothing on the server begins or ends there.
import { clock } from '@engine';
import { two } from './durations';

/** the game's zone is UTC+8 */
const GAME_ZONE = 8 * 60,
  DAY = 86400;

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

/** A date whose own fields (`getHours()` and its like) read as the clocks of the game's zone do. */
export function getAbsTime(milliseconds = 0) {
  const moment = milliseconds || clock.now();
  return new Date(moment + (GAME_ZONE - clock.zone(moment)) * 60_000);
}

/** The moment, in epoch seconds, at which the player's clock shows this; days and months may run over. */
export function momentAt(year: number, month: number, day: number, hour = 0) {
  const shown = Date.UTC(year, month, day, hour),
    guess = shown - clock.zone(shown) * 60_000;
  return (shown - clock.zone(guess) * 60_000) / 1000;
}
/** the beginning of a day that lies some days after that of the moment; a day may begin at another hour than 0 */
export function startOfDay(milliseconds: number, days = 0, hour = 0) {
  const date = clock.local(milliseconds - hour * 3600_000);
  return momentAt(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate() + days, hour);
}

/** in milliseconds, as the moment itself */
export function getDateZeroTime(moment: number | Date) {
  return startOfDay(+moment) * 1000;
}
/** the Monday of the week */
export function getWeekFirstDayDateZeroTime(milliseconds: number) {
  const weekday = clock.local(milliseconds).getUTCDay() || 7;
  return startOfDay(milliseconds, 1 - weekday) * 1000;
}

/** 12:30 as minutes since midnight */
export const minutesOf = (time: string) => {
  const [hours, minutes] = time.split(':').map(Number);
  return hours! * 60 + minutes!;
};
/** The first and the last minute of a window such as "12:00-13:59", in which the server opens something each day. */
export const windowOf = (window: string) => window.split('-').map(minutesOf) as [start: number, end: number];
/** Such hours for players: if their clocks show another time, it says that these are Beijing's. */
export const hoursText = (hours: string) =>
  clock.zone(clock.now()) === GAME_ZONE ? hours : `${hours}（北京时间）`;
/** The moment, in epoch seconds, at which the server's next day begins, or a later one. */
export function nextServerDay(days = 1) {
  const zone = GAME_ZONE * 60;
  return (Math.floor((now() + zone) / DAY) + days) * DAY - zone;
}
/** the same of its week, which begins on Monday */
export const nextServerWeek = () => nextServerDay(7 - ((gameClock().getUTCDay() + 6) % 7));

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
/** 3天 */
export function getProTime2(seconds: number) {
  const minutes = Math.max(1, Math.floor((now() - seconds) / 60));
  if (minutes > 1440) return `${Math.min(30, Math.floor(minutes / 1440))}天`;
  return minutes > 60 ? `${Math.floor(minutes / 60)}小时` : `${minutes}分钟`;
}

/** 6:13:20 */
export function getFormatBySecond3(milliseconds: number) {
  if (milliseconds <= 0) return '00:00:00';
  const date = clock.local(milliseconds);
  return [date.getUTCHours(), date.getUTCMinutes(), date.getUTCSeconds()].join(':');
}
