// Tasks: the main line that leads a new player by the hand, the work of each day, and achievements for a lifetime.
import type { TaskConfig } from '@script/config/rows';
import { SECT_LEVELS, material, neat, power, prestige } from './economy';
import { goalOf, type Goal } from './goals';
import { items } from './goods';
import { counted } from './numerals';
import type { Content } from './tables';
import { table } from './text-table';

/** A chapter for each of the first sect levels: its name, then its goals with what they give besides. What a goal takes is
 *  there when its turn comes, or in some minutes. Saves know a goal by its number: one that a chapter gets only now is marked
 *  `late`, and numbered after the others. */
const OPENING = `
重振山门
building 1 102 | 招贤令 5
workers 1 102 | 求仙令 5
highRecruit 10 | 修为 1000
points 1 | 铜币 3000
train 5 | 粮食 500
building 2 102 | 仙玉 50
salary 1 | 铜币 3000
level 2 | 招贤令 3

五谷丰登
building 1 106 | 粮食 500
building 1 108 | 木材 500
building 1 110 | 石料 500
building 1 112 | 铁矿 500
building 2 101 | 营造令 5
points 3 | 招贤令 1
level 3 | 求仙令 1

市井烟火
practise 1 | 修为 3000
building 1 114 | 粮食 800
building 1 115 | 木材 800
building 3 101 | 石料 800
building 1 116 | 采办令 5
officials 1 | 银征收令 1
points 5 | 招贤令 1
level 4 | 求仙令 1

操戈演武
building 3 106 | 粮食 1000
workers 5 103 | 营造令 5
building 4 101 | 木材 1000
building 1 117 | 铜币 100000
drill 1 | 修为 20000
discipleLevel 20 | 修为 20000
points 8 | 招贤令 1
level 5 | 求仙令 1

登阁问道
floor 3 | 仙玉 50
building 3 115 | 石料 3000
building 3 108 | 木材 3000
building 5 101 | 营造令 5
building 5 102 | 采办令 5
discipleStar 1 | 招贤令 1
points 11 | 银征收令 1
level 6 | 求仙令 1

良驹英雄
affair 1 | 兽魂 400
mounts 4 | 御兽丹 50
building 1 104 | 营造令 5
building 3 110 | 石料 1500
building 3 112 | 铁矿 1500
building 6 101 | 采办令 5
discipleLevel 35 | 修为 50000
points 14 | 招贤令 1
level 7 | 求仙令 1

封侯台上
duel 3 | 荣誉 100
building 5 115 | 石料 7500
building 5 108 | 木材 7500
building 5 110 | 石料 7500
building 5 112 | 铁矿 7500
building 7 101 | 营造令 8
officials 3 | 银征收令 1
power 25000 | 修为 70000
points 17 | 招贤令 1
level 8 | 求仙令 1

良田千顷
building 5 107 | 石料 12000
building 5 109 | 木材 12000
building 5 111 | 石料 12000
building 5 113 | 铁矿 12000
building 6 115 | 采办令 5
floor 8 | 淬灵石 10
points 20 | 招贤令 1
level 9 | 求仙令 1

红颜知己
beauties 1 | 绢花 5
dote 3 | 桂花糕 5
building 5 106 | 木材 5000
building 8 101 | 采办令 5
building 8 102 | 营造令 8
discipleLevel 55 | 修为 120000
points 24 | 招贤令 1
level 10 | 求仙令 1

神兵出世
worn 1 | 淬灵石 20
floor 12 | 淬灵石 20
power 70000 | 修为 150000
building 8 106 | 石料 15000 | late
building 8 108 | 木材 15000 | late
building 8 110 | 石料 15000 | late
building 8 112 | 铁矿 15000 | late
building 9 115 | 营造令 5
building 10 101 | 采办令 8
points 27 | 银征收令 2
level 11 | 求仙令 1

仰观星图
stars 6 | 悟道残卷 50
building 8 107 | 石料 15000 | late
building 8 109 | 木材 15000 | late
building 8 111 | 石料 15000 | late
building 8 113 | 铁矿 15000 | late
building 11 103 | 营造令 10
discipleStar 3 | 招贤令 2
points 31 | 银征收令 2
level 12 | 求仙令 1

一窑青瓷
building 10 106 | 石料 50000 | late
building 10 108 | 木材 50000 | late
building 10 110 | 石料 50000 | late
building 10 112 | 铁矿 50000 | late
building 11 115 | 采办令 8
building 12 101 | 营造令 10
building 1 105 | 采办令 10
workers 15 105 | 粮食 20000
discipleLevel 75 | 修为 220000
points 34 | 银征收令 2
level 13 | 求仙令 2
`;
/** the chapters after those, each for two more levels */
const LATER = (
  '名动一州 广开山门 江东入怀 春风得意 铸剑为犁 千里同风 百工争鸣 万家灯火 问鼎河北 雁过留声 长风破浪 云起龙骧 ' +
  '剑指关中 九门洞开 星河在掌 四海来朝 塞上飞雪 铁衣照月 苍狼俯首 冰河铁马 叩问九幽 山河重整 天柱重立 天下太平'
).split(' ');
/** the first of two fields of each kind, and the reward for its steps: of stone there is too little */
const FIELDS = { 106: '石料', 108: '木材', 110: '石料', 112: '铁矿' };
/** Without fields each step of the hall takes days: so chapters ask for them, in turn for the second and the first ones. */
const fieldGoals = (level: number, turn: number) =>
  Object.entries(FIELDS).map(([first, good]) => [
    `building ${level - 2} ${+first + (turn % 2)}`,
    `${good} ${neat(material(level) / 8)}`,
    'late',
  ]);
