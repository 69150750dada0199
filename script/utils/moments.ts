// Dates and times of day. The server's moments, its hours, days and weeks are those of the game's zone, wherever the player
// is. Of the others, where a day or a week begins is the player's own: nothing on the server begins or ends there.
import { clock } from '@engine';
import { zeroFill } from './format';

/** the game's zone is UTC+8 */
const GAME_ZONE = 8 * 60,
  DAY = 86400;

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
/** 11-15 6:13:20 */
export function getDateHoursStamp(seconds?: number, separator = '-') {
  const { month, day, hour, min, sec } = parseTimeToYMDHMS(seconds);
  return `${two(month)}${separator}${two(day)} ${[hour, min, sec].map(part => part || '00').join(':')}`;
}
/** the full days of the month that have passed */
export function secToD(seconds?: number) {
  return two(parseTimeToYMDHMS(seconds).day - 1) + '天';
}
export function getAbsHour(milliseconds = 0) {
  return parseTimeToYMDHMS(milliseconds / 1000).hour;
}

/** A date whose own fields (`getHours()` and its like) read as the clocks of the game's zone do. */
export function getAbsTime(milliseconds = 0) {
  const moment = milliseconds || clock.now();
  return new Date(moment + (GAME_ZONE - clock.zone(moment)) * 60_000);
}
/** that date at a time of its day, in milliseconds */
export function getHoursTime(milliseconds: number, hour = 0, minute = 0, second = 0, rest = 0) {
  return getAbsTime(milliseconds).setHours(hour, minute, second, rest);
}
export function leftTodayOpenTime(milliseconds: number) {
  return getHoursTime(milliseconds);
}
/** Milliseconds until that hour next begins in the game's zone, from the full second of the moment. */
export function leftTodayEndTime(milliseconds: number, hour = 0) {
  const { hour: nowHour, min, sec } = parseTimeToYMDHMS(milliseconds / 1000),
    passed = nowHour * 3600 + min * 60 + sec;
  return (hour * 3600 - passed + (nowHour < hour ? 0 : DAY)) * 1000;
}

/** The moment, in epoch seconds, at which the player's clock shows this; days and months may run over. */
function momentAt(year: number, month: number, day: number, hour = 0) {
  const shown = Date.UTC(year, month, day, hour),
    guess = shown - clock.zone(shown) * 60_000;
  return (shown - clock.zone(guess) * 60_000) / 1000;
}
/** the beginning of a day that lies some days after that of the moment; a day may begin at another hour than 0 */
function startOfDay(milliseconds: number, days = 0, hour = 0) {
  const date = clock.local(milliseconds - hour * 3600_000);
  return momentAt(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate() + days, hour);
}

export function getNowDayStartTime() {
  return startOfDay(clock.now());
}
export function getNextDayStartTime() {
  return startOfDay(clock.now(), 1);
}
export function secToTomorrow(seconds: number, hour = 0) {
  return startOfDay(seconds * 1000, 1, hour);
}
/** With the offset 1 the next Monday; from a Monday it is a week away. */
export function secToNextWeek(seconds: number, offset: number, hour = 0) {
  const weekday = clock.local(seconds * 1000 - hour * 3600_000).getUTCDay();
  return startOfDay(seconds * 1000, ((7 - weekday) % 7) + offset, hour);
}
export function secToNextMonth(seconds: number, day: number, hour = 0) {
  const date = clock.local((seconds - hour * 3600) * 1000);
  return momentAt(date.getUTCFullYear(), date.getUTCMonth() + 1, day, hour);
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
const minutesOf = (time: string) => {
  const [hours, minutes] = time.split(':').map(Number);
  return hours! * 60 + minutes!;
};
/** The first and the last minute of a window such as "12:00-13:59", in which the server opens something each day. */
export const windowOf = (window: string) => window.split('-').map(minutesOf) as [start: number, end: number];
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
/** 3天前 */
export function getProTime(seconds: number) {
  return now() - seconds < 60 ? '刚刚' : getProTime2(seconds) + '前';
}
/** 3天 */
export function getProTime2(seconds: number) {
  const minutes = Math.max(1, Math.floor((now() - seconds) / 60));
  if (minutes > 1440) return `${Math.min(30, Math.floor(minutes / 1440))}天`;
  return minutes > 60 ? `${Math.floor(minutes / 60)}小时` : `${minutes}分钟`;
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
export function getWeek(milliseconds: number) {
  const { year, month, day } = parseTimeToDate(milliseconds);
  return {
    time: `${year}-${two(month)}-${two(day)}`,
    week: '星期' + '日一二三四五六'[clock.local(milliseconds).getUTCDay()],
  };
}

export function secondToDate(seconds: number) {
  return new Date(seconds * 1000);
}
/** The beginning of a day that is written as 2023-11-15, 2023/11/15 or 2023.11.15. */
export function dateParse(text: string) {
  const [year, month, day] = text.split(/[-/.]/).map(Number);
  return secondToDate(momentAt(year!, month! - 1, day!));
}
export function setZeroMSMI(date: Date) {
  date.setMinutes(0, 0, 0);
}

/** Whether the year, the month or the day of the first date is the lower number, each looked at alone. */
export function isOverDay(first: Date, second: Date) {
  const one = parseTimeToDate(+first),
    other = parseTimeToDate(+second);
  return one.year < other.year || one.month < other.month || one.day < other.day;
}
export function chickeTimeToDayByLocalTime(seconds: number) {
  return isOverDay(secondToDate(seconds), new Date(clock.now()));
}
export function calculateDifferenceDayByTime(first: number, second: number) {
  return Math.floor(Math.abs(first - second) / (DAY * 1000));
}
