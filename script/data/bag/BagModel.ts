import { ConfigHelper } from '../../config/ConfigHelper';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ItemType, redDotType } from '../../names/enums';
import { receive, send } from '../../network/talk';
import { PlayerSelectItemPro, PlayerUseItemOkPro, PlayerUseItemPro } from '../../proto/player';
import { TipsMgr } from '../../screens/TipsMgr';
import { modelOf } from '../modelOf';
import { RedDotControl } from '../redDot/RedDotControl';
import { ChipType, ItemVO } from './ItemVO';

/** how many of an item one request uses at most: the rest follows */
const MOST_AT_ONCE = 999;

/** Everything owned that is no currency, disciple, treasure or pet, by the id that the server gave each item. */
export class BagModel {
  private items = new Map<number, ItemVO>();
  private isInit = false;

  constructor() {
    // goods that bring no others say what they have done
    receive(PlayerUseItemOkPro, ({ effectMsg }) => effectMsg && TipsMgr.showTips(effectMsg), this);
  }

  getAllBagList() {
    return this.items;
  }
  /** the owned amount, of all items of that id together */
  getPropNum(itemId: number) {
    let amount = 0;
    for (const item of this.items.values()) if (item.id === itemId) amount += item.itemNnm;
    return amount;
  }
  /** an item to show somewhere, which is not in the bag */
  createItemVO(itemId: number) {
    return new ItemVO(itemId);
  }
  getOwnTreasureChipList() {
    return [...this.items].filter(([, item]) => item.isChip(ChipType.Treasure)).map(([id]) => id);
  }
  getOwnDiscipleChipList() {
    return [...this.items.values()].filter(item => item.isChip(ChipType.Disciple));
  }

  onUseItem(playerItemId: number, itemId: number, count: number) {
    const rest = count - MOST_AT_ONCE;
    send(PlayerUseItemPro, { playerItemId, itemId, useNum: Math.min(count, MOST_AT_ONCE) })?.answered(
      () => rest > 0 && this.onUseItem(playerItemId, itemId, rest),
    );
  }
  /** Opens boxes on what was chosen: of each of their choices a count, 0 too, and its id, joined by "|". */
  onSelectItem(itemId: number, selectNum: string, selectItem: string) {
    return send(PlayerSelectItemPro, { itemId, selectNum, selectItem });
  }

  /** Amounts are totals; an item of which none is left goes. */
  refreshItems(playerItemIds: number[], itemIds: number[], itemNums: number[], extraJsons: string[]) {
    itemIds.forEach((itemId, index) => {
      // a good that this game does not know could not be shown anywhere
      if (!ConfigHelper.getShopItemConfig(itemId)) return console.warn(`no item ${itemId}`);
      const playerItemId = playerItemIds[index]!,
        count = itemNums[index]!,
        item = this.items.get(playerItemId) ?? new ItemVO(itemId);
      Object.assign(item, { playerItemId, count, itemNnm: count, extraJson: extraJsons[index] ?? '' });
      if (count > 0) this.items.set(playerItemId, item);
      else this.items.delete(playerItemId);
      if (item.base.type === ItemType.Box) RedDotControl.interest.redOpew(redDotType.Bag);
      EventMgr.raiseEvent(GameEvent.ITEM_CHANGE, { id: item.id, offset: 0 });
    });
    if (this.isInit) EventMgr.raiseEvent(GameEvent.UPDATE_BAG);
    this.isInit = true;
    EventMgr.raiseEvent(GameEvent.ADDITION_PARTNER);
  }
}

export const bag = modelOf(BagModel);
