import { Button, Countdown, List, ref, RichText } from '@engine';
import { Face } from '@kit';
import { EventMgr } from '../../events/EventMgr';
import { ConfigHelper } from '../../config/ConfigHelper';
import { activityTemplate } from '../../data/activity/ActivityTemplateModel';
import { chanceGiftBag } from '../../data/pay/ChanceGiftBagModel';
import { vipPay } from '../../data/pay/VipPayModel';
import { GameEvent } from '../../events/EventConst';
import type { UIID } from '../../names/UIID';
import { receive } from '../../network/talk';
import { PurchasePayReceiveOkPro } from '../../proto/purchase';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/widgets';
import { getRewards } from '../../data/bag/goods';
import { item_tog } from './item_tog';

/** Packs that are offered for a while, a tab for each. */
export class ChanceGiftBagViewUI extends UIView {
  private tabs = ref(List);
  private left = ref(Countdown);
  private desc = ref(RichText);
  private goods = ref(TsLayout);
  private buy = ref(Button);
  private shown = 0;
  /** he is paying for it: until that is done, nothing moves */
  private pending?: number;

  init() {
    this.tabs.onCell = (cell, i) => {
      const tab = cell.get(item_tog)!;
      tab.data = this.packs[i]!;
      tab.isChosen = i === this.shown;
    };
    this.tabs.onSelect = place => this.ShowAward(place);
    this.buy.onTap = () => this.click_Get();
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.LIMITED_DATA, this.GetLimitedData, this);
    receive(PurchasePayReceiveOkPro, this.onPaid, this);
    // he need not be told of it once more
    activityTemplate().newPackId = 0;
    chanceGiftBag().GetTimePackList();
  }
  private get packs() {
    return chanceGiftBag().ArrFlashGiftBag;
  }

  private GetLimitedData() {
    if (this.pending === undefined) this.ShowAward(0);
  }
  private ShowAward(place: number) {
    const pack = this.packs[place],
      row = pack && ConfigHelper.getTimePackConfig(pack.id);
    if (!row) return this.close();
    this.shown = place;
    this.tabs.count = this.packs.length;
    this.left.until = pack.endTimes * 1000;
    this.desc.text = row.desc;
    this.goods.data = getRewards(row.item_ids, row.item_nums);
    this.buy.node.get(Face)!.value = `￥${ConfigHelper.getRechargeConfig(pack.rechargeIds)!.price}元`;
  }
  private click_Get() {
    const pack = this.packs[this.shown];
    if (!pack) return;
    this.pending = pack.id;
    vipPay().onPushPay(pack.rechargeIds);
  }
  private onPaid() {
    if (this.pending !== undefined) chanceGiftBag().DeleteData(this.pending);
    this.pending = undefined;
    this.GetLimitedData();
  }
}
