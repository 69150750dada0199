/*
 * Offers the growth fund and lists its level tasks, all read from the cornucopia model. `ask`
 * requests the data, and the refresh event or `setInfo` draws whatever the model holds by then. A
 * tap on the button has to pass the VIP level and then the jade price before the purchase is sent.
 */
import { Button, List, Node, ref } from '@engine';
import { Face } from '@kit';
import { cornucopia } from '../../data/activity/CornucopiaModel';
import { player } from '../../data/player/PlayerInfoModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ActId, CCYID, GROWTH_FUND_PRICE, GROWTH_FUND_VIP } from '../../names/enums';
import { ResKeeper } from '../../res/ResKeeper';
import { hasGood } from '../../screens/cost';
import { TipsMgr } from '../../screens/TipsMgr';
import { item_task } from './item_task';

/** A beast that is fed once, and gives the gold back many times. */
export class CornucopiaViewUI extends ResKeeper {
  private feed = ref(Button);
  private condition = ref(Node);
  private list = ref(List);

  onLoad() {
    this.feed.onTap = () => this.click_feed();
    EventMgr.addEventListener(GameEvent.INTERFACE_TO_REFRES, this.show, this);
  }
  setInfo() {
    this.show();
  }
  ask() {
    cornucopia().GetLevelGrowInfo();
  }

  private show() {
    const { dataLevel: steps, levelBuy } = cornucopia();
    this.feed.node.active = this.condition.active = !levelBuy;
    this.feed.node.get(Face)!.value = { dot: player().playerInfo.playerVipLevel >= GROWTH_FUND_VIP };
    // Both callbacks hold the `steps` of this call, so they are replaced on every draw and before
    // the count is set; otherwise cells would be filled from an older array.
    this.list.idOf = i => steps[i]!.task.id;
    this.list.onCell = (cell, i) => (cell.get(item_task)!.data = steps[i]!);
    this.list.count = steps.length;
  }
  private click_feed() {
    if (player().playerInfo.playerVipLevel < GROWTH_FUND_VIP) return TipsMgr.showTips('VIP等级不足');
    if (hasGood(CCYID.JADE, GROWTH_FUND_PRICE)) cornucopia().BuyActivities(ActId.growthFund);
  }
}