const laterGoals = (level: number) =>
  [
    `points ${3 * (level - 1)}`,
    `building ${level} 101`,
    `building ${level} 102`,
    `discipleLevel ${6 * level}`,
    `floor ${2 * (level - 5)}`,
    `power ${neat(0.8 * power(level))}`,
    `level ${Math.min(SECT_LEVELS, level + 2)}`,
    `building ${level} 115`,
  ].map((goal, i) => [
    goal,
    ['银征收令 2', '营造令 10', '采办令 10', '御兽丹 50', '淬灵石 20', '招贤令 5', '求仙令 3', '采办令 5'][
      i
    ]!,
  ]);

interface Chapter {
  name: string;
  level: number;
  steps: string[][];
}
const CHAPTERS: Chapter[] = [
  ...OPENING.trim()
    .split('\n\n')
    .map((chapter, i) => {
      const [name, ...steps] = chapter.split('\n');
      return { name: name!, level: i + 1, steps: steps.map(step => step.split(' | ')) };
    }),
  ...LATER.map((name, i) => {
    const level = 13 + 2 * i;
    return { name, level, steps: [...fieldGoals(level, i + 1), ...laterGoals(level)] };
  }),
];
/** scenes that follow a claimed step or chapter */
const PLOTS: Record<number, number> = { 1108: 31, 1300: 41 };
/** the scene after this one waits for the first top-up screen: the hand has led so far */
export const AFTER_TOP_UP = 1300;

