/*
 * Lets the player pick a kind to breed, set how many, and see what that takes. turnTo is the
 * centre: it loads the kinds of the open tab, marks the chosen place and passes the kind to
 * showKind, which sets the stepper to the most that can be bred and shows the costs. Breeding
 * sends groups of mount ids, and its answer leads back through setInfo to the same place with
 * fresh figures. In a PetConfig here, upgrade_id names the kind that is used up, not the one that
 * results.
 */
import { Button, Label, List, Node, ref, refs } from '@engine';
import { CostLine, effect, Face, play, Stepper, TabGroup } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { PetConfig } from '../../config/rows';
import { getGood, pictureOf } from '../../data/bag/goods';
import { bredKinds, isAnyBred, LOWEST_BRED, materialsFor, mostBred } from '../../data/pet/breeding';
import { pets } from '../../data/pet/PetModel';
import { hasGood } from '../../screens/cost';
import { TipsMgr } from '../../screens/TipsMgr';
import { MountPanel } from './MountPanel';
import { MountStand } from './MountStand';
import { PetUpGradeItem } from './PetUpGradeItem';

/** Several untouched mounts of a kind become one of a better kind. */
export class PetUpGradeUI extends MountPanel {
  private qualities = ref(TabGroup);
  private list = ref(List);
  private stage = ref(Node);
  private target = ref(MountStand);
  private targetName = ref(Label);
  private herd = refs(MountStand);
  private materialName = ref(Label);
  private materials = ref(CostLine);
  private coins = ref(CostLine);
  private extra = ref(CostLine);
  private count = ref(Stepper);
  private evolution = ref(Button);
  private kinds: PetConfig[] = [];
  private selected = 0;

  onLoad() {
    this.count.min = 0;
    this.count.onChange = () => this.showCosts();
    this.count.onNonsense = () => TipsMgr.showTips('不可以输入中文！');
    this.qualities.onChange = () => this.turnTo(0);
    this.list.onCell = (row, place) =>
      row.get(PetUpGradeItem)!.show(this.kinds[place]!, place === this.selected, () => this.turnTo(place));
    this.evolution.onTap = () => this.onCilckEvolution();
  }
  /** the player goes on where he was, with what he has now */
  setInfo() {
    this.turnTo(this.selected);
  }

  showOwned() {
    // showCosts relies on a kind being there, and an empty tab has none.
    if (this.kind) this.showCosts();
  }

  /**
   * Undefined when the tab has no kinds or selected lies past their end.
   */
  private get kind() {
    return this.kinds[this.selected];
  }
  private turnTo(place: number) {
    const mounts = pets().getAllPetList(),
      tabs = this.qualities.node.children;
    // Tabs count from 0, so LOWEST_BRED is added to get the quality. kinds and selected are both
    // set before this.kind is read below, since the getter combines them.
    this.kinds = bredKinds(this.qualities.value + LOWEST_BRED);
    this.selected = place;
    this.list.count = this.kinds.length;
    this.qualities.dots = [...tabs.keys()].filter(tab => isAnyBred(tab + LOWEST_BRED, mounts));
    this.stage.active = !!this.kind;
    if (this.kind) this.showKind(this.kind);
  }
  private showKind(kind: PetConfig) {
    const most = mostBred(kind, pets().getAllPetList());
    this.target.value = kind.id;
    this.targetName.text = kind.name;
    for (const stand of this.herd) stand.value = kind.upgrade_id;
    this.materialName.text = `${ConfigHelper.getPetConfig(kind.upgrade_id)!.name}×${kind.upgrade_num}`;
    this.evolution.node.get(Face)!.value = { dot: most > 0 };
    // The limit goes first, so the new value is set with its own maximum already in force.
    this.count.max = most;
    this.count.value = most;
    this.showCosts();
  }
  /** What breeding takes besides the mounts stands in the row of the material. */
  private costsOf({ upgrade_id }: PetConfig, count: number) {
    const { upgrade_ids, upgrade_nums, upgrade_item_ids, upgrade_item_nums } =
      ConfigHelper.getPetConfig(upgrade_id)!;
    return {
      coins: [upgrade_ids, upgrade_nums * count],
      extra: [Number(upgrade_item_ids), Number(upgrade_item_nums) * count],
    } as const;
  }
  private showCosts() {
    const kind = this.kind!,
      // who can't breed any yet is told what one takes
      count = Math.max(1, this.count.value),
      { coins, extra } = this.costsOf(kind, count),
      lineOf = ([good, need]: readonly [number, number]) => ({
        art: pictureOf(good),
        have: getGood(good),
        need,
      });
    this.materials.value = {
      art: pictureOf(kind.upgrade_id),
      have: materialsFor(kind, pets().getAllPetList()).length,
      need: kind.upgrade_num * count,
    };
    this.coins.value = lineOf(coins);
    this.extra.node.active = extra[0] > 0;
    // An extra id that is not above 0 means there is no second cost, so its line is hidden and
    // left unfilled.
    if (extra[0] > 0) this.extra.value = lineOf(extra);
  }

  private onCilckEvolution() {
    const kind = this.kind!,
      count = this.count.value,
      { coins, extra } = this.costsOf(kind, count),
      used = materialsFor(kind, pets().getAllPetMap().values())
        .slice(0, count * kind.upgrade_num)
        .map(({ id }) => id)
        .reverse(),
      groups = Array.from({ length: count }, (_, group) =>
        used.slice(group * kind.upgrade_num, (group + 1) * kind.upgrade_num).join('|'),
      );
    if (!count) TipsMgr.showTips('请选择进阶数量!');
    else if (hasGood(...coins) && (!extra[0] || hasGood(...extra)))
      pets()
        .upGradePet(
          groups,
          groups.map(() => kind.upgrade_id),
        )
        ?.answered(this.onUpGradePetOk, this);
  }
  private onUpGradePetOk() {
    TipsMgr.showTips('坐骑进阶成功!');
    this.sound('main/get/level');
    play(this.target.node, effect('star-up')).scale = 1.3;
    this.setInfo();
  }
}
