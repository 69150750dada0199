// Names that others are promised; the game itself does without them.
import { clock } from '@engine';
import { two } from '../utils/durations';
import { getAbsTime, getProTime2, momentAt, parseTimeToYMDHMS, startOfDay } from '../utils/moments';

const DAY = 86400;
const now = () => Math.floor(clock.now() / 1000);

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

/** 3天前 */
export function getProTime(seconds: number) {
  return now() - seconds < 60 ? '刚刚' : getProTime2(seconds) + '前';
}

export function parseTimeToDate(milliseconds: number) {
  const date = clock.local(milliseconds);
  return { year: date.getUTCFullYear(), month: date.getUTCMonth() + 1, day: date.getUTCDate() };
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
