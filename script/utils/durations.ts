// How long something takes, in words and digits. Durations below 0 count as 0.

const MINUTE = 60,
  HOUR = 3600,
  DAY = 86400;

export const two = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** whole days, the hours of the last day, and so on */
export function parts(seconds: number) {
  const all = Math.max(0, Math.floor(seconds));
  return {
    days: Math.floor(all / DAY),
    hours: Math.floor((all % DAY) / HOUR),
    minutes: Math.floor((all % HOUR) / MINUTE),
    seconds: all % MINUTE,
  };
}
/** a part with its unit, or nothing for 0 */
export const some = (value: number, unit: string) => (value ? value + unit : '');

/** 25:01:01 */
export function secToHMS2(seconds: number) {
  const { days, hours, minutes, seconds: rest } = parts(seconds);
  return `${two(days * 24 + hours)}:${two(minutes)}:${two(rest)}`;
}
export { secToHMS2 as secToHMS };

/** 100:00 */
export function parseMinuteStr(seconds: number, separator = ':') {
  const all = Math.max(0, seconds);
  return two(all / MINUTE) + separator + two(all % MINUTE);
}
/** the same of the nearest second */
export function secToMS(seconds: number) {
  return parseMinuteStr(Math.round(seconds));
}

/** The time of day: 01:01:01, and 01:01 in the first hour. Whole days are left out. */
export function formatSecond(seconds: number) {
  const { hours, minutes, seconds: rest } = parts(seconds);
  return (hours ? two(hours) + ':' : '') + `${two(minutes)}:${two(rest)}`;
}
/** 1天01:01:01 */
export function msToTimeStr1(milliseconds: number) {
  const seconds = milliseconds / 1000;
  return some(parts(seconds).days, '天') + formatSecond(seconds);
}

/** 01小时01分 */
export function parseTimeStr1(seconds: number) {
  const { days, hours, minutes } = parts(seconds);
  return `${two(days * 24 + hours)}小时${two(minutes)}分`;
}

/** A full day is still 24 hours here, and a full minute 60 seconds: screens divide these texts at their units. */
function fullParts(seconds: number) {
  const full = parts(seconds);
  if (seconds > 0 && full.days === 1 && !full.hours) Object.assign(full, { days: 0, hours: 24 });
  if (Math.floor(seconds) === MINUTE) Object.assign(full, { minutes: 0, seconds: MINUTE });
  return full;
}
/** 0天0小时1分钟1秒 */
export function getFormatBySecond(seconds: number) {
  const full = fullParts(seconds);
  return `${full.days}天${full.hours}小时${full.minutes}分钟${full.seconds}秒`;
}
/** 1天0小时1分钟, from the largest unit that there is */
export function getFormatBySecond2(seconds: number) {
  const { days, hours, minutes } = fullParts(seconds);
  if (seconds <= 0) return '0天0小时0分钟';
  return some(days, '天') + (days || hours ? hours + '小时' : '') + `${minutes}分钟`;
}
/** 1小时5分钟, with the units that there are */
export function inUnits(time: number) {
  const { days, hours, minutes, seconds } = parts(time);
  return some(days, '天') + some(hours, '小时') + some(minutes, '分钟') + some(seconds, '秒');
}
/** 1小时5秒 */
export function secToLeftFormat1(seconds: number) {
  const { days, hours, minutes, seconds: rest } = parts(seconds);
  return some(days, '天') + some(hours, '小时') + some(minutes, '分钟') + `${rest}秒`;
}
/** 1天1 : 1 */
export function secToLeftFormat2(seconds: number) {
  const { days, hours, minutes } = parts(seconds);
  return some(days, '天') + `${hours || '00'} : ${minutes || '00'}`;
}
/** 1天1小时1分钟, and 01:01:01 on the last day */
export function secToLeftFormat(seconds: number) {
  const { days, hours, minutes } = parts(seconds);
  return days ? `${days}天${hours}小时${minutes}分钟` : secToHMS2(seconds);
}

/** in one unit: 2天, 24小时, 60分钟 */
export function getLeaveTime(seconds: number) {
  if (seconds > DAY) return `${Math.ceil(seconds / DAY)}天`;
  if (seconds > HOUR) return `${Math.floor(seconds / HOUR)}小时`;
  return `${Math.ceil(seconds / MINUTE)}分钟`;
}
