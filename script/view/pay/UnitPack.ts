/*
 * Sells a one-time pack built around a general, a mount or a beauty. The activity's id leads to
 * everything else: its place in the config lists gives the guest, and the pack list gives the
 * product with its price and goods. KINDS holds what differs between the three, and kind must be
 * set before the view is opened. The purchase limit is drawn on opening, after the server's answer
 * and when the countdown ends.
 */
import { Button, Countdown, Label, ref, RichText, Skeleton, Sprite } from '@engine';
import { Face, Words } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { activityTemplate } from '../../data/activity/ActivityTemplateModel';
import { getRewards } from '../../data/bag/goods';
import { home } from '../../data/home/HomeModel';
import { beauties } from '../../data/hongyan/HongYanModel';
import { vipPay } from '../../data/pay/VipPayModel';
import { AppConst } from '../../names/AppConst';
import { Tunable } from '../../names/enums';
import { EmperorBgType, EmperorType } from '../../names/looks';
import { UIID } from '../../names/UIID';
import { pageOf, type Page } from '../../screens/pageOf';
import { UIView } from '../../screens/UIView';
import { leadTo } from '../../screens/ways';
import { TsLayout } from '../../ui/widgets';

/** where the pictures lie, who it is, and the screen that tells more */
const KINDS = {
  general: {
    pictures: AppConst.empWhole,
    rowOf: (id: string) => ConfigHelper.getEmployeeConfig(id),
    open: (id: string) => leadTo(UIID.UINotHave, { generalsId: id }),
  },
  mount: {
    pictures: AppConst.petWhole,
    rowOf: (id: string) => ConfigHelper.getPetConfig(id),
    // Mounts and beauties are looked up by number here, while the config lists give strings.
    open: (id: string) => leadTo(UIID.UIMountPreView, { mountId: Number(id), isShow: true }),
  },
  beauty: {
    pictures: AppConst.partnerpWhole,
    rowOf: (id: string) => ConfigHelper.getPartnerConfig(id),
    open: (id: string) =>
      leadTo(UIID.UIPartnerDatilView, { partner: beauties().allPartnerMap.get(Number(id))! }),
  },
};

/** A famous guest with what he needs: for a week, and once for every player. It is opened with the activity's id. */
export class UnitPack extends UIView {
  /**
   * Picks the entry of KINDS when the view opens; changing it later does not redraw anything.
   */
  kind: keyof typeof KINDS = 'general';
  /** generals move */
  private figure = ref(Skeleton, true);
  /**
   * The refs marked true may be absent, as not every layout has them, so each is checked before
   * use.
   */
  private picture = ref(Sprite, true);
  private screenTitle = ref(Label);
  private ground = ref(Sprite);
  private heading = ref(Label);
  /** only generals have one */
  private slogan = ref(Sprite, true);
  /** beauties don't fight */
  private power = ref(Words, true);
  private courtesy = ref(Label, true);
  private worth = ref(RichText);
  private limit = ref(RichText);
  private full = ref(Label);
  private left = ref(Countdown);
  private goods = ref(TsLayout);
  private more = ref(Button);
  private buy = ref(Button);
  private activityId = 0;

  init() {
    // The product is looked up at the tap, so it belongs to the activity that is open by then.
    this.buy.onTap = () => vipPay().onPushPay(this.product.id);
    this.left.onEnd = () => this.showLimit();
  }
  onOpen(below: UIID | 0, page: Page) {
    // Has to come first: product, showGround and showLimit all read it.
    this.activityId = pageOf(page);
    // The four values are lists split by "|" that run in step. If value1 is "101|102|103" and the
    // activity is 102, place is 1 and the second entry of the others applies. The activity must be
    // listed in value1, or id, power and worth are undefined in spite of the cast.
    const { value1, value2, value3, value4 } = ConfigHelper.getDispersionConfig(Tunable.UnitPacks)!,
      place = value1.split('|').indexOf(`${this.activityId}`),
      [id, power, worth] = [value2, value3, value4].map(list => list.split('|')[place]!) as [
        string,
        string,
        string,
      ],
      { pictures, rowOf, open } = KINDS[this.kind],
      { price, original_price, first_charge_item_id, first_charge_item_count } = this.product;
    this.screenTitle.text = ConfigHelper.getActivitiesConfig(this.activityId)!.title;
    this.showGround();
    if (this.figure) this.setSkeleton(id, this.figure);
    if (this.picture) this.setSprite(pictures + id, this.picture);
    this.heading.text = rowOf(id)?.name ?? '';
    if (this.power) this.power.value = Number(power);
    // she may have come by herself
    if (this.courtesy && beauties().allPartnerMap.get(Number(id))?.data)
      this.courtesy.text = '佳人已在府中，只添厚礼';
    this.worth.text = `价值 <size=34><color=#b3200f>${worth}</color></size> 元宝`;
    this.full.text = `原价:${original_price}元`;
    this.goods.data = getRewards(first_charge_item_id, first_charge_item_count);
    this.buy.node.get(Face)!.value = `${price}元抢购`;
    this.more.onTap = () => open(id);
    // Set before showLimit, which reads the time that is left. The end time is in seconds.
    this.left.until = home().getActEndTime(this.activityId) * 1000;
    this.showLimit();
  }
  ask() {
    // Only the limit can change with the answer, so the rest is not drawn again.
    activityTemplate().onGetActivityEmployeePack(this.activityId)?.answered(this.showLimit, this);
  }

  /** each general comes in a light of his own */
  private showGround() {
    const picture = (name: string, sprite: Sprite) => this.setCommonSprite(sprite, name, 'Pay', 'emperor/'),
      ground = EmperorBgType[this.activityId],
      title = EmperorType[this.activityId];
    // An activity without a picture of its own keeps the ground that is there.
    if (ground) picture(ground, this.ground);
    if (this.slogan) this.slogan.node.active = !!title;
    if (title && this.slogan) picture(title, this.slogan);
  }
  private get product() {
    // The activity must be in the pack list by now, as nothing here waits for it.
    const { rechargeId } = activityTemplate().employeePackList.get(this.activityId)!;
    return ConfigHelper.getRechargeConfig(rechargeId)!;
  }
  /** he is sold once, and only until he leaves */
  private showLimit() {
    // Two things end the offer: no purchase left, or no time left.
    const rest = activityTemplate().getRestNum(this.product.id),
      isOver = !rest || this.left.value <= 0;
    // With one purchase left this reads 1/1, and after it 0/1.
    this.limit.text = `终生限购:<color=#2f6f3a>${Math.min(1, rest)}/${Math.max(1, rest)}</color>`;
    this.left.node.active = !isOver;
    this.buy.enabled = !isOver;
    // If the time has run out with a purchase still left, the button says that it has ended; with
    // none left it says bought, whatever the time. While the offer runs, the price set in onOpen
    // stays.
    if (isOver) this.buy.node.get(Face)!.value = { text: rest ? '已结束' : '已购买', gray: true };
  }
}
