import { ConfigManager } from '../../config/ConfigManager';
import type { PetConfig } from '../../config/rows';
import type { PetVo } from './PetVo';

/** the kinds that can be bred are of the qualities from here to the highest */
export const LOWEST_BRED = 2,
  HIGHEST_BRED = 6;

const kindsOf = (quality: number) =>
  (ConfigManager.getConfig('PetConfig') ?? []).filter(({ quality_level }) => quality_level === quality);
/** what can be bred of that quality */
export const bredKinds = (quality: number) => kindsOf(quality).filter(({ upgrade_id }) => upgrade_id > 0);

/** the mounts that breeding this kind may consume */
export const materialsFor = ({ upgrade_id, level }: PetConfig, mounts: Iterable<PetVo>) =>
  [...mounts].filter(mount => mount.petId === upgrade_id && mount.level === level && mount.isSpare);
/** how many of this kind could be bred at once */
export const mostBred = (kind: PetConfig, mounts: Iterable<PetVo>) =>
  Math.floor(materialsFor(kind, mounts).length / kind.upgrade_num);
export const isAnyBred = (quality: number, mounts: Iterable<PetVo>) =>
  bredKinds(quality).some(kind => mostBred(kind, mounts) > 0);
