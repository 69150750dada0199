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
    WEEKEND = 28,
    WINTER = 110;
  expect(activityTimes(me.player, SEVEN_GOALS)).toMatchObject({
    start: at('2024-01-30T00:00'),
    end: at('2024-02-06T00:00'),
  });
  expect(activityTimes(me.player, WINTER)).toMatchObject({
    start: at('2023-12-01T00:00'),
    end: at('2024-03-01T00:00'),
  });
  expect(activityTimes(me.player, WEEKEND).start).toBe(at('2024-01-27T00:00'));
  expect(() => checkRunning(me.player, CARNIVAL)).toThrow('活动未开启');

  const list = () => me.last(ActivitiesGetActivitiesListOkPro)!;
  expect(list().id).toEqual(expect.arrayContaining([SEVEN_GOALS, CARNIVAL]));
  clock.pass(8 * 86400);
  checkRunning(me.player, CARNIVAL);
  // who stays is told when the calendar moves on
  me.send(BuildingGetMineInfoPro);
  expect(list().id).not.toContain(SEVEN_GOALS);
  expect(list().id).toContain(CARNIVAL);
});
