// The timed activities: how each one shows itself, and its goals, tasks and rewards.
import type { ActivitiesConfig, ActivitiesContentConfig } from '@script/config/rows';
import { campaignPoint } from './cities';
import { range } from './economy';
import { FUNCTION_ROWS } from './functions';
import { goalOf, type Goal } from './goals';
import { gift } from './goods';
import { counted } from './numerals';
import type { Content } from './tables';
import { table } from './text-table';

/** windows that hold several activities as tabs; an activity outside them has a button of its own */
const OWN = -1,
  OPENING = 1,
  FUND = 2,
  PACKS = 3,
  FESTIVAL = 4,
  /** has a window of its own */
  SIGNING = 5,
  /** the gifts of the first days have a window of their own, besides a page of the welfare window */
  LOGINS = 6,
  /** what costs nothing, and asks for no more than to be there */
  GIFTS = 7;
type Line = [id: number, group: number, title: string, extra?: Partial<ActivitiesConfig>];
/** The city has a button that leads to this tab, and calls for all tabs of its window. So only one of those that run
 *  together has it. */
const SHOWN = { showType: 1 },
  UNIT = { sub_type: 1001 };
/** in the order of buttons and tabs */
const ACTIVITIES: Line[] = [
  [4, OWN, '首充豪礼'],
  [1, OWN, '月卡'],
  [13, OWN, '升官红包'],
  [26, OWN, '在线好礼'],
  [2, OWN, '七日目标'],
  [8, FUND, '成长基金', SHOWN],
  [14, SIGNING, '每日签到'],
  [25, GIFTS, '三餐有时', SHOWN],
  [29, GIFTS, '等级礼包'],
  [28, GIFTS, '周末登录'],
  [9, PACKS, '一元好礼', SHOWN],
  [11, PACKS, '累充豪礼'],
  [39, PACKS, '每周礼包'],
  [40, PACKS, '每月礼包'],
  [3, LOGINS, '七日登录'],
  [20, OPENING, '等级竞技'],
  [21, OPENING, '赚速竞技'],
  [22, OPENING, '弟子竞技'],
  [23, OPENING, '坐骑竞技'],
  [24, OPENING, '神器竞技'],
  [105, FESTIVAL, '幸运摇奖', SHOWN],
  [106, FESTIVAL, '砸金蛋', SHOWN],
  [27, OWN, '新服贺礼'],
  [12, OWN, '零元购'],
  [36, OWN, '一元抢购'],
  [37, OWN, '限时礼包'],
  [41, OWN, '无尽资源'],
  [30, OWN, '关卡积分'],
  [38, OWN, '无限招募'],
  [44, OWN, '上古秘库', { bg: 'banner_vault', bg_sort: '1' }],
  [101, OWN, '七日盛典', { bg: 'banner_carnival', bg_sort: '2' }],
  [111, OWN, '设宴'],
  [42, OWN, '充值排行'],
  [43, OWN, '消费排行'],
  [103, OWN, '问鼎九州'],
  [107, OWN, '急行军令'],
  [108, OWN, '急行军令'],
  [109, OWN, '急行军令'],
  [110, OWN, '急行军令'],
  [113, OWN, '名将来投', UNIT],
  [114, OWN, '神驹现世', UNIT],
  [115, OWN, '帝将降临', UNIT],
  [116, OWN, '佳人有约', UNIT],
];
const redKeys = new Map(FUNCTION_ROWS.map(({ activity_id, redKey }) => [activity_id, redKey]));
const activity = ([id, group, title, extra]: Line, i: number): ActivitiesConfig => ({
  id,
  activity_id: id,
  sub_type: 0,
  redKey: redKeys.get(id) ?? '',
  examine_status: 1,
  status: 1,
  pre_show: 0,
  group,
  bg: '',
  sort: i + 1,
  showType: 0,
  title,
  bg_sort: '0',
  ...extra,
});

/** what the server counts for a row */
export const activityGoals = new Map<number, Goal>();
function content(
  id: number,
  activities_id: number,
  reward: string,
  more: Partial<ActivitiesContentConfig> = {},
): ActivitiesContentConfig {
  const { ids: reward_item_ids, nums: reward_item_num } = gift(reward);
  return {
    id,
    stage: 1,
    condition_num: '',
    reward_item_ids,
    reward_item_num,
    remark: '',
    activities_id,
    tab_sort: 0,
    goto_window: -1,
    process: 0,
    ...more,
  };
}
function task(
  id: number,
  activity: number,
  goal: string,
  reward: string,
  more: Partial<ActivitiesContentConfig> = {},
) {
  const wanted = goalOf(goal);
  activityGoals.set(id, wanted);
  return content(id, activity, reward, {
    remark: wanted.text,
    goto_window: wanted.go,
    process: wanted.need,
    ...more,
  });
}

const SEVEN_LOGINS = [
  '求仙令 5, 仙玉 100',
  '裴昭 1, 修为 50000',
  '求仙令 5, 银征收令 5',
  '白龙驹 1, 御兽丹 100',
  '求仙令 10, 仙玉 200',
  '翠羽剑 1, 淬灵石 50',
  '名将自选匣 1, 求仙令 10',
];
/**
 * Three pages a day for a week: the city, the disciples, the campaign. Deeds count from that day on, so that they suit
 * everybody; the rest is what a player who comes twice a day reaches on that day or soon after.
 */
