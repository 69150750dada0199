import { Button, Label, List, Node, ref, RichText, Skeleton, Sprite, tween } from '@engine';
import { Face } from '@kit';
import { EventMgr } from '../../common/EventMgr';
import type { ShopItemConfig } from '../../config/rows';
import type { Prize } from '../../data/employeeLottery/EmployeeLotteryModel';
import { CCYID, ItemType, RecruitProps } from '../../misc/enums';
import { GameEvent } from '../../misc/EventConst';
import { UIID } from '../../misc/UIID';
import { phrase } from '../../ui/phrases';
import { forget, presently } from '../../ui/presently';
import { uiManager } from '../../ui/UIManager';
import { UIView } from '../../ui/UIView';
import { hasGood } from '../../utils/cost';
import { currencyConvert } from '../../utils/format';
import { G_Audio } from '../../utils/G_Audio';
import { getGood, pictureOf } from '../../utils/goods';
import { CardTable } from './CardTable';
import { LotteryRewardItem } from './LotteryRewardItem';
import { guides } from '../../data/guide/GuideModel';

export interface Result {
  rewards: Prize[];
  /** the token that a draw takes, and its price in jade */
  itemId: number;
  consume: number;
  recruitNum: number;
  /** shows everything without the ceremony */
  isPlay: boolean;
  /** tells where tokens come from, when neither they nor the jade suffice */
  isShowTip?: boolean;
  /** missing tokens are bought without asking */
  isAuto?: boolean;
  /** he pays in jade, whatever tokens he has */
  paysJade?: boolean;
  /** draws once more: with the player's tokens, or after he has bought the rest */
  lotteryCallFun: () => void;
  autoCallFun?: () => void;
}

const TEN = 10,
  /** seconds from card to card, from ten to ten, and in which the cards are dealt */
  CARD_PACE = 0.23,
  ROW_PACE = 0.5,
  DEAL = 0.45,
  /** steps for which a great one keeps the player waiting, and seconds for which he is seen before he presents himself */
  SUSPENSE = 3,
  SEEN = 0.6,
  /** the qualities of the great, and of those who present themselves when they are new */
  GREAT = 5,
  FAMOUS = 4,
  COINS_TEXT = 83;

/** What a draw has brought, card by card. A tap hurries it on. */
export class LotteryAwardView extends UIView {
  private animVss = ref(Node);
  private anim1 = ref(Skeleton);
  private anim2 = ref(Skeleton);
  private rewardNode = ref(Node);
  private table = ref(CardTable);
  private lyMoreReward = ref(List);
  private heading = ref(Label);
  private coin = ref(RichText);
  private rewardIcon = ref(Sprite);
  private rewardNum = ref(Label);
  private buttons = ref(Node);
  private inToBagBtn = ref(Button);
  private againBtn = ref(Button);
  private skip = ref(Button);
  private result!: Result;
  /** what is shown together: a card, or ten draws */
  private groups: Prize[][] = [];
  private _index = 0;
  /** somebody presents himself meanwhile */
  private _isStop = false;
  /** everything is shown */
  private _isColse = false;
  /** the ceremony is held once while the screen is open */
  private isCalled = false;
  private isCalling = false;
  private suspense = 0;
  /** who presents himself next */
  private newcomer?: ShopItemConfig;

  init() {
    this.inToBagBtn.onTap = () => this.close();
    this.againBtn.onTap = () => this.again();
    this.skip.onTap = () => this.skipAll();
    this.node.on('tap', this.hurry, this);
    this.anim1.onComplete = () => this.onPlayEend();
  }
  onOpen(below: UIID | 0, result: Result) {
    this.result = result;
    EventMgr.addEventListener(GameEvent.SHOW_LOTTERY_AWARD, this.startShowAward, this);
    EventMgr.addEventListener(GameEvent.UPDATE_BAG, this.updateCoin, this);
    this.initialize();
  }
  onClose() {
    // he has been led elsewhere meanwhile
    if (this.newcomer) presently(UIID.UIGetNewDisciple, this.newcomer.id);
    guides().isHandShown = true;
  }
  /** the player has drawn again */
  onOpenAgain(result: Result) {
    this.result = result;
    this.initialize();
  }

  private initialize() {
    guides().isHandShown = this._isColse = this._isStop = false;
    this.holds = true;
    this._index = this.suspense = 0;
    this.newcomer = undefined;
    this.unschedule(this.next);
    this.buttons.active = false;
    this.skip.node.active = true;
    this.lay();
    this.updateCoin();
    this.isCalling = !this.result.isPlay && !this.isCalled;
    this.animVss.active = this.isCalling;
    // its pictures are fetched meanwhile
    this.rewardNode.opacity = this.isCalling ? 1 : 255;
    if (this.isCalling) this.call();
    else this.onShowAward();
  }
  /** the ceremony: its light climbs to the colour of the best card */
  private call() {
    const best = Math.max(1, ...this.groups.flat().map(({ base }) => base.quality_type));
    this.isCalled = true;
    G_Audio.audio.playEffect('main/recruit/call');
    this.setCommonSkeleton(`omen-${best}`, this.anim2, false, 'play');
    this.setCommonSkeleton('ef_ui_card', this.anim1, false, 'play');
  }
  private onPlayEend() {
    if (!this.isCalling) return;
    this.isCalling = this.animVss.active = false;
    this.rewardNode.opacity = 255;
    this.onShowAward();
  }

