/*
 * Holds the time helpers to exact texts and moments. The duration formats run from one table,
 * while the calendar functions run under three device zones, because some must follow the server's
 * zone and others the player's own. Functions that depend on the present read the engine's clock,
 * so a test sets it before it asks them.
 */
import { clock } from '@engine';
import { describe, expect, test, vi } from 'vitest';
import { TimeUtilIns as time } from '../given/TimeUtilIns';
import { hoursText } from './moments';

/**
 * The outer key is the method and the inner key its input, in milliseconds for the two msToTimeStr
 * formats and in seconds elsewhere. Limits are pinned as each format treats them: 3600 is 60:00 in
 * secToMS, 01:00:00 in formatSecond and 00:60 in secToHM.
 */
const durations = {
  parseTimeStr: { [-5]: '00:00:00', 0: '00:00:00', 3661: '01:01:01', 90061: '25:01:01' },
  secToHMS2: { 59: '00:00:59', 360000: '100:00:00' },
  secToMS: { 90: '01:30', 3600: '60:00', 59.6: '01:00' },
  parseMinuteStr: { 61: '01:01', 6000: '100:00' },
  formatSecond: { 0: '00:00', 61: '01:01', 3600: '01:00:00', 86400: '00:00', 90061: '01:01:01' },
  msToTimeStr1: {
    61000: '01:01',
    3661000: '01:01:01',
    90061000: '1天01:01:01',
    86460000: '1天01:00',
    [-1]: '00:00',
  },
  msToTimeStr: { 61509: '01:01:50', 90061000: '1:01:01:01:00', [-1]: '00:00:00' },
  parseTimeStr1: { 3661: '01小时01分', 90061: '25小时01分' },
  parseTimeStr2: { 3661: '01：01', 90061: '01：01' },
  secToHM: { 3600: '00:60', 3660: '01:01' },
  getFormatBySecond: {
    0: '0天0小时0分钟0秒',
    60: '0天0小时0分钟60秒',
    61: '0天0小时1分钟1秒',
    86400: '0天24小时0分钟0秒',
    90000: '1天1小时0分钟0秒',
    172800: '2天0小时0分钟0秒',
  },
  getFormatBySecond2: {
    0: '0天0小时0分钟',
    60: '0分钟',
    61: '1分钟',
    3600: '1小时0分钟',
    90061: '1天1小时1分钟',
  },
  secToLeftFormat1: { 0: '0秒', 3605: '1小时5秒', 86400: '1天0秒' },
  inUnits: { 60: '1分钟', 3605: '1小时5秒', 86400: '1天' },
  secToLeftFormat2: { 0: '00 : 00', 3600: '1 : 00', 3900: '1 : 5', 90061: '1天1 : 1' },
  secToLeftFormat: { 86399: '23:59:59', 90061: '1天1小时1分钟' },
  getLeaveTime: { 59: '1分钟', 3600: '60分钟', 86400: '24小时', 86401: '2天' },
  getCountDownTime: { [-1]: '', 0: '00:00:00', 86400: '24:00:00', 86401: '2天' },
};
/**
 * The type makes the compiler refuse a table name that is no method of the time object.
 */
const formats: Pick<typeof time, keyof typeof durations> = time;
test.each(Object.entries(durations))('%s', (name, texts) => {
  // The method is called detached from its object, so a format that relies on this would break
  // here. Keys of an object are strings, hence the Number.
  const format = formats[name as keyof typeof durations],
    written = Object.keys(texts).map(value => [value, format(Number(value))]);
  expect(Object.fromEntries(written)).toEqual(texts);
});
test('the hours can be left out', () => {
  expect(time.parseTimeStr(3661, false)).toBe('01:01');
});

/** 22:13:20 in Greenwich on a Tuesday */
const MOMENT = 1700000000;

