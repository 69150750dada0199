// The pictures of the sample game on contact sheets: npm run sheets -- game-items
import { picturesIn } from './pictures';

/**
 * Gathers the pictures of one or more folders into named sheets, in the order the folders are
 * given. The folders are read as soon as this module loads, for all sheets at once.
 */
const sheet = (wide: number, ...folders: string[]) => ({ wide, names: folders.flatMap(picturesIn) });
/**
 * A folder may serve several sheets: images/activity is in both game-looks and game-world.
 */
export const SAMPLES = {
  'game-people': sheet(110, 'images/disciple/empHalf'),
  'game-items': sheet(76, 'images/icon/item'),
  'game-skills': sheet(76, 'images/icon/skill', 'images/icon/buff'),
  'game-mounts': sheet(220, 'images/mount/mountWhole'),
  'game-family': sheet(
    150,
    'images/hongyan/bg',
    'images/hongyan/half',
    'images/children/icon',
    'images/children/half',
  ),
  'game-looks': sheet(
    110,
    'images/icon/head',
    'images/icon/headframe',
    'images/icon/title',
    'images/icon/chatBubble',
    'images/sgzlog',
    'images/activity',
  ),
  'game-world': sheet(
    110,
    'images/icon/function',
    'images/map/map1',
    'images/map/before',
    'images/activity',
    'images/rankingList',
  ),
};
