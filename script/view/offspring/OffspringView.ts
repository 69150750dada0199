/*
 * Runs the nursery screen, where one child at a time is shown and taught. Data updates, taps on
 * beds and a return to the top all end in draw, which settles whose turn it is and passes that
 * child to show. There the snapshot in `seen` is compared with the present state, to decide
 * whether the child is welcomed, says something or is celebrated. A lesson goes from grow through
 * lessonsFor to the model, and its answer sends the reward flying from the spot that was tapped.
 */
import {
  Button,
  Countdown,
  Label,
  List,
  Node,
  Progress,
  ref,
  RichText,
  Sprite,
  Toggle,
  tween,
} from '@engine';
import { Each, effect, play, QUALITY_LOOK, Tagged, Words } from '@kit';
import { SwitchManager } from '../../config/SwitchManager';
import { getGood, getReward } from '../../data/bag/goods';
import { numbersIn } from '../../data/disciple/lists';
import type { ChildrenVO } from '../../data/offspring/ChildrenVO';
import { offspring } from '../../data/offspring/OffspringModel';
import { lockOf, slotList } from '../../data/offspring/slots';
import { type Place, showLiuGuang } from '../../effect/Coin_fly_to_wallet';
import { coinTargetOf } from '../../effect/CoinTarget';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { AppConst } from '../../names/AppConst';
import { CCYID, GoodId, Phrase, RuleExplain, Stage } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { PartnerGrowChildrenOkPro } from '../../proto/partner';
import { canvas } from '../../screens/canvas';
import { hasGood } from '../../screens/cost';
import { phrase } from '../../screens/phrases';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { leadTo } from '../../screens/ways';
import { babyItem } from './babyItem';
import { sayingAt, UNNAMED } from './sayings';
import { costText } from './texts';

/** seconds of a reward's flight, and of a child's hop */
const FLIGHT = 0.5,
  HOP = 0.12;

/** The nursery: the player's young children, one of them on show, who learns with each tap. */
export class OffspringView extends UIView {
  rules = RuleExplain.Offspring;
  private beds = ref(List);
  private nobody = ref(Node);
  private life = ref(Node);
  private figure = ref(Button);
  private sign = ref(Node);
  private half = ref(Sprite);
  private said = ref(Words);
  private childName = ref(Words);
  private quality = ref(Tagged);
  private income = ref(Label);
  private learned = ref(Label);
  private growth = ref(Progress);
  private marks = ref(Each);
  private vitality = ref(Label);
  private recovery = ref(Countdown);
  private plus = ref(Button);
  private oneKey = ref(Toggle);
  private cost = ref(RichText);
  private teach = ref(Button);
  private adult = ref(Button);
  private naming = ref(Button);
  private detail = ref(Button);
  private visit = ref(Button);
  /**
   * One index for both lists: the bed in slotList and the child who lies in it.
   */
  private place = 0;
  /** who was drawn last, and how he was then */
  private seen?: { child: ChildrenVO; name: string; income: number; age: number };
  /**
   * The last level-up effect, kept so that the next one can remove it.
   */
  private glow?: Node;
  /** from where the reward of the last lesson flies */
  private taught: Place = this.node;

