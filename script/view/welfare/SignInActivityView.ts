/*
 * Shows the sign-in rewards of the chosen track, with a button to buy a paid track or to repair a
 * missed day on the free one. `ask` requests the data and the model's event calls `show`, which
 * redraws everything for the current tab. `isFresh` decides whether a redraw may also move the
 * list.
 */
import { Button, Label, List, Node, ref, Sprite } from '@engine';
import { Face, TabGroup } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { SwitchManager } from '../../config/SwitchManager';
import { signInActivity, type SignDay, SignState, SignTrack } from '../../data/activity/SignInActivityModel';
import { vipPay } from '../../data/pay/VipPayModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { Panel } from '../../ui/Panel';
import { placesOf } from '../../utils/lists';
import { item_SignIn } from './item_SignIn';

/** days after which the rewards begin anew */
const CYCLE = 30,
  TRACKS = [
    { track: SignTrack.Free, banner: 'ptqd_banner' },
    { track: SignTrack.Advanced, banner: 'ptqd_banner2', recharge: 42 },
    { track: SignTrack.Supreme, banner: 'ptqd_banner3', recharge: 43 },
  ];

const isOpen = ({ state }: SignDay) => state === SignState.Open;

/** Thirty days of rewards on three tracks. */
export class SignInActivityView extends Panel {
  private toggle = ref(TabGroup);
  private banner = ref(Sprite);
  private day = ref(Label);
  private list = ref(List);
  private buy = ref(Button);
  private repair = ref(Button);
  private note = ref(Node);
  private term = ref(Label);
  private foot = ref(Node);
  /** the day that can be signed is still to be looked for */
  private isFresh = true;

  onLoad() {
    this.toggle.onChange = () => {
      // Another track has its own open day, so the list has to look for it again.
      this.isFresh = true;
      this.show();
    };
    this.buy.onTap = () => this.onBuy();
    this.repair.onTap = () => uiManager.open(UIID.UIRetroactiveHint, { day: signInActivity().nextFreeDay! });
  }
  onEnable() {
    // the other tracks are sold
    this.toggle.node.active = SwitchManager.isPay;
    EventMgr.addEventListener(GameEvent.SIGNIN_DATA_INITIALIZE_SUCCEED, this.show, this);
    this.show();
  }
  ask() {
    signInActivity().GetSignInData();
  }

  /**
   * The tabs must stand in the order of `TRACKS`, since the tab's value is its index.
   */
  private get tab() {
    return TRACKS[this.toggle.value]!;
  }
  private show() {
    const model = signInActivity(),
      { track, banner, recharge } = this.tab,
      days = model.daysOf(track),
      { dailySign = false } = model.SignInData ?? {};
    this.setCommonSprite(this.banner, banner, 'activity', 'signInActivity/');
    // Before the data are there the track has no days, and the line about the next rewards stays
    // veiled.
    this.day.node.parent!.veiled = !days.length;
    // On day 12 of the cycle 18 days are left; on day 30 it is 0, and the term then reads as
    // ending today.
    const rest = CYCLE - model.getNowDay();
    this.day.text = `${rest}天后刷新奖励`;
    this.term.text = `只限本轮，${rest ? `${rest}天后` : '今日'}结束`;
    this.toggle.dots = placesOf(TRACKS.map(({ track }) => model.isWaiting(track)));
    // Only the paid tracks have a `recharge`, so it also tells whether the track is for sale.
    this.note.active = this.buy.node.active = !!recharge;
    // Repairs belong to the free track and wait for `dailySign`, which counts as false until the
    // data have come.
    this.repair.node.active = !recharge && dailySign && model.missedDays > 0;
    this.foot.active = !!recharge || this.repair.node.active;
    this.list.onCell = (cell, i) => (cell.get(item_SignIn)!.data = days[i]!);
    this.list.count = days.length;
    // Without an open day `findIndex` gives -1, which is raised to 0, the top of the list.
    if (this.isFresh && days.length) this.list.scrollToIndex(Math.max(0, days.findIndex(isOpen)));
    // Stays true while there are no days, so the first draw that has some still scrolls. Later
    // refreshes leave the list where the player has moved it.
    this.isFresh = !days.length;
    if (!recharge) return;
    const { price } = ConfigHelper.getRechargeConfig(recharge)!;
    this.buy.node.get(Face)!.value = { text: `${price}元`, gray: model.isBought(track) };
  }
  private onBuy() {
    const { track, recharge } = this.tab;
    // Gray is only the look of a bought track's button; a tap is answered here and doesn't reach
    // the payment.
    if (signInActivity().isBought(track)) TipsMgr.showTips('已购买');
    else vipPay().onPushPay(recharge!);
  }
}
