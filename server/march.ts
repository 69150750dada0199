// The march of the campaign: steps, sieges and what is met between them, one by one or as far as the funds last.
import { armyOfChallenge } from '@content/armies';
import { spoilsOfStep, spoilsOfVictory } from '@content/spoils';
import { settings } from '@content/tables';
import type { PointChallengeConfig } from '@script/config/rows';
import { CCYID, GoodId } from '@script/names/enums/goods';
import { MOST_ADVENTURES } from '@script/names/enums/rules';
import { Tunable } from '@script/names/enums/tunables';
import { MarchResult } from '@script/names/enums/wire';
import { FightSceneType, PointChallengeType } from '@script/names/enums/world';
import {
  PointsBeginPointsOkPro,
  PointsBeginPointsPro,
  PointsDirectPointsOkPro,
  PointsDirectPointsPro,
  PointsSetAutoChallengeOkPro,
  PointsSetAutoChallengePro,
} from '@script/proto/points';
import { keepForLater, keptEvents, settle } from './adventures';
import { armyOf, npcArmy } from './armies';
import { fight } from './battle';
import { after, campaign, nextOf, wonPoints } from './campaign';
import { type Player, COINS, numbers, on, profile, refuse, reply } from './frame';
import { offerPack } from './timed-packs';

/** adds to the reward of the stages with each point that is won */
const SCORE = { id: GoodId.StageScore, num: 10 },
  /** VIP or level of who may march far at once */
  QUICK = settings(Tunable.FarMarch);
/** levels from which on a defeat is answered with the larger pack */
const HARDENED = 8;
const isSiege = ({ type }: PointChallengeConfig) => type === PointChallengeType.Combat;

/** the funds of a step or a siege: the more, the stronger the enemy is beside the player */
function costOf(player: Player, { cost, combat }: PointChallengeConfig) {
  // The added 1 keeps a player without any power from dividing by zero. With a power of 999, an
  // enemy of 800 gives 0.8, and one of 5000 is held at 2.
  const share = Math.min(2, Math.max(0.3, combat / (player.figure('power') + 1)));
  // The share is rounded to whole percents first: a cost of 50 at 0.8 is 50 * 80 / 100 = 40.
  return Math.round((cost * Math.round(share * 100)) / 100);
}
/**
 * Moves count only towards the point that comes next, so they start again from 0 together with the
 * new cleared id.
 */
function clear(player: Player, { id }: PointChallengeConfig) {
  Object.assign(campaign(player), { cleared: id, moves: 0 });
}
/**
 * Tells the state after the deed: step and siege run while the arguments are evaluated, before the
 * campaign is read here. The given fields come last and win over the common ones.
 */
const answer = (player: Player, fields: Partial<PointsBeginPointsOkPro>) =>
  reply(PointsBeginPointsOkPro, {
    nextChallengeId: campaign(player).cleared,
    moveNum: campaign(player).moves,
    ...keptEvents(player),
    stageRewardScore: player.owns(SCORE.id),
    prestigeNum: player.owns(CCYID.Prestige),
    ...fields,
  });

on(PointsBeginPointsPro, (player, { moveSign, autoChallenge, challengeId, employeeIds }) => {
  const challenge = nextOf(player) ?? refuse('已通关最后一关！'),
    isThere = campaign(player).moves >= challenge.move_nums;
  // who taps twice has arrived already
  if (moveSign) return answer(player, isThere ? {} : step(player, challenge));
  // The id must be that of the next point, so a repeated request for one that is already cleared
  // is refused.
  if (!isThere || challengeId !== challenge.id) refuse('尚未抵达此处');
  if (isSiege(challenge)) return answer(player, siege(player, challenge));
  // Comes before clear: if the adventure is refused, the point stays where it is.
  const outcome = autoChallenge ? keepForLater(player, challenge.id) : settle(player, challenge, employeeIds);
  clear(player, challenge);
  return answer(player, { ...outcome, result: MarchResult.Cleared });
});

