import { Button, clock, Countdown, Label, List, ref } from '@engine';
import { Face } from '@kit';
import { ConfigManager } from '../../common/ConfigManager';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { LevelRewardConfig } from '../../config/rows';
import { player } from '../../data/player/PlayerInfoModel';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { redDotType } from '../../misc/enums';
import { TipsMgr } from '../../misc/TipsMgr';
import { sendOnce } from '../../network/sendOnce';
import { messageOf, receive, send } from '../../network/talk';
import {
  PlayerGetPlayerLevelRewardListOkPro,
  PlayerGetPlayerLevelRewardListPro,
  PlayerReceivePlayerLevelRewardOkPro,
  PlayerReceivePlayerLevelRewardPro,
} from '../../proto/player';
import { TradeBuyPlayerLevelItemOkPro, TradeBuyPlayerLevelItemPro } from '../../proto/trade';
import { ResKeeper } from '../../res/ResKeeper';
import { GridItem, TsLayout } from '../../ui/widgets';
import { getRewards, isCCYEnoughToBuy, type Reward } from '../../utils/goods';
import { offerJade } from '../../ui/offerJade';
import { type Offer, showOffers } from './OfferRow';
import { packItem } from './packItem';

interface Pack {
  level: number;
  row: LevelRewardConfig;
  isReached: boolean;
  // taken: by everybody, and for the month card
  free: boolean;
  card: boolean;
  /** epoch seconds until which its offers are sold */
  endTime: number;
  bought: string[];
}

/** A pack for every fifth level: free goods, more for the month card, and offers for a while. */
export class levelPack extends ResKeeper {
  private strip = ref(List);
  private level = ref(Label);
  private goods = ref(TsLayout);
  private take = ref(Button);
  private left = ref(Countdown);
  private offers = ref(List);
  private shown = 0;

  onLoad() {
    const ask = () => void send(PlayerGetPlayerLevelRewardListPro);
    this.strip.onCell = (cell, i) =>
      cell.get(packItem)!.show(packs()[i]!, isOpen(packs()[i]!), i === this.shown);
    this.strip.onSelect = i => this.turnTo(i);
    this.left.onEnd = () => this.turnTo(this.shown);
    receive(PlayerGetPlayerLevelRewardListOkPro, this.show, this);
    for (const reply of [PlayerReceivePlayerLevelRewardOkPro, TradeBuyPlayerLevelItemOkPro])
      receive(reply, ask, this);
  }
  setInfo() {
    this.shown = -1;
    send(PlayerGetPlayerLevelRewardListPro);
  }

  /** at first the pack that can be taken, or else the next one */
  private show() {
    const next = packs().findIndex(pack => !pack.isReached || isOpen(pack));
    this.turnTo(this.shown < 0 ? Math.max(0, next) : this.shown);
    this.strip.scrollToIndex(this.shown, 0.1);
    RedDotControl.interest.opeRedDot(redDotType.LevelGift, packs().some(isOpen));
  }
  private turnTo(place: number) {
    const pack = packs()[place]!,
      { row, level, isReached } = pack,
      card = getRewards(row.item2_ids, row.item2_nums),
      shops = row.shop_ids.split('|').filter(Boolean).map(Number);
    this.shown = place;
    this.strip.count = packs().length;
    this.level.text = `${level}级礼包`;
    this.goods.renderEvent = (cell, { reward, isCard }: { reward: Reward; isCard: boolean }) => {
      const item = cell.find('good')!.get(GridItem)!;
      item.isShowShade = isCard ? pack.card : pack.free;
      item.data = reward;
      cell.find('card')!.active = isCard;
    };
    this.goods.data = [
      ...getRewards(row.item1_ids, row.item1_nums).map(reward => ({ reward, isCard: false })),
      ...card.map(reward => ({ reward, isCard: true })),
    ];
    this.showButton(pack);
    this.left.node.active = isReached && isOnSale(pack);
    this.left.until = pack.endTime * 1000;
    showOffers(
      this.offers,
      shops.map(shop => offerOf(pack, shop)),
    );
  }
  private showButton(pack: Pack) {
    const { isReached, free, card, level } = pack,
      isDone = free && card;
    this.take.enabled = isReached && !isDone;
    this.take.node.get(Face)!.value = {
      text: isDone ? '已领取' : !isReached ? `${level}级可领` : free ? '继续领取' : '领取',
      gray: !isReached || isDone,
      dot: isOpen(pack),
    };
    this.take.onTap = () => {
      if (isOpen(pack)) sendOnce(PlayerReceivePlayerLevelRewardPro, { level });
      else TipsMgr.showTips('请先激活月卡哟');
    };
  }
}

const told = () => messageOf(PlayerGetPlayerLevelRewardListOkPro);
function packs(): Pack[] {
  const { levels, receive1, receive2, endTimes, shopIds } = told();
  return levels.map((level, i) => ({
    level,
    row: ConfigManager.getConfig('LevelRewardConfig')!.findLast(row => row.level === level)!,
    isReached: player().playerInfo.playerLevel >= level,
    free: receive1[i]!,
    card: receive2[i]!,
    endTime: endTimes[i]!,
    bought: shopIds[i]!.split('|'),
  }));
}
const isOpen = ({ isReached, free, card }: Pack) => isReached && (!free || (told().monthlyCard && !card)),
  isOnSale = ({ endTime }: Pack) => endTime * 1000 > clock.now();

function offerOf(pack: Pack, shopId: number): Offer {
  const { name, shop_item_id, shop_item_num, coin_item_id, price_num, predict_price } =
      ConfigHelper.getShopConfig(shopId)!,
    discount = Math.floor((price_num / predict_price) * 100) / 10,
    coin = ConfigHelper.getShopItemConfig(coin_item_id)!.name,
    offer = {
      title: `${name}　<color=#705839>${price_num}${coin}</color>`,
      note: discount < 10 ? `${discount}折` : '',
      goods: getRewards(shop_item_id, shop_item_num),
    };
  if (!pack.isReached) return { ...offer, button: { text: `${pack.level}级解锁`, gray: true } };
  if (pack.bought.includes(`${shopId}`)) return { ...offer, done: '已购买' };
  if (!isOnSale(pack)) return { ...offer, done: '已超时' };
  return {
    ...offer,
    button: { text: '购买', look: 'gold' },
    onTap: () =>
      isCCYEnoughToBuy(shopId)
        ? sendOnce(TradeBuyPlayerLevelItemPro, { level: pack.level, shopId })
        : offerJade(),
  };
}
