import { EventMgr } from '../../common/EventMgr';
import { modelOf } from '../../common/ModelMgr';
import { ModelEnum } from '../../misc/ConfigModel';
import { ItemType, redDotType } from '../../misc/enums';
import { GameEvent } from '../../misc/EventConst';
import { RedDotControl } from '../redDot/RedDotControl';
import { ItemVO } from './ItemVO';

/** Everything owned that is no currency, disciple, treasure or pet, by the id that the server gave each item. */
export class BagModel {
  private items = new Map<number, ItemVO>();
  private isInit = false;

  getAllBagList() {
    return this.items;
  }

  /** The owned amount; of several items of that id the last one counts. */
  getPropNum(itemId: number) {
    let amount = 0;
    for (const item of this.items.values()) if (item.id === itemId) amount = item.itemNnm;
    return amount;
  }

  /** Amounts are totals; an item of which none is left goes. */
  refreshItems(playerItemIds: number[], itemIds: number[], itemNums: number[], extraJsons: string[]) {
    itemIds.forEach((itemId, index) => {
      const playerItemId = playerItemIds[index]!,
        count = itemNums[index]!,
        item = this.items.get(playerItemId) ?? new ItemVO(itemId);
      Object.assign(item, { playerItemId, count, itemNnm: count, extraJson: extraJsons[index] ?? '' });
      if (count > 0) this.items.set(playerItemId, item);
      else this.items.delete(playerItemId);
      if (item.base?.type === ItemType.Box) RedDotControl.interest.redOpew(redDotType.Bag);
      EventMgr.raiseEvent(GameEvent.ITEM_CHANGE, { id: item.id, offset: 0 });
    });
    if (this.isInit) EventMgr.raiseEvent(GameEvent.UPDATE_BAG);
    this.isInit = true;
    EventMgr.raiseEvent(GameEvent.ADDITION_PARTNER);
  }
}

export const bag = modelOf(ModelEnum.BagModel, BagModel);
