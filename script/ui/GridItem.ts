import { Button, Countdown, Label, observed, RichText, Sprite, width, type Node } from '@engine';
import { Cell, effect, play, Tagged } from '@kit';
import { ConfigHelper } from '../config/ConfigHelper';
import type { Reward } from '../data/bag/goods';
import { pictureOf } from '../data/bag/goods';
import { treasures } from '../data/treasure/TreasureModel';
import { ColorConst } from '../names/ColorConst';
import { ItemType, GoodId } from '../names/enums';
import { backQualityLevel } from '../names/looks';
import { UIID } from '../names/UIID';
import { ResKeeper } from '../res/ResKeeper';
import { leadTo } from '../screens/ways';
import { currencyConvert } from '../utils/format';
import { getColor, getWeaponQualityIcon1 } from '../utils/names';
import { markOf, type MarkName } from './cellMarks';
import { timeLeftOf } from './timeLeft';
import { TsLayout } from './TsLayout';

/** how far a treasure has been raised */
interface Forged {
  star: number;
  level: number;
  /** its grade, from 1 */
  upgrade: number;
}
/** What a cell shows: a reward, an item of the bag, a treasure. */
export interface Good extends Reward, Partial<Forged> {
  /** a cost: `count` is what the player owns of it */
  needcount?: number;
  /** names it in the bag */
  playerItemId?: number;
}

/** the same, named by its id */
type PlainGood = Partial<Omit<Good, 'base'>> & { id: number };

/** `sub_type` of what only members may use */
const PRIVILEGE = 4,
  /** laid over the colours of what is in the shade */
  SHADE = '#6f6660',
  BORDERS: Record<number, string> = { 4: 'border-violet', 5: 'border-orange', 6: 'border-red' };

