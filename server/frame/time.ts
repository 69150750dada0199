// The server's clock, in whole epoch seconds. Days begin at midnight in UTC+8, wherever the machine stands.
const DAY = 86_400,
  ZONE = 8 * 3600;
let milliseconds = Date.now;

export const now = () => Math.floor(milliseconds() / 1000);
/** the number of the day */
export const dayOf = (time: number) => Math.floor((time + ZONE) / DAY);
export const today = () => dayOf(now());
/** when a day begins */
export const midnight = (day: number) => day * DAY - ZONE;

/** the minute of the day, and the first and last one of a window such as "12:00-14:00" */
export const minuteOfDay = (time = now()) => Math.floor((time - midnight(dayOf(time))) / 60);
export function minutesOf(window: string) {
  const [first, last] = window.split('-').map(time => {
    const [hour, minute] = time.split(':').map(Number);
    return 60 * hour! + minute!;
  });
  return [first!, last!] as const;
}

/** For tests: the clock stands still until it is set or moved on, or goes with another one. */
export const clock = {
  set: (time: number | string) => {
    const moment = typeof time === 'string' ? Date.parse(time) : time * 1000;
    milliseconds = () => moment;
  },
  pass: (seconds: number) => clock.set(now() + seconds),
  follow: (other: () => number) => void (milliseconds = other),
};
/** Does something as if it were that moment. */
export function asOf(time: number, work: () => void) {
  const before = milliseconds;
  milliseconds = () => time * 1000;
  try {
    work();
  } finally {
    milliseconds = before;
  }
}
/** the number of the week, which begins on Monday, and the month as 2024-05 */
export const weekOf = (time: number) => Math.floor((dayOf(time) + 3) / 7),
  thisWeek = () => weekOf(now()),
  thisMonth = () => new Date(today() * 86_400_000).toISOString().slice(0, 7);

/**
 * What was noted while the clock was ahead, as if it had been right: moments to come and days of up to so many seconds later
 * come that much sooner, and what can't be in the future is now.
 */
export function setBack(value: unknown, ahead: number, name = ''): unknown {
  if (typeof value === 'number') {
    if (name === 'day') return Math.min(value, today());
    if (name === 'week') return Math.min(value, thisWeek());
    const isNear = value > now() && value <= now() + ahead + DAY;
    return isNear ? Math.max(now(), value - ahead) : value;
  }
  if (typeof value === 'string' && /^[[{]/.test(value))
    try {
      return JSON.stringify(setBack(JSON.parse(value), ahead));
    } catch {
      // somebody's words
    }
  if (typeof value === 'object' && value)
    for (const [key, part] of Object.entries(value))
      Object.assign(value, { [key]: setBack(part, ahead, key) });
  return value;
}