// One zone equals the game's, one lies behind Greenwich and one is off by half an hour, so a
// mixture of device and server time shows in at least one run.
describe.each(['Asia/Shanghai', 'America/New_York', 'Asia/Kolkata'])('on a device in %s', zone => {
  test("the server's moments are shown in the game's zone", () => {
    vi.stubEnv('TZ', zone);
    expect(time.secToYMD(MOMENT)).toBe('2023/11/15');
    expect(time.getMD(MOMENT)).toBe('11月15日');
    expect(time.getYMD(MOMENT)).toBe('2023年11月15日');
    // Eight hours after 22:13:20 in Greenwich it is 06:13:20 on the next day, the 15th.
    expect(time.secToYMDHMS(MOMENT)).toBe('2023.11.15  06:13:20');
    expect(time.getDateHoursStamp(MOMENT)).toBe('11-15 6:13:20');
    expect(time.getAbsHour(MOMENT * 1000)).toBe(6);
    expect(time.getAbsTime(MOMENT * 1000).toString()).toContain('Nov 15 2023 06:13:20');
    // From 6:13:20 to 7:00:00 are 46 minutes and 40 seconds; the 5 odd milliseconds must not
    // count.
    expect(time.leftTodayEndTime(MOMENT * 1000 + 5, 7)).toBe((46 * 60 + 40) * 1000);
    clock.set(MOMENT * 1000);
    // Without a moment, or with 0, the clock's present is taken.
    expect([time.secToYMD(), time.secToYMD(0)]).toEqual(['2023/11/15', '2023/11/15']);
  });

  test('days, weeks and months begin when they do for the player', () => {
    vi.stubEnv('TZ', zone);
    // Date reads these parts in the device's zone, so what is expected moves with the zone under
    // test; months count from 1 here.
    const at = (month: number, day: number, hour = 0) => +new Date(2024, month - 1, day, hour) / 1000,
      // a Saturday; that night New York's clocks go forward
      noon = at(3, 9, 12);
    clock.set(noon * 1000);
    expect(time.getNowDayStartTime()).toBe(at(3, 9));
    expect(time.getNextDayStartTime()).toBe(at(3, 10));
    expect(time.secToTomorrow(noon, 13)).toBe(at(3, 9, 13));
    expect(time.secToNextMonth(noon, 5, 4)).toBe(at(4, 5, 4));
    expect(time.getWeekFirstDayDateZeroTime(noon * 1000)).toBe(at(3, 4) * 1000);
    expect(time.dateParse('2024.3.11')).toEqual(new Date(2024, 2, 11));
    // The second argument 1 means Monday. Saturday and Sunday lead to the 11th, but Monday noon is
    // past that day's midnight and leads to the 18th. In New York the 10th has only 23 hours, so
    // adding whole days of 86400 seconds would miss midnight.
    expect([9, 10, 11].map(day => time.secToNextWeek(at(3, day, 12), 1))).toEqual([
      at(3, 11),
      at(3, 11),
      at(3, 18),
    ]);
  });

  test("the server's days and weeks end with its own midnight", () => {
    vi.stubEnv('TZ', zone);
    const ends = (moment: string) => {
      clock.set(moment);
      return [time.nextServerDay(), time.nextServerWeek()].map(end => time.secToYMDHMS(end));
    };
    expect(ends('2024-05-03T20:51:19+08:00')).toEqual(['2024.05.04  00:00:00', '2024.05.06  00:00:00']);
    expect(ends('2024-05-05T23:59:59+08:00')).toEqual(['2024.05.06  00:00:00', '2024.05.06  00:00:00']);
    // Midnight itself already belongs to the new day and week: on Monday the 6th at 00:00 the ends
    // are the 7th and the 13th.
    expect(ends('2024-05-06T00:00+08:00')).toEqual(['2024.05.07  00:00:00', '2024.05.13  00:00:00']);
  });

  test("the server's hours hold from their first minute to the end of their last", () => {
    vi.stubEnv('TZ', zone);
    const isIn = (moment: string) => {
      clock.set(`2024-05-01T${moment}+08:00`);
      return time.isInTimePeriod('12:10-13:59');
    };
    // The last minute counts in full, so 13:59:59 is still inside and 14:00:00 is not.
    expect(['12:09:59', '12:10:00', '13:59:59', '14:00:00'].map(isIn)).toEqual([false, true, true, false]);
    expect(['13:00-12:00', '12:00', ''].some(time.isInTimePeriod)).toBe(false);
  });
});

test('who lives by other clocks reads whose hours they are', () => {
  const read = (zone: string) => {
    vi.stubEnv('TZ', zone);
    return hoursText('17:00-19:00');
  };
  // The note on Beijing time is added only where the device's zone differs.
  expect(['Asia/Shanghai', 'Europe/Berlin'].map(read)).toEqual(['17:00-19:00', '17:00-19:00（北京时间）']);
});

test('the past is told in its largest unit', () => {
  clock.set(MOMENT * 1000);
  const ages = [59, 60, 3600, 3660, 86400, 86460, 99 * 86400];
  // A larger unit starts only after its limit is passed: 3600 seconds are still 60 minutes, 3660
  // are one hour. Beyond 30 days the text stays at 30.
  expect(ages.map(age => time.getProTime(MOMENT - age))).toEqual([
    '刚刚',
    '1分钟前',
    '60分钟前',
    '1小时前',
    '24小时前',
    '1天前',
    '30天前',
  ]);
  expect(time.getProTime2(MOMENT)).toBe('1分钟');
});
