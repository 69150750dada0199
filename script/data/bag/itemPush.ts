import { ConfigHelper } from '../../config/ConfigHelper';
import { ItemType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { PlayerUpdateItemInfoPro } from '../../proto/player';
import { presently } from '../../screens/presently';
import { bag } from './BagModel';

/** sub-types of other goods that are opened like a box */
const LIKE_BOXES = [6, 7];

function isBox(itemId: number) {
  const row = ConfigHelper.getShopItemConfig(itemId);
  return row?.type === ItemType.Box || (row?.type === ItemType.Other && LIKE_BOXES.includes(row.sub_type));
}

/** Updates the bag, and offers boxes that are new or have become more for use. */
export function refreshItems({ playerItemIds, itemIds, itemNums, extraJsons }: PlayerUpdateItemInfoPro) {
  const owned = bag().getAllBagList();
  playerItemIds.forEach((id, index) => {
    const isMore = itemNums[index]! > (owned.get(id)?.itemNnm ?? 0);
    if (isMore && isBox(itemIds[index]!)) presently(UIID.UIFastUserItemView, id);
  });
  bag().refreshItems(playerItemIds, itemIds, itemNums, extraJsons);
}
