import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import { CCYID, ItemType } from '../../names/enums';
import { disciples } from '../disciple/DiscipleModel';
import { pets } from '../pet/PetModel';
import { treasures } from '../treasure/TreasureModel';
import { getGood, type Reward } from './goods';

/** How many of a good the player has, wherever it is kept: disciples, mounts and treasures never are in the bag. */
export function ownedOf(id: number) {
  const kind = ConfigHelper.getShopItemConfig(id)?.type;
  if (kind === ItemType.Disciple) return Number(!!disciples().discipleMap.get(id)?.data);
  if (kind === ItemType.Pet)
    return pets()
      .getAllPetList()
      .filter(({ petId }) => petId === id).length;
  if (kind === ItemType.Treasure)
    return [...treasures().treasures.values()].filter(({ weaponId }) => weaponId === id).length;
  return getGood(id);
}

/** how many the player has of every good */
export const holdings = () =>
  new Map(ConfigManager.getConfig('ShopItemConfig')!.map(({ id }) => [id, ownedOf(id)]));
/** what has come since then; coins come all the time */
export const gainsSince = (before: ReturnType<typeof holdings>): Reward[] =>
  [...before]
    .map(([id, had]) => ({ base: ConfigHelper.getShopItemConfig(id)!, count: ownedOf(id) - had }))
    .filter(({ base, count }) => count > 0 && base.id !== CCYID.DIAMONDS);
