// Where he fights: the campaign, the tower, the star chart, the ladder of posts, the mines, generals whom he visits.
import { functionOf } from '@content/functions';
import { rowsOf } from '@content/tables';
import { PointChallengeType } from '@script/names/enums/world';
import {
  ContendChallengeEnemyPro,
  ContendGetContendInfoPro,
  ContendReceiveContendIncomePro,
  ContendRefreshEnemyListOkPro,
  ContendRefreshEnemyListPro,
} from '@script/proto/contend';
import { EmployeeEmployeeGiftFightPro, EmployeeEmployeeGiftGivingPro } from '@script/proto/employee';
import {
  PointsBeginClimbTowerPro,
  PointsBeginPointsPro,
  PointsBeginTowerPointsPro,
  PointsRaidsPointsTowerPro,
  PointsReceiveChapterRewardPro,
  PointsResetClimbTowerPro,
} from '@script/proto/points';
import {
  PvpBeginPvpDefendPlacePro,
  PvpGetPvpDefendPlaceListPro,
  PvpOccupyPvpPlacePro,
  PvpRobPlayerDefendPro,
} from '@script/proto/pvp';
import { campaign, nextOf } from '../../server/campaign';
import { road } from '../../server/escort-road';
import { numbers } from '../../server/frame';
import { NOBODY, POSTS, holdersOf, seatOf } from '../../server/ladder';
import { lordWith } from '../../server/lords';
import { isOpen } from '../../server/mine-lords';
import { holdingsOf } from '../../server/mine-places';
import { starsAt } from '../../server/stars';
import { tower } from '../../server/tower';
import type { Hand } from './hand';
import { lineUp } from './people';

/**
 * Rows of type 2 and 3 keep the order of the table, and that order matters: climb finds a floor by
 * its index, and reachForStars stops at the first stage it cannot win.
 */
const FLOORS = rowsOf('PointsConfig').filter(({ type }) => type === 2),
  STAGES = rowsOf('PointsConfig').filter(({ type }) => type === 3),
  CHAPTERS = rowsOf('ChapterConfig').filter(({ type }) => type === 4),
  PLACES = rowsOf('DragonPlaceConfig').sort((one, other) => other.level - one.level),
  TEAM = 5,
  GENERALS = rowsOf('EmployeeGiftConfig').map(({ id }) => id),
  opens = (screen: string, { player }: Hand) => player.level >= functionOf(screen).player_level;

/** Marches until a siege is lost `patience` times, or coins run out. Tells how often he won. */
export function march(hand: Hand, patience: number) {
  const { player } = hand,
    employeeIds = lineUp(hand).slice(0, 5);
  let wins = 0,
    losses = 0;
  // Each turn is one request: a step while moves is below move_nums, otherwise the point itself.
  // With move_nums 3 and moves 1, moveSign stays true until moves reaches 3. A refused request
  // ends the march whatever the patience.
  while (losses < patience) {
    const next = nextOf(player);
    if (!next) break;
    // The count of cleared points is taken before the request, because comparing it with the count
    // afterwards is the only sign here of a siege won or lost.
    const { moves, cleared } = campaign(player),
      isThere = moves >= next.move_nums,
      isSiege = next.type === PointChallengeType.Combat,
      request = { moveSign: !isThere, challengeId: next.id, challengeType: next.type, employeeIds };
    if (!hand.does(PointsBeginPointsPro, request)) break;
    if (!isThere || !isSiege) continue;
    if (campaign(player).cleared === cleared) losses++;
    else wins++;
  }
  openChests(player.figure('point'), hand);
  return wins;
}

/** those of the points that he has won */
function openChests(last: number, hand: Hand) {
  const { boxes } = campaign(hand.player);
  for (const { id: chapterId, points_ids } of CHAPTERS)
    numbers(points_ids).forEach((point, index) => {
      // The request names the chest by its place within the chapter, not by its point. For points
      // 10, 20 and 30, with 20 reached and 10 already opened, only index 1 is sent.
      if (point <= last && !boxes.includes(point))
        hand.does(PointsReceiveChapterRewardPro, { chapterId, index });
    });
}

