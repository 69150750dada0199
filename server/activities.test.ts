/*
 * Checks when activities run for a sect founded on a fixed evening, then lets eight days pass and
 * checks that the player hears of the new times. All times are epoch seconds, at midnight in
 * China.
 */
import { ActivitiesGetActivitiesListOkPro } from '@script/proto/activities';
import { BuildingGetMineInfoPro } from '@script/proto/building';
import { expect, it } from 'vitest';
import { activityTimes, checkRunning } from './activities';
import { clock } from './frame';
import { enterGame } from './testing';

const at = (time: string) => Date.parse(time + '+08:00') / 1000;

it('opens the activities of a new sect on its first day, and those of the calendar for everybody', () => {
  clock.set('2024-01-30T23:00+08:00');
  const me = enterGame(),
    SEVEN_GOALS = 2,
    CARNIVAL = 101,
    VAULT = 44,
    WEEKEND = 28,
    WINTER = 110;
  expect(activityTimes(me.player, SEVEN_GOALS)).toMatchObject({
    start: at('2024-01-30T00:00'),
    end: at('2024-02-06T00:00'),
  });
  // In January the winter is the one that began in the December before.
  expect(activityTimes(me.player, WINTER)).toMatchObject({
    start: at('2023-12-01T00:00'),
    end: at('2024-03-01T00:00'),
  });
  // The 30th is a Tuesday, so the last Saturday was the 27th.
  expect(activityTimes(me.player, WEEKEND).start).toBe(at('2024-01-27T00:00'));
  expect(() => checkRunning(me.player, CARNIVAL)).toThrow('活动未开启');

  const ends = () => {
    const { id, endShowTime } = me.last(ActivitiesGetActivitiesListOkPro)!;
    return [SEVEN_GOALS, VAULT].map(activity => endShowTime[id.indexOf(activity)]);
  };
  expect(ends()).toEqual([at('2024-02-06T00:00'), at('2024-01-25T00:00')]);
  // It is now February 7th. The carnival runs from the 7th day after the founding, which was
  // February 6th.
  clock.pass(8 * 86400);
  checkRunning(me.player, CARNIVAL);
  // who stays is told when the calendar moves on, and of what has ended
  me.send(BuildingGetMineInfoPro);
  // The seven goals count from the founding and keep their end, while the monthly vault has moved
  // on to February.
  expect(ends()).toEqual([at('2024-02-06T00:00'), at('2024-02-25T00:00')]);
});
