// The pictures of buildings, functions and activities by the game's paths, as names of our art.
import { CITIES } from './cities';
import { range } from './economy';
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
  'images/activity': [
    ['banner_vault', 'banner:秘宝钥匙:violet'],
    ['banner_carnival', 'banner:烟火:red'],
    ['banner_feast', 'banner:宴席:red'],
    // how many times its price a pack is worth
    ...[...'四五六七八'].map((times, i): Picture => [`xslb_wz${i + 4}`, `label:${times}倍之值:red`]),
  ],
  'images/rankingList': range(3).map(place => [`phb${place}`, `place:${place}`]),
};
