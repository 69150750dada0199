// How the bag lays out what is owned.
import { ItemType } from '../../names/enums';
import { bag } from './BagModel';
import { ItemVO } from './ItemVO';

/** the tabs of the bag */
export enum BagType {
  Prop,
  /** chips of disciples */
  Chip,
  /** treasures, which are no items */
  Weapon,
  WeaponChip,
}

const byQuality = (one: ItemVO, other: ItemVO) => other.base.quality_type - one.base.quality_type;

/** the items of a tab, a cell each, or several where one cell holds only so many */
export function cellsOf(tab: BagType): ItemVO[] {
  const items = bag().getAllBagList(),
    shown = {
      [BagType.Prop]: () => [...items.values()].filter(({ base }) => base.type !== ItemType.Chip),
      [BagType.Chip]: () => bag().getOwnDiscipleChipList().sort(byQuality),
      [BagType.Weapon]: () => [],
      [BagType.WeaponChip]: () =>
        bag()
          .getOwnTreasureChipList()
          .map(id => items.get(id)!),
    }[tab]();
  return shown.flatMap(spread);
}

function spread(item: ItemVO): ItemVO[] {
  const { id, playerItemId, itemNnm, extraJson } = item,
    most = item.base.max_stacking;
  item.needcount = 0;
  if (!(most > 0)) return [item];
  return Array.from({ length: Math.ceil(itemNnm / most) }, (_, place) =>
    Object.assign(new ItemVO(id), {
      playerItemId,
      extraJson,
      count: Math.min(most, itemNnm - place * most),
    }),
  );
}
