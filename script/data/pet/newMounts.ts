import { UIID } from '../../names/UIID';
import { presently } from '../../screens/presently';
import type { PetVo } from './PetVo';

/** from this aptitude on a new mount is presented */
const PRECIOUS = 4;

/** Presents the precious mounts among those that have come, one of each kind. */
export function announce(mounts: readonly PetVo[]) {
  for (const { petId, petConfig } of mounts)
    if (petConfig.aptitude >= PRECIOUS) presently(UIID.UIGetNewPet, petId);
}
