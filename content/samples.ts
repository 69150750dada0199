// The pictures of the sample game on contact sheets: npm run sheets -- game-disciples
import { picturesIn } from './pictures';

const sheet = (wide: number, folder: string) => ({ wide, names: picturesIn(folder) });
export const SAMPLES = {
  'game-disciples': sheet(140, 'images/disciple/empHalf'),
  'game-items': sheet(76, 'images/icon/item'),
  'game-skills': sheet(76, 'images/icon/skill'),
  'game-mounts': sheet(220, 'images/mount/mountWhole'),
};
