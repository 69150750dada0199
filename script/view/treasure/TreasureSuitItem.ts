/*
 * Draws one suit with its bonuses and members, and lets the player activate it. Setting the data
 * reads the status of the suit once and derives ground, mark, button and dot from it, so a changed
 * status shows only after the data is set again. A tap checks the members anew and, once answered,
 * calls onActivated.
 */
import { Button, Label, Node, ref, Sprite } from '@engine';
import { effect, Face, play } from '@kit';
import type { WeaponRelationConfig } from '../../config/rows';
import { getRewards, type Reward } from '../../data/bag/goods';
import { treasures } from '../../data/treasure/TreasureModel';
import { FindStatus, SuitStatus } from '../../names/enums';
import { ResKeeper } from '../../res/ResKeeper';
import { TipsMgr } from '../../screens/TipsMgr';
import { GridItem } from '../../ui/GridItem';
import { TsLayout } from '../../ui/TsLayout';

/** Treasures that belong together. The row lights up when they have been united. */
export class TreasureSuitItem extends ResKeeper {
  ground = ref(Sprite);
  private suitName = ref(Label);
  private hp = ref(Label);
  private attack = ref(Label);
  private members = ref(TsLayout<Reward>);
  private active = ref(Node);
  private activateBtn = ref(Button);

  /**
   * Does nothing until the owner replaces it. It is read when the request goes out, so set it
   * before the player can tap.
   */
  onActivated = () => {};

  set data(suit: WeaponRelationConfig) {
    const { id, name, weapon_ids, attack_percent, hp_percent } = suit,
      status = treasures().suitStatus(id),
      isActive = status === SuitStatus.Active;
    this.ground.frame = isActive ? 'row:own' : 'row:plain';
    this.suitName.text = name;
    this.hp.text = `+${hp_percent}%`;
    this.attack.text = `+${attack_percent}%`;
    this.members.renderEvent = showMember;
    // Every run of digits in the ids becomes a 1 and the separators stay, which yields a list of
    // counts as long as the list of ids.
    this.members.data = getRewards(weapon_ids, weapon_ids.replace(/\d+/g, '1'));
    this.active.active = isActive;
    // Mark and button exclude each other; the dot appears only when the suit is ready.
    this.activateBtn.node.active = !isActive;
    this.activateBtn.node.get(Face)!.value = { dot: status === SuitStatus.Ready };
    this.activateBtn.onTap = () => this.activate(id);
  }
  private activate(suit: number) {
    if (treasures().isGetSuitAllTreasure(suit))
      treasures().requestActiveSuit(suit)?.answered(this.onActivated, this);
    else TipsMgr.showTips('未获得套装内所有法宝，无法激活！');
  }
  shine() {
    const { w, h } = this.node;
    play(this.node, effect('shine', { w, h }));
  }
}

function showMember(cell: Node, good: Reward) {
  const item = cell.get(GridItem)!;
  // Members never found are shaded.
  item.isShowShade = treasures().getOwnTreasure(good.base.id) === FindStatus.Never;
  item.data = good;
}