  init() {
    // A bed without a child gets undefined here, and babyItem then draws it as idle or locked.
    this.beds.onCell = (cell, i) =>
      (cell.get(babyItem)!.data = {
        cfg: slotList()[i]!,
        childrenVO: this.children[i],
        isChosen: i === this.place,
      });
    this.beds.onSelect = bed => this.onSelTab(bed);
    this.teach.onTap = () => this.grow(this.teach.node);
    // The tapped point is converted by the canvas, so that the reward starts there; the teach
    // button hands over its node instead.
    this.figure.onTap = ({ x, y }) => {
      const [left, top] = canvas.toLocal(x, y);
      this.grow({ x: left, y: top });
    };
    this.oneKey.onChange = () => this.onOneKey();
    this.plus.onTap = () => this.offerCandy();
    this.naming.onTap = () => this.openFor(UIID.UIBabyNameView);
    this.detail.onTap = () => this.openFor(UIID.UIBabyDetailView);
    this.adult.onTap = () => this.openFor(UIID.UIAdultChooseView);
    this.visit.onTap = () => leadTo(UIID.UIHongYanMainView);
    // Reading the vitality again also sets the next countdown, if there is still one to wait for.
    this.recovery.onEnd = () => this.showVitality();
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.CHILDREN_DATA_UPDATE, this.draw, this);
    this.draw();
    if (!this.child) this.whenSeen(() => this.leadToBeauties());
  }
  private leadToBeauties() {
    uiManager.open(UIID.TipsUI, [phrase(Phrase.EmptyNursery), () => leadTo(UIID.UIHongYanMainView)]);
  }
  ask() {
    offspring().onGetChildrenInfo(Stage.Underage);
  }

  /** what has changed meanwhile is seen now, and a child who was born then is named */
  onTop() {
    this.draw();
  }

  private get children() {
    return offspring().allunderageChildren;
  }
  /**
   * Undefined while the bed at `place` is empty, which the callers have to check.
   */
  private get child() {
    return this.children[this.place];
  }
  private openFor(screen: UIID) {
    if (this.child) uiManager.open(screen, { childrenVO: this.child });
  }

  private draw() {
    // While another screen covers this one, `seen` keeps the old state, so that onTop can still
    // notice the difference. Without a snapshot the drawing goes ahead even when covered.
    if (this.seen && this.isCovered()) return;
    // whoever came of age has left his bed
    if (!this.child) this.place = Math.max(0, this.children.findIndex(Boolean));
    // Read only now, since `place` may just have moved to the first occupied bed. If nobody is
    // left, the -1 of findIndex becomes bed 0 and the child is undefined.
    const { child } = this;
    this.beds.count = slotList().length;
    this.nobody.active = !child;
    for (const part of [this.life, this.sign, this.figure.node, this.said.node, this.detail.node])
      part.active = !!child;
    offspring().curChildrenData = child;
    if (child) this.show(child);
  }
  private show(child: ChildrenVO) {
    const { data, config, isGrown, age } = child,
      { seen } = this;
    // The former snapshot was taken out just before, so the comparisons at the end still see the
    // old values.
    this.seen = { child, name: data.name, income: data.income, age };
    this.setSprite(AppConst.childrenHalf + child.picture, this.half);
    this.childName.value = data.name || '未赐名';
    // Qualities count from 1, the looks from 0.
    this.quality.value = { text: config.quality_name, look: QUALITY_LOOK[config.quality - 1]! };
    this.income.text = `${data.income}/秒`;
    // Experience may exceed what is needed, so bar and text both stop at the full amount: 120 of
    // 100 shows a full bar and 100 /100.
    this.growth.value = Math.min(1, data.exp / config.exp);
    this.learned.text = `${Math.min(data.exp, config.exp)} /${config.exp}`;
    this.showMarks(child);
    this.showVitality();
    this.naming.node.active = !data.name;
    this.adult.node.active = isGrown;
    this.teach.node.active = this.cost.node.active = !isGrown;
    this.oneKey.node.active = !isGrown && (SwitchManager.isPay || offspring().advCard);
    this.cost.text = costText(child.cost);
    // Another child, or a cleared snapshot, is only welcomed: a difference between two children is
    // no progress.
    if (seen?.child !== child) return this.welcome(child);
    // A new name changes the saying alone, while a step in age also brings the effect below.
    if (data.name !== seen.name || age > seen.age) this.said.value = sayingAt(age);
    if (data.income !== seen.income || age > seen.age) this.celebrate();
  }
  private showMarks({ data, config }: ChildrenVO) {
    // Steps that are not below the full experience are dropped, so the stars stay short of the
    // bar's right end.
    const width = this.marks.node.w,
      steps = numbersIn(config.grow_stage).filter(step => step < config.exp);
    this.marks.onChild = (mark, i) => {
      // Turns a share of the bar into a distance from its middle: step 25 of 100 on a width of 200
      // gives (0.25 - 0.5) * 200 = -50.
      mark.x = (steps[i]! / config.exp - 0.5) * width;
      mark.get(Sprite)!.frame = data.exp < steps[i]! ? 'star:off' : 'star:gold';
    };
    this.marks.count = steps.length;
  }
  private showVitality() {
    if (!this.child) return;
    const { ready, most, next } = this.child.vitality;
    this.vitality.text = `活力${ready}/${most}`;
    this.recovery.node.active = next > 0;
    this.recovery.until = next * 1000;
  }
  private welcome(child: ChildrenVO) {
    const { data, age } = child;
    // An unnamed child asks for a name in its saying, but the naming screen is called up only if
    // nothing covers the nursery at this moment.
    this.said.value = data.name ? sayingAt(age) : UNNAMED;
    if (!data.name && !this.isCovered()) this.whenSeen(() => this.openFor(UIID.UIBabyNameView));
  }
  /** he earns more, or is a step further in growing up */
  private celebrate() {
    this.glow?.destroy();
    this.glow = play(this.figure.node, effect('level-up'));
    this.glow.scale = 1.5;
  }

  private onSelTab(bed: number) {
    // A locked bed tells its reason, an empty open one changes nothing, and an occupied one
    // becomes the place. The drawing follows in all three cases.
    const lock = lockOf(slotList()[bed]!);
    if (lock) TipsMgr.showTips(lock);
    else if (this.children[bed]) {
      // whoever is tapped once more wants his name as well
      this.seen = undefined;
      this.place = bed;
    }
    this.draw();
  }

  private grow(from: Place) {
    const { child } = this;
    if (!child) return;
    const lessons = this.lessonsFor(child);
    // When nothing can be taught, teaching all at once is switched off too, and no request goes
    // out.
    if (!lessons) return void (this.oneKey.value = false);
    this.taught = from;
    offspring().onGrowChildren(child, lessons)?.answered(this.onGrowChildrenOk, this);
    this.hop();
  }
  /** What a tap teaches. When it is nothing, the player is told why, or led to what is missing. */
  private lessonsFor(child: ChildrenVO) {
    // With the toggle on, the number of lessons is what both vitality and coins allow: 17 ready
    // and coins for 2.5 lessons give min(17, 2) = 2. A cost of 0 would be a division by zero, so
    // vitality alone counts then. With the toggle off it is one lesson.
    const { cost } = child,
      { ready } = child.vitality,
      coins = getGood(CCYID.DIAMONDS);
    // The order matters, as the first obstacle found is the only one the player hears of: name,
    // age, vitality, then coins.
    if (!child.data.name) this.openFor(UIID.UIBabyNameView);
    else if (child.isGrown) TipsMgr.showTips('子嗣已经成年');
    else if (ready <= 0) this.offerCandy();
    else if (cost > coins) hasGood(CCYID.DIAMONDS, cost);
    else return this.oneKey.value ? Math.min(ready, cost ? Math.floor(coins / cost) : ready) : 1;
    return 0;
  }
  /**
   * Opens the screen for using candy if he has some, and the one for a missing item if he has
   * none.
   */
  private offerCandy() {
    uiManager.open(getGood(GoodId.Candy) ? UIID.UIUseGridItem : UIID.UIUseItemTip, getReward(GoodId.Candy)!);
  }
  /**
   * With the card the toggle stays as tapped; without it, it goes back to off before the card is
   * offered.
   */
  private onOneKey() {
    if (offspring().advCard) return;
    this.oneKey.value = false;
    uiManager.open(UIID.TipsUI, ['一键培养功能需要开通终身卡，是否立即前往', () => leadTo(UIID.UIMonthCard)]);
  }

  /**
   * A hop still under way is stopped first, so quick taps do not pile up. Each full hop grows to
   * 1.05 and returns to 1.
   */
  private hop() {
    const { node } = this.half;
    node.stop();
    tween(node).to(HOP, { scale: 1.05 }, 'quadOut').to(HOP, { scale: 1 }, 'quadIn').start();
  }
  private onGrowChildrenOk(reply: PartnerGrowChildrenOkPro) {
    // Only the first item and the first number of the reply are used.
    const [good] = reply.itemId,
      [num] = reply.itemNum,
      purse = good && coinTargetOf(good);
    // the reward flies to the purse instead
    reply.isShowDrug = true;
    // Not awaited, so the tip and the saying appear while the reward is still flying.
    if (purse) void showLiuGuang(good, this.taught, purse, FLIGHT);
    if (num) TipsMgr.showTips(`武将经验+${num}`);
    if (this.child) this.said.value = sayingAt(this.child.age);
  }
}
