// The two carnivals of seven days: nine goals more each day, a shop that opens with them, and boxes for the score.
import { activityGoals } from '@content/activities';
import { ActId } from '@script/names/enums/activities';
import { MarketEnum } from '@script/names/enums/goods';
import { redDotType } from '@script/names/enums/redDots';
import { TaskStatus, gressReward } from '@script/names/enums/tasks';
import {
  ActivitiesGetActivitiesTemplateTaskOkPro,
  ActivitiesGetActivitiesTemplateTaskPro,
  ActivitiesGetSevenActivitiesContentOkPro,
  ActivitiesGetSevenActivitiesContentPro,
} from '@script/proto/activities';
import {
  activityTimes,
  atEndOf,
  checkRunning,
  contentsOf,
  isRunning,
  onContent,
  receiveAll,
} from './activities';
import { boxesOf, onBox, openAll } from './boxes';
import { type Player, columnsOf, dayOf, on, part, refuse, reply, takeOnce, today } from './frame';
import { type Deeds, deedsBeforeToday, deedsSince, lasting, progressOf } from './goals';
import { redDot } from './reddots';
import { openPages } from './shops';

/**
 * The loop at the end, stepOf and the red dot all read this table, so a new row gets its handlers,
 * shop pages and boxes without more code. Both answers are filled with the same fields, and a new
 * pair of messages has to have them too.
 */
const CARNIVALS = [
  {
    activity: ActId.SevenTarge,
    boxes: gressReward.seven,
    shop: MarketEnum.qrmb,
    Ask: ActivitiesGetSevenActivitiesContentPro,
    Answer: ActivitiesGetSevenActivitiesContentOkPro,
  },
  {
    activity: ActId.qdhd,
    boxes: gressReward.qdhd,
    shop: MarketEnum.qdhd,
    Ask: ActivitiesGetActivitiesTemplateTaskPro,
    Answer: ActivitiesGetActivitiesTemplateTaskOkPro,
  },
];

interface Carnival {
  /** for each day that has come, what had been done before it: a day's goals ask for what is done from then on */
  days: Deeds[];
  /**
   * Ids of goals whose rewards have been taken. Its length is the score, so an id must not get in
   * twice.
   */
  claimed: number[];
  /**
   * The `sort` of the boxes that have been opened.
   */
  boxes: number[];
}
/** one that was begun when all goals counted from the first day on */
interface Begun extends Carnival {
  /**
   * What had been done before its first day; stateOf fills `days` with it where they are absent.
   */
  before?: Deeds;
}
const carnivals = part('carnivals', (): Record<number, Begun> => ({}));
/** the day of the carnival, from 1 on; 0 while it doesn't run */
const dayAt = (player: Player, activity: ActId) =>
  isRunning(player, activity) ? 1 + today() - dayOf(activityTimes(player, activity).start) : 0;
/**
 * Read the state through here: it brings `days` up to today first. A first call on day 3 pushes
 * three equal counts, one for each day.
 */
function stateOf(player: Player, activity: ActId): Carnival {
  const state = (carnivals(player)[activity] ??= { days: [], claimed: [], boxes: [] }),
    day = dayAt(player, activity);
  // This has to come before the loop below, which reads the length. One and the same object serves
  // for all the days so far.
  state.days ??= Array.from({ length: day }, () => state.before!);
  while (state.days.length < day) state.days.push(deedsBeforeToday(player));
  return state;
}

/** the goals of the days that have come */
function goalsOf(player: Player, activity: ActId) {
  // Day 0 gives an empty list. On day 3 the goals of stages 1, 2 and 3 are all there, for earlier
  // ones stay open.
  const day = dayAt(player, activity);
  return day ? contentsOf(activity).filter(({ stage }) => stage <= day) : [];
}
const stepOf = lasting(
  player => CARNIVALS.flatMap(({ activity }) => goalsOf(player, activity)),
  (player, { id, stage, activities_id }) => {
    // Stage 1 is at index 0. A stage beyond today has no entry in `days`, so callers let through
    // the goals of days that have come, and no others.
    const { days, claimed } = stateOf(player, activities_id),
      done = deedsSince(player, days[stage - 1]!);
    return progressOf(player, activityGoals.get(id)!, claimed.includes(id), done);
  },
);

for (const { activity, boxes, shop, Ask, Answer } of CARNIVALS) {
  openPages[shop] = player => dayAt(player, activity);

  on(Ask, player => {
    const { start, end } = activityTimes(player, activity),
      state = stateOf(player, activity),
      goals = goalsOf(player, activity);
    return reply(Answer, {
      startTime: start,
      endTime: end,
      stage: dayAt(player, activity),
      contentId: goals.map(({ id }) => id),
      ...columnsOf(goals.map(goal => stepOf(player, goal))),
      boxReceive: boxesOf(boxes).map(({ sort }) => state.boxes.includes(sort)),
      boxScore: state.claimed.length,
    });
  });
  // The id is pushed after both refusals, so a goal that is refused adds nothing to the score.
  onContent(activity, (player, goal) => {
    const state = stateOf(player, activity);
    // This comes before stepOf, which would find no entry in `days` for a later stage.
    if (goal.stage > dayAt(player, activity)) refuse('暂未解锁');
    if (stepOf(player, goal).status !== TaskStatus.Completed) refuse('目标尚未完成');
    state.claimed.push(goal.id);
  });
  onBox(boxes, (player, { sort, score }) => {
    const state = stateOf(player, activity);
    checkRunning(player, activity);
    takeOnce(state.boxes, sort);
    // The score is compared, not spent: 20 claimed goals open a box for 10 and one for 20.
    if (state.claimed.length < score) refuse('积分不足');
  });
  // Goals first, then boxes: each goal claimed here raises the score that the boxes ask for.
  atEndOf(activity, player => [...receiveAll(player, contentsOf(activity)), ...openAll(player, boxes)]);
}

redDot(redDotType.SevenTarget, player =>
  CARNIVALS.some(({ activity, boxes }) => {
    // Claimed goals outlast the carnival, so without this line an unopened box could keep the dot
    // lit after its end.
    if (!isRunning(player, activity)) return false;
    const state = stateOf(player, activity);
    return (
      goalsOf(player, activity).some(goal => stepOf(player, goal).status === TaskStatus.Completed) ||
      boxesOf(boxes).some(({ sort, score }) => state.claimed.length >= score && !state.boxes.includes(sort))
    );
  }),
);
