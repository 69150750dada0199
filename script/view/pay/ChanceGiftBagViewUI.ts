import { Button, Countdown, List, ref, RichText } from '@engine';
import { Face } from '@kit';
import type { ChancePack } from '../../data/pay/ChanceGiftBagModel';
import { TsLayout } from '../../ui/widgets';
import { item_tog } from './item_tog';
import { detailsOf, TimedPacks } from './TimedPacks';

/** Packs that are offered for a while, a tab for each. */
export class ChanceGiftBagViewUI extends TimedPacks {
  private tabs = ref(List);
  private left = ref(Countdown);
  private desc = ref(RichText);
  private goods = ref(TsLayout);
  private buy = ref(Button);
  /** the id of the pack that is shown */
  private shown = 0;

  init() {
    this.left.onEnd = () => this.ask();
    this.buy.node.active = false;
  }
  /** at first the first one; one that has gone gives its place to the next */
  protected show(packs: ChancePack[]) {
    const place = packs.findIndex(({ id }) => id === this.shown);
    this.tabs.onCell = (cell, i) => {
      const tab = cell.get(item_tog)!;
      tab.data = packs[i]!;
      tab.isChosen = packs[i]!.id === this.shown;
    };
    this.tabs.onSelect = i => {
      this.turnTo(packs[i]!);
      this.tabs.count = packs.length;
    };
    this.turnTo(packs[Math.max(0, place)]!);
    this.tabs.count = packs.length;
  }
  private turnTo(pack: ChancePack) {
    const { desc, goods, price, buy } = detailsOf(pack);
    this.shown = pack.id;
    this.left.until = pack.endTimes * 1000;
    this.desc.text = desc;
    this.goods.data = goods;
    this.buy.node.active = true;
    this.buy.node.get(Face)!.value = `￥${price}元`;
    this.buy.onTap = buy;
  }
}
