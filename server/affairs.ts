// Small affairs that wait for the master of the sect: in the city, and at the fiefs outside.
import { insight } from '@content/economy';
import { functionOf } from '@content/functions';
import { gift } from '@content/goods';
import { powerOf } from '@content/strength';
import { rowsById } from '@content/tables';
import {
  TaskCommitAffairTaskOkPro,
  TaskCommitAffairTaskPro,
  TaskGetAffairTaskInfoOkPro,
  TaskGetAffairTaskInfoPro,
} from '@script/proto/task';
import { discipleOf, personOf, strengthOf } from './disciple';
import { type Player, now, on, part, pick, refuse, reply } from './frame';

const CHOICE = 2,
  ERRAND = 3,
  BARGAIN = 4,
  /** seconds from one affair to the next, and until a bargain is gone */
  PAUSE = 2 * 3600,
  BARGAIN_LASTS = 3600,
  /** in the city, and as many at the fiefs */
  MOST = 4;
/** affairs that are played as a game, and its worst grade: a failure */
const GAMES = [601, 602],
  FAILED = 3;
const AFFAIRS = rowsById('AffairsConfig'),
  opens = functionOf(116);

interface Affair {
  id: number;
  /** 0 for one that waits for ever */
  ends: number;
}
export const affairs = part('affairs', () => ({ waiting: [] as Affair[], next: 0 }));

const isOutside = ({ id }: { id: number }) => AFFAIRS.get(id)!.location > 0;

/** who can come now: nobody twice, nobody to where there are enough, and outside only to fiefs that are the player's */
function visitors(player: Player) {
  const { waiting } = affairs(player),
    hasRoom = (affair: { id: number }) =>
      waiting.filter(other => isOutside(other) === isOutside(affair)).length < MOST;
  return [...AFFAIRS.values()].filter(
    affair =>
      !waiting.some(({ id }) => id === affair.id) &&
      hasRoom(affair) &&
      (!affair.location || player.figure('building', affair.location) > 0),
  );
}
/** lets come and go what the time since the last look has brought */
function upToDate(player: Player) {
  const state = affairs(player);
  state.waiting = state.waiting.filter(({ id, ends }) => AFFAIRS.has(id) && (!ends || ends > now()));
  if (player.level < opens.player_level) return state;
  // the first ones are there at once
  state.next ||= now() - PAUSE;
  for (; state.next <= now(); state.next += PAUSE) {
    const coming = visitors(player);
    if (coming.length) {
      const { id, type } = pick(coming);
      state.waiting.push({ id, ends: type === BARGAIN ? now() + BARGAIN_LASTS : 0 });
    } else state.next = now();
  }
  return state;
}

on(TaskGetAffairTaskInfoPro, player => {
  const { waiting, next } = upToDate(player),
    inside = waiting.filter(affair => !isOutside(affair)),
    outside = waiting.filter(isOutside);
  return reply(TaskGetAffairTaskInfoOkPro, {
    affairIds: inside.map(({ id }) => id),
    expireTimes: inside.map(({ ends }) => ends),
    outAffairIds: outside.map(({ id }) => id),
    outExpireTimes: outside.map(({ ends }) => ends),
    nextTimes: [next],
  });
});

/** thanks for a choice: more where it cost something */
const thanks = (player: Player, cost: number) =>
  gift(`修为 ${insight(player.level) * (cost ? 6 : 3)}, 招贤令 ${cost ? 2 : 1}`);

/** What a game brings: its value ends with the grade, and 0 is the best. */
function spoils(player: Player, value: string) {
  const grade = Number(value.split('|')[1] ?? NaN);
  if (!Number.isInteger(grade) || grade < 0 || grade > FAILED) refuse('胜负未分');
  const better = FAILED - grade,
    { ids, nums } = gift(`修为 ${2 * better * insight(player.level)}, 招贤令 ${better}`);
  return better ? { affairResult: true, ...player.grant(ids, nums) } : { affairResult: false };
}

/** An errand succeeds when each of its conditions is met by somebody in the team. */
export function succeeds(player: Player, conditions: string, team: number[]) {
  const people = team.map(id => {
    const disciple = discipleOf(player, id),
      { type, arms, sex } = personOf(id);
    return { facts: [type, arms, disciple.quality, sex], power: powerOf(strengthOf(player, id)) };
  });
  return conditions
    .split('|')
    .map(Number)
    .every(
      (wanted, place) =>
        !wanted ||
        people.some(({ facts, power }) => (place < facts.length ? facts[place] === wanted : power >= wanted)),
    );
}

on(TaskCommitAffairTaskPro, (player, { affairId, affairValue }) => {
  const state = upToDate(player),
    affair = AFFAIRS.get(affairId);
  if (!affair || !state.waiting.some(({ id }) => id === affairId)) refuse('此事已经过去');
  state.waiting = state.waiting.filter(({ id }) => id !== affairId);
  player.did('affair');
  if (GAMES.includes(affairId)) return reply(TaskCommitAffairTaskOkPro, spoils(player, affairValue));
  const { type, cost_ids1, cost_nums1, cost_ids2, cost_nums2, item_ids1, item_nums1 } = affair;
  if (type === CHOICE) {
    const [good, cost] = affairValue === '2' ? [cost_ids2, cost_nums2] : [cost_ids1, cost_nums1];
    player.pay(good, cost);
    const { ids, nums } = thanks(player, cost);
    return reply(TaskCommitAffairTaskOkPro, player.grant(ids, nums));
  }
  if (type === ERRAND) {
    const team = affairValue
        .split('|')
        .map(Number)
        .filter(id => id > 0),
      affairResult = succeeds(player, affair.emp_conditions, team),
      { ids, nums } = thanks(player, Number(affairResult));
    return reply(TaskCommitAffairTaskOkPro, { ...(affairResult && player.grant(ids, nums)), affairResult });
  }
  if (type === BARGAIN) player.pay(cost_ids1, cost_nums1);
  return reply(TaskCommitAffairTaskOkPro, player.grant(item_ids1, item_nums1));
});
