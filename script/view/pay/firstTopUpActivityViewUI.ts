/*
 * Shows one top-up size and one of its gift days at a time, with a button to pay or to claim. The
 * two tab groups hold the selection, and the model's `rechargeIds`, `firstRewards` and
 * `rechargeSigns` are read at the index of the size tab, so their order must match the tabs. Data
 * arrives through an event that leads to `onInfo`, which either redraws the player's own choice or
 * turns to a waiting gift. Both ways end in `show`, which redraws the page from the model.
 */
import { Button, Label, Node, ref, RichText, Sprite } from '@engine';
import { Face, TabGroup } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import { getRewards, type Reward } from '../../data/bag/goods';
import { firstTopUp } from '../../data/pay/FirstTopUpModel';
import { vipPay } from '../../data/pay/VipPayModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { AppConst } from '../../names/AppConst';
import { GiftDay, ItemType, Phrase } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { phrase } from '../../screens/phrases';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/widgets';
import { placesOf } from '../../utils/lists';

/** heights of what comes with a gift: of a person only the upper part is seen */
const PERSON = 330,
  THING = 186,
  CAPTIONS = [Phrase.TopUp10, Phrase.TopUp30, Phrase.TopUp68, Phrase.TopUp128],
  FIGURES: { [Type in ItemType]?: string } = {
    [ItemType.Disciple]: AppConst.empWhole,
    [ItemType.Pet]: AppConst.petWhole,
  },
  FACES = {
    [GiftDay.ToCome]: { text: '未到领取日', gray: true, dot: false },
    [GiftDay.Ready]: { text: '领取', gray: false, dot: true },
    [GiftDay.Taken]: { text: '已领取', gray: true, dot: false },
  };

/** Four sizes of a first top-up, each with a gift on three days. */
export class firstTopUpActivityViewUI extends UIView {
  private tiers = ref(TabGroup);
  private days = ref(TabGroup);
  private picture = ref(Sprite);
  /** the size in brush strokes */
  private amount = ref(Sprite);
  /** who or what comes with the first gift */
  private prize = ref(Sprite);
  private told = ref(Node);
  private caption = ref(RichText);
  private goods = ref(TsLayout);
  private pay = ref(Button);
  private claim = ref(Button);
  private heading = ref(Label);
  private atOnce = ref(TsLayout);
  /** the player has turned to a size or a day himself */
  private isChosen = false;

  init() {
    // A new size goes through `showTier`, so that the day is picked afresh for it; a new day below
    // needs a redraw alone.
    this.tiers.onChange = tier => {
      this.isChosen = true;
      this.showTier(tier);
    };
    this.days.onChange = () => {
      this.isChosen = true;
      this.show();
    };
    this.pay.onTap = () => vipPay().onPushPay(this.rechargeId);
    this.claim.onTap = () => this.onClaim();
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.GETSHOUCHONG_DATA, this.onInfo, this);
  }
  ask() {
    // The pay button is handed over with the request, as it depends on whether this size is
    // already paid for.
    this.veilUntil(firstTopUp().getFirstRecharge(), this.pay);
  }

  private get rechargeId() {
    return firstTopUp().rechargeIds[this.tiers.value]!;
  }
  /** at first, and after each gift, the first size with a gift that waits, and its first such day */
  private onInfo() {
    const { rechargeIds, firstRewards } = firstTopUp();
    // Without ids there is no product to look up, and `show` would fail on the missing row.
    if (!rechargeIds.length) return;
    if (this.isChosen) this.show();
    else
      this.showTier(
        Math.max(
          0,
          firstRewards.findIndex((_, tier) => hasReady(tier)),
        ),
      );
  }
  private showTier(tier: number) {
    this.tiers.value = tier;
    // `indexOf` gives -1 when no day is ready, and `Math.max` turns that into the first day.
    this.days.value = Math.max(0, daysOf(tier).indexOf(GiftDay.Ready));
    this.show();
  }
  private show() {
    const tier = this.tiers.value,
      product = ConfigHelper.getRechargeConfig(this.rechargeId)!,
      days = daysOf(tier),
      gift = giftsOf(this.rechargeId)[this.days.value]!,
      isPaid = firstTopUp().rechargeSigns[tier]!;
    // Picture names count from 1 while tabs count from 0, so the tab at 0 takes `btsc_db1` and
    // `btsc_wz1`.
    this.setCommonSprite(this.picture, `btsc_db${tier + 1}`, 'Pay', 'firstTop/');
    this.setCommonSprite(this.amount, `btsc_wz${tier + 1}`, 'Pay', 'firstTop/');
    this.showPrize();
    this.told.active = true;
    this.caption.text = phrase(CAPTIONS[tier]!);
    this.heading.text = `首充${product.price}元`;
    this.goods.data = getRewards(gift.item_id, gift.item_num);
    this.atOnce.data = getRewards(product.first_charge_item_id, product.first_charge_item_count);
    this.pay.node.active = !isPaid;
    this.pay.node.get(Face)!.value = `￥${product.price} 购买`;
    this.claim.node.active = isPaid;
    // A day that is still to come looks gray but keeps its button enabled, so that a tap can reach
    // the message in `onClaim`. Just a taken day disables it.
    this.claim.enabled = days[this.days.value] !== GiftDay.Taken;
    this.claim.node.get(Face)!.value = FACES[days[this.days.value]!];
    this.days.dots = placesOf(days.map(state => state === GiftDay.Ready));
    this.tiers.dots = placesOf(firstTopUp().firstRewards.map((_, other) => hasReady(other)));
  }
  private showPrize() {
    // The first gift row is used whatever day is chosen, so the figure changes with the size but
    // not with the day. A size without gift rows would fail here.
    const [first] = giftsOf(this.rechargeId),
      [{ base }] = getRewards(first!.item_id, first!.item_num) as [Reward];
    this.prize.node.h = base.type === ItemType.Disciple ? PERSON : THING;
    // Types missing from `FIGURES` fall back to the weapon pictures.
    this.setSprite((FIGURES[base.type as ItemType] ?? AppConst.weaponArtist) + base.id, this.prize);
  }
  private onClaim() {
    // Size and day are kept from before the request, because the player may turn to another tab
    // before the answer. If he is still on the same one, `isChosen` is cleared, and the next data
    // event moves on to a waiting gift. If he has moved, his choice stands.
    const tier = this.tiers.value,
      day = this.days.value;
    // Days are sent counting from 1, so the tab at 0 asks for day 1.
    if (daysOf(tier)[day] === GiftDay.Ready)
      firstTopUp()
        .receiveFirstRecharge(this.rechargeId, day + 1)
        ?.answered(() => (this.isChosen &&= tier !== this.tiers.value || day !== this.days.value), this);
    else TipsMgr.showTips('未达到领取天数');
  }
}

/**
 * One string for a size holds the states of its days, joined by `|`. It is parsed anew at each
 * call, so a redraw sees the model's present state.
 */
const daysOf = (tier: number): GiftDay[] => (firstTopUp().firstRewards[tier] ?? '').split('|').map(Number),
  hasReady = (tier: number) => daysOf(tier).includes(GiftDay.Ready),
  giftsOf = (rechargeId: number) =>
    ConfigManager.getConfig('RechargeRewardsConfig')!.filter(({ type }) => type === rechargeId);
