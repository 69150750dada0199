// The competitions of a new sect: five rankings of its first week, with rewards for what it reaches on each, and a
// prize by letter for the place that it has in the end.
import { rowsOf } from '@content/tables';
import { ActId, RankType } from '@script/names/enums/activities';
import {
  ActivityGetRankTaskScoreOkPro,
  ActivityGetRankTaskScorePro,
  ActivityReceiveRankTaskScoreOkPro,
  ActivityReceiveRankTaskScorePro,
} from '@script/proto/activity';
import { activityNames, activityTimes, atEndOf, callsFor, checkRunning } from './activities';
import { boxesOf } from './boxes';
import {
  type Goods,
  type Player,
  aside,
  atMidnight,
  everybody,
  now,
  on,
  part,
  refuse,
  reply,
  takeAll,
  takeOnce,
} from './frame';
import { sendLetter } from './mail';
import { isFor, rankingOf, ranks, standingOf, valueOf } from './rankings';

/** each compares the same as a ranking that lasts */
const LISTS: Partial<Record<RankType, RankType>> = {
  [RankType.gradeRank]: RankType.Level,
  [RankType.moneyRank]: RankType.Output,
  [RankType.generalRank]: RankType.Fight,
  [RankType.weaponRank]: RankType.Equip,
  [RankType.MountRank]: RankType.SpiritAnimal,
};

// Each contest gets a ranking of its own type that compares like the lasting one LISTS names for
// it, but closes at the end of the activity, which is worked out for each player. The `!` only
// quiets the compiler, so a new row in the table needs an entry in LISTS as well.
for (const { id, rank_reward_type: type } of rowsOf('RankActivityTypeConfig'))
  ranks(type, { ...rankingOf(LISTS[type as RankType]!), end: player => activityTimes(player, id).end });

/**
 * The tables are joined once at load. Steps and prizes hang on the ranking type, while requests
 * and the kept state go by the activity id.
 */
const CONTESTS = rowsOf('RankActivityTypeConfig').map(({ id, rank_reward_type: type }) => ({
    id: id as ActId,
    type: type as RankType,
    steps: boxesOf(type),
    prizes: rowsOf('RankRewardConfig').filter(row => row.type === type),
  })),
  contestOf = (id: number) => CONTESTS.find(contest => contest.id === id) ?? refuse('没有这项活动');
const kept = part('contests', () => ({
  /** steps whose reward is taken, by activity */
  taken: {} as Record<number, number[]>,
  /** activities whose end has been told */
  over: [] as number[],
}));
/**
 * The list is created and stored on first use, so the caller holds the player's own array and not
 * a copy.
 */
const takenOf = (player: Player, id: number) => (kept(player).taken[id] ??= []);

on(ActivityGetRankTaskScorePro, (player, { activityId }) => {
  const { type, steps } = contestOf(activityId);
  // `receives` follows the order of `steps`, one flag for each, and does not carry the `sort`
  // itself.
  return reply(ActivityGetRankTaskScoreOkPro, {
    activityId,
    myValue: `${valueOf(player, type)}`,
    receives: steps.map(({ sort }) => takenOf(player, activityId).includes(sort)),
  });
});
/**
 * Marks the step as taken and returns its goods without granting them; that is left to the caller,
 * so a request and the end of the activity share the same checks.
 */
function receive(player: Player, activityId: ActId, sort: number): Goods {
  const { type, steps } = contestOf(activityId),
    step = steps.find(row => row.sort === sort) ?? refuse('没有这项奖励');
  checkRunning(player, activityId);
  takeOnce(takenOf(player, activityId), sort);
  if (valueOf(player, type) < step.score) refuse('未达到领取条件');
  return [step.item_ids, step.item_nums];
}
on(ActivityReceiveRankTaskScorePro, (player, { activityId, sort }) =>
  reply(ActivityReceiveRankTaskScoreOkPro, player.grant(...receive(player, activityId, sort))),
);

for (const { id, type, steps } of CONTESTS) {
  // Steps that are reached but not yet taken. It reads the list without creating one, so merely
  // asking leaves the player's state as it was.
  const waiting = (player: Player) => {
    const value = valueOf(player, type),
      taken = kept(player).taken[id] ?? [];
    return steps.filter(({ score, sort }) => value >= score && !taken.includes(sort));
  };
  // The same list drives the call for attention and the handout at the end, so the two agree on
  // what is open.
  callsFor(id, player => waiting(player).length > 0);
  atEndOf(id, player => takeAll(waiting(player), ({ sort }) => receive(player, id, sort)));
}

/** the prizes of competitions that have ended for him */
function award(player: Player) {
  const { over } = kept(player);
  for (const { id, type, prizes } of CONTESTS) {
    // The end is asked for each player, so one midnight may close a contest for some and leave it
    // running for others.
    const { end } = activityTimes(player, id);
    if (over.includes(id) || now() < end) continue;
    // Noted before the place is looked up, and also when there is no prize for it, so a contest is
    // settled once for him.
    over.push(id);
    const { place } = standingOf(player, type),
      prize = prizes.find(isFor(place)),
      letter = {
        from: '司库',
        title: `${activityNames.get(id)}奖励`,
        text: `榜单已经截止，恭喜掌门名列第${place}。`,
      };
    // A place that no prize row covers brings no letter. The letter is given the end of the
    // contest, not the time of this run.
    if (prize) sendLetter(player, { ...letter, ids: prize.item_ids, nums: prize.item_nums }, end);
  }
}
// No contest is singled out here: award compares the ends itself and skips what is settled, so
// running it again does no harm.
atMidnight(() => {
  for (const player of everybody()) aside(() => award(player));
});
