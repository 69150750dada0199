import { timers } from '@engine';
import { AppConst } from '../../misc/AppConst';
import { UIID } from '../../misc/UIID';
import { uiManager } from '../../ui/UIManager';
import type { PetVo } from './PetVo';

/** from this aptitude on a new mount is presented */
const PRECIOUS = 4,
  /** seconds until then */
  PAUSE = 0.5;

/** Presents the precious mounts among those that have come, one of each kind. */
export function announce(mounts: readonly PetVo[]) {
  const queue = AppConst.awaitShowPet;
  for (const mount of mounts)
    if (mount.petConfig.aptitude >= PRECIOUS && !queue.some(({ petId }) => petId === mount.petId))
      queue.push(mount);
  if (queue.length) timers.once(() => uiManager.open(UIID.UIGetNewPet), PAUSE);
}
