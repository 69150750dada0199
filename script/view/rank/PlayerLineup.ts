/*
 * Shows one fighter of another player's line-up at a time, with a list of cards to switch between
 * them. The fighters are not kept here but read from the shared list in the rank model, which must
 * be filled before the screen opens; the screen itself holds just the place of the chosen one.
 * Opening and tapping a card both end in the same redraw, and tapping the mount or treasure opens
 * its details for that place.
 */
import { Button, Label, List, Node, ref, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getReward } from '../../data/bag/goods';
import type { SharedMount } from '../../data/pet/PetInfoVO';
import { type Fighter, ranks } from '../../data/rank/RankModel';
import type { SharedTreasure } from '../../data/treasure/WeaponInfoVO';
import { AppConst } from '../../names/AppConst';
import { CampBgImage } from '../../names/looks';
import { UIID } from '../../names/UIID';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { GridItem } from '../../ui/widgets';
import { DiscipleInfoItem } from '../disciple/DiscipleInfoItem';
import { StarSteps } from '../disciple/DiscipleStars';
import { GeneralsItem } from '../disciple/GeneralsItem';

/** from that score on a bloodline has nothing more to gain */
const PERFECT = 20;

/** All disciples in another player's line-up, one after the other, with what they ride and wear. */
export class PlayerLineup extends UIView {
  private campBg = ref(Sprite);
  private disciple = ref(DiscipleInfoItem);
  private fight = ref(Label);
  private generalsStar = ref(StarSteps);
  private treasureBtn = ref(Button);
  private treasureGrid = ref(GridItem);
  private mountBtn = ref(Button);
  private mountGrid = ref(GridItem);
  private mountLevel = ref(Label);
  private perfect = ref(Node);
  private list = ref(List);
  private idx = 0;

  init() {
    // Set once, because the fighter is looked up at the moment of the tap and so follows the
    // chosen place.
    this.treasureBtn.onTap = this.treasureGrid.isFunction = () => this.tellMore(this.fighter.weaponInfo);
    this.mountBtn.onTap = this.mountGrid.isFunction = () => this.tellMore(this.fighter.petInfo);
    this.list.onCell = (card, index) => {
      card.get(GeneralsItem)!.data = this.all[index]!;
      card.get(Button)!.onTap = () => this.turn(index);
    };
  }
  onOpen(below: UIID | 0, args?: { idx: number; data: Fighter }) {
    if (!args) return this.leave();
    this.idx = args.idx;
    this.list.count = this.all.length;
    // Brings the chosen card into view; the first one needs no scrolling.
    if (this.idx) this.list.scrollToIndex(this.idx);
    this.show(args.data);
  }
  private get all() {
    return ranks().arr_allPlayerInformation;
  }
  private get fighter() {
    return this.all[this.idx]!;
  }
  private turn(index: number) {
    // The shared list may have become shorter since the card was drawn, so a place without a
    // fighter is ignored.
    if (!this.all[index]) return;
    this.idx = index;
    this.show(this.fighter);
  }

  private show({ employeeInfo, petInfo, weaponInfo }: Fighter) {
    const config = ConfigHelper.getEmployeeConfig(employeeInfo.id);
    if (!config) return;
    this.setCommonSprite(this.campBg, CampBgImage[config.type]!, AppConst.gameBgPath);
    this.disciple.data = { config };
    this.disciple.audio.node.active = false;
    this.fight.value = Number(employeeInfo.combatValues);
    this.generalsStar.value = employeeInfo.starLevel;
    // An id of 0 counts as having none, like a missing record, and hides the button.
    this.treasureBtn.node.active = !!weaponInfo?.id;
    this.treasureGrid.data = getReward(weaponInfo?.id, 1);
    this.mountBtn.node.active = !!petInfo?.id;
    this.mountGrid.data = getReward(petInfo?.id, 1);
    this.mountLevel.text = `+${petInfo?.level ?? 0}`;
    // The scores come as text joined by bars: "20|25" is perfect, "20|19" is not. Without any text
    // the mark stays hidden.
    this.perfect.active = !!petInfo?.part && petInfo.part.split('|').every(score => Number(score) >= PERFECT);
  }
  private tellMore(data?: SharedMount | SharedTreasure) {
    // The place goes along so that the arrows there know where to start.
    if (data) uiManager.open(UIID.UIPetAndEquipParticulars, { data, idx: this.idx });
  }
}
