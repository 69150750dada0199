import { ConfigHelper } from '../../config/ConfigHelper';
import { numbersIn } from '../disciple/lists';
import type { PetVo } from './PetVo';

/** what washing can aim at, and what a mount gains when all its parts are of such a quality, in percent */
export const TARGETS = [
  { quality: 6, name: '无双', harmony: 15 },
  { quality: 5, name: '完美及以上', harmony: 10 },
  { quality: 4, name: '精良及以上', harmony: 5 },
] as const;
/** from this quality on a part is not washed again without a warning */
export const GOOD = 4;

export const harmonyOf = (quality: number) =>
  TARGETS.find(target => target.quality === quality)?.harmony ?? 0;

export const scoreRow = (score: number) => ConfigHelper.getPetRandomConfig(score)!;
export const partsOf = ({ part }: PetVo) => numbersIn(part).map(scoreRow);

/** what its parts add to all that a mount has, in percent, and the lowest quality among them */
export function washed(mount: PetVo) {
  const parts = partsOf(mount);
  return {
    percent: parts.reduce((sum, { hp_percent }) => sum + hp_percent, 0) / 100,
    lowest: Math.min(6, ...parts.map(({ quality }) => quality)),
  };
}
/** by how much washing multiplies what a level brings */
export function refinement(mount: PetVo) {
  const { percent, lowest } = washed(mount);
  return 1 + (percent + harmonyOf(lowest)) / 100;
}
