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

/** ranks that open the next post, and the prizes of a season by rank */
const POSTS: [name: string, promote: number][] = [
    ['亭侯', 50],
    ['乡侯', 40],
    ['县侯', 30],
    ['郡侯', 20],
    ['县公', 15],
    ['郡公', 10],
    ['国公', 1],
  ],
  RANKS = [
    [1, 1, 10],
    [2, 3, 7],
    [4, 10, 5],
    [11, 30, 3],
    [31, 100, 2],
  ] as const;
const seasons = POSTS.flatMap((_, post) =>
  RANKS.map(([begin, end, share], i): ContendRankConfig => ({
    id: 10 * (post + 1) + i + 1,
    stage: post + 1,
    begin,
    end,
    ...items(`荣誉 ${100 * share * (post + 1)}, 仙玉 ${20 * share * (post + 1)}`),
  })),
);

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

const carts = ['初级', '中级', '高级', '顶级', '至尊'].map((name, i): DefendConfig => ({
  id: i + 1,
  name,
  refresh_num: 20,
  next: i < 4 ? i + 2 : -1,
}));

export const contestTables = {
  ContendConfig: POSTS.map(([name, promote], i): ContendConfig => ({ id: i + 1, name, promote })),
  ContendRankConfig: seasons,
  DragonMapConfig: areas,
  DragonPlaceConfig: mines,
  DefendConfig: carts,
  DefendRobotConfig: [],
} satisfies Content;