function climb(hand: Hand) {
  const state = () => tower(hand.player);
  // The number of floors climbed is also the index of the next one: after 7 floors comes
  // FLOORS[7], the eighth. A fight that adds no floor leaves before equal to floors and ends the
  // loop.
  for (let before = -1; before < state().floors;) {
    before = state().floors;
    const next = FLOORS[before];
    if (!next || !hand.does(PointsBeginClimbTowerPro, { towerId: next.id })) break;
  }
  // Floors are read again once the reset is accepted, and he starts ten rows below the next: 25
  // floors give index 15. Math.max keeps the index at 0 when there are fewer than ten.
  if (hand.does(PointsResetClimbTowerPro))
    hand.does(PointsBeginClimbTowerPro, { towerId: FLOORS[Math.max(0, state().floors - 10)]!.id });
}
function reachForStars(hand: Hand) {
  const employeeIds = lineUp(hand).slice(0, 5),
    isWon = (id: number) => starsAt(hand.player, id).some(Boolean);
  for (const { id } of STAGES)
    if (!isWon(id)) {
      // An accepted request does not mean a victory, so the stars are looked up again; a stage
      // still without any ends the attempt.
      hand.does(PointsBeginTowerPointsPro, { pointId: id, employeeIds });
      if (!isWon(id)) break;
    }
  const best = STAGES.findLast(({ id }) => isWon(id));
  if (best) hand.repeats(PointsRaidsPointsTowerPro, { pointId: best.id, sweepNum: 1 });
}
/** Fights the highest whom he can beat, in the next post if he may reach for it. Tells whether he has risen. */
function rise(hand: Hand) {
  // Post and place are kept from before the fight so that the seat can be compared afterwards. The
  // caller repeats as long as this tells true, so an unchanged seat must give false.
  const { player } = hand,
    { stage: post, rank: place } = seatOf(player.id),
    power = player.figure('power'),
    isNext = post < POSTS.length && place !== NOBODY && place <= POSTS[post - 1]!.promote;
  for (const stage of isNext ? [post + 1, post] : [post]) {
    // In his own post only ranks with a smaller number than his count; in the next post, or while
    // he has no place, any listed rank will do. Equal power is enough.
    const rank = ranksOf(hand, stage).find(
      rank =>
        (stage > post || place === NOBODY || rank < place) &&
        lordWith(holdersOf(stage)[rank - 1]!)!.power <= power,
    );
    if (rank && hand.does(ContendChallengeEnemyPro, { stage, rank }))
      return place !== seatOf(player.id).rank || post !== seatOf(player.id).stage;
  }
  return false;
}
const ranksOf = (hand: Hand, stage: number) =>
  hand.hears(ContendRefreshEnemyListPro, { stage }, ContendRefreshEnemyListOkPro)?.ranks ?? [];
/** when there is nobody above him whom he can beat, those below pay as well */
function contend(hand: Hand) {
  hand.does(ContendGetContendInfoPro);
  hand.does(ContendReceiveContendIncomePro);
  while (rise(hand));
  const { stage } = seatOf(hand.player.id);
  ranksOf(hand, stage)
    .toReversed()
    .some(rank => hand.repeats(ContendChallengeEnemyPro, { stage, rank }));
}
/** while the mines are open: a few places, the richest first, for each team that he has */
function dig(hand: Hand) {
  const { player } = hand,
    held = () => holdingsOf(player.id),
    idle = lineUp(hand).filter(id => !held().some(({ team }) => team.includes(id))),
    places = PLACES.filter((_, place) => place % 5 === 4);
  // count is the number of places held before this team sets out. While it stays the same, the
  // same team tries the next place; shift drops each place tried, so no later team asks for it
  // again. Twelve idle disciples go out as 5, 5 and 2.
  for (let count = held().length; isOpen() && idle.length; count++) {
    const employeeIds = idle.splice(0, TEAM);
    while (held().length === count)
      if (!places.length || !hand.does(PvpOccupyPvpPlacePro, { placeId: places.shift()!.id, employeeIds }))
        return;
  }
}
/** sends a cart on its way, and lies in wait for those whom he can beat */
export function escort(hand: Hand) {
  // The check stands here and not in fightElsewhere, because escort is exported and can be called
  // by itself.
  if (!opens('UIDartView', hand)) return;
  hand.does(PvpGetPvpDefendPlaceListPro);
  hand.does(PvpBeginPvpDefendPlacePro);
  // Only lords of strictly lesser power are kept, unlike in rise, where equals count too. The
  // first refused robbery ends the round.
  const weaker = road().filter(({ lord }) => lordWith(lord)!.power < hand.player.figure('power'));
  for (const { lord: playerId } of weaker) if (!hand.does(PvpRobPlayerDefendPro, { playerId })) return;
}

export function fightElsewhere(hand: Hand) {
  if (opens('UIPassBeheadingMainView', hand)) climb(hand);
  if (opens('UIWeiGuoZiView', hand)) reachForStars(hand);
  if (opens('UIofficialdomMainView', hand)) contend(hand);
  if (opens('UIDragonVentureView', hand)) dig(hand);
  escort(hand);
  if (opens('UISurrenderSceneView', hand))
    for (const id of GENERALS) {
      hand.repeats(EmployeeEmployeeGiftGivingPro, { employeeId: [id] });
      hand.does(EmployeeEmployeeGiftFightPro, { employeeId: id });
    }
}
