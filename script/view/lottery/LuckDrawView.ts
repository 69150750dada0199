/*
 * Draws from today's vault, one or ten times, for free, for the pool's token or for jade. A tap
 * runs draw, which settles the payment and sends the request; onDrawn turns the answer into
 * rewards, open plays the lights, and showResult hands over to the award view. The screen is
 * painted by show from the lottery model, after server messages, bag changes and the jade toggle.
 * From an answer with prizes until this view is on top again, isSecret keeps the list of winners
 * as it was.
 */
import {
  Button,
  clock,
  Countdown,
  escape,
  Label,
  List,
  Node,
  Progress,
  ref,
  Sprite,
  Toggle,
  tween,
} from '@engine';
import { effect, Face, play } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getReward, pictureOf, type Reward } from '../../data/bag/goods';
import { home } from '../../data/home/HomeModel';
import { lottery } from '../../data/lottery/LotteryModel';
import { shop } from '../../data/shop/ShopModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ActId, CCYID, Phrase, RuleExplain } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { receive } from '../../network/talk';
import type { ItemData } from '../../proto/Base/AbstractData';
import { TradeGetGodLotteryInfoOkPro } from '../../proto/trade';
import { hasGood } from '../../screens/cost';
import { phrase } from '../../screens/phrases';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { nextServerDay, secToYMD } from '../../utils/moments';
import { drawWith } from '../employeeLottery/drawing';
import { showPrizes } from './Drift';

const TEN = 10,
  /** how the treasure floats: seconds up, and how far */
  BREATH = 1.8,
  HIGH = 14;

/** The vault that stands open today, with its treasure in the light. */
export class LuckDrawView extends UIView {
  private help = ref(Button);
  private lb_time = ref(Label);
  private list_msg = ref(List);
  private rays = ref(Node);
  private sp_icon = ref(Sprite);
  private anim = ref(Node);
  private btn_convert = ref(Button);
  private list_reward = ref(List);
  private score = ref(Progress);
  private btn_reward = ref(Button);
  private btn_draw1 = ref(Button);
  private btn_draw10 = ref(Button);
  private lb_freeTime = ref(Countdown);
  private tg_useGold = ref(Toggle);
  /**
   * Kept from the last tap, so that the award view can repeat a draw of the same size.
   */
  private drawCount = 1;
  /** his prizes still lie in the vault, and nobody tells of them before he has seen them */
  private isSecret = false;
  /** lies over everything while the vault opens */
  private cover = ref(Button);

  init() {
    const model = lottery();
    this.help.onTap = () =>
      uiManager.open(UIID.UICommonRuleExplain, { type: RuleExplain.luckDrawProbability });
    this.btn_convert.onTap = () => uiManager.open(UIID.UILuckLotteryShop);
    this.btn_reward.onTap = () => model.getLuckDrawReward();
    this.btn_draw1.onTap = () => this.draw(1);
    this.btn_draw10.onTap = () => this.draw(TEN);
    // The toggle changes both the coin and the cost on the buttons, so they must be painted anew.
    this.tg_useGold.onChange = () => this.show();
    // When the wait for the next free draw is over, fresh data is requested, unless the activity
    // itself has ended by then.
    this.lb_freeTime.onEnd = () =>
      void (clock.now() < 1000 * home().getActEndTime(ActId.LuckDrawCard) && model.sendLuckDrawData());
    tween(this.rays).by(40, { angle: 360 }, 'linear').forever();
    // The two moves cancel out, 14 up and 14 down in 3.6 seconds, so the icon does not drift away
    // however long it floats.
    tween(this.sp_icon.node)
      .by(BREATH, { y: HIGH }, 'sineInOut')
      .by(BREATH, { y: -HIGH }, 'sineInOut')
      .forever();
  }
  onOpen(below: UIID | 0) {
    receive(TradeGetGodLotteryInfoOkPro, this.show, this);
    EventMgr.addEventListener(GameEvent.UPDATE_BAG, this.show, this);
    this.activity = ActId.LuckDrawCard;
    this.show();
  }
  ask() {
    lottery().sendLuckDrawData();
  }
  /**
   * Back on top, the player has left the award view, so the winners held back may now be listed.
   */
  onTop() {
    this.isSecret = false;
    this.show();
  }
  /**
   * Closing in the middle of the lights must also lower the cover, or it would still lie there at
   * the next opening.
   */
  onClose() {
    this.isSecret = false;
    this.endLights();
  }

