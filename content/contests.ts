// Contests with other players: the ladder of posts, the national mines and the escorts.
import type {
  ContendConfig,
  ContendRankConfig,
  DefendConfig,
  DragonMapConfig,
  DragonPlaceConfig,
} from '@script/config/rows';
import { MINE_GRADES, mineArmy } from './armies';
import { range } from './economy';
import { items } from './goods';
import type { Content } from './tables';

/** how many hold a post at a time, how many of them may reach for the next one, and what an hour of it pays in honour;
 *  the lowest post has room for everybody */
const POSTS: [name: string, seats: number, promote: number, salary: number][] = [
  ['亭侯', Infinity, 20, 60],
  ['乡侯', 45, 15, 120],
  ['县侯', 35, 12, 120],
  ['郡侯', 25, 10, 180],
  ['县公', 18, 6, 180],
  ['郡公', 12, 3, 240],
  ['国公', 5, 1, 300],
];
/** by post, the lowest first */
export const POST_SEATS = POSTS.map(([, seats]) => seats),
  POST_SALARIES = POSTS.map(([, , , salary]) => salary);
/** prizes of a season by rank */
const RANKS = [
  [1, 1, 10],
  [2, 3, 7],
  [4, 10, 5],
  [11, 30, 3],
  [31, 100, 2],
] as const;
const seasons = POSTS.flatMap(([, seats], post) =>
  RANKS.filter(([begin]) => begin <= seats).map(([begin, end, share], i): ContendRankConfig => ({
    id: 10 * (post + 1) + i + 1,
    stage: post + 1,
    begin,
    end: Math.min(end, seats),
    ...items(`荣誉 ${100 * share * (post + 1)}, 仙玉 ${20 * share * (post + 1)}`),
  })),
);

/** ore that a mine of a grade yields in a second */
export const mineIncome = (grade: number) => 1 + grade;
const areas = range(MINE_GRADES).map((id): DragonMapConfig => ({
  id,
  status: 1,
  icon: `kc_area${id}`,
  name: id,
}));
const mines = range(MINE_GRADES).flatMap(area =>
  range(7).map((place): DragonPlaceConfig => {
    const grade = Math.min(MINE_GRADES, area + (place === 7 ? 1 : 0));
    return { id: 100 * area + place, level: grade, mine_pic: `kc_mine${grade}`, npc_id: mineArmy(grade) };
  }),
);

const carts = ['初级', '中级', '高级', '顶级', '至尊'].map((grade, i): DefendConfig => ({
  id: i + 1,
  name: `${grade}粮车`,
  refresh_num: 20,
  next: i < 4 ? i + 2 : -1,
}));

export const contestTables = {
  ContendConfig: POSTS.map(([name, , promote], i): ContendConfig => ({ id: i + 1, name, promote })),
  ContendRankConfig: seasons,
  DragonMapConfig: areas,
  DragonPlaceConfig: mines,
  DefendConfig: carts,
  DefendRobotConfig: [],
} satisfies Content;
