/*
 * Shows a disciple from the data that was shared about him, not from the player's own records.
 * Opening keeps the mount and the treasure, draws the disciple, then draws the gear from what was
 * kept. Taps on the gear read the same two fields and open the detail screens with the shared
 * data, so those screens get the other player's numbers.
 */
import { Button, Label, ref, Sprite } from '@engine';
import { Each } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getReward } from '../../data/bag/goods';
import type { SharedDisciple } from '../../data/disciple/EmployeeInfoVO';
import { numbersIn } from '../../data/disciple/lists';
import type { SharedMount } from '../../data/pet/PetInfoVO';
import { AppConst } from '../../names/AppConst';
import { CampBgImage } from '../../names/looks';
import { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { leadTo } from '../../screens/ways';
import { GridItem } from '../../ui/GridItem';
import { CommonSkillItem } from './CommonSkillItem';
import { DiscipleInfoItem } from './DiscipleInfoItem';
import { StarSteps } from './DiscipleStars';
import { Attributes } from './info/Attributes';

/**
 * The names here differ in part from those that the weapon details take; they are translated when
 * that screen is opened.
 */
interface SharedTreasure {
  id: number;
  combatValues: number | string;
  atk: number;
  intelligence: number;
  starLevel: number;
  speed: number;
  level: number;
  breakLevel: number;
  skillId: number;
  skillLevel: number;
  upgrade: number;
}
interface Share {
  employeeInfo: SharedDisciple;
  petInfo?: SharedMount;
  weaponInfo?: SharedTreasure;
}

/** Another player's disciple, with the mount that he rides and the treasure that he wears. */
export class DisciplePreview extends UIView {
  private campBg = ref(Sprite);
  private discipleGrid = ref(DiscipleInfoItem);
  private fightValue = ref(Label);
  private generalsLevel = ref(Label);
  private generalsStar = ref(StarSteps);
  private attributes = ref(Attributes);
  private lySkill = ref(Each);
  private petReplaceBtn = ref(Button);
  private petReplaceGrid = ref(GridItem);
  private petLeve = ref(Label);
  private treasureBtn = ref(Button);
  private treasureGrid = ref(GridItem);
  private lab_wqName = ref(Label);
  /**
   * Undefined when nothing was shared or the id is 0, so later code tests just for presence.
   */
  private pet?: SharedMount;
  private treasure?: SharedTreasure;

  init() {
    // The button and the grid on it share one handler, so a tap on either does the same.
    this.petReplaceBtn.onTap = this.petReplaceGrid.isFunction = () => this.onCilckExamine();
    this.treasureBtn.onTap = this.treasureGrid.isFunction = () => this.onBtnOpenTreasureView();
  }
  onOpen(below: UIID | 0, args?: { shareDate: Share }) {
    if (!args) return;
    const { employeeInfo, petInfo, weaponInfo } = args.shareDate;
    // Both fields are set anew at each opening, so gear of a disciple seen earlier does not
    // linger.
    this.pet = petInfo?.id ? petInfo : undefined;
    this.treasure = weaponInfo?.id ? weaponInfo : undefined;
    this.showDisciple(employeeInfo);
    this.showGear();
  }

  private showDisciple(shared: SharedDisciple) {
    const config = ConfigHelper.getEmployeeConfig(shared.id),
      { force, intelligence, politics, command, speed, quality, level } = shared;
    // An id without a config leaves the disciple's part undrawn; the gear is still shown.
    if (!config) return;
    this.setCommonSprite(this.campBg, CampBgImage[config.type]!, AppConst.gameBgPath);
    this.discipleGrid.data = { config };
    this.discipleGrid.audio.node.active = false;
    this.fightValue.text = String(shared.combatValues);
    // Where the level table has no name for this quality and level, the bare number is shown, such
    // as 12级.
    this.generalsLevel.text = ConfigHelper.getEmployeeLevelConfig(quality, level)?.name ?? `${level}级`;
    this.generalsStar.value = shared.starLevel;
    // The shared names are matched to those of the attributes: force is attack, politics is magic,
    // command is hp.
    this.attributes.value = {
      attack: force,
      intelligences: intelligence,
      magic: politics,
      hp: command,
      speed,
    };
    // Skills and levels are two lists that belong together by place. Skills 11, 12, 13 with levels
    // 2, 0, 1 leave 11 at 2 and 13 at 1. A skill with no level at its place, or without a config,
    // drops out too.
    const levels = numbersIn(shared.productionSkillLevel),
      skills = numbersIn(shared.productionSkills).flatMap((id, place) =>
        levels[place]! > 0 && ConfigHelper.getSkillConfig(id) ? [[id, levels[place]!] as const] : [],
      );
    // No disciple id is handed to the icon, so a tap opens the skill's details and not the screen
    // for raising it. The callback is set before the count.
    this.lySkill.onChild = (icon, place) => icon.get(CommonSkillItem)!.setData(...skills[place]!);
    this.lySkill.count = skills.length;
  }
  private showGear() {
    const { pet, treasure } = this,
      good = treasure && getReward(treasure.id, 1);
    this.petReplaceGrid.node.active = !!pet;
    this.petReplaceGrid.data = pet && getReward(pet.id, 1);
    this.petLeve.text = pet ? `+${pet.level}` : '';
    this.treasureGrid.node.active = !!treasure;
    // The shared star, level and upgrade are laid over the plain good, which comes from the id
    // alone.
    this.treasureGrid.data = treasure && {
      ...good!,
      star: treasure.starLevel,
      level: treasure.level,
      upgrade: treasure.upgrade,
    };
    this.lab_wqName.text = good?.base?.name ?? '神器';
  }

  private onBtnOpenTreasureView() {
    const { treasure } = this;
    if (!treasure) return;
    // Four fields change their names and the combat value becomes a string; the others, such as
    // speed and skillLevel, pass through unchanged.
    const { id, combatValues, atk, starLevel, breakLevel, ...same } = treasure,
      data = { ...same, combat: String(combatValues), attack: atk, star: starLevel, upLevel: breakLevel };
    // Disciple 0 is passed, and the numbers come from data.
    leadTo(UIID.UIWeaponDetails, { treasureId: id, discipleId: 0, idx: 0, data });
  }
  private onCilckExamine() {
    const { pet } = this;
    if (pet) leadTo(UIID.UIMountPreView, { mountId: pet.id, isShow: true, data: pet });
  }
}
