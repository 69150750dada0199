/*
 * Shows the treasure in a slot and leads on to training, replacing or taking it off. onOpen stores
 * the slot, and each draw looks the treasure up again through the getter, so a change of the bag
 * is seen at once. If the disciple no longer wears that treasure, the getter yields nothing and
 * the card closes. Somebody else's treasure is built from its kind and whatever data came along.
 */
import { Button, Label, Node, ref } from '@engine';
import { Face, qualityColor } from '@kit';
import { getGood } from '../../data/bag/goods';
import { disciples } from '../../data/disciple/DiscipleModel';
import { numbersIn } from '../../data/disciple/lists';
import { forged, forgingCost } from '../../data/treasure/growth';
import { treasures } from '../../data/treasure/TreasureModel';
import { TreasureVo } from '../../data/treasure/TreasureVo';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { leadTo } from '../../screens/ways';
import { getColor, getWeaponQuality, getWeaponStarLevel } from '../../utils/names';
import { TreasureFacts } from './TreasureFacts';
import { TreasureStand } from './TreasureStand';

/** A disciple's slot and the treasure in it; without a disciple, somebody else's treasure by its kind. */
export interface Slot {
  /**
   * The id of an owned treasure, or its kind when discipleId is 0.
   */
  treasureId: number;
  discipleId: number;
  idx: number;
}
interface Args extends Slot {
  /** what is known of somebody else's treasure */
  data?: Partial<TreasureVo>;
}

/** The treasure that a disciple wears. */
export class WeaponDetails extends UIView {
  private treasureName = ref(Label);
  private stand = ref(TreasureStand);
  private facts = ref(TreasureFacts);
  private level = ref(Label);
  private gradeName = ref(Label);
  private starName = ref(Label);
  private ownSlot = ref(Node);
  private putOffBtn = ref(Button);
  private trainBtn = ref(Button);
  private replaceBtn = ref(Button);
  private slot!: Args;

  init() {
    this.putOffBtn.onTap = () => this.onBtnPutOff();
    this.trainBtn.onTap = () => leadTo(UIID.UITreasureRoom, this.slot);
    this.replaceBtn.onTap = () => leadTo(UIID.UITreasureSelect, this.slot);
  }
  onOpen(below: UIID | 0, args?: Args) {
    if (!args) return;
    // Stored before the first draw, because the getter reads the slot.
    this.slot = args;
    this.ownSlot.active = args.discipleId > 0;
    EventMgr.addEventListener(GameEvent.UPDATE_BAG, this.draw, this);
    this.draw();
  }

  /** of one's own disciples only what he wears */
  private get treasure() {
    const { treasureId, discipleId, data } = this.slot,
      own = treasures().getAllMap().get(treasureId);
    if (!discipleId) return known(treasureId, data);
    // Owned but worn by another disciple counts as missing too.
    return own?.employeeId === discipleId ? own : undefined;
  }
  private draw() {
    const { treasure } = this;
    if (!treasure) return this.close();
    const { weaponConfig, level, upgrade, upLevel, star } = treasure;
    this.treasureName.text = weaponConfig.name;
    this.treasureName.accent = getColor(weaponConfig.aptitude);
    this.stand.value = treasure;
    this.facts.value = treasure;
    this.level.text = String(level);
    this.gradeName.text = getWeaponQuality(upgrade) + (upLevel > 0 ? `+${upLevel}` : '');
    // Grade 3 takes colour 2; grade 0 is held at colour 0 and does not fall to -1.
    this.gradeName.accent = qualityColor(Math.max(0, upgrade - 1));
    this.starName.text = getWeaponStarLevel(star) + '星';
    const cost = forgingCost(treasure, 5),
      hints = disciples().redDotData.disciple.get(this.slot.discipleId);
    this.replaceBtn.node.get(Face)!.value = { dot: !!hints?.Treasure };
    // The cost is a pair of good and number. No cost means no dot.
    this.trainBtn.node.get(Face)!.value = { dot: !!cost && getGood(cost[0]) >= cost[1] };
  }

  private onBtnPutOff() {
    // The getter has a treasure here only while the slot still holds; draw closes the card
    // otherwise.
    const { id, weaponId, employeeId } = this.treasure!,
      wearer = disciples().discipleMap.get(employeeId)?.data;
    if (!wearer) return TipsMgr.showTips('该法宝未被佩戴，无需卸下！');
    // Disciple 0 takes the treasure off. The last argument is its position among the weapons of
    // the wearer: in [0, 41] treasure 41 sits at 1.
    treasures()
      .requestPutOnTreasure(id, weaponId, 0, numbersIn(wearer.weapons).indexOf(id))
      ?.answered(this.close, this);
  }
}

/** a treasure of which perhaps only the kind is known */
function known(kind: number, data: Partial<TreasureVo> = {}) {
  const treasure = new TreasureVo(kind);
  // Later sources win: grade 1 and the values of forging level 0 are only defaults, and a grade of
  // 3 in the data replaces the 1. A key present with undefined would overwrite as well.
  return Object.assign(treasure, { upgrade: 1, ...forged(treasure, 0) }, data);
}
