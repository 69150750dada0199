// How disciples grow: levels, stars, qualities, heart methods. Tables and local server reckon with the same curves.
import type {
  EmployeeHeartBookConfig,
  EmployeeHeartConfig,
  EmployeeLevelConfig,
  EmployeeQualityConfig,
  EmployeeStarConfig,
  EmployeeUpgradeConfig,
} from '@script/config/rows';
import { neat, range } from './economy';
import { items } from './goods';
import type { Content } from './tables';
import { table } from './text-table';

export const LEVELS = 500,
  STARS = 15,
  /** heart levels that a disciple of each quality can reach, five to a book */
  HEARTS = [20, 20, 30, 40, 50, 60];
const QUALITIES = range(6),
  STAR_EVERY = 32,
  HEART_EVERY = 8;

/** force, intelligence, politics and command of a fresh disciple, about */
export const base = (quality: number) => [60, 80, 110, 150, 200, 270][quality - 1]!;
/** by what a disciple of that level surpasses a fresh one */
export const growth = (level: number) => (1 + (level - 1) / 12) ** 1.45;
/** what something adds that comes along once every so many levels, as a share of what the levels gave meanwhile */
const gain = (quality: number, step: number, every: number, share: number) =>
  step ? Math.round(base(quality) * share * (growth(step * every) - growth((step - 1) * every + 1))) : 0;

/** cultivation that the step to the next level costs; it keeps pace with what the campaign and the star chart bring */
export const cultivation = (quality: number, level: number) =>
  neat((0.8 + 0.13 * quality) * level ** 1.8 * (1 + (level / 200) ** 2) * patience(level));
/** the first levels come quickly, later ones take days */
const patience = (level: number) => Math.min(14, Math.max(1, (level / 60) ** 2));

const REALMS = (
  '炼气 筑基 开光 辟谷 凝丹 金丹 元婴 出窍 化神 炼虚 合体 洞玄 大乘 渡劫 散仙 地仙 天仙 真仙 玄仙 金仙 ' +
  '太乙 大罗 道君 混元 鸿蒙'
).split(' ');
const LAYERS = '一 二 三 四 五 六 七 八 九 十 十一 十二 十三 十四 十五 十六 十七 十八 十九 二十'.split(' ');
const realm = (level: number) => `${REALMS[Math.floor((level - 1) / 20)]}${LAYERS[(level - 1) % 20]}层`;

const levels = (): EmployeeLevelConfig[] =>
  QUALITIES.flatMap(quality_level =>
    range(LEVELS).map(level => ({
      quality_level,
      level,
      name: realm(level),
      exp: cultivation(quality_level, level),
      upgrade: 0,
    })),
  );
const stars = (): EmployeeStarConfig[] =>
  QUALITIES.flatMap(quality_level =>
    range(STARS + 1, 0).map(star => {
      const more = gain(quality_level, star, STAR_EVERY, 0.2);
      return {
        quality_level,
        star,
        debris: 5 * (star + 1) + 5 * Math.floor(star / 5),
        attack: more,
        intelligence: more,
        hp: Math.round(1.2 * more),
        magic: Math.round(0.8 * more),
        hp_percent: 2 * star,
        attack_percent: 2 * star,
      };
    }),
  );
/** types: 1 force, 2 intelligence, 3 command */
const qualities = (): EmployeeQualityConfig[] =>
  [
    [1.4, 0.8, 1, 0.8],
    [0.8, 1.4, 0.9, 0.9],
    [0.9, 0.9, 1.4, 0.8],
  ].flatMap((shares, i) =>
    range(5).map(quality => {
      const [attack, intelligence, hp, magic] = shares.map(share =>
        Math.round((base(quality + 1) - base(quality)) * share),
      ) as [number, number, number, number];
      return {
        type: i + 1,
        quality,
        attack,
        intelligence,
        hp,
        magic,
        piece_num: [20, 30, 50, 80, 120][quality - 1]!,
        ...items(`修为 ${neat(2000 * 3 ** (quality - 1))}, 仙玉 ${100 * quality}`),
      };
    }),
  );
const breakthroughs = (): EmployeeUpgradeConfig[] =>
  QUALITIES.flatMap(quality_level =>
    range(11, 0).map(upgrade => {
      const more = Math.round(base(quality_level) * 0.2 * upgrade);
      return {
        quality_level,
        upgrade,
        attack: more,
        hp: Math.round(1.2 * more),
        magic: Math.round(0.7 * more),
        fail_percent: 5,
        percent: 95 - 6 * upgrade,
      };
    }),
  );

const hearts = (): EmployeeHeartConfig[] =>
  QUALITIES.flatMap(quality_level =>
    range(Math.max(...HEARTS) + 1, 0).map(heart_level => {
      const more = gain(quality_level, heart_level, HEART_EVERY, 0.25);
      return {
        quality_level,
        heart_level,
        book_id: Math.max(1, Math.ceil(heart_level / 5)),
        level: 5 + HEART_EVERY * heart_level,
        heart: neat(10 + 4 * heart_level + 0.2 * heart_level ** 2),
        attack: more,
        intelligence: more,
        hp: Math.round(1.2 * more),
        magic: Math.round(0.8 * more),
      };
    }),
  );
const BOOKS: EmployeeHeartBookConfig[] = table(
  'name dec',
  `
云岭心经 | 山门入门第一课：静坐，听风，把心放回原处。
听泉诀 | 泉水不争先，争的是滔滔不绝。
枕戈录 | 老兵枕着长戈写下的口诀，每个字都硌得慌。
流云手札 | 云无常形，招无定式，字迹也潦草得很。
观棋谱 | 观棋不语者，胸中自有千军万马。
寒江独钓图 | 一竿一蓑一江雪，钓的是自己的心。
焚香录 | 一炷香内不起杂念，便算读完了第一页。
玄铁剑论 | 重剑无巧，全书只有一句话，写了三百遍。
太虚残篇 | 剑阁祖师所留，缺的那几页据说拿去垫了茶壶。
星河图说 | 把满天星斗搬进丹田，再一颗颗放回去。
龙象真解 | 龙行于水，象行于陆，二力合一，山海可移。
无字天书 | 翻到最后才明白，字原来写在读书人身上。
`,
).map((book, i) => ({ id: i + 1, ...book }));

export const growthTables = {
  EmployeeLevelConfig: levels,
  EmployeeStarConfig: stars,
  EmployeeQualityConfig: qualities,
  EmployeeUpgradeConfig: breakthroughs,
  EmployeeHeartConfig: hearts,
  EmployeeHeartBookConfig: BOOKS,
} satisfies Content;
