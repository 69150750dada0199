// The tower of a thousand floors, the star chart, and the copy hub from which they are reached.
import type { ChapterConfig, PointsConfig, PlayWayConfig } from '@script/config/rows';
import { ARMIES, STAR_CHAPTERS, STAR_STAGES, TOWER_FLOORS, starArmy, towerArmy } from './armies';
import { insight, minutes, range } from './economy';
import { functionOf } from './functions';
import { gift, items } from './goods';
import type { Content } from './tables';

const armies = new Map(ARMIES.map(army => [army.id, army]));
/**
 * Makes the row that tower floors and star stages share. `first` fills the first_item fields and
 * `again` the fields that items() returns. An npc_id without an army in ARMIES throws here, while
 * the module loads, since `combat` reads the power of that army.
 */
function point(id: number, npc_id: number, name: string, first: string, again: string): PointsConfig {
  const { ids: first_item_ids, nums: first_item_nums } = gift(first);
  return {
    id,
    type: 2,
    name,
    desc: '',
    icon: 0,
    npc_id,
    chapter_id: 0,
    plot_id: 0,
    condition_content: '',
    ...items(again),
    first_item_ids,
    first_item_nums,
    scene: '',
    wall: '',
    combat: armies.get(npc_id)!.power,
  };
}
/**
 * Ids run on from 20001 and stay clear of the star stages, which begin at 30001. Every tenth floor
 * adds 求仙令 to the first reward: floor 10 gives 淬灵石 5 + 2 = 7, 仙玉 30 and 求仙令 2, and later 淬灵石 1 + 0
 * = 1 with the coins of minutes(2, 9).
 */
export const towerFloors = range(TOWER_FLOORS).map(floor =>
  point(
    20000 + floor,
    towerArmy(floor),
    `第${floor}层`,
    `淬灵石 ${5 + Math.floor(floor / 5)}, 仙玉 ${20 + floor}` + (floor % 10 ? '' : ', 求仙令 2'),
    `淬灵石 ${1 + Math.floor(floor / 15)}, 铜币 ${minutes(2, 4 + floor / 2)}`,
  ),
);

const STARS = '青龙 朱雀 白虎 玄武 紫微 太微 天市 北斗 南斗 参商'.split(' '),
  STAGES = [
    ['星门', '星图的第一盏灯，守门人从不问来客姓名。'],
    ['流火台', '坠落的流火三百年未熄，脚下请轻一些。'],
    ['浮光桥', '桥只在看它的时候存在，走神的人都学会了游泳。'],
    ['无声殿', '殿中一切声音都会迟到一刻，包括刀声。'],
    ['双月湖', '天上一轮，水中一轮，其中一轮会伤人。'],
    ['星核', '星官端坐其中，为每位来客留了一张座椅。'],
  ] as const;
/** what the second and third star of a stage ask of those who win: three lead an army */
export const STAR_DEEDS = { fallen: 1, rounds: 6 };
/**
 * Chapter and stage both count from 1, and the ids leave no gaps, so another STAR_STAGES would
 * renumber every chapter after the first.
 */
const starPoint = (chapter: number, stage: number) => 30000 + STAR_STAGES * (chapter - 1) + stage;
export const starStages = range(STAR_CHAPTERS).flatMap(chapter =>
  range(STAR_STAGES).map((stage): PointsConfig => {
    const [place, desc] = STAGES[stage - 1]!;
    // The spread has to come first: the fields below it replace the type 2, the empty texts and
    // the zeros that point() fills in.
    return {
      ...point(
        starPoint(chapter, stage),
        starArmy(chapter, stage),
        `${STARS[chapter - 1]}${place}`,
        `星图令 ${10 + 5 * chapter}, 仙玉 ${20 + 5 * chapter}, 悟道残卷 ${20 * chapter}`,
        `星图令 ${2 + chapter}, 悟道残卷 ${5 * chapter}, 修为 ${5 * insight(8 + 4.5 * (chapter - 1))}`,
      ),
      type: 3,
      desc,
      icon: stage,
      chapter_id: 1000 + chapter,
      condition_content: `取得胜利|阵亡不超过${STAR_DEEDS.fallen}人|${STAR_DEEDS.rounds}回合内获胜`,
    };
  }),
);
/** two camps gain under each constellation and one loses */
const favours = (chapter: number) =>
  range(4, 0)
    .map(camp => [20, 10, 0, -10][(camp + chapter) % 4])
    .join('|');
/**
 * Opening a chapter asks for two stars for each stage before it: with six stages, chapter 3 needs
 * 2 * 6 * 2 = 24 of 36. The last chapter has next_id 0. favours(1) gives 10|0|-10|20, and each
 * further chapter shifts that by one camp.
 */
export const starChapters = range(STAR_CHAPTERS).map((chapter): ChapterConfig => ({
  id: 1000 + chapter,
  points_ids: range(STAR_STAGES)
    .map(stage => starPoint(chapter, stage))
    .join('|'),
  banner: '',
  next_id: chapter < STAR_CHAPTERS ? 1001 + chapter : 0,
  effect_content: favours(chapter),
  name: `${STARS[chapter - 1]}之章`,
  type: 3,
  mapid: 0,
  item_ids: '',
  item_nums: '',
  next_star: chapter > 1 ? Math.floor(2 * STAR_STAGES * (chapter - 1)) : 0,
}));

const WAYS: [id: number, target: number, stamina: number, title: string, remark: string][] = [
  [1, 203, 1, '历经一世，名留青史', '翻开前尘录，重走古人的一生。\n每一次抉择，都会改写结局。'],
  [2, 201, 0, '更上一层，别有洞天', '阁高千层，层层有人守关。\n登得越高，奖励越丰。'],
  [3, 202, 6, '点亮星图，叩问苍穹', '每一关有三颗星，集满星辰，可入下一重星宫。'],
  [4, 204, 0, '一路平安，满载而归', '护送粮草入京，品级越高，报酬越厚。\n也可拦下别家的粮车。'],
  [5, 205, 2, '三顾茅庐，以诚相待', '携礼拜访隐居的名将，切磋武艺，结为知己。'],
];
/**
 * The target must have a row in the functions, which supplies name and conditions. Target 203
 * takes picture 3, thus preview_bg3 and copy_banner3_lock.
 */
const way = ([id, function_id, mobility_id, title, remark]: (typeof WAYS)[number]): PlayWayConfig => {
  const { name, player_level, vip_level, point_id } = functionOf(function_id),
    /** pictures are numbered like the functions */
    picture = function_id - 200;
  return {
    id,
    type: 1,
    bg: `preview_bg${picture}`,
    icon: `preview_title${picture}`,
    desc: name,
    remark,
    function_id,
    player_level,
    vip_level,
    point_id,
    isCilck: 1,
    mobility_id,
    banner: `copy_banner${picture}`,
    unopenedBanner: `copy_banner${picture}_lock`,
    title,
  };
};

export const towerTables = { PlayWayConfig: WAYS.map(way) } satisfies Content;
