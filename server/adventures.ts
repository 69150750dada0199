// Adventures of the march: chests, choices and errands. They are settled on the spot, or kept for later.
import { functionOf } from '@content/functions';
import { spoilsOfEvent } from '@content/spoils';
import { rowsById } from '@content/tables';
import type { PointChallengeConfig } from '@script/config/rows';
import { MOST_ADVENTURES } from '@script/names/enums/rules';
import { PointChallengeType } from '@script/names/enums/world';
import { PointsCommitPointEventOkPro, PointsCommitPointEventPro } from '@script/proto/points';
import { succeeds } from './affairs';
import { disciples } from './disciple';
import { type Player, idsIn, now, numbers, on, part, profile, refuse, reply } from './frame';

const CHALLENGES = rowsById('PointChallengeConfig'),
  ALL_AT_ONCE = functionOf(134);

/** what is kept for later: the challenge, and since when */
const book = part('adventures', () => ({ kept: [] as { id: number; at: number }[] }));
/** without those that no table knows any more */
export function adventures(player: Player) {
  const state = book(player);
  state.kept = state.kept.filter(({ id }) => CHALLENGES.has(id));
  return state;
}
export function keptEvents(player: Player) {
  const { kept } = adventures(player);
  return { eventIds: kept.map(({ id }) => id), eventTimes: kept.map(({ at }) => at) };
}
export function keepForLater(player: Player, id: number) {
  const { kept } = adventures(player);
  if (kept.length >= MOST_ADVENTURES) refuse('事件已满');
  kept.push({ id, at: now() });
}

/** a chest brings what it holds, both answers of a choice the same, an errand something only if it succeeds */
const spoilsOf = (challenge: PointChallengeConfig) =>
  challenge.type === PointChallengeType.TreasureBox
    ? { ids: challenge.item_ids, nums: challenge.item_nums }
    : spoilsOfEvent(challenge);
const isErrand = ({ type }: PointChallengeConfig) => type === PointChallengeType.Dispatch;

export function settle(player: Player, challenge: PointChallengeConfig, team: number[]) {
  const { emp_num, emp_conditions } = challenge,
    sent = [...new Set(team)].filter(id => id > 0),
    employeeResult = isErrand(challenge) && succeeds(player, emp_conditions, sent.slice(0, emp_num)),
    { ids, nums } = spoilsOf(challenge);
  return { ...((employeeResult || !isErrand(challenge)) && player.grant(ids, nums)), employeeResult };
}

on(PointsCommitPointEventPro, (player, { eventId, param }) => {
  if (eventId < 0) return settleAll(player);
  const state = adventures(player);
  if (!state.kept.some(({ id }) => id === eventId)) refuse('此事已经过去');
  state.kept = state.kept.filter(({ id }) => id !== eventId);
  const outcome = settle(player, CHALLENGES.get(eventId)!, numbers(param));
  return reply(PointsCommitPointEventOkPro, { ...outcome, ...keptEvents(player) });
});
/** Whoever suits an errand is sent; one that nobody suits waits on. */
function settleAll(player: Player) {
  const state = adventures(player),
    everybody = idsIn(disciples(player));
  if (profile(player).vip < ALL_AT_ONCE.vip_level && player.figure('point') < ALL_AT_ONCE.point_id)
    refuse('一键处理尚未解锁');
  const waiting = state.kept.filter(({ id }) => {
      const challenge = CHALLENGES.get(id)!;
      return isErrand(challenge) && !succeeds(player, challenge.emp_conditions, everybody);
    }),
    spoils = state.kept
      .filter(event => !waiting.includes(event))
      .map(({ id }) => spoilsOf(CHALLENGES.get(id)!));
  if (waiting.length && waiting.length === state.kept.length) refuse('余下的委任，门下尚无人能胜任');
  state.kept = waiting;
  const rewards = player.grant(
    spoils.flatMap(({ ids }) => numbers(ids)),
    spoils.flatMap(({ nums }) => numbers(nums)),
  );
  return reply(PointsCommitPointEventOkPro, { ...rewards, ...keptEvents(player), auto: true });
}
