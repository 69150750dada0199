// Golden eggs: a hammer breaks one of three, tasks earn hammers, and when all are broken three new ones stand there.
import { activityGoals } from '@content/activities';
import { EGGS } from '@content/draws';
import { gift, goodId } from '@content/goods';
import { ActId } from '@script/names/enums/activities';
import { TaskStatus } from '@script/names/enums/tasks';
import {
  ActivitiesBreakGoldenEggOkPro,
  ActivitiesBreakGoldenEggPro,
  ActivitiesGetGoldenEggContentOkPro,
  ActivitiesGetGoldenEggContentPro,
} from '@script/proto/activities';
import { atEndOf, callsFor, contentsOf, festival, isRunning, onContent, receiveAll } from './activities';
import { type Player, columnsOf, draw, on, onDay, refuse, reply } from './frame';
import { deedsBeforeToday, deedsSince, progressOf } from './goals';
import { rumours } from './luck';
import { offer } from './purchase';

/**
 * A row of EGGS holds a chance and then its prize as text, a name and a number with a space
 * between them. worded puts × in place of that space for the news. whole makes a new array at each
 * call, because breaking an egg changes the array in place.
 */
const HAMMER = goodId('金锤'),
  PACK = 44,
  TASKS = contentsOf(ActId.zjd),
  chances = EGGS.map(([chance]) => chance),
  whole = () => [false, false, false],
  worded = (prize: number) => EGGS[prize]![1].replace(' ', '×');

/**
 * The deeds noted in before are those up to the day on which this state is first made, so what he
 * did earlier on that same day still counts for the tasks.
 */
const table = festival('eggs', ActId.zjd, player => ({
    broken: whole(),
    claimed: [] as number[],
    hasPack: false,
    /** what had been done before the festival */
    before: deedsBeforeToday(player),
  })),
  winners = rumours('eggNews', chance => worded(Math.floor(chance() * EGGS.length)));

/**
 * Where he stands with a task: only deeds beyond those noted in before count, and an id in claimed
 * marks its reward as taken.
 */
function stepOf(player: Player, id: number) {
  const { claimed, before } = table(player);
  return progressOf(player, activityGoals.get(id)!, claimed.includes(id), deedsSince(player, before));
}

// what he does from now on counts, even if he looks at the eggs on the last day
onDay(player => void (isRunning(player, ActId.zjd) && table(player)));
// contentId and the columns of progress are both made from TASKS in the same order, since the
// client matches them by position.
on(ActivitiesGetGoldenEggContentPro, player =>
  reply(ActivitiesGetGoldenEggContentOkPro, {
    boxStatus: table(player).broken,
    records: winners.list(),
    contentId: TASKS.map(({ id }) => id),
    ...columnsOf(TASKS.map(({ id }) => stepOf(player, id))),
    buyFlag: table(player).hasPack,
  }),
);
on(ActivitiesBreakGoldenEggPro, (player, { index }) => {
  const mine = table(player),
    prize = draw(chances),
    { ids, nums } = gift(EGGS[prize]![1]);
  // Eggs are numbered from 1. Comparing with false also refuses an index outside 1 to 3, where the
  // array gives undefined.
  if (mine.broken[index - 1] !== false) refuse('这枚金蛋已经敲开了');
  // Paid after the check, so that a broken egg costs no hammer, and before the egg is marked, so
  // that without a hammer it stays whole.
  player.pay(HAMMER, 1);
  mine.broken[index - 1] = true;
  // The third egg brings three whole ones at once, so a client never sees all three broken.
  if (mine.broken.every(Boolean)) mine.broken = whole();
  winners.tell(player.name, worded(prize));
  return reply(ActivitiesBreakGoldenEggOkPro, player.grant(ids, nums));
});
// Only decides and remembers. Once the id is in claimed the task no longer counts as completed,
// which stops a second claim.
onContent(ActId.zjd, (player, { id }) => {
  if (stepOf(player, id).status !== TaskStatus.Completed) refuse('未达到领取条件');
  table(player).claimed.push(id);
});
atEndOf(ActId.zjd, player => receiveAll(player, TASKS));
// The pack sells once: sold sets the flag that check refuses on, and the client gets the same flag
// as buyFlag.
offer([PACK], {
  check(player) {
    if (table(player).hasPack) refuse('已购买');
  },
  sold: player => void (table(player).hasPack = true),
});

// True while he has a hammer to use or a finished task whose reward he has not taken.
callsFor(
  ActId.zjd,
  player =>
    player.owns(HAMMER) > 0 || TASKS.some(({ id }) => stepOf(player, id).status === TaskStatus.Completed),
);
