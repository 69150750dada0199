/*
 * Runs the mount market: asks for the goods, lists them, and offers new ones for free or for a
 * price. Every request goes through `askFor`, whose flag tells a mere look from a refresh, and its
 * answer fills both the cards and the refresh button. A purchase and the end of the countdown lead
 * back there too, so what is shown comes from the latest answer.
 */
import { Button, Countdown, Label, List, ref } from '@engine';
import { CostLine, Face } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getGood, pictureOf } from '../../data/bag/goods';
import { guides } from '../../data/guide/GuideModel';
import { player } from '../../data/player/PlayerInfoModel';
import { entriesOf, type ShopEntry } from '../../data/shop/entries';
import { shop } from '../../data/shop/ShopModel';
import { GuideBtnEnums, MarketEnum, Phrase, ResetType } from '../../names/enums';
import type { TradeGetItemListOkPro } from '../../proto/trade';
import { askToPay, hasGood } from '../../screens/cost';
import { phrase } from '../../screens/phrases';
import { TipsMgr } from '../../screens/TipsMgr';
import { MountPanel } from './MountPanel';
import { PetBazaarItem } from './PetBazaarItem';

const { HorseBazaar } = MarketEnum;

/** The mount market. It gets new mounts by itself, and whenever the player wants some. */
export class PetBazaarView extends MountPanel {
  private praise = ref(Label);
  private daily = ref(Label);
  private renewal = ref(Countdown);
  private refreshes = ref(Label);
  private cost = ref(CostLine);
  private refresh = ref(Button);
  private goods = ref(List);
  private entries: ShopEntry[] = [];
  /** he knows that new ones cost something by now */
  private isAgreed = false;

  onLoad() {
    // A shop that resets by period shows a countdown to the next change, any other the daily text;
    // never both.
    const isPeriodic = ConfigHelper.getShopTypeConfig(HorseBazaar)!.reset_type === ResetType.PERIOD;
    this.praise.text = phrase(Phrase.HorseMerchant);
    this.daily.node.active = !isPeriodic;
    this.renewal.node.active = isPeriodic;
    this.renewal.onEnd = () => this.ask();
    this.goods.onCell = (card, place) => {
      const item = card.get(PetBazaarItem)!;
      item.data = this.entries[place]!;
      item.onBought = () => this.onBuyItemOk();
      // The guide points at the first card alone, and place 0 is registered again whenever that
      // cell is filled.
      if (!place) guides().rgMainBtn(GuideBtnEnums.horseFirstItem, item.buyBtn);
    };
  }
  onDisable() {
    super.onDisable();
    this.goods.scrollTo(0);
  }
  setInfo() {
    this.ask();
  }
  ask() {
    this.askFor(false);
  }
  private askFor(isRefresh: boolean) {
    const answer = shop().onGetItemList(HorseBazaar, isRefresh)?.answered(this.onGetItemListOk, this);
    // Button and cost are veiled while the answer is out, since `showRefresh` will set both from
    // it.
    this.veilUntil(answer, this.refresh, this.cost);
  }

  private onGetItemListOk(list: TradeGetItemListOkPro) {
    // The entries go first, because filling the cells reads them by place.
    this.entries = entriesOf(list);
    this.goods.count = this.entries.length;
    this.showRefresh(list);
  }
  private showRefresh({ refreshTimes, itemRefreshTimes, refreshSeconds }: TradeGetItemListOkPro) {
    const { reset_cost_item, reset_cost_num } = ConfigHelper.getShopTypeConfig(HorseBazaar)!,
      most = ConfigHelper.getVipLevelConfig(player().playerInfo.playerVipLevel + 1)?.item_refresh_shop5,
      isFree = refreshTimes > 0;
    // Seconds from the server, milliseconds for the countdown.
    this.renewal.until = refreshSeconds * 1000;
    this.refreshes.text = isFree
      ? `剩余免费刷新次数: ${refreshTimes}`
      : `剩余道具刷新次数: ${itemRefreshTimes}/${most ?? 0}`;
    this.cost.node.active = !isFree;
    this.showOwned();
    this.refresh.node.get(Face)!.value = isFree ? '免费刷新' : '刷新';
    // While free refreshes last, an earlier consent is forgotten, so the first one that costs
    // something is asked about again.
    if (isFree) this.isAgreed = false;
    // Bound to the numbers of this answer. The free ones are used up first; then the times left
    // are checked before the goods, so he is not sent to find goods for a refresh he could not
    // make.
    this.refresh.onTap = () => {
      if (isFree) this.askFor(true);
      else if (itemRefreshTimes <= 0) TipsMgr.showTips('刷新次数不足！');
      else if (hasGood(reset_cost_item, reset_cost_num)) this.pay(reset_cost_item, reset_cost_num);
    };
  }
  private pay(id: number, num: number) {
    // He is asked once, and later refreshes are paid without a question until `isAgreed` is reset.
    if (this.isAgreed) return this.askFor(true);
    askToPay(id, num, '刷新商品', () => {
      this.isAgreed = true;
      this.askFor(true);
    });
  }
  showOwned() {
    const { reset_cost_item, reset_cost_num } = ConfigHelper.getShopTypeConfig(HorseBazaar)!;
    this.cost.value = {
      art: pictureOf(reset_cost_item),
      have: getGood(reset_cost_item),
      need: reset_cost_num,
    };
  }
  private onBuyItemOk() {
    TipsMgr.showTips('购买成功！');
    // Asked for anew, so that the remaining counts on the cards are those of the server.
    this.setInfo();
  }
}
