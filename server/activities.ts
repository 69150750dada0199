// When each timed activity runs: by the calendar, or counted from the day on which the player's sect was founded.
import { rowsById, rowsOf } from '@content/tables';
import type { ActivitiesContentConfig } from '@script/config/rows';
import { ActId } from '@script/names/enums/activities';
import { redDotType } from '@script/names/enums/redDots';
import {
  ActivitiesGetActivitiesListOkPro,
  ActivitiesReceiveActivitiesContentOkPro,
  ActivitiesReceiveActivitiesContentPro,
} from '@script/proto/activities';
import {
  type Goods,
  type Player,
  dayOf,
  midnight,
  mirror,
  now,
  on,
  part,
  profile,
  refuse,
  reply,
  takeAll,
  today,
} from './frame';
import { redDot } from './reddots';
import { type Days, atRoundEnd, week } from './rounds';

type Schedule = (founded: number) => Days;

/** the latest of which a message can tell, early in 2038: its times are signed, of 32 bits */
const LAST_DAY = dayOf(2 ** 31 - 1),
  always: Schedule = founded => [founded, LAST_DAY],
  /** some days of the sect's life, from 0 on */
  early =
    (from: number, to: number): Schedule =>
    founded => [founded + from, founded + to],
  dateOf = (day: number) => new Date(day * 86_400_000),
  dayAt = (year: number, month: number, date = 1) => Date.UTC(year, month, date) / 86_400_000;
/** some days of each month, from the 1st on */
const monthly =
    (from: number, to: number): Schedule =>
    () => {
      const date = dateOf(today()),
        first = dayAt(date.getUTCFullYear(), date.getUTCMonth());
      return [first + from - 1, first + to - 1];
    },
  /** Saturday to Monday */
  weekend: Schedule = () => {
    const saturday = today() - ((today() + 5) % 7);
    return [saturday, saturday + 3];
  },
  month: Schedule = () => {
    const date = dateOf(today()),
      year = date.getUTCFullYear(),
      now = date.getUTCMonth();
    return [dayAt(year, now), dayAt(year, now + 1)];
  },
  /** spring begins with March */
  season =
    (number: number): Schedule =>
    () => {
      const date = dateOf(today()),
        // the winter that runs in January began a year ago
        year = date.getUTCFullYear() - (number === 4 && date.getUTCMonth() < 2 ? 1 : 0),
        month = 3 * number - 1;
      return [dayAt(year, month), dayAt(year, month + 3)];
    };

const SCHEDULES: Record<number, Schedule> = Object.fromEntries([
  ...[1, 4, 8, 13, 14, 25, 26, 29, 30, 37, 38, 41, 111].map(id => [id, always]),
  [9, week],
  [39, week],
  [11, month],
  [40, month],
  // the opening of the sect
  [12, early(0, 30)],
  [2, early(0, 7)],
  [3, early(0, 14)],
  [27, early(0, 3)],
  [36, early(1, 8)],
  ...[20, 21, 22, 23, 24].map(id => [id, early(0, 7)]),
  [101, early(7, 14)],
  // festivals
  [28, weekend],
  [105, monthly(1, 8)],
  [106, monthly(8, 15)],
  [42, monthly(15, 18)],
  [43, monthly(18, 21)],
  [44, monthly(10, 25)],
  [103, monthly(20, 27)],
  ...[1, 2, 3, 4].map(number => [106 + number, season(number)]),
  // one famous guest after the other
  ...[113, 114, 115, 116].map((id, week) => [id, monthly(1 + 7 * week, 8 + 7 * week)]),
]);

/** competitions whose final places can still be seen, and their rewards taken, on the next day */
const SHOWN_LONGER = [ActId.gradeRank, ActId.moneyRank, ActId.generalRank, ActId.MountRank, ActId.weaponRank];

