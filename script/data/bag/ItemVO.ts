import { clock } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { ShopItemConfig } from '../../config/rows';
import { ItemType } from '../../names/enums';

/** `sub_type` of chips: what they are merged into. The bag shows no others. */
export enum ChipType {
  Disciple = 1,
  Treasure = 2,
}
/** `sub_type` of boxes; all others open just so */
export enum BoxType {
  /** the player chooses what is in it */
  Choice = 2,
  /** for those who have the level, or the VIP level */
  ByLevel = 3,
  ByVip = 4,
  /** opens some time after it came */
  Timed = 5,
}

/** What the server notes of one item; in seconds, and since 1970. */
interface ItemNote {
  updateTime?: number;
  restSec?: number;
  expireTime?: number;
}

/** One owned item of the bag, or an item that is only shown somewhere. */
export class ItemVO {
  /** names the item in the bag; 0 for one that is only shown */
  playerItemId = 0;
  /** the amount that is shown or used */
  count = 0;
  /** the owned amount, as the server last sent it */
  itemNnm = 0;
  /** above 0 the cell shows "count/needcount" */
  needcount = 0;
  extraJson = '';
  readonly base: ShopItemConfig;

  constructor(readonly id: number) {
    this.base = ConfigHelper.getShopItemConfig(id)!;
  }

  isChip(kind: ChipType) {
    return this.base.type === ItemType.Chip && this.base.sub_type === kind;
  }
  isBox(...kinds: BoxType[]) {
    return this.base.type === ItemType.Box && (!kinds.length || kinds.includes(this.base.sub_type));
  }
  /** a note that can't be read says nothing */
  get note(): ItemNote {
    try {
      return JSON.parse(this.extraJson || '{}') ?? {};
    } catch {
      return {};
    }
  }
  /** whether the time of a timed box has come */
  get isReady() {
    const { updateTime = 0, restSec = 0 } = this.note;
    return updateTime + restSec <= clock.now() / 1000;
  }
}
