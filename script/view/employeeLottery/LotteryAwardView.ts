import { Button, Label, List, Node, ref, RichText, Skeleton, Sprite, tween } from '@engine';
import { Face } from '@kit';
import { getGood, pictureOf } from '../../data/bag/goods';
import type { Prize } from '../../data/employeeLottery/EmployeeLotteryModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { CCYID, ItemType, Phrase, RecruitProps } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { phrase } from '../../screens/phrases';
import { forget, presently } from '../../screens/presently';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { currencyConvert } from '../../utils/format';
import { CardTable } from './CardTable';
import { LotteryRewardItem } from './LotteryRewardItem';

export interface Result {
  rewards: Prize[];
  /** the token that a draw takes, and its price in jade */
  itemId: number;
  consume: number;
  recruitNum: number;
  /** shows everything without the ceremony */
  isPlay: boolean;
  /** missing tokens are bought without asking */
  isAuto?: boolean;
  /** he pays in jade, whatever tokens he has */
  paysJade?: boolean;
  /** draws once more */
  again: () => void;
}

const TEN = 10,
  /** seconds from card to card, from ten to ten, and in which the cards are dealt */
  CARD_PACE = 0.23,
  ROW_PACE = 0.5,
  DEAL = 0.45,
  /** seconds for which a great one keeps the player waiting, and for which he is seen before he presents himself */
  SUSPENSE = 0.7,
  SEEN = 0.6,
  /** the qualities of the great, and of those who present themselves when they are new */
  GREAT = 5,
  FAMOUS = 4;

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
  /** lies over all that is shown until the last card: a tap there hurries it on */
  private cover = ref(Node);
  private result!: Result;
  /** what is shown together: a card, or ten draws */
  private groups: Prize[][] = [];
  /** how many of them have been shown */
  private turned = 0;
  /** the ceremony is held once while the screen is open */
  private isCalled = false;
  /** a tap brings all that is left at once */
  private isHurried = false;
  /** goes on with what waits now: a tap does, or the end of what is awaited */
  private goOn = () => {};
  /** who is about to present himself */
  private newcomer?: number;

  init() {
    this.inToBagBtn.onTap = () => this.close();
    this.againBtn.onTap = () => this.result.again();
    this.skip.onTap = () => this.skipAll();
    this.ways = [this.skip, this.inToBagBtn];
    this.cover.on('tap', this.hurry, this);
  }
  onOpen(_below: UIID | 0, result: Result) {
    EventMgr.addEventListener(GameEvent.SHOW_LOTTERY_AWARD, () => this.goOn(), this);
    EventMgr.addEventListener(GameEvent.UPDATE_BAG, this.updateCoin, this);
    this.onOpenAgain(result);
  }
  /** the player has drawn again */
  onOpenAgain(result: Result) {
    this.result = result;
    this.unschedule(this.goOn);
    this.holds = true;
    this.isHurried = this.buttons.active = this.animVss.active = false;
    this.skip.node.active = this.cover.active = true;
    this.turned = 0;
    this.newcomer = undefined;
    this.lay();
    this.updateCoin();
    void this.present();
  }
  onClose() {
    // he has been led elsewhere meanwhile
    if (this.newcomer) presently(UIID.UIGetNewDisciple, this.newcomer);
  }

  /** From the first light to the last card. When the player draws again meanwhile, it never goes on. */
  private async present() {
    const isMany = !this.table.node.active;
    if (!this.result.isPlay && !this.isCalled) await this.call();
    this.table.deal(DEAL);
    await this.pause(isMany ? 0 : DEAL);
    while (this.turned < this.groups.length) {
      const group = this.groups[this.turned]!;
      if (this.isHurried) await this.introduce(this.showRest());
      else {
        if (!isMany && group.some(isGreat)) await this.announce();
        this.show(group);
        await this.introduce(group);
        await this.pause(isMany ? ROW_PACE : CARD_PACE);
      }
    }
    this.finish();
  }
  private pause(seconds: number) {
    return new Promise<void>(done => {
      this.goOn = done;
      this.once(done, this.isHurried ? 0 : seconds);
    });
  }
  /** the ceremony: its light climbs to the colour of the best card, whose pictures are fetched meanwhile */
  private async call() {
    const best = Math.max(1, ...this.groups.flat().map(({ base }) => base.quality_type));
    this.isCalled = this.animVss.active = true;
    this.rewardNode.opacity = 1;
    this.sound('main/recruit/call');
    this.setCommonSkeleton(`omen-${best}`, this.anim2, false, 'play');
    this.setCommonSkeleton('ef_ui_card', this.anim1, false, 'play');
    await new Promise<void>(done => (this.goOn = this.anim1.onComplete = done));
    this.animVss.active = false;
    this.rewardNode.opacity = 255;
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
    this.coin.text = phrase(Phrase.WithCoins, currencyConvert(coins));
    this.table.node.active = !isMany;
    this.lyMoreReward.node.parent!.active = isMany;
    this.lyMoreReward.count = 0;
    this.table.value = isMany ? [] : prizes;
    this.againBtn.node.get(Face)!.value = `再${isRecruitment ? '招' : '开'}${recruitNum}次`;
  }
  private announce() {
    this.sound('main/recruit/omen');
    this.table.cards[this.turned]!.announce(SUSPENSE);
    return this.pause(SUSPENSE);
  }
  private show(group: Prize[]) {
    const place = this.turned++;
    this.sound(group.some(isGreat) ? 'main/recruit/great' : `main/recruit/turn_${(place % TEN) + 1}`);
    if (this.table.node.active) this.table.turn(place);
    else this.showRow(place);
  }
  private showRest() {
    const rest = this.groups.slice(this.turned);
    this.sound('main/recruit/great');
    if (this.table.node.active) for (const card of this.table.cards.slice(this.turned)) card.onPlayEffect();
    else this.showRow(this.groups.length - 1);
    this.turned = this.groups.length;
    return rest.flat();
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
  /** The cards have told who is new. Only a famous disciple presents himself before it goes on; of several the greatest. */
  private async introduce(prizes: Prize[]) {
    const [greatest] = prizes
      .filter(({ base }) => forget(base.id) && base.type === ItemType.Disciple && base.quality_type >= FAMOUS)
      .sort((one, other) => other.base.quality_type - one.base.quality_type);
    this.newcomer = greatest?.base.id;
    if (this.newcomer) await this.pause(SEEN);
    if (!this.newcomer) return;
    uiManager.open(UIID.UIGetNewDisciple, this.newcomer);
    this.newcomer = undefined;
    await new Promise<void>(done => (this.goOn = done));
  }

  /** a tap ends the ceremony, or turns all that is left */
  private hurry() {
    this.isHurried ||= !this.animVss.active;
    this.goOn();
  }
  /** nobody presents himself either */
  private skipAll() {
    for (const { base } of this.groups.flat()) forget(base.id);
    this.newcomer = undefined;
    this.isHurried = true;
    this.goOn();
  }
  private finish() {
    this.holds = false;
    this.buttons.active = true;
    this.skip.node.active = this.cover.active = false;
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
}

const isGreat = ({ base }: Prize) => base.quality_type >= GREAT;