function step(player: Player, challenge: PointChallengeConfig) {
  const { ids, nums } = spoilsOfStep(challenge);
  // Paid before the move is counted, so a refused payment leaves the march unchanged.
  player.pay(COINS, costOf(player, challenge));
  player.did('march');
  campaign(player).moves++;
  return player.grant(ids, nums);
}
function siege(player: Player, challenge: PointChallengeConfig) {
  // The funds are spent whether the siege is won or lost.
  player.pay(COINS, costOf(player, challenge));
  const state = campaign(player),
    pointsBefore = wonPoints(player),
    enemy = npcArmy(armyOfChallenge(challenge.id), challenge.combat),
    { won, record } = fight(armyOf(player), enemy, FightSceneType.MainLine);
  if (!won) {
    // Read before the mark is taken away in the next line: a defeat ends the automatic march, and
    // the result says so.
    const result = state.isAuto ? MarchResult.Stop : MarchResult.OnTheWay;
    state.isAuto = false;
    offerPack(player, player.level < HARDENED ? 1101 : 1102);
    return { ...record, result };
  }
  clear(player, challenge);
  player.did('battle');
  // Won points are counted before and after clear, and the difference is paid: from 12 to 15
  // points gives a score of 30.
  const { ids, nums } = spoilsOfVictory(challenge),
    score = SCORE.num * (wonPoints(player) - pointsBefore);
  // The score is appended to both lists, so that ids and nums still match place by place.
  return {
    ...record,
    ...player.grant(`${ids}|${SCORE.id}`, `${nums}|${score}`),
    result: MarchResult.Cleared,
  };
}

on(PointsSetAutoChallengePro, (player, { state }) => {
  campaign(player).isAuto = state;
  return reply(PointsSetAutoChallengeOkPro, { autoChallengeMark: state });
});

/** How far the funds last until the next siege. Adventures on the way are kept for later. */
function wayAhead(player: Player) {
  // Works on copies and changes nothing of the player, which is why the preview can use it too.
  let { moves } = campaign(player),
    coins = player.owns(COINS),
    room = MOST_ADVENTURES - keptEvents(player).eventIds.length;
  const steps: PointChallengeConfig[] = [],
    met: PointChallengeConfig[] = [];
  // Moves return to 0 only on the way to a further point. After a break they are still those of
  // the point where the march halts.
  for (let challenge = nextOf(player); challenge; challenge = after(challenge.id), moves = 0) {
    const cost = costOf(player, challenge);
    // With 3 of 5 moves done, a cost of 100 and 450 coins, two steps are added and 250 coins
    // remain.
    for (; moves < challenge.move_nums && coins >= cost; moves++, coins -= cost) steps.push(challenge);
    // Halts when the funds end midway, before a siege, or when no more adventures can be kept. The
    // room is counted down only for an adventure that was reached, since the earlier conditions
    // end the check.
    if (moves < challenge.move_nums || isSiege(challenge) || !room--) break;
    met.push(challenge);
  }
  return { steps, met, moves, cost: player.owns(COINS) - coins };
}
// With show set, only the forecast is returned; otherwise the same figures are carried out.
// Cleared adventures count as moves as well.
on(PointsDirectPointsPro, (player, { show }) => {
  const { steps, met, moves, cost } = wayAhead(player),
    moveNum = steps.length + met.length;
  if (!show) {
    // Either the VIP or the level is enough; the plus signs turn the table's values into numbers.
    if (profile(player).vip < +QUICK.value1 && player.level < +QUICK.value2) refuse('一键行军尚未解锁');
    if (cost) player.pay(COINS, cost);
    if (steps.length) player.did('march', steps.length);
    const spoils = steps.map(spoilsOfStep);
    // The spoils of the steps go into one grant, as two flat lists in the same order.
    player.grant(
      spoils.flatMap(({ ids }) => numbers(ids)),
      spoils.flatMap(({ nums }) => numbers(nums)),
    );
    for (const challenge of met) {
      keepForLater(player, challenge.id);
      clear(player, challenge);
    }
    // Has to follow the loop, because clear sets the moves to 0 for each point met.
    campaign(player).moves = moves;
  }
  return reply(PointsDirectPointsOkPro, {
    show,
    moveNum,
    costNum: `${cost}`,
    prestigeNum: player.owns(CCYID.Prestige),
  });
});
