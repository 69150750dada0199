// The battle passes of the seasons: tasks bring experience, and each level a reward, with more for who has bought the
// premium track.
import { activityGoals } from '@content/activities';
import { rowsOf } from '@content/tables';
import { PASS_GIFT } from '@script/names/enums/activities';
import { CCYID } from '@script/names/enums/goods';
import { redDotType } from '@script/names/enums/redDots';
import { TaskStatus } from '@script/names/enums/tasks';
import { EVERY_LEVEL } from '@script/names/enums/wire';
import {
  PlayerBuyBattlePassLevelOkPro,
  PlayerBuyBattlePassLevelPro,
  PlayerGetBattlePassOkPro,
  PlayerGetBattlePassPro,
  PlayerReceiveBattlePassOkPro,
  PlayerReceiveBattlePassPro,
} from '@script/proto/player';
import { activityTimes, atEndOf, checkRunning, isRunning, onContent, receiveAll } from './activities';
import {
  type Goods,
  type Player,
  columnsOf,
  dayOf,
  deedsToday,
  on,
  onDay,
  part,
  refuse,
  reply,
  sum,
  thisWeek,
  together,
} from './frame';
import { type Deeds, deedsBeforeToday, deedsSince, progressOf } from './goals';
import { offer } from './purchase';
import { redDot } from './reddots';
import { atRoundEnd, week } from './rounds';

/**
 * An activity is a pass if the level table has rows for it. Among its tasks, stage 1 counts by the
 * day and any other stage by the week.
 */
const DAILY = 1,
  PREMIUM = 3,
  LEVELS = rowsOf('BattlePassConfig'),
  PASSES = [...new Set(LEVELS.map(row => row.activity_id))],
  TASKS = rowsOf('ActivitiesContentConfig').filter(row => PASSES.includes(row.activities_id));

/**
 * The score is only what has been gathered towards the next level, since each level gained takes
 * its price off.
 */
const newPass = () => ({
  /** in which its season began: each year has a pass of its own */
  year: 0,
  level: 0,
  score: 0,
  isPremium: false,
  /** levels whose rewards are taken */
  free: [] as number[],
  premium: [] as number[],
});
type Pass = ReturnType<typeof newPass>;
/**
 * Passes are kept by activity id. Week 0 stands for a week not yet begun, so that weekOf fills the
 * state at its first call.
 */
const passes = part('battlePass', (): Record<number, Pass> => ({})),
  claimedToday = part('passTasks', () => ({ ids: [] as number[] }), 'daily'),
  /** with what had been done before it began */
  claimedWeekly = part('passWeek', () => ({ week: 0, ids: [] as number[], before: {} as Deeds }));

/**
 * Answers the stored pass itself, which callers change in place. It refuses when the activity is
 * not running, so code that must not fail asks isRunning first. A pass from another year is
 * replaced whole, with its levels, claims and premium track.
 */
function passOf(player: Player, activity: number): Pass {
  if (!PASSES.includes(activity)) refuse('没有这项活动');
  checkRunning(player, activity);
  // The day number is turned back into milliseconds to read its year: day 400 lies in 1971. The
  // year is that of the start, so a season running over New Year keeps its pass.
  const began = dayOf(activityTimes(player, activity).start),
    year = new Date(began * 86_400_000).getUTCFullYear(),
    pass = passes(player)[activity];
  return pass?.year === year ? pass : (passes(player)[activity] = { ...newPass(), year });
}
/**
 * Starts the new week at its first call: claims are emptied, and the deeds up to yesterday become
 * the baseline, so today's deeds already count.
 */
function weekOf(player: Player) {
  const state = claimedWeekly(player);
  if (state.week !== thisWeek())
    Object.assign(state, { week: thisWeek(), ids: [], before: deedsBeforeToday(player) });
  return state;
}
// Without this the baseline would wait for the first look at the pass, and deeds from earlier days
// of that week would be lost to its tasks.
onDay(player => void weekOf(player));

type Task = (typeof TASKS)[number];
type Level = (typeof LEVELS)[number];
/**
 * claimsOf hands out the stored list, not a copy, so pushing an id into it marks the task as
 * claimed.
 */
const claimsOf = (player: Player, { stage }: Task) =>
    stage === DAILY ? claimedToday(player).ids : weekOf(player).ids,
  stepOf = (player: Player, task: Task) =>
    progressOf(
      player,
      activityGoals.get(task.id)!,
      claimsOf(player, task).includes(task.id),
      task.stage === DAILY ? deedsToday(player) : deedsSince(player, weekOf(player).before),
    );
/**
 * The top level is read from the last row, so the table has to list the levels of an activity in
 * rising order.
 */
const levelsOf = (activity: number) => LEVELS.filter(row => row.activity_id === activity),
  topOf = (activity: number) => levelsOf(activity).at(-1)!.level;

// The first level row is the starting level and carries no reward, so the two receive lists begin
// with the row after it.
on(PlayerGetBattlePassPro, (player, { activityId }) => {
  const { level, score, isPremium, free, premium } = passOf(player, activityId),
    steps = TASKS.filter(row => row.activities_id === activityId).map(task => ({
      contentId: task.id,
      ...stepOf(player, task),
    })),
    isDone = ({ status }: (typeof steps)[number]) => Number(status === TaskStatus.Completed),
    rewarded = levelsOf(activityId).slice(1);
  // what can be claimed stands first
  steps.sort((one, other) => isDone(other) - isDone(one));
  return reply(PlayerGetBattlePassOkPro, {
    activityId,
    level,
    score,
    target: Number(isPremium),
    receive1: rewarded.map(row => free.includes(row.level)),
    receive2: rewarded.map(row => premium.includes(row.level)),
    ...columnsOf(steps),
  });
});

