/*
 * Shows what the next level of a building takes and brings, and asks for the upgrade. Setting data
 * draws everything from the building's record, and showOwned does the same again for the current
 * id. The gate and the materials are getters that reckon anew at each use, so a tap checks what
 * the player has at that moment, not what was drawn. The checks run in order: level first, then
 * materials, then the item cost.
 */
import { Button, Node, ref, RichText } from '@engine';
import { Change, CostLine, Each, Face } from '@kit';
import { getGood, getRewards, pictureOf } from '../../data/bag/goods';
import { buildings } from '../../data/building/BuildingModel';
import { ArchitectureID } from '../../names/enums';
import { ResKeeper } from '../../res/ResKeeper';
import { hasGood } from '../../screens/cost';
import { TipsMgr } from '../../screens/TipsMgr';
import { currencyConvert } from '../../utils/format';
import type { Demand } from './DemandNode';
import { toGate, toMaterials } from './ways';

/** seconds from one missing material to the next */
const PAUSE = 0.3;

/** What a building's next step takes and brings, and the button that takes it. */
export class UpgradePanel extends ResKeeper {
  private levels = ref(Change);
  private table = ref(Node);
  private demands = ref(Each);
  private result = ref(RichText);
  private cost = ref(CostLine);
  private lvUpBtn = ref(Button);
  /** leads the player to the building instead, who was sent there by a task */
  onLead: (() => void) | null = null;
  onRaised = () => {};
  private id = 0;

  onLoad() {
    this.lvUpBtn.onTap = () => this.upgrade();
  }
  private get record() {
    return buildings().getBuildingVo(this.id)!.DasicsData;
  }

  /** the building's id; set again, it is drawn anew */
  set data(id: number) {
    this.id = id;
    // At level 9 of 10 the panel shows Lv9 and Lv10; at level 10 it is full, and the second text
    // says so.
    const { buildingLevel: level, buidingConfig, levelConfig } = this.record,
      isFull = level >= buidingConfig.max_level,
      // the last level may have no step
      { item_ids = 0, item_nums = 0, upLevelTip = '' } = levelConfig ?? {};
    this.levels.value = [`Lv${level}`, isFull ? '已满级' : `Lv${level + 1}`];
    this.table.active = !isFull;
    // At the full level the gate and the materials are not even read, because both need a
    // levelConfig that may be missing.
    this.demands.value = isFull ? [] : [this.gate, ...this.materials];
    this.result.text = upLevelTip;
    this.cost.node.active = item_nums > 0 && !isFull;
    this.cost.value = {
      art: pictureOf(item_ids),
      have: getGood(item_ids),
      need: item_nums,
    };
    // Disabling the button also keeps upgrade, which relies on levelConfig, from being tapped at
    // the full level.
    this.lvUpBtn.enabled = !isFull;
    this.lvUpBtn.node.get(Face)!.value = {
      text: this.onLead ? '前往' : isFull ? '已满级' : '升级',
      gray: isFull,
      dot: buildings().isUpLevel(id),
    };
  }
  showOwned() {
    // An id of 0 means that no building has been set yet, so there is nothing to redraw.
    if (this.id) this.data = this.id;
  }
  private get gate(): Demand {
    const need = this.record.levelConfig!.player_level,
      have = buildings().gateOf(this.id),
      name = this.id === ArchitectureID.Basilika ? '角色' : '君王殿';
    return {
      name,
      need: `Lv.${need}`,
      have: `Lv.${have}`,
      isMet: have >= need,
      onJump: () => toGate(this.id),
    };
  }
  private get materials(): Demand[] {
    const { resource_ids, resource_nums } = this.record.levelConfig!;
    // Rewards without a base are dropped, so they are neither shown nor asked for.
    const known = getRewards(resource_ids, resource_nums).filter(({ base }) => base);
    // The texts are shortened for display, while isMet compares the full numbers; two equal texts
    // can therefore still be unmet.
    return known.map(({ base, count }) => ({
      name: base.name,
      need: currencyConvert(count),
      have: currencyConvert(getGood(base.id)),
      isMet: getGood(base.id) >= count,
      onJump: () => toMaterials(base.id),
    }));
  }

  private upgrade() {
    // With onLead set the tap only leads away, and no requirement is checked.
    if (this.onLead) return this.onLead();
    if (!this.gate.isMet) return TipsMgr.showTips('需求等级不足!');
    // Taken once, so that the messages and the final check go by the same figures.
    const { materials } = this;
    materials.forEach(({ name, isMet }, place) => {
      // The delay goes by the place among all materials: if the first and third are missing, their
      // messages come after 0 and 0.6 seconds.
      if (!isMet) this.once(() => TipsMgr.showTips(name + '不足'), PAUSE * place);
    });
    const { item_ids, item_nums } = this.record.levelConfig!;
    // The item cost is checked only once all materials are there, and onRaised runs only when the
    // request is answered.
    if (materials.every(({ isMet }) => isMet) && hasGood(item_ids, item_nums))
      buildings().onUpgradeBuilding(this.id)?.answered(this.onRaised, this);
  }
}