/** A good in its cell. Lists use cells again: each record sets everything. */
export class GridItem extends observed(
  {
    isShowName: true,
    isShowCount: true,
    /** stars, level and grade of a treasure */
    isShowTreasureInfo: true,
    isShowBg: true,
    /** the glowing border of the higher qualities */
    isShowEff: true,
    isShowSelected: false,
    isShowRedDout: false,
  },
  ResKeeper,
) {
  /** both count from the next record on */
  isShowShade = false;
  hideEff = false;
  /** a tap tells more about the good */
  isShowTip = true;
  /** what a tap does in place of all else */
  isFunction: (() => void) | null = null;
  touchEvent: ((good: Good) => void) | null = null;
  /** a name that stands elsewhere, and takes the colour of the quality */
  lbExtraName: Label | null = null;
  private good: Good | null = null;
  private marks = new Map<MarkName, Node>();
  /** the effect that plays on the border */
  #border = '';

  onLoad() {
    const { node } = this.cell.frame,
      button = node.get(Button)!;
    button.onTap = () => this.onClickSelf();
    // a cell that does nothing leaves the tap to what lies around it
    node.on('capture-down', () => (button.enabled = !!this.action), this);
  }
  private get cell() {
    return this.node.get(Cell)!;
  }

  get data() {
    return this.good;
  }
  set data(good: Good | null | undefined) {
    this.good = good ?? null;
    this.updateInfo();
  }
  set value(good: Good | PlainGood | null) {
    this.data =
      good && !('base' in good)
        ? { count: 1, ...good, base: ConfigHelper.getShopItemConfig(good.id)! }
        : good;
  }
  /** a switch has been turned */
  changed() {
    if (this.node) this.updateInfo();
  }

  updateInfo() {
    this.showPicture();
    this.showName();
    this.showCount();
    this.showTreasure();
    this.showBadges();
    const left = this.base && timeLeftOf(this.good!);
    this.setTimer(left?.seconds ?? 0, left?.onEnd);
    this.showBorder();
  }
  private get base() {
    return this.good?.base;
  }
  private get quality() {
    return this.base?.quality_type ?? 0;
  }
  /** it shows how far it has been raised */
  private get isTreasure() {
    return this.isShowTreasureInfo && this.base?.type === ItemType.Treasure;
  }
  /** somebody has it: there is no other like it */
  private get isUnique() {
    return this.isTreasure && !!(this.good!.upgrade || this.good!.treasureId);
  }
  private get isPass() {
    return this.base?.id === GoodId.StageScore;
  }

  private showPicture() {
    const { frame, chosen, dot } = this.cell,
      icon = frame.node.find('icon')!.get(Sprite)!,
      ground = backQualityLevel[this.quality];
    if (!this.isShowBg) frame.frame = '';
    else if (ground) this.setCommonSprite(frame, ground);
    if (this.base) icon.frame = pictureOf(this.base.id);
    icon.node.active = !!this.base;
    // no name stands below the picture of another good
    icon.outdated = true;
    frame.color = icon.color = this.isShowShade && !this.isPass ? SHADE : '#ffffff';
    chosen.node.active = this.isShowSelected;
    dot.node.active = this.isShowRedDout;
  }
  private showName() {
    const { title } = this.cell,
      name = this.base?.name ?? '';
    if (title) {
      title.node.active = this.isShowName && !this.isPass;
      title.text = name;
    }
    for (const label of [title, this.lbExtraName]) if (label) label.accent = getColor(this.quality);
  }
  private showCount() {
    const { count = 0, needcount = 0 } = this.good ?? {},
      isCost = needcount !== 0,
      isPlain = !isCost && count > 0 && !this.isUnique;
    this.cell.tell(this.isShowCount && isPlain ? Number(count) : 0);
    this.mark('cost', this.isShowCount && isCost, mark => {
      const text = mark.get(RichText)!,
        color = count >= needcount ? ColorConst.GREEN : ColorConst.RED,
        [owned, needed] = [currencyConvert(count), currencyConvert(needcount)],
        isLong = width(`${owned}/${needed}`, text.size, text.font) > this.cell.frame.node.w;
      text.text =
        `<b><outline color=black width=2><color=${color}>${owned}</c>` +
        `${isLong ? '<br>' : ''}/${needed}</outline></b>`;
    });
  }
  private showTreasure() {
    const { good, isTreasure } = this,
      known = isTreasure && good?.treasureId ? treasures().getAllMap().get(good.treasureId) : undefined,
      of = (what: keyof Forged) => (isTreasure ? (good![what] ?? known?.[what] ?? 0) : 0),
      [star, level, upgrade] = [of('star'), of('level'), of('upgrade')];
    this.mark('stars', star > 0, mark => (mark.get(TsLayout)!.data = Array(star).fill(null)));
    this.mark('level', level > 0, mark => (mark.find('text')!.get(Label)!.text = String(level)));
    this.mark('grade', upgrade > 1, mark =>
      this.setSprite(getWeaponQualityIcon1(upgrade), mark.get(Sprite)!),
    );
  }
  private showBadges() {
    const { type, mark = 0, sub_type } = this.base ?? {},
      percent = this.good?.extraPercent ?? 0;
    this.mark('chip', type === ItemType.Chip);
    this.mark('box', type === ItemType.Box && mark > 0, box =>
      this.setCommonSprite(box.get(Sprite)!, mark === 1 ? 'ty_sj' : 'ty_rx'),
    );
    this.mark('privilege', sub_type === PRIVILEGE);
    this.mark('extra', percent > 0, extra => {
      extra.get(Tagged)!.value = { text: `+${percent}%`, look: percent >= 50 ? 'red' : 'gold' };
    });
    this.mark('pass', this.isPass);
  }
  /** Counts down on the cell. Without any time left it ends at once. */
  setTimer(seconds: number, onEnd?: () => void) {
    this.mark('left', seconds > 0, mark => {
      const countdown = mark.find('time')!.get(Countdown)!;
      countdown.value = seconds;
      countdown.onEnd = () => {
        mark.active = false;
        onEnd?.();
      };
    });
    if (seconds <= 0) onEnd?.();
  }
  private showBorder() {
    const glows = this.isShowBg && this.isShowEff && !this.hideEff,
      border = (glows && BORDERS[this.quality]) || '';
    if (border === this.#border) return;
    this.#border = border;
    this.mark('border', !!border, mark => {
      for (const old of mark.children) old.destroy();
      play(mark, effect(border, { w: this.cell.frame.node.w }));
    });
  }

  /** Shows or hides a mark, and fills it. It is made when it is first shown. */
  private mark(name: MarkName, isShown: boolean, fill?: (mark: Node) => void) {
    const { node } = this.cell.frame;
    let mark = this.marks.get(name);
    if (!mark && isShown) {
      mark = markOf(name, node.w / 112);
      this.marks.set(name, mark);
      node.insert(mark, 1);
    }
    if (mark) mark.active = isShown;
    if (isShown) fill?.(mark!);
  }

  onClickSelf() {
    this.action?.();
  }
  /** what a tap does */
  private get action(): (() => void) | undefined {
    const { good, base, touchEvent } = this;
    if (!good || !base) return;
    if (this.isFunction) return this.isFunction;
    if (touchEvent) return () => touchEvent(good);
    if (this.isPass) return () => leadTo(UIID.UIStageRewardView);
    if (!this.isShowTip) return;
    if (base.type === ItemType.Disciple) return () => leadTo(UIID.UINotHave, { generalsId: base.id });
    return () => leadTo(UIID.UIUseItemTip, good);
  }
}
