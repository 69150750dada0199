/*
 * Shows a strip of level packs and, for the chosen one, its goods, a claim button and timed shop
 * offers. `selectedId` on the strip is the shared state: -1 means that nothing is chosen yet, and
 * `turnTo` sets it and redraws the details. After a claim or a purchase the list is asked for
 * again, and `show` returns to the same place with the new data.
 */
import { Button, clock, Countdown, Label, List, Node, ref } from '@engine';
import { Face } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { SwitchManager } from '../../config/SwitchManager';
import { getRewards, type Reward } from '../../data/bag/goods';
import { levelPacks, type LevelPack } from '../../data/pay/LevelPackModel';
import { ResKeeper } from '../../res/ResKeeper';
import { canPay } from '../../screens/cost';
import { TipsMgr } from '../../screens/TipsMgr';
import { GridItem, TsLayout } from '../../ui/widgets';
import { type Offer, showOffers } from './OfferRow';
import { packItem } from './packItem';

/** A pack for every fifth level: free goods, more for the month card, and offers for a while. */
export class levelPack extends ResKeeper {
  private strip = ref(List);
  private level = ref(Label);
  private goods = ref(TsLayout);
  private take = ref(Button);
  private left = ref(Countdown);
  /** in its place when the time is up */
  private over = ref(Node);
  private offers = ref(List);

  onLoad() {
    this.strip.onCell = (cell, i) => {
      const pack = this.packs[i]!;
      cell.get(packItem)!.show(pack, levelPacks().isOpen(pack), i === this.strip.selectedId);
    };
    this.strip.onSelect = i => this.turnTo(i);
    // Turning to the same pack again swaps the countdown for the node that says it is over, and
    // changes unbought offers to expired.
    this.left.onEnd = () => this.turnTo(this.strip.selectedId);
  }
  setInfo() {
    // Going back to -1 makes the next answer pick a pack anew instead of keeping the last one.
    this.strip.selectedId = -1;
  }
  ask() {
    this.veilUntil(levelPacks().GetPlayerLevelRewardList()?.answered(this.show, this), this.take);
  }

  private get packs() {
    return levelPacks().levelRewardList;
  }
  /** at first the pack that can be taken, or else the next one */
  private show() {
    this.strip.count = this.packs.length;
    // With no packs, `turnTo` would read a pack that does not exist.
    if (!this.packs.length) return;
    this.turnTo(this.strip.selectedId < 0 ? (levelPacks().onGetLevel() ?? 0) : this.strip.selectedId);
    this.strip.scrollToIndex(this.strip.selectedId, 0.1);
  }
  private turnTo(place: number) {
    // With payment switched off the month card goods are left out. Empty parts of `shop_ids` are
    // dropped before the conversion, as they would otherwise become shop id 0.
    const pack = this.packs[place]!,
      { data: row, level } = pack,
      card = SwitchManager.isPay ? getRewards(row.item2_ids, row.item2_nums) : [],
      shops = row.shop_ids.split('|').filter(Boolean).map(Number);
    this.strip.selectedId = place;
    this.level.text = `${level}级礼包`;
    // Set anew at each turn, because it closes over the pack whose two receive flags shade the
    // goods: the card flag for card goods, the free flag for the others.
    this.goods.renderEvent = (cell, { reward, isCard }: { reward: Reward; isCard: boolean }) => {
      const item = cell.find('good')!.get(GridItem)!;
      item.isShowShade = isCard ? pack.receive2 : pack.receive1;
      item.data = reward;
      cell.find('card')!.active = isCard;
    };
    this.goods.data = [
      ...getRewards(row.item1_ids, row.item1_nums).map(reward => ({ reward, isCard: false })),
      ...card.map(reward => ({ reward, isCard: true })),
    ];
    this.showButton(pack);
    // Countdown and end mark exclude each other, and both are hidden while the level is not
    // reached.
    this.left.node.active = levelPacks().isReached(pack) && isOnSale(pack);
    this.over.active = levelPacks().isReached(pack) && !isOnSale(pack);
    this.left.until = pack.endTimes * 1000;
    showOffers(
      this.offers,
      shops.map(shop => offerOf(pack, shop, () => this.buy(pack, shop))),
    );
  }
  private buy({ level }: LevelPack, shop: number) {
    if (canPay(shop)) levelPacks().onBuyPlayerLevelItem(level, shop)?.answered(this.ask, this);
  }
  private showButton(pack: LevelPack) {
    // The card half counts towards done just when payment is on; otherwise the free half alone
    // finishes the pack.
    const { receive1: free, receive2: card, level } = pack,
      isReached = levelPacks().isReached(pack),
      isOpen = levelPacks().isOpen(pack),
      isDone = free && (card || !SwitchManager.isPay);
    // Enabled does not mean that something can be taken. When the pack is reached and unfinished
    // but not open, the tap below tells the player to activate the month card.
    this.take.enabled = isReached && !isDone;
    this.take.node.get(Face)!.value = {
      text: isDone ? '已领取' : !isReached ? `${level}级可领` : free ? '继续领取' : '领取',
      gray: !isReached || isDone,
      dot: isOpen,
    };
    this.take.onTap = () => {
      if (isOpen) levelPacks().onReceive(level)?.answered(this.ask, this);
      else TipsMgr.showTips('请先激活月卡哟');
    };
  }
}

const isOnSale = ({ endTimes }: LevelPack) => endTimes * 1000 > clock.now();

function offerOf(pack: LevelPack, shopId: number, buy: () => void): Offer {
  // The discount is in tenths, cut to one decimal: 45 instead of 60 gives 75, then 7.5, shown as
  // `7.5折`. From 10 upwards there is no reduction and the note stays empty.
  const { name, shop_item_id, shop_item_num, coin_item_id, price_num, predict_price } =
      ConfigHelper.getShopConfig(shopId)!,
    discount = Math.floor((price_num / predict_price) * 100) / 10,
    coin = ConfigHelper.getShopItemConfig(coin_item_id)!.name,
    offer = {
      title: `${name}　<color=#705839>${price_num}${coin}</color>`,
      note: discount < 10 ? `${discount}折` : '',
      goods: getRewards(shop_item_id, shop_item_num),
    };
  // The order of these cases matters: a locked level comes before the time check, and a bought
  // offer keeps its bought mark after its time has run out.
  if (!levelPacks().isReached(pack)) return { ...offer, button: { text: `${pack.level}级解锁`, gray: true } };
  // Whole entries are compared, so shop 1 is not found in `12|13`.
  if (pack.shopIds.split('|').includes(`${shopId}`)) return { ...offer, done: '已购买' };
  if (!isOnSale(pack)) return { ...offer, done: '已超时' };
  return { ...offer, button: { text: '购买', look: 'gold' }, onTap: buy };
}