for (const activity of PASSES)
  onContent(activity, (player, task) => {
    const pass = passOf(player, activity);
    // This has to come before the push, because stepOf reads the same claim list.
    if (stepOf(player, task).status !== TaskStatus.Completed) refuse('任务尚未完成');
    claimsOf(player, task).push(task.id);
    pass.score += task.process;
    for (const { level, score } of levelsOf(activity))
      if (level === pass.level && level < topOf(activity) && pass.score >= score) {
        // Raising the level inside the loop lets the next row match at once, so one task can bring
        // several levels. If levels 2 and 3 cost 100 each, a score of 250 at level 2 ends at level
        // 4 with 50 left. At the top level the score just stays.
        pass.level++;
        pass.score -= score;
      }
  });

/** levels that he has reached, and whose rewards he may take */
function waitingIn(player: Player, activity: number) {
  // Bought levels count as reached too. Premium rewards wait unseen until the track is bought, and
  // then open for the levels already passed as well.
  const { level, isPremium, free, premium } = passOf(player, activity),
    reached = levelsOf(activity).filter(row => row.level > 0 && row.level <= level);
  return {
    free: reached.filter(row => !free.includes(row.level)),
    premium: isPremium ? reached.filter(row => !premium.includes(row.level)) : [],
  };
}
redDot(redDotType.BattlePass, player =>
  PASSES.some(activity => {
    // passOf would refuse for a pass out of season, and the red dot of the others would fail with
    // it.
    if (!isRunning(player, activity)) return false;
    const { free, premium } = waitingIn(player, activity),
      isDone = (task: Task) =>
        task.activities_id === activity && stepOf(player, task).status === TaskStatus.Completed;
    return free.length > 0 || premium.length > 0 || TASKS.some(isDone);
  }),
);

/**
 * Marks the rewards as taken but grants nothing; the caller must hand out the goods it gets back.
 * Both lists are worked out before the first push, so marking cannot change what is returned.
 */
function takeLevels(player: Player, activity: number, level = EVERY_LEVEL): Goods[] {
  const pass = passOf(player, activity),
    isWanted = (row: Level) => level === EVERY_LEVEL || row.level === level,
    waiting = waitingIn(player, activity),
    free = waiting.free.filter(isWanted),
    premium = waiting.premium.filter(isWanted);
  pass.free.push(...free.map(row => row.level));
  pass.premium.push(...premium.map(row => row.level));
  return [
    ...free.map(row => [row.reward1_ids, row.reward1_nums] as const),
    ...premium.map(row => [row.reward2_ids, row.reward2_nums] as const),
  ];
}
on(PlayerReceiveBattlePassPro, (player, { activityId, level }) => {
  // A level not reached, unknown or already taken leaves nothing to put together, and is refused
  // below.
  const { ids, nums } = together(takeLevels(player, activityId, level));
  if (!ids) refuse('没有奖励可领取！');
  return reply(PlayerReceiveBattlePassOkPro, player.grant(ids, nums));
});
/** what the week's tasks bring: goods, and levels */
const finishWeek = (player: Player, activity: number) =>
  receiveAll(
    player,
    TASKS.filter(task => task.activities_id === activity && task.stage !== DAILY),
  );
// The order matters: finishing the week's tasks may raise the level, and takeLevels then collects
// those new levels as well.
for (const activity of PASSES)
  atEndOf(activity, player => [...finishWeek(player, activity), ...takeLevels(player, activity)]);
atRoundEnd({
  name: '急行军令周常',
  days: week,
  // Only the tasks are settled here. Level rewards stay in the pass, to be taken by hand or at the
  // end of the season.
  take: player =>
    PASSES.filter(activity => isRunning(player, activity)).flatMap(activity => finishWeek(player, activity)),
});

on(PlayerBuyBattlePassLevelPro, (player, { activityId, level: count }) => {
  // The price of a step stands on the row that is left: buying 2 levels at level 3 pays rows 3 and
  // 4 and arrives at 5. The score gathered so far is kept.
  const pass = passOf(player, activityId),
    steps = levelsOf(activityId).filter(row => row.level >= pass.level && row.level < pass.level + count);
  if (count < 1 || pass.level + count > topOf(activityId)) refuse('等级有误');
  player.pay(
    CCYID.JADE,
    sum(steps, ({ cost }) => cost),
  );
  pass.level += count;
  return reply(PlayerBuyBattlePassLevelOkPro);
});

offer(
  rowsOf('RechargeConfig').flatMap(({ id, type }) => (type === PREMIUM ? id : [])),
  {
    // passOf also refuses here when the season is not running, before anything is sold.
    check: (player, { config_id }) => void (passOf(player, config_id).isPremium && refuse('已购买')),
    sold(player, { config_id }) {
      const pass = passOf(player, config_id);
      pass.isPremium = true;
      // The gift stops at the top: with a top of 30, a gift of 5 takes level 28 to 30.
      pass.level = Math.min(pass.level + PASS_GIFT, topOf(config_id));
    },
  },
);
