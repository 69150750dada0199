// The campaign: 36 cities, a chapter for each, and the challenges on the way.
import { chapterPlaces } from '@art/places/chapter-places';
import type { ChapterConfig, CityConfig, PointChallengeConfig, PointsConfig } from '@script/config/rows';
import { CHAPTERS, WAYS, armyAtPoint, sectOfChapter } from './armies';
import { CITIES, campaignPoint, type City } from './cities';
import { earning, insight, minutes, neat, power, prestige, range } from './economy';
import { FIRST_ERRAND, marchEvent, suitOf } from './events';
import { gift, goodId, items } from './goods';
import { counted } from './numerals';
import { sceneOf } from './story';
import type { Content } from './tables';
import { starChapters, starStages, towerFloors } from './towers';
import { shardsOf } from './treasures';

const regionOf = (chapter: number) => Math.ceil(chapter / 9);
/** landscapes by the numbers of their pictures: plain, bamboo, marsh, snow, desert, burning; four chapters each */
const LANDS = [1, 2, 3, 1, 6, 2, 5, 4, 6],
  landOf = (chapter: number) => LANDS[Math.floor((chapter - 1) / 4)]!;

const places = chapterPlaces(1);
const city = ({ chapter, name, fief, force, text }: City): CityConfig => {
  const spoils = gift(`铜币 ${minutes(20, sectOfChapter(chapter))}, 仙玉 ${50 + 5 * chapter}`),
    { x, y } = places[chapter - 1]!;
  return {
    id: chapter,
    name,
    type: regionOf(chapter),
    buildId: fief,
    icon: `city_${chapter}`,
    unlockIcon: `city_${chapter}_lock`,
    reward_icon: goodId(fief ? '铜币' : '仙玉'),
    miaoshu: text,
    force,
    zhanli: power(sectOfChapter(chapter + 1)),
    daoju: spoils.ids,
    num: spoils.nums,
    point: `${x}|${-y}`,
  };
};

/** five boxes of a chapter: together they hold the prestige of the levels that it lasts */
const boxes = (chapter: number) => {
  const sect = sectOfChapter(chapter),
    fame = neat(0.15 * prestige(sect + 1));
  return [
    `声望 ${fame}, 招贤令 2`,
    `声望 ${fame}, 仙玉 ${20 + chapter}`,
    `声望 ${fame}, 营造令 ${4 + chapter}`,
    `声望 ${fame}, 采办令 ${4 + chapter}`,
    `声望 ${fame}, 仙玉 ${50 + 2 * chapter}, 求仙令 1`,
  ].map(gift);
};
const chapterRow = ({ chapter: id, title }: City): ChapterConfig => {
  const five = boxes(id),
    nested = (text: string) => text.replaceAll('|', '_');
  return {
    id,
    points_ids: range(5)
      .map(place => campaignPoint(id, place))
      .join('|'),
    banner: `zd_bg${landOf(id)}`,
    next_id: id < CHAPTERS ? id + 1 : 0,
    effect_content: '0|0|0|0',
    name: `第${counted(id)}章 ${title}`,
    type: 4,
    mapid: id,
    item_ids: five.map(({ ids }) => nested(ids)).join('|'),
    item_nums: five.map(({ nums }) => nested(nums)).join('|'),
    next_star: 0,
  };
};
const chapterPoints = (chapter: number): PointsConfig[] =>
  range(5).map(place => ({
    id: campaignPoint(chapter, place),
    type: 4,
    name: `${chapter}-${place}`,
    desc: '',
    icon: 0,
    npc_id: armyAtPoint(chapter, place),
    chapter_id: chapter,
    plot_id: place === 1 ? sceneOf(chapter) : 0,
    condition_content: '',
    item_ids: '',
    item_nums: '',
    first_item_ids: '',
    first_item_nums: '',
    scene: `march_bg${landOf(chapter)}`,
    wall: `city_wall${regionOf(chapter)}`,
    combat: 0,
  }));

/** of the first chapter's points: three are won by whoever has just founded a sect, then his disciples have to train */
const FIRST_GARRISONS = [130, 170, 400, 1000, 2500];
/** Mounts, treasures and skills make a sect stronger than its disciples are: so later garrisons have more to show, too. The
 *  last ones are left to those who have played for two months. */
const defiance = (chapter: number) =>
  1 + 0.076 * Math.max(0, chapter - 5) ** 0.75 + 0.025 * Math.max(0, chapter - 22);
function challenges(): PointChallengeConfig[] {
  const turns = { 2: 0, 3: 0, 4: 0 };
  const ways = range(CHAPTERS).flatMap(chapter =>
    WAYS.flatMap((kinds, place) =>
      [...kinds].map((kind, order) => ({ chapter, place, order, type: +kind as 1 | 2 | 3 | 4 })),
    ),
  );
  return ways.map(({ chapter, place, order, type }, i): PointChallengeConfig => {
    const sect = sectOfChapter(chapter) + (1.6 * place) / 5,
      turn = type === 1 ? 0 : turns[type]++,
      [emp_content, emp_conditions] = type !== 4 ? ['', '0|0|0|0|0'] : turn ? suitOf(turn) : FIRST_ERRAND;
    return {
      id: i + 1,
      point_id: campaignPoint(chapter, place + 1),
      next_id: i + 1 < ways.length ? i + 2 : 0,
      point_order: order + 1,
      type,
      move_nums: i ? 2 + Math.floor(chapter / 6) : 1,
      cost: neat(earning(sect) * 2 * sect ** 1.45),
      combat: chapter === 1 ? FIRST_GARRISONS[place]! : neat(power(sect) * defiance(chapter)),
      eventId: type === 1 ? 0 : marchEvent(type, turn),
      ...(type === 2
        ? items(
            `铜币 ${minutes(3, sect)}, 声望 ${neat(0.1 * prestige(sect) + 2)}, 修为 ${5 * insight(sect)}, 繁荣值 5, ` +
              shardsOf(chapter),
          )
        : { item_ids: '', item_nums: '' }),
      emp_content,
      emp_num: type === 4 ? Math.min(5, 1 + regionOf(chapter)) : 0,
      emp_conditions,
    };
  });
}

export const campaignTables = {
  CityConfig: CITIES.map(city),
  ChapterConfig: [...CITIES.map(chapterRow), ...starChapters],
  PointsConfig: [...range(CHAPTERS).flatMap(chapterPoints), ...towerFloors, ...starStages],
  PointChallengeConfig: challenges,
} satisfies Content;
