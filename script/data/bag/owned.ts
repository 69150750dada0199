import { ConfigHelper } from '../../config/ConfigHelper';
import { ItemType } from '../../names/enums';
import { disciples } from '../disciple/DiscipleModel';
import { pets } from '../pet/PetModel';
import { treasures } from '../treasure/TreasureModel';
import { getGood } from './goods';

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