  /** Coins that come with other things are told in a line of their own. */
  private lay() {
    const { rewards, recruitNum, itemId } = this.result,
      isCoins = ({ base }: Prize) => rewards.length > 1 && base.id === CCYID.DIAMONDS,
      coins = rewards.filter(isCoins).reduce((sum, { count }) => sum + count, 0),
      prizes = rewards.filter(prize => !isCoins(prize)),
      isRecruitment = itemId in RecruitProps,
      isMany = prizes.length > TEN,
      size = isMany ? TEN : 1;
    this.groups = Array.from({ length: Math.ceil(prizes.length / size) }, (_, i) =>
      prizes.slice(i * size, (i + 1) * size),
    );
    this.heading.text = isRecruitment ? '群贤毕至' : '恭喜获得';
    this.inToBagBtn.node.get(Face)!.value = isRecruitment ? '纳入麾下' : '收入行囊';
    this.coin.node.active = coins > 0;
    this.coin.text = phrase(COINS_TEXT, currencyConvert(coins));
    this.table.node.active = !isMany;
    this.lyMoreReward.node.parent!.active = isMany;
    this.lyMoreReward.count = 0;
    this.table.value = isMany ? [] : prizes;
    this.againBtn.node.get(Face)!.value = `再${isRecruitment ? '招' : '开'}${recruitNum}次`;
  }
  private onShowAward() {
    const isMany = !this.table.node.active;
    this.table.deal(DEAL);
    this.schedule(this.next, isMany ? ROW_PACE : CARD_PACE, Infinity, isMany ? 0 : DEAL);
  }

  /** shows the next card or row, unless somebody presents himself or keeps the player waiting */
  private next() {
    const group = this.groups[this._index];
    if (this._isStop) return;
    if (!group) return this.finish();
    if (this.table.node.active && group[0]!.base.quality_type >= GREAT && this.suspense < SUSPENSE) {
      if (!this.suspense++) this.announce();
      return;
    }
    this.suspense = 0;
    this.show();
  }
  private announce() {
    G_Audio.audio.playEffect('main/recruit/omen');
    this.table.cards[this._index]!.announce(SUSPENSE * CARD_PACE);
  }
  private show() {
    const place = this._index++,
      group = this.groups[place]!,
      isGreat = group.some(({ base }) => base.quality_type >= GREAT);
    G_Audio.audio.playEffect(isGreat ? 'main/recruit/great' : `main/recruit/turn_${(place % TEN) + 1}`);
    if (this.table.node.active) this.table.turn(place);
    else this.showRow(place);
    for (const prize of group) this.isGetNewDisciple(prize);
  }
  private showRow(place: number) {
    const list = this.lyMoreReward;
    list.onCell = (row, index) => row.get(LotteryRewardItem)!.setdata(this.groups[index]!, index);
    list.count = place + 1;
    list.scrollToIndex(place, 0.1);
    const row = list.cellAt(place);
    if (!row) return;
    const { x } = row;
    row.x = x - row.w;
    tween(row).to(0.3, { x }, 'quadOut').start();
  }
  /** A card has told who is new. Only a famous disciple presents himself before it goes on; of several the greatest. */
  private isGetNewDisciple({ base }: Prize) {
    const { newcomer } = this,
      isNew = forget(base.id) && base.type === ItemType.Disciple;
    if (!isNew || base.quality_type < Math.max(FAMOUS, (newcomer?.quality_type ?? 0) + 1)) return;
    this.newcomer = base;
    if (!this._isStop) this.once(this.present, SEEN);
    this._isStop = true;
  }
  private present() {
    const { newcomer } = this;
    if (!newcomer) return;
    this.newcomer = undefined;
    guides().isHandShown = false;
    uiManager.open(UIID.UIGetNewDisciple, newcomer.id);
  }
  private startShowAward() {
    if (this.newcomer) this.once(this.present);
    else this._isStop = false;
  }

  /** a tap ends the ceremony, or turns all that is left */
  private hurry() {
    const rest = this.groups.slice(this._index);
    if (this.isCalling) return this.onPlayEend();
    if (this._isColse || !rest.length) return;
    G_Audio.audio.playEffect('main/recruit/great');
    if (this.table.node.active) for (const card of this.table.cards.slice(this._index)) card.onPlayEffect();
    else this.showRow(this.groups.length - 1);
    this._index = this.groups.length;
    for (const prize of rest.flat()) this.isGetNewDisciple(prize);
  }
  /** nobody presents himself either */
  private skipAll() {
    for (const { base } of this.groups.flat()) forget(base.id);
    this.newcomer = undefined;
    this._isStop = false;
    this.onPlayEend();
    this.hurry();
  }
  private finish() {
    this.unschedule(this.next);
    this._isColse = true;
    this._index = 0;
    this.holds = false;
    guides().isHandShown = true;
    this.buttons.active = true;
    this.skip.node.active = false;
    for (const card of this.table.cards) card.touchable = true;
  }

  private updateCoin() {
    const { itemId, recruitNum, consume, isAuto, paysJade: isChosen } = this.result,
      owned = getGood(itemId),
      paysJade = isChosen || (!!isAuto && !owned);
    this.rewardIcon.frame = pictureOf(paysJade ? CCYID.JADE : itemId);
    this.rewardNum.text = paysJade
      ? currencyConvert(recruitNum * consume)
      : `${currencyConvert(owned)}/${recruitNum}`;
  }
  private again() {
    const { itemId, recruitNum, consume, isShowTip, paysJade, lotteryCallFun, autoCallFun } = this.result,
      missing = recruitNum - getGood(itemId);
    if (!this._isColse) return;
    if (paysJade || missing <= 0) return lotteryCallFun();
    if (isShowTip && getGood(CCYID.JADE) < consume * missing) hasGood(itemId, recruitNum);
    else if (hasGood(CCYID.JADE, consume * missing)) autoCallFun?.();
  }
}