/** what the server counts for a task */
export const taskGoals = new Map<number, Goal>();
function task(
  id: number,
  type: number,
  goal: string,
  reward: string,
  more: Partial<TaskConfig> = {},
): TaskConfig {
  const wanted = goalOf(goal);
  taskGoals.set(id, wanted);
  return {
    id,
    type,
    name: '',
    task_desc: wanted.text,
    goto_window: wanted.go,
    ...items(reward),
    plot_id: 0,
    lively: 0,
    ...more,
  };
}
const mainLine = CHAPTERS.flatMap(({ name, level, steps }, chapter): TaskConfig[] => {
  const first = 1100 + 100 * chapter,
    numbered = [...steps.filter(([, , late]) => !late), ...steps.filter(([, , late]) => late)],
    fame = neat(Math.max(5, (prestige(level) * 0.8) / steps.length));
  return [
    {
      ...task(first, 1, steps.at(-1)![0]!, `仙玉 ${100 + 10 * level}, 求仙令 1`),
      name: `第${counted(chapter + 1)}章|${name}`,
      task_desc: '完成本章全部任务',
      plot_id: PLOTS[first] ?? 0,
    },
    ...steps.map(step => {
      const [goal, reward] = step,
        id = first + 1 + numbered.indexOf(step);
      return task(id, 0, goal!, `声望 ${fame}, ${reward}`, { plot_id: PLOTS[id] ?? 0 });
    }),
  ];
});

const DAILY = table(
  'goal reward lively',
  `
login 1 | 招贤令 1 | 10
salary 1 | 声望 20 | 10
recruit 1 | 仙玉 10 | 10
train 10 | 培元丹 1 | 10
collect 8 | 营造令 3 | 10
treasury 10 | 银征收令 1 | 10
upgrade 1 | 采办令 3 | 10
affair 2 | 声望 30 | 20
climb 3 | 淬灵石 3 | 10
duel 3 | 荣誉 50 | 10
escort 1 | 银征收令 1 | 10
worship 1 | 兽魂 100 | 10
spend 50 | 招贤令 1 | 10
donate 2 | 盟贡 100 | 10
dote 3 | 桂花糕 1 | 10
mine 1 | 矿石 30000 | 10
visit 3 | 御兽丹 20 | 10
live 1 | 悟道残卷 20 | 10
`,
).map(({ goal, reward, lively }, i) => task(6001 + i, 3, goal, reward, { lively: +lively }));

const LIFETIME = table(
  'name kind steps reward',
  `
平步青云 | level | 5 10 15 20 25 30 35 40 45 50 55 60 | 仙玉 100
天下归心 | points | 5 15 30 50 75 100 125 150 180 | 仙玉 100
势不可当 | power | 10000 50000 200000 500000 1000000 2000000 4000000 | 仙玉 100
日进斗金 | income | 100 500 2000 5000 10000 30000 60000 | 银征收令 2
门下三千 | disciples | 5 10 20 30 40 50 60 | 仙玉 50
登峰造极 | discipleLevel | 50 100 150 200 300 400 500 | 悟道残卷 50
拾级而上 | floor | 10 20 30 50 70 90 120 | 淬灵石 20
摘星揽月 | stars | 18 36 60 90 120 150 180 | 悟道残卷 50
伯乐相马 | mounts | 3 6 10 15 20 | 御兽丹 100
百宝琳琅 | treasures | 3 6 10 20 30 | 淬灵石 30
红袖添香 | beauties | 1 3 5 8 12 | 桂花糕 5
芝兰玉树 | children | 1 3 6 10 | 活力饴糖 3
求贤若渴 | recruit | 10 50 100 300 1000 | 求仙令 1
百战不殆 | battle | 10 50 100 200 300 | 招贤令 3
矿中称雄 | mine | 1 5 20 50 100 | 矿石 50000
同舟共济 | donate | 5 30 100 300 | 盟贡 500
一路平安 | escort | 3 20 60 150 | 御兽丹 100
座上之宾 | visit | 10 50 200 500 | 洗髓灵露 20
前尘如梦 | live | 1 10 30 100 | 悟道残卷 50
高朋满座 | feast | 1 10 30 100 | 宴令 200
`,
).flatMap(({ name, kind, steps, reward }, family) =>
  steps.split(' ').map((need, i) =>
    task(7001 + 20 * family + i, 2, `${kind} ${need}`, reward, {
      name: `${name}·${counted(i + 1)}`,
      lively: 10 * (i + 1),
    }),
  ),
);

export const taskTables = { TaskConfig: [...mainLine, ...DAILY, ...LIFETIME] } satisfies Content;
