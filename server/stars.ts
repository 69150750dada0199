// The star chart: chapters of stages, each with three stars to win. Whoever has a star there may sweep the stage.
import { functionOf } from '@content/functions';
import { rowsById, rowsOf } from '@content/tables';
import { STAR_DEEDS } from '@content/towers';
import { RankType } from '@script/names/enums/activities';
import { redDotType } from '@script/names/enums/redDots';
import { TiliType } from '@script/names/enums/world';
import {
  PointsBeginTowerPointsOkPro,
  PointsBeginTowerPointsPro,
  PointsGetTowerPointOkPro,
  PointsGetTowerPointPro,
  PointsRaidsPointsTowerOkPro,
  PointsRaidsPointsTowerPro,
} from '@script/proto/points';
import { armyOf, npcArmy } from './armies';
import { type Battle, fight } from './battle';
import { type Player, figure, numbers, on, part, refuse, reply, sum } from './frame';
import type { Neighbour } from './neighbours';
import { ranks } from './rankings';
import { redDot } from './reddots';
import { stamina } from './stamina';

/**
 * The order of STAGES matters: frontier goes by place in this list, while openStage compares ids,
 * so ids have to rise along it.
 */
const STAGE = 3,
  STAGES = rowsOf('PointsConfig').filter(({ type }) => type === STAGE),
  CHAPTERS = rowsById('ChapterConfig'),
  NONE = [0, 0, 0],
  LINE_UP = 5,
  MOST_STAMINA = 10,
  strength = stamina(TiliType.Weiguozhi, MOST_STAMINA),
  { player_level: opensAt } = functionOf('UIWeiGuoZiView');
// Lit only while a visit is possible: the grade opens the chart and at least one whole point of
// stamina is left.
redDot(redDotType.WeiGuoZhi, player => player.level >= opensAt && strength.left(player) > 0);

/** by stage, whether each of its three stars is won */
export const chart = part('stars', (): Record<number, number[]> => ({})),
  starsAt = (player: Player, stage: number) => chart(player)[stage] ?? NONE,
  starsOf = (player: Player) => sum(Object.values(chart(player)).flat()),
  /** three for each stage that a lord's strength wins */
  starsOfNeighbour = ({ power }: Neighbour) => 3 * STAGES.filter(({ combat }) => combat <= power).length;
// The total is added up from the chart at each call, so there is no second count to keep in step
// with it.
figure('stars', starsOf);
ranks(RankType.Weiguozhi, { player: starsOf, neighbour: starsOfNeighbour });

/** The first stage without a star. The next chapter waits until there are enough stars for it. */
function frontier(player: Player) {
  // When every stage has a star, findIndex gives -1: at(-1) then yields the last stage and
  // STAGES[-1] is undefined, so the last stage stays the frontier.
  const next = STAGES.findIndex(({ id }) => !sum(starsAt(player, id))),
    stage = STAGES.at(next)!,
    before = STAGES[next - 1],
    isOpen = CHAPTERS.get(stage.chapter_id)!.next_star <= starsOf(player);
  // If the chapter asks for 20 stars and the player has 19, the stage before remains the frontier;
  // one more star won in any older stage opens the way. The very first stage has none before it
  // and is open regardless.
  return isOpen || !before ? stage : before;
}
/**
 * Shared by battle and sweep, so both refuse an unknown or distant stage before anything is
 * fought, spent or granted.
 */
const openStage = (player: Player, id: number) => {
  const stage = STAGES.find(stage => stage.id === id) ?? refuse('没有这一关');
  if (id > frontier(player).id) refuse('前路未通，先闯过上一关吧。');
  return stage;
};

on(PointsGetTowerPointPro, (player, { chapterId }) => {
  // A chapterId of 0 or less asks for the chapter of the frontier.
  const furthest = frontier(player),
    chapter = CHAPTERS.get(chapterId > 0 ? chapterId : furthest.chapter_id);
  if (!chapter || chapter.id > furthest.chapter_id) refuse('这一重星宫尚未开启');
  return reply(PointsGetTowerPointOkPro, {
    chapterId: chapter.id,
    stars: numbers(chapter.points_ids).map(id => starsAt(player, id).join('|')),
    pointId: furthest.id,
    starNum: starsOf(player),
    mobilityInfo: strength.info(player),
  });
});

/** The first victory is free. Later ones take stamina like a sweep, and bring as much. */
on(PointsBeginTowerPointsPro, (player, { pointId, employeeIds }) => {
  const stage = openStage(player, pointId),
    favours = numbers(CHAPTERS.get(stage.chapter_id)!.effect_content),
    sent = employeeIds.filter(id => id > 0),
    before = starsAt(player, pointId),
    isFirst = !sum(before);
  // Places holding 0 or less were dropped from sent, so [7, 0, 0] counts as one disciple and a
  // line-up of zeros is refused as empty.
  if (!sent.length || sent.length > LINE_UP) refuse('请派遣武将!');
  // Stamina is only looked at here and spent after a victory, so a lost battle costs nothing.
  if (!isFirst && !strength.left(player)) refuse('体力不足');
  // Camps are numbered from 1 and favours from 0: camp 1 takes favours[0].
  const ours = armyOf(player, sent, camp => favours[camp - 1]!),
    battle = fight(ours, npcArmy(stage.npc_id)),
    star = starsWon(battle),
    answer = { ...battle.record, pointId, star };
  if (!battle.won) return reply(PointsBeginTowerPointsOkPro, answer);
  // Stars are merged one by one and none is lost: [1, 0, 1] before and [1, 1, 0] now make [1, 1,
  // 1]. The map builds a new array, which leaves the shared NONE untouched.
  chart(player)[pointId] = star.map((won, place) => Math.max(won, before[place]!));
  if (!isFirst) strength.spend(player, 1);
  // isFirst was settled before the chart was written; asking the chart at this point would make
  // every victory look like a later one.
  const spoils = isFirst
    ? player.grant(stage.first_item_ids, stage.first_item_nums)
    : player.grant(stage.item_ids, stage.item_nums);
  return reply(PointsBeginTowerPointsOkPro, { ...answer, ...spoils });
});
/**
 * The second and third star also need the victory, and a victory always brings the first. That is
 * why a sum of 0 can stand for a stage not yet won.
 */
const starsWon = ({ won, fallen, rounds }: Battle) =>
  [won, won && fallen <= STAR_DEEDS.fallen, won && rounds <= STAR_DEEDS.rounds].map(Number);

on(PointsRaidsPointsTowerPro, (player, { pointId, sweepNum }) => {
  const stage = openStage(player, pointId);
  if (!sum(starsAt(player, pointId))) refuse('请通关了再来扫荡哦！');
  // A negative count would pass the check inside spend and add stamina instead of taking it.
  if (sweepNum < 1) refuse('数量有误');
  // spend refuses when there is too little, so it has to come before the grant: three sweeps with
  // two points left bring nothing.
  strength.spend(player, sweepNum);
  return reply(PointsRaidsPointsTowerOkPro, {
    ...player.grant(stage.item_ids, stage.item_nums, sweepNum),
    mobilityInfo: strength.info(player),
  });
});
