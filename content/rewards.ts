// The steps and boxes at which features reward a score: tasks, funds, unions, towers, feasts, competitions.
import type { TaskRewardConfig } from '@script/config/rows';
import { campaignPoint } from './cities';
import { neat, power, range } from './economy';
import { items } from './goods';
import type { Content } from './tables';

type Step = [score: number, reward: string, caption?: string];
const boxes = (type: number, steps: Step[]): TaskRewardConfig[] =>
  steps.map(([score, reward, task_desc = ''], i) => ({
    id: 100 * type + i + 1,
    type,
    sort: i + 1,
    score,
    ...items(reward),
    task_desc,
  }));
/** as many steps as scores; the reward grows with each */
const rising = (
  scores: number[],
  reward: (step: number) => string,
  caption?: (score: number) => string,
): Step[] => scores.map((score, i) => [score, reward(i + 1), caption?.(score)]);

const FUND_LEVELS = [5, 8, 10, 12, 15, 18, 20, 25, 30, 35, 40, 50, 60],
  FUND_CHAPTERS = [1, 2, 3, 4, 5, 6, 8, 10, 12, 15, 18, 24, 30, 36],
  FUND_FLOORS = [5, 10, 15, 20, 30, 40, 50, 60, 80, 100, 120];

export const rewardTables = {
  TaskRewardConfig: [
    // goals of the first seven days, and of the second carnival: one good a box, a point for each of 63 goals
    ...boxes(
      1,
      rising([6, 15, 27, 40, 54], step => `求仙令 ${2 * step}`),
    ),
    ...boxes(
      14,
      rising([6, 15, 27, 40, 54], step => `求仙令 ${3 * step}`),
    ),
    // achievements, with the last one near all that there are to win; and the work of a day
    ...boxes(
      2,
      rising(
        range(30).map(step => 10 * Math.round(0.4 * step ** 2 + 2.5 * step)),
        step => `仙玉 ${50 + 10 * step}, 求仙令 1`,
      ),
    ),
    ...boxes(3, [
      [20, '仙玉 20, 培元丹 3'],
      [40, '招贤令 2, 营造令 3'],
      [60, '银征收令 1, 采办令 3'],
      [80, '仙玉 50, 声望 50'],
      [100, '求仙令 1, 银征收令 1'],
    ]),
    ...boxes(
      4,
      rising([100, 250, 400, 600], step => `仙玉 ${50 * step}, 求仙令 ${step}`),
    ),
    // the funds of growth: by level, login, campaign and tower
    ...boxes(
      5,
      rising(
        FUND_LEVELS,
        step => `仙玉 ${100 + 60 * step}`,
        level => `宗门等级达到${level}级`,
      ),
    ),
    ...boxes(
      19,
      rising(
        range(15),
        step => `仙玉 ${150 + 20 * step}`,
        days => `累计登录${days}天`,
      ),
    ),
    ...boxes(
      20,
      FUND_CHAPTERS.map((chapter, i): Step => [
        campaignPoint(chapter, 5),
        `仙玉 ${120 + 60 * i}`,
        `征战通关第${chapter}章`,
      ]),
    ),
    ...boxes(
      22,
      rising(
        FUND_FLOORS,
        step => `淬灵石 ${20 * step}, 仙玉 ${100 + 30 * step}`,
        floor => `千层阁登至${floor}层`,
      ),
    ),
    // unions: donations of a day, fallen bosses, damage
    ...boxes(
      6,
      rising([20, 50, 80, 120], step => `盟贡 ${100 * step}, 仙玉 ${10 * step}`),
    ),
    ...boxes(
      16,
      rising(
        [5, 10, 20, 30],
        step => `盟贡 ${300 * step}, 求仙令 ${step}`,
        bosses => `击败${bosses}位首领`,
      ),
    ),
    ...boxes(
      17,
      rising(
        range(12).map(step => neat(20 * power(6 + 4 * step))),
        step => `盟贡 ${100 * step}, 仙玉 ${20 * step}`,
      ),
    ),
    ...boxes(
      18,
      rising(
        range(12).map(step => 10 * step),
        step => `仙玉 ${50 + 25 * step}, 淬灵石 ${10 * step}`,
      ),
    ),
    // signing in, sharing, collecting, subscribing, topping up
    ...boxes(
      10,
      rising([5, 12, 20, 30], step => `仙玉 ${50 * step}`),
    ),
    ...boxes(
      11,
      rising([1, 3, 5], step => `仙玉 ${30 * step}`),
    ),
    ...boxes(12, [[1, '仙玉 100, 招贤令 2']]),
    ...boxes(13, [[1, '仙玉 100, 招贤令 2']]),
    ...boxes(
      23,
      rising([1, 2, 3], step => `求仙令 ${2 * step}, 仙玉 ${200 * step}`),
    ),
    // the mood of the three kinds of feast
    ...[1, 2, 3].flatMap(feast =>
      boxes(
        23 + feast,
        rising(
          [100 * feast, 300 * feast, 600 * feast],
          step => `宴令 ${50 * step * feast}, 仙玉 ${10 * step * feast}`,
        ),
      ),
    ),
    // The competitions of the first week: levels, earnings, generals, treasures, mounts. Who comes every other day takes
    // half of their steps, and who comes twice a day nearly all.
    ...boxes(
      101,
      rising(
        [8, 12, 16, 19, 22, 25],
        step => `声望 ${100 * step}, 仙玉 ${50 * step}`,
        level => `宗门等级达到${level}级`,
      ),
    ),
    ...boxes(
      102,
      rising(
        [300, 1200, 3000, 6000, 10000, 15000],
        step => `银征收令 ${step}, 仙玉 ${50 * step}`,
        income => `赚速达到每秒${income}`,
      ),
    ),
    ...boxes(
      103,
      rising(
        [50, 150, 300, 500, 700, 900].map(thousand => 1000 * thousand),
        step => `招贤令 ${2 * step}, 仙玉 ${50 * step}`,
        combat => `弟子总战力达到${combat}`,
      ),
    ),
    ...boxes(
      104,
      rising(
        [2000, 6000, 15000, 30000, 48000, 65000],
        step => `淬灵石 ${20 * step}, 仙玉 ${50 * step}`,
        combat => `神器总战力达到${combat}`,
      ),
    ),
    ...boxes(
      105,
      rising(
        [2000, 5000, 8000, 12000, 16000, 21000],
        step => `御兽丹 ${50 * step}, 仙玉 ${50 * step}`,
        combat => `坐骑总战力达到${combat}`,
      ),
    ),
  ],
} satisfies Content;
