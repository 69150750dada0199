// The pictures of buildings, functions and activities by the game's paths, as names of our art.
import { CITIES } from './cities';
import { range } from './economy';
import { TELLERS } from './events';
import { FUNCTION_MEDALS } from './functions';

type Picture = [name: string, art: string];

/** buildings of the city as the tables call them, and as the art does */
const BUILDINGS: Record<string, string> = {
  hall: 'great-hall',
  workshop: 'workshop',
  mint: 'mint',
  wharf: 'wharf',
  pottery: 'pottery',
  farm: 'farm',
  lumber: 'lumber',
  quarry: 'quarry',
  mine: 'mine',
  house: 'house',
  warehouse: 'warehouse',
  market: 'market',
  drill: 'drill-ground',
  treasury: 'treasury',
};
const built = Object.entries(BUILDINGS).flatMap(([name, art]) =>
    range(3).map((stage): Picture => [`${name}_${stage}`, `building:${art}:${stage}`]),
  ),
  /** a fief has the walls of its city */
  fiefs = CITIES.filter(({ fief }) => fief).map(({ fief, chapter }): Picture => [
    `fief_${fief}`,
    `fortress:${chapter - 1}:crimson:taken`,
  ]);

/** by folder; a picture's name has no ending */
export const WORLD_PICTURES: Record<string, Picture[]> = {
  'images/icon/function': FUNCTION_MEDALS,
  'images/map/map1': [...built, ...fiefs],
  'images/map/upMap': [...built, ...fiefs],
  'images/map/before': Object.entries(BUILDINGS).map(([name, art]) => [name, `building:${art}:site`]),
  'images/event': TELLERS.map(([event, look]) => [`${event}`, `half:${look}&bare=1`]),
  'images/event/road': TELLERS.map(([event, look]) => [`${event}`, `idle:${look}&camp=jade&left=1`]),
  'images/activity': [
    ['banner_vault', 'vista:night:violet#620x280'],
    ['banner_carnival', 'vista:night:red#620x280'],
    ['hmsy_xgy', 'banner:茶:jade#620x280'],
    ['hmsy_jgy', 'banner:酒:violet#620x280'],
    ['hmsy_ggy', 'banner:宴席:red#620x280'],
    // the packs of a week, and of a month
    ['mzlb1', 'vista:dawn:gold#706x240'],
    ['mylb1', 'vista:night:gold#706x240'],
    // how many times its price a pack is worth
    ...[...'四五六七八'].map((times, i): Picture => [`xslb_wz${i + 4}`, `seal:${times}倍:red`]),
  ],
  // what screens ask for by names of their own
  images: [
    ['man', 'full:主公?sex=man&beard=none&grade=36'],
    ['woman', 'full:主公?sex=woman&grade=36'],
    ['zbg_fbtjbjb', 'room:library'],
    ['tj_bj', 'room:palace'],
  ],
  'images/icon/head': [['null_icon', 'crest:弟子:gray']],
  'images/icon/headframe': ['green', 'blue', 'purple', 'orange'].map((colour, i) => [
    `wjzx_${colour}`,
    `ring:${i + 1}`,
  ]),
  'images/treasure/quality': [
    ['wq_lp', 'label:良品:gray'],
    ['wq_jiap', 'label:佳品:jade'],
    ['wq_zy', 'label:卓越:blue'],
    ['wq_jingp', 'label:精品:violet'],
    ['wq_jp', 'label:绝品:gold'],
    ['wq_wm', 'label:完美:red'],
  ],
  'images/treasure/quality1': [
    ['liangpin', 'label:良品:gray'],
    ['jiapin', 'label:佳品:jade'],
    ['zhuoyue', 'label:卓越:blue'],
    ['jingpin', 'label:精品:violet'],
    ['juepin', 'label:绝品:gold'],
    ['jipin', 'label:完美:red'],
  ],
  'images/rankingList': range(3).map(place => [`phb${place}`, `place:${place}`]),
};
