import { ConfigHelper } from '../../config/ConfigHelper';
import { getRewards } from '../../data/bag/goods';
import { chanceGiftBag, type ChancePack } from '../../data/pay/ChanceGiftBagModel';
import { vipPay } from '../../data/pay/VipPayModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';

/** A window of the packs that are offered for a while: it follows their list, and closes with the last of them. */
export abstract class TimedPacks extends UIView {
  protected abstract show(packs: ChancePack[]): void;

  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.LIMITED_DATA, this.follow, this);
    // he need not be told of it once more
    chanceGiftBag().newPackId = 0;
    if (this.packs.length) this.show(this.packs);
  }
  ask() {
    chanceGiftBag().GetTimePackList();
  }
  private get packs() {
    return chanceGiftBag().ArrFlashGiftBag.filter(({ id }) => ConfigHelper.getTimePackConfig(id));
  }
  private follow() {
    if (this.packs.length) this.show(this.packs);
    else this.close();
  }
}

/** what there is to tell of a pack, and how it is bought */
export function detailsOf({ id, rechargeIds: product }: ChancePack) {
  const { name, desc, rebate, item_ids, item_nums } = ConfigHelper.getTimePackConfig(id)!,
    { price, original_price } = ConfigHelper.getRechargeConfig(product)!;
  return {
    name,
    desc,
    rebate,
    price,
    original_price,
    goods: getRewards(item_ids, item_nums),
    buy: () => vipPay().onPushPay(product),
  };
}
