// The campaign: how far a player has come, and the boxes that each chapter opens on the way.
import { campaignPoint } from '@content/cities';
import { range } from '@content/economy';
import { rowsById } from '@content/tables';
import type { PointChallengeConfig } from '@script/config/rows';
import {
  PointsGetChapterListOkPro,
  PointsGetChapterListPro,
  PointsReceiveChapterRewardOkPro,
  PointsReceiveChapterRewardPro,
  PointsWatchPointsPlotOkPro,
  PointsWatchPointsPlotPro,
} from '@script/proto/points';
import { keptEvents } from './adventures';
import { type Player, figure, numbers, on, part, refuse, reply, takeOnce } from './frame';

const CHALLENGES = rowsById('PointChallengeConfig'),
  POINTS = rowsById('PointsConfig'),
  CHAPTERS = rowsById('ChapterConfig'),
  FIRST = campaignPoint(1, 1),
  LAST = Math.max(...[...CHALLENGES.values()].map(({ point_id }) => point_id)),
  /** in a chapter, each with a box */
  POINTS_OF_CHAPTER = 5;

export const campaign = part('campaign', () => ({
  /** the last challenge that was cleared, and the steps made toward the next */
  cleared: 0,
  moves: 0,
  isAuto: false,
  /** points whose boxes are taken */
  boxes: [] as number[],
  /** the last point whose story has been told */
  told: 0,
}));

export const after = (challenge: number) => CHALLENGES.get(CHALLENGES.get(challenge)?.next_id ?? 1),
  /** none after the last one */
  nextOf = (player: Player) => after(campaign(player).cleared),
  chapterOf = ({ point_id }: PointChallengeConfig) => POINTS.get(point_id)!.chapter_id;
export const wonPoints = (player: Player) => (nextOf(player)?.point_id ?? LAST + 1) - FIRST;
figure('points', wonPoints);
figure('point', player => wonPoints(player) && FIRST + wonPoints(player) - 1);

/** the way to a point counts in parts, as its challenges are cleared */
function percentOf(player: Player, chapter: number) {
  const next = nextOf(player);
  if (!next || chapter < chapterOf(next)) return 100;
  const challenges = [...CHALLENGES.values()].filter(({ point_id }) => point_id === next.point_id).length,
    points = (wonPoints(player) % POINTS_OF_CHAPTER) + (next.point_order - 1) / challenges;
  return Math.floor((100 * points) / POINTS_OF_CHAPTER);
}
on(PointsGetChapterListPro, player => {
  const { cleared, moves, isAuto, boxes, told } = campaign(player),
    next = nextOf(player),
    point = next && POINTS.get(next.point_id)!,
    chapterIds = range(POINTS.get(next?.point_id ?? LAST)!.chapter_id),
    isWon = (point: number) => point < FIRST + wonPoints(player),
    stateOf = (point: number) => (boxes.includes(point) ? 2 : Number(isWon(point)));
  return reply(PointsGetChapterListOkPro, {
    chapterIds,
    awards: chapterIds.map(id => numbers(CHAPTERS.get(id)!.points_ids).map(stateOf).join('|')),
    percents: chapterIds.map(id => percentOf(player, id)),
    challengeId: cleared,
    moveNum: moves,
    watchPlot: Number(!!point?.plot_id && told !== point.id),
    autoChallengeMark: isAuto,
    doubleFunc: true,
    luckDateNum: 1000,
    ...keptEvents(player),
  });
});
on(PointsWatchPointsPlotPro, player => {
  campaign(player).told = nextOf(player)?.point_id ?? 0;
  return reply(PointsWatchPointsPlotOkPro);
});

on(PointsReceiveChapterRewardPro, (player, { chapterId, index }) => {
  const chapter = CHAPTERS.get(chapterId) ?? refuse('没有这一章'),
    point = numbers(chapter.points_ids)[index] ?? refuse('没有这只宝箱'),
    { boxes } = campaign(player);
  if (point < FIRST || point >= FIRST + wonPoints(player)) refuse('宝箱尚未开启');
  takeOnce(boxes, point);
  const goods = [chapter.item_ids, chapter.item_nums].map(column =>
    column.split('|')[index]!.split('_').map(Number),
  );
  return reply(PointsReceiveChapterRewardOkPro, player.grant(goods[0]!, goods[1]!));
});
