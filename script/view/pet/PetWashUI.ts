/*
 * Shows the washed parts of a mount and washes the selected one, by a single request or by opening
 * the view that repeats it up to a target quality. The mount, the selected index and the target
 * are the state that the button and its cost are drawn from. setInfo has to come first, since the
 * other methods read the mount it stores.
 */
import { Button, Label, ref, refs, Sprite } from '@engine';
import { CostLine, DropDown, effect, Face, play } from '@kit';
import { getGood, pictureOf } from '../../data/bag/goods';
import { pets } from '../../data/pet/PetModel';
import type { PetVo } from '../../data/pet/PetVo';
import { GOOD, partsOf, TARGETS, washed } from '../../data/pet/washing';
import { PlayerConst } from '../../names/PlayerConst';
import { UIID } from '../../names/UIID';
import { hasGood } from '../../screens/cost';
import { uiManager } from '../../screens/UIManager';
import { getColor } from '../../utils/names';
import { MountGrowth } from './MountGrowth';
import { WashedPart } from './WashedPart';

const DEW = PlayerConst.petWashItemId,
  FULL = PlayerConst.petWashMaxScore,
  PLAIN = '#FFFFFF';

/** the quality up to which a part is washed by itself */
interface Target {
  quality: number;
  name: string;
}
/**
 * Quality 0 stands for no target: it is falsy, which selects washing by hand in the button's text
 * and in its handler.
 */
const NO_TARGET: Target = { quality: 0, name: '一键洗炼至' };

/** The parts of a mount are washed, one at a time: by hand, or until one is good enough. */
export class PetWashUI extends MountGrowth {
  private parts = refs(WashedPart);
  private addition = ref(Label);
  private harmonyBtn = ref(Button);
  private harmonyIcon = ref(Sprite);
  private filtrateBtn = ref(DropDown);
  private consume = ref(CostLine);
  private baptizeBtn = ref(Button);
  private mount!: PetVo;
  private index = 0;
  private target: Target = NO_TARGET;

  onLoad() {
    this.parts.forEach((part, index) => (part.onTap = () => this.select(index)));
    this.filtrateBtn.value = [...TARGETS.map(({ name }) => name), '取消'];
    // The entry for cancelling follows the targets, so its index is TARGETS.length. TARGETS has
    // nothing there, and aimAt gets NO_TARGET.
    this.filtrateBtn.chosen = [TARGETS.length];
    this.filtrateBtn.onChange = ([choice]) => this.aimAt(TARGETS[choice!] ?? NO_TARGET);
    this.filtrateBtn.label.text = NO_TARGET.name;
    this.harmonyBtn.onTap = () => uiManager.open(UIID.UIPetWashTips, washed(this.mount).lowest);
    this.baptizeBtn.onTap = () => this.onCilckBaptize();
  }

  setInfo(mount: PetVo) {
    const { percent, lowest } = washed(mount);
    // Stored before showButton runs, which takes the score and the cost from this.mount.
    this.mount = mount;
    // Rows for which there is no node are skipped.
    partsOf(mount).forEach((row, index) => this.parts[index]?.show(row, index === this.index));
    this.addition.text = `属性加成+${percent}%`;
    // The worst part decides: the badge appears once even the lowest quality reaches GOOD.
    this.harmonyBtn.node.active = lowest >= GOOD;
    if (lowest >= GOOD) this.setCommonSprite(this.harmonyIcon, `quality_${lowest}`, 'Mount');
    this.showButton();
  }
  /**
   * Drawing the mount again moves the mark to the new part and fits the button to its score.
   */
  private select(index: number) {
    this.index = index;
    this.setInfo(this.mount);
  }
  private aimAt(target: Target) {
    this.target = target;
    this.filtrateBtn.label.text = target.name;
    this.filtrateBtn.label.accent = getColor(target.quality) || PLAIN;
    this.showButton();
  }
  private get score() {
    return partsOf(this.mount)[this.index]!;
  }
  showOwned() {
    this.showButton();
  }
  private showButton() {
    // A part at FULL can't be washed further, so the cost is hidden and the button greyed.
    const isFull = this.score.score >= FULL,
      { random_count } = this.mount.petConfig;
    this.consume.node.active = !isFull;
    this.consume.value = { art: pictureOf(DEW), have: getGood(DEW), need: random_count };
    this.baptizeBtn.enabled = !isFull;
    this.baptizeBtn.node.get(Face)!.value = {
      text: isFull ? '已满级' : this.target.quality ? '自动洗炼' : '洗炼',
      gray: isFull,
    };
  }

  private onCilckBaptize() {
    const { mount, index, target } = this,
      begin = () =>
        target.quality
          ? uiManager.open(UIID.UIVoluntarilyView, { petVo: mount, index, quality: target.quality })
          : this.wash();
    // Stock for a single washing is asked for first, on the automatic way too.
    if (!hasGood(DEW, mount.petConfig.random_count)) return;
    // A part that is already GOOD or better could lose that quality, so the player is asked before
    // it is washed.
    if (this.score.quality < GOOD) begin();
    else
      uiManager.open(UIID.UICommonWarningTip, {
        topTip: '坐骑洗炼',
        mainString: '当前选择血脉品质较高，是否继续洗炼?',
        callback1: begin,
      });
  }
  private wash() {
    pets().randomPetPart(this.mount, this.index)?.answered(this.shine, this);
  }
  /**
   * Plays sound and effect without drawing the new score; that takes another setInfo, which
   * PetUpView calls on a pet update.
   */
  private shine() {
    this.sound('main/get/level');
    play(this.parts[this.index]!.node, effect('refine')).scale = 0.6;
  }
}