const FIRST_WEEK = `
building 6 101, upgrade 20, treasury 20 | discipleLevel 60, recruit 20, train 40 | points 25, battle 20, level 8
building 10 101, upgrade 15, collect 10 | discipleLevel 115, recruit 20, train 40 | points 48, climb 10, level 13
building 13 101, upgrade 10, affair 5 | dote 10, recruit 30, train 40 | duel 5, climb 15, level 18
building 14 101, upgrade 8, treasury 25 | dote 15, recruit 30, train 40 | points 75, climb 15, escort 1
trade 10, upgrade 8, affair 6 | discipleLevel 170, recruit 40, train 40 | duel 8, donate 2, level 24
building 17 101, upgrade 8, collect 10 | dote 10, recruit 40, train 40 | duel 10, climb 15, worship 5
trade 10, upgrade 8, treasury 30 | visit 5, recruit 50, train 40 | points 84, escort 1, level 25
`,
  SECOND_WEEK = `
building 18 101, upgrade 6, treasury 20 | discipleLevel 186, recruit 50, train 40 | points 91, climb 15, escort 1
trade 10, upgrade 6, affair 8 | visit 10, recruit 50, train 40 | duel 10, donate 2, level 29
building 18 102, upgrade 6, collect 10 | dote 10, recruit 50, train 40 | points 98, climb 15, worship 5
building 20 101, upgrade 6, treasury 25 | discipleLevel 200, recruit 50, train 40 | duel 10, escort 1, level 31
trade 10, upgrade 6, affair 8 | visit 10, recruit 50, train 40 | climb 15, donate 2, stars 88
building 21 101, upgrade 6, collect 10 | dote 10, recruit 50, train 40 | points 103, duel 10, worship 5
trade 10, upgrade 6, treasury 30 | discipleLevel 205, recruit 50, train 40 | climb 10, escort 1, level 32
`;
const week = (activity: number, first: number, goals: string) =>
  goals
    .trim()
    .split('\n')
    .flatMap((line, i) => {
      const day = i + 1,
        rewards = [
          `仙玉 ${20 * day}, 营造令 ${5 * day}`,
          `招贤令 ${2 * day}, 修为 ${10000 * day}`,
          `求仙令 ${Math.ceil(day / 2)}`,
        ];
      return line.split(' | ').flatMap((page, tab) =>
        page.split(', ').map((goal, place) =>
          task(first + 9 * i + 3 * tab + place, activity, goal, rewards[place]!, {
            stage: day,
            tab_sort: tab + 1,
          }),
        ),
      );
    });

const PASS_TASKS = table(
  'stage goal score',
  `
1 | login 1 | 50
1 | battle 5 | 50
1 | recruit 3 | 50
1 | collect 10 | 50
1 | duel 3 | 50
1 | spend 100 | 50
2 | upgrade 20 | 300
2 | climb 15 | 300
2 | train 100 | 300
2 | treasury 150 | 300
2 | escort 7 | 300
2 | spend 1000 | 500
2 | boss 10 | 200
2 | visit 20 | 200
2 | live 5 | 200
2 | mine 5 | 200
`,
);
const RUSH = ['login 1', 'points 10', 'level 5', 'recruit 20', 'floor 5'],
  EGGS = ['login 1', 'battle 5', 'duel 3', 'collect 10', 'spend 100', 'climb 3'];

const CONTENTS: ActivitiesContentConfig[] = [
  content(201, 1, '仙玉 100, 招贤令 2', { remark: '月卡每日奖励' }),
  content(202, 1, '仙玉 150, 银征收令 2', { remark: '终身卡每日奖励' }),
  ...SEVEN_LOGINS.map((reward, i) =>
    content(301 + i, 3, reward, { stage: i + 1, remark: `第${counted(i + 1)}日` }),
  ),
  ...[6, 30, 68].map((process, i) =>
    content(404 + i, 27, `求仙令 ${5 * (i + 1)}, 仙玉 ${200 * (i + 1)}, 金征收令 ${i + 1}`, {
      stage: i + 1,
      remark: `开服第${counted(i + 1)}日`,
      process,
    }),
  ),
  ...['仙玉 100, 招贤令 5', '求仙令 2, 银征收令 2', '仙玉 100, 御兽丹 100'].map((reward, i) =>
    content(501 + i, 28, reward, { remark: ['周六', '周日', '周一'][i] }),
  ),
  ...RUSH.map((goal, i) => task(601 + i, 36, goal, `求仙令 ${i + 1}`)),
  ...EGGS.map((goal, i) => task(701 + i, 106, goal, `金锤 ${i < 3 ? 1 : 2}`)),
  // unlimited draws: a draw more for every campaign point of the list, and a gift each day
  ...range(20).map(i => {
    const place = i % 2 ? 3 : 5,
      chapter = Math.ceil(i / 2);
    return content(800 + i, 38, `求仙令 ${i < 5 ? 1 : 2}`, {
      condition_num: `1_${campaignPoint(chapter, place)}`,
      remark: `通关${chapter}-${place}`,
      goto_window: 3,
    });
  }),
  content(850, 38, '招贤令 3', { stage: 2, remark: '每日奖励' }),
  ...week(2, 1001, FIRST_WEEK),
  ...week(101, 2001, SECOND_WEEK),
  ...range(4).flatMap(season =>
    PASS_TASKS.map(({ stage, goal, score }, i) =>
      task(5000 + 100 * season + i + 1, 106 + season, goal, `仙玉 ${+stage * 10}`, {
        stage: +stage,
        process: +score,
      }),
    ),
  ),
  // a red envelope for every fifth level, worth some yuan
  ...range(12).map(i =>
    content(6000 + i, 13, `仙玉 ${10 * i}`, {
      condition_num: `${5 * i}`,
      remark: `宗门达到${5 * i}级`,
      process: i,
    }),
  ),
];

export const activityTables = {
  ActivitiesConfig: ACTIVITIES.map(activity),
  ActivitiesContentConfig: CONTENTS,
} satisfies Content;
