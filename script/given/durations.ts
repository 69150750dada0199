// Names that others are promised; the game itself does without them.
import { formatSecond, getLeaveTime, parseMinuteStr, parts, secToHMS2, some, two } from '../utils/durations';

const MINUTE = 60,
  HOUR = 3600,
  DAY = 86400;

/** 25:01:01, or 01:01 without the hours */
export function parseTimeStr(seconds: number, withHours = true) {
  return withHours ? secToHMS2(seconds) : parseMinuteStr(seconds % HOUR);
}

/** 1:01:01:01:50, to the hundredth of a second */
export function msToTimeStr(milliseconds: number) {
  const all = Math.max(0, milliseconds),
    seconds = all / 1000;
  return some(parts(seconds).days, ':') + `${formatSecond(seconds)}:${two((all % 1000) / 10)}`;
}

/** 01：01 of the day */
export function parseTimeStr2(seconds: number) {
  const { hours, minutes } = parts(seconds);
  return `${two(hours)}：${two(minutes)}`;
}

/** An hour is still 60 minutes here. */
export function secToHM(seconds: number) {
  const minutes = Math.floor(Math.max(0, seconds) / MINUTE),
    hours = minutes > 60 ? Math.floor(minutes / 60) : 0;
  return `${two(hours)}:${two(minutes - hours * 60)}`;
}

/** 2天, and 01:01:01 on the last day; nothing when the time has run out */
export function getCountDownTime(seconds: number) {
  if (seconds < 0) return '';
  return seconds > DAY ? getLeaveTime(seconds) : secToHMS2(seconds);
}

export function frameToMSec(frames: number, rate = 60) {
  return Math.trunc((frames * 1000) / rate);
}

export function msecToFrame(milliseconds: number, rate: number) {
  return Math.trunc((milliseconds * rate) / 1000);
}
