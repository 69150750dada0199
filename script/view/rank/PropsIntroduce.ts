/*
 * Shows the mount or the treasure that one fighter of a line-up has, and lets arrows lead to the
 * same kind of thing on the other fighters. The kind is settled once on opening, from the item's
 * configuration, and holds while the screen turns. After that just the place counts: the screen
 * reads the fighter from the rank model's shared list and draws itself anew after each turn.
 * Places without such a thing are skipped.
 */
import { Button, Label, Node, ref, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { SharedMount } from '../../data/pet/PetInfoVO';
import { ranks } from '../../data/rank/RankModel';
import type { SharedTreasure } from '../../data/treasure/WeaponInfoVO';
import { AppConst } from '../../names/AppConst';
import { ItemType } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { setWeaponArtist } from '../../res/nodes';
import { UIView } from '../../screens/UIView';
import { numberConvertToUppercase } from '../../utils/format';
import { getColor, getPetColorType } from '../../utils/names';
import { StarSteps } from '../disciple/DiscipleStars';

/** One mount or treasure of another player's line-up. The arrows lead to the others of its kind. */
export class PropsIntroduce extends UIView {
  private ground = ref(Sprite);
  private mount = ref(Sprite);
  private treasure = ref(Sprite);
  private quality = ref(Sprite);
  private grade = ref(Label);
  private goodName = ref(Label);
  private generalsStar = ref(StarSteps);
  private fight = ref(Label);
  private ownerCaption = ref(Label);
  private ownerName = ref(Label);
  private levelCaption = ref(Label);
  private level = ref(Label);
  private aptitude = ref(Label);
  private before = ref(Button);
  private after = ref(Button);
  private gradeBadge = ref(Node);
  private isMount = false;
  /** whose it is, by his place in the line-up */
  private idx = 0;

  init() {
    this.before.onTap = () => this.turn(-1);
    this.after.onTap = () => this.turn(1);
  }
  onOpen(below: UIID | 0, args?: { data: SharedMount | SharedTreasure; idx: number }) {
    if (!args?.data) return this.leave();
    // What was handed over serves to tell the kind; what is drawn comes from the shared list at
    // the given place. So the place must belong to a fighter who has a thing of that kind.
    this.isMount = ConfigHelper.getShopItemConfig(args.data.id)?.type === ItemType.Pet;
    this.idx = args.idx;
    this.InterfaceInit();
  }

  private get fighters() {
    return ranks().arr_allPlayerInformation;
  }
  private hasOne(idx: number) {
    // The place must exist, which the loop below checks before it calls this. An id of 0 counts as
    // none.
    const { petInfo, weaponInfo } = this.fighters[idx]!;
    return !!(this.isMount ? petInfo : weaponInfo)?.id;
  }
  /** the next place in a direction where there is one; nothing at the end */
  private next(step: 1 | -1) {
    // With things at places 1 and 3 of four, a step forward from 1 passes over 2 and gives 3; a
    // step back passes 0, finds no fighter at -1 and gives undefined.
    for (let idx = this.idx + step; this.fighters[idx]; idx += step) if (this.hasOne(idx)) return idx;
  }
  private turn(step: 1 | -1) {
    // At the end there is no next place and the present one stays. The test is for undefined and
    // not for falsehood, since 0 is a valid place.
    this.idx = this.next(step) ?? this.idx;
    this.InterfaceInit();
  }

  private InterfaceInit() {
    const { isMount } = this,
      { employeeInfo, petInfo, weaponInfo } = this.fighters[this.idx]!;
    this.ownerCaption.text = isMount ? '跟随武将:' : '佩戴武将:';
    this.ownerName.text = ConfigHelper.getEmployeeConfig(employeeInfo.id)?.name ?? '';
    this.levelCaption.text = isMount ? '等级' : '精炼等级';
    this.ground.frame = isMount ? 'vista:dawn' : 'vista:night:bare';
    // The two kinds share one screen, so each redraw switches the parts of one on and those of the
    // other off.
    for (const part of [this.mount, this.quality]) part.node.active = isMount;
    for (const node of [this.treasure.node, this.gradeBadge, this.generalsStar.node]) node.active = !isMount;
    // The record is taken for granted here: turning stops just at places that have one.
    if (isMount) this.showMount(petInfo!);
    else this.showTreasure(weaponInfo!);
    // An arrow is shown as long as a search in its direction finds something. Compared with
    // undefined because place 0 would count as false.
    this.before.node.active = this.next(-1) !== undefined;
    this.after.node.active = this.next(1) !== undefined;
  }
  private showMount({ id, level, combatValues }: SharedMount) {
    const row = ConfigHelper.getPetConfig(id)!,
      { quality_type, name } = ConfigHelper.getShopItemConfig(id)!;
    this.setSprite(AppConst.petWhole + row.icon, this.mount);
    this.setCommonSprite(this.quality, getPetColorType(quality_type), 'Mount');
    this.showName(name, quality_type);
    this.fight.value = Number(combatValues);
    // The level with the highest one possible, such as 30/100; a treasure shows its level alone.
    this.level.text = `${level}/${row.max_level}`;
    this.aptitude.text = `资质：${row.aptitude}`;
  }
  private showTreasure({ id, level, combatValues, starLevel, breakLevel }: SharedTreasure) {
    const { name, aptitude } = ConfigHelper.getWeaponConfig(id)!,
      grade = `${numberConvertToUppercase(breakLevel)}阶`;
    setWeaponArtist(this.treasure, id);
    this.grade.text = grade;
    this.showName(name, aptitude);
    this.generalsStar.value = starLevel;
    this.fight.value = Number(combatValues);
    this.level.text = String(level);
    this.aptitude.text = `阶级：${grade}`;
  }
  private showName(name: string, quality: number) {
    this.goodName.text = name;
    // The name takes the colour of the quality: for a mount that of its item, for a treasure its
    // aptitude.
    this.goodName.accent = getColor(quality);
  }
}