/** epoch seconds; it is seen until `shown` */
export function activityTimes(player: Player, id: number) {
  const [from, to] = (SCHEDULES[id] ?? refuse('没有这项活动'))(dayOf(profile(player).created)),
    end = midnight(to);
  return { start: midnight(from), end, shown: end + (SHOWN_LONGER.includes(id) ? 86_400 : 0) };
}
export function isRunning(player: Player, id: number) {
  const { start, shown } = activityTimes(player, id);
  return now() >= start && now() < shown;
}
/** refuses a request about an activity that is not running */
export function checkRunning(player: Player, id: number) {
  if (!isRunning(player, id)) refuse(now() < activityTimes(player, id).start ? '活动未开启' : '活动已结束');
}
/** A `part` that starts anew each time the activity does. Whoever asks for it while that is not running is refused. */
export function festival<State>(name: string, activity: number, start: (player: Player) => State) {
  const kept = part(name, () => ({ began: 0, state: undefined as State | undefined }));
  return (player: Player): State => {
    checkRunning(player, activity);
    const mine = kept(player),
      began = activityTimes(player, activity).start;
    if (mine.began !== began || !mine.state) Object.assign(mine, { began, state: start(player) });
    return mine.state!;
  };
}

mirror(
  player => Object.fromEntries(Object.keys(SCHEDULES).map(id => [id, activityTimes(player, +id)])),
  player => {
    const activities = Object.keys(SCHEDULES).map(id => ({ id: +id, ...activityTimes(player, +id) })),
      starts = activities.map(({ start }) => start);
    return reply(ActivitiesGetActivitiesListOkPro, {
      id: activities.map(({ id }) => id),
      startTime: starts,
      endTime: activities.map(({ end }) => end),
      preShowTime: starts,
      endShowTime: activities.map(({ shown }) => shown),
    });
  },
);

const CONTENTS = rowsById('ActivitiesContentConfig');
/** the tasks or gifts of an activity */
export const contentsOf = (activity: number) =>
  [...CONTENTS.values()].filter(row => row.activities_id === activity);

const DOTS = new Map(rowsOf('ActivitiesConfig').map(({ id, redKey }) => [id, redKey]));
/** The activity calls the player while something waits for him there. */
export const callsFor = (activity: number, isWaiting: (player: Player) => boolean) =>
  redDot(
    redDotType[DOTS.get(activity) as keyof typeof redDotType],
    player => isRunning(player, activity) && isWaiting(player),
  );

type Claim = (player: Player, row: ActivitiesContentConfig) => void;
const claims = new Map<number, Claim>();
/** An activity whose tasks are rewarded one by one notes the claim here, or refuses it; the goods are given by the row. */
export const onContent = (activity: number, claim: Claim) => void claims.set(activity, claim);

export const activityNames = new Map(rowsOf('ActivitiesConfig').map(({ id, title }) => [id, title]));
/** What a player may still take when the activity ends comes by letter. */
export const atEndOf = (activity: number, take: (player: Player) => Goods[]) =>
  atRoundEnd({
    name: activityNames.get(activity)!,
    days(player) {
      const { start, shown } = activityTimes(player, activity);
      return [dayOf(start), dayOf(shown)];
    },
    take,
  });

function receive(player: Player, row: ActivitiesContentConfig): Goods {
  const claim = claims.get(row.activities_id) ?? refuse('没有这项奖励');
  checkRunning(player, row.activities_id);
  claim(player, row);
  return [row.reward_item_ids, row.reward_item_num];
}
on(ActivitiesReceiveActivitiesContentPro, (player, { contentId }) => {
  const row = CONTENTS.get(contentId) ?? refuse('没有这项奖励');
  return reply(ActivitiesReceiveActivitiesContentOkPro, player.grant(...receive(player, row)));
});
/** takes those of these tasks or gifts that he may take now */
export const receiveAll = (player: Player, rows: ActivitiesContentConfig[]) =>
  takeAll(rows, row => receive(player, row));