  private show() {
    // Leading zeros are cut after a slash: 2030/05/02 becomes 2030/5/2.
    const { luckDrawData: info, pool, goal } = lottery(),
      date = (seconds: number) => secToYMD(seconds).replaceAll('/0', '/');
    // The controls are veiled before the early return below, so that they cannot look ready while
    // the draw data is still unknown.
    for (const { node } of [this.btn_draw1, this.btn_draw10, this.tg_useGold]) node.veiled = !info;
    if (!info || !pool) return;
    this.lb_time.text = `活动时间：${date(home().getActStartTime(ActId.LuckDrawCard))}-${date(home().lastDayOf(ActId.LuckDrawCard))}`;
    // The messages may already name the prize he has just drawn; the rest of the screen is
    // repainted regardless.
    if (!this.isSecret) this.showWinners(info.message);
    this.setSprite(pool.iconPath, this.sp_icon);
    showPrizes(this.list_reward, lottery().prizes);
    this.score.value = [info.lotteryNum, goal];
    this.btn_reward.node.find('dot')!.active = info.lotteryNum >= goal;
    // A used free draw counts down to the next server day, in milliseconds; an open one needs no
    // countdown, which is then hidden.
    this.lb_freeTime.until = info.freeLottery ? 1000 * nextServerDay() : 0;
    this.lb_freeTime.node.active = info.freeLottery;
    this.showPrices();
  }
  private showWinners(messages: string[]) {
    // A message has the form "name|item id". One whose item has no config yields an empty array,
    // which flatMap drops, and the name is escaped before it enters the phrase.
    this.list_msg.value = messages.flatMap(message => {
      const [name, id = ''] = message.split('|'),
        prize = ConfigHelper.getShopItemConfig(id)?.name;
      return prize ? { line: phrase(Phrase.VaultWinner, escape(name!), prize) } : [];
    });
  }
  private showPrices() {
    // Called from show after its check of info and pool, which is what the non-null marks here
    // rely on.
    const { luckDrawData: info, pool, price } = lottery(),
      paysJade = this.tg_useGold.checked,
      coin = pictureOf(paysJade ? CCYID.JADE : pool!.cost_id),
      cost = paysJade ? price : pool!.cost_num,
      isFree = !info!.freeLottery;
    this.tg_useGold.node.find('text')!.get(Label)!.text = `直接使用元宝 ${price}/次`;
    this.btn_draw1.node.get(Face)!.value = {
      text: isFree ? '免费' : '抽奖一次',
      price: cost,
      coin,
      dot: isFree,
    };
    // These parts are switched each time, as the price must come back once the free draw is used.
    for (const part of ['coin', 'price']) this.btn_draw1.node.find(part)!.active = !isFree;
    this.btn_draw10.node.get(Face)!.value = { text: '抽奖十次', price: cost * TEN, coin };
  }

  /** the free draw is the server's to grant */
  private draw(count: number) {
    // ask keeps the count and the payment chosen at the tap, even if it is sent later, after keys
    // were bought.
    const { luckDrawData: info, pool, price } = lottery(),
      paysJade = this.tg_useGold.checked,
      ask = () => void lottery().LuckDrawCard(count, paysJade)?.answered(this.onDrawn, this);
    if (!info) return;
    this.drawCount = count;
    // While freeLottery is false the free draw is open, so neither jade nor tokens are checked
    // before the request.
    if (!info.freeLottery) return ask();
    // Jade is counted for the whole draw: ten draws at 100 each need 1000, and with less nothing
    // is sent.
    if (paysJade) return hasGood(CCYID.JADE, count * price) ? ask() : undefined;
    const { cost_id: token, cost_num } = pool!;
    // Paying with tokens goes through drawWith, which gets the amount needed, the way to buy more
    // keys and ask as the draw itself.
    drawWith(
      {
        token,
        need: count * cost_num,
        price,
        isAuto: () => lottery().getLuckDrawAuto(),
        setAuto: isOn => lottery().setLuckDrawAuto(isOn),
        buy: keys => shop().onBuySingleItem(token, keys),
        draw: ask,
      },
      this,
    );
  }

  /**
   * The two arrays of the reply run in parallel: the amount at a place belongs to the id at the
   * same place.
   */
  private onDrawn(reply: ItemData) {
    const { itemId, itemNum } = reply,
      rewards = itemId.map((id, place) => getReward(id, itemNum[place])!);
    // Set before anything is shown, so that a repaint during the lights does not give the prize
    // away. An empty reply leaves it false and opens nothing.
    this.isSecret = rewards.length > 0;
    if (!rewards.length) return console.log('没有获得道具');
    // the result shows them, and nobody else
    reply.isShowDrug = true;
    // A draw repeated from the award view finds it still open and goes straight to the new result,
    // without lights.
    if (uiManager.isOpenUI(UIID.UILotteryAwardView)) this.showResult(rewards);
    else this.open(rewards);
  }
  /** lights gather before the treasure; a tap ends the wait */
  private open(rewards: Reward[]) {
    // Both the end of the effect and a tap on the cover lead here. The lights and the cover go
    // first, so that the cover takes no second tap.
    const show = () => {
      this.endLights();
      this.showResult(rewards);
    };
    play(this.anim, effect(rewards.length > 1 ? 'summon-ten' : 'summon-one'), show);
    // Both flags are raised together and are lowered together in endLights.
    this.holds = this.cover.node.active = true;
    this.cover.onTap = show;
  }
  /**
   * Also fit to call when nothing plays: the loop then has no children to destroy.
   */
  private endLights() {
    this.holds = this.cover.node.active = false;
    for (const lights of this.anim.children) lights.destroy();
  }
  private showResult(rewards: Reward[]) {
    uiManager.open(UIID.UILotteryAwardView, {
      rewards,
      itemId: lottery().pool!.cost_id,
      recruitNum: this.drawCount,
      consume: lottery().price,
      isAuto: lottery().getLuckDrawAuto(),
      paysJade: this.tg_useGold.checked,
      isPlay: true,
      // A repeat passes through draw again, so data, payment and means are checked afresh.
      again: () => this.draw(this.drawCount),
    });
  }
}
