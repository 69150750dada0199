/*
 * Shows a disciple's mount and treasure in two slots and leads a tap on either to the screen that
 * fits his state. show() keeps the disciple and redraws red dots, mount and treasure from the
 * models. The tap handlers read that same disciple when they run, so show() has to come before the
 * first tap.
 */
import { Button, Component, Label, Node, ref } from '@engine';
import { ConfigHelper } from '../../../config/ConfigHelper';
import { getReward } from '../../../data/bag/goods';
import { disciples } from '../../../data/disciple/DiscipleModel';
import type { OwnedDisciple } from '../../../data/disciple/EmployeeVO';
import { treasureOf } from '../../../data/disciple/hints';
import { numbersIn } from '../../../data/disciple/lists';
import { pets } from '../../../data/pet/PetModel';
import { isOpenAt } from '../../../data/player/functions';
import { treasures } from '../../../data/treasure/TreasureModel';
import { Feature, Phrase } from '../../../names/enums';
import { UIID } from '../../../names/UIID';
import { tell } from '../../../screens/phrases';
import { TipsMgr } from '../../../screens/TipsMgr';
import { leadTo } from '../../../screens/ways';
import { GridItem } from '../../../ui/GridItem';

/** value of each part of a mount that could not be better */
const PERFECT = 20;

/** The mount that a disciple rides and the treasure that he wears. */
export class GearSlots extends Component {
  private petBtn = ref(Button);
  private petGrid = ref(GridItem);
  private petLevel = ref(Label);
  private petPerfect = ref(Node);
  private petRed = ref(Node);
  private treasureBtn = ref(Button);
  private treasureGrid = ref(GridItem);
  private treasureName = ref(Label);
  private treasureLock = ref(Node);
  private treasureRed = ref(Node);
  private disciple!: OwnedDisciple;

  onLoad() {
    // Button and grid share one handler, so a tap on the picture acts like a tap on the slot.
    this.petBtn.onTap = this.petGrid.isFunction = () => this.openMount();
    this.treasureBtn.onTap = this.treasureGrid.isFunction = () => this.openTreasure();
  }
  show(disciple: OwnedDisciple) {
    this.disciple = disciple;
    // No entry for the disciple means no hints, and both dots go out.
    const hints = disciples().redDotData.disciple.get(disciple.config.id);
    this.petRed.active = !!hints?.SpiritAnimal;
    this.treasureRed.active = !!hints?.Treasure;
    this.showMount();
    this.showTreasure();
  }
  private showMount() {
    // petId gives the picture, while pet finds the ridden mount in the player's list. If the list
    // lacks it, the picture stays, but the level is blank and the perfect mark is off.
    const { pet, petId } = this.disciple.data,
      mount = petId
        ? pets()
            .getAllPetList()
            .find(({ id }) => id === pet)
        : undefined;
    this.petGrid.node.active = !!petId;
    this.petGrid.data = petId ? getReward(petId, 1) : null;
    this.petLevel.text = mount ? `+${mount.level}` : '';
    // The lowest value decides: 20, 20, 20 earns the mark, 20, 19, 20 does not.
    this.petPerfect.active = !!mount && numbersIn(mount.part).every(value => value >= PERFECT);
  }
  private showTreasure() {
    // While the feature is closed no treasure is looked up, so the slot shows the lock and the
    // general word 神器.
    const isLocked = !isOpenAt(Feature.TreasureRoom),
      treasure = isLocked ? undefined : treasures().getAllMap().get(treasureOf(this.disciple));
    this.treasureLock.active = isLocked;
    this.treasureGrid.node.active = !!treasure;
    this.treasureGrid.data = treasure;
    this.treasureName.text = treasure?.weaponConfig.name ?? '神器';
  }

  private openMount() {
    const { config, data } = this.disciple,
      { player_level } = ConfigHelper.getFunctionConfig(Feature.Mounts)!;
    if (!isOpenAt(Feature.Mounts)) TipsMgr.showTips(`主公等级${player_level}级解锁坐骑上阵`);
    else if (data.petId) leadTo(UIID.UIPetUp, { petId: data.pet, generalsId: config.id });
    else leadTo(UIID.UIPetReplace, [config.id]);
  }
  private openTreasure() {
    const treasureId = treasureOf(this.disciple),
      args = { treasureId, discipleId: this.disciple.data.employeeId, idx: 0 };
    // The order matters: a closed feature is told before an empty collection. Past both checks, a
    // worn treasure leads to its details and an empty slot to the choice.
    if (!isOpenAt(Feature.TreasureRoom)) hint(Phrase.TreasuresLocked);
    else if (!treasures().getAllMap().size) hint(Phrase.NoTreasure);
    else leadTo(treasureId ? UIID.UIWeaponDetails : UIID.UITreasureSelect, args);
  }
}

/** operators may keep these words to themselves */
const hint = (row: Phrase) => ConfigHelper.getstringConfig(row)?.strType === 1 && tell(row);
