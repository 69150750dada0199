/*
 * Shows a disciple's skill at its present and next level and lets the player activate or raise it.
 * The screen keeps just the two ids; level, skill and price are getters that look up the current
 * state each time, so draw needs no arguments after a change. A tap runs through the checks in
 * onCilckUpSkillLevel, and an answered request leads to onRaised, which plays the effect and draws
 * anew.
 */
import { Button, Label, Node, ref, RichText, Sprite } from '@engine';
import { CostLine, effect, Face, play, qualityColor, Tagged } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getGood, pictureOf } from '../../data/bag/goods';
import { disciples } from '../../data/disciple/DiscipleModel';
import { canRaise, SKILL_TOP } from '../../data/disciple/hints';
import { chanceOf, describe, kindOf, skillLevelOf } from '../../data/disciple/skills';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import type { UIID } from '../../names/UIID';
import { setSkillIcon } from '../../res/nodes';
import { hasGood } from '../../screens/cost';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';

interface Args {
  skillId: number;
  generalsId: number;
}

/** A disciple's skill: what it does, and what it will do after some practice. */
export class SkillUpLevelView extends UIView {
  private spIcon = ref(Sprite);
  private upAnim = ref(Node);
  private skillName = ref(Label);
  private skillType = ref(Tagged);
  private curLevel = ref(Label);
  private arrows = ref(Node);
  private nextLevel = ref(Label);
  private probability = ref(Label);
  private depict = ref(RichText);
  private nextDepict = ref(RichText);
  private cost = ref(CostLine);
  private upgradeBtn = ref(Button);
  private skillId = 0;
  private generalsId = 0;

  init() {
    this.upgradeBtn.onTap = () => this.onCilckUpSkillLevel();
  }
  onOpen(below: UIID | 0, args?: Args) {
    if (!args) return;
    this.skillId = args.skillId;
    this.generalsId = args.generalsId;
    EventMgr.addEventListener(GameEvent.EMPLOY_DATA_UPDATE, this.draw, this);
    this.draw();
  }
  /**
   * A change in what the player owns affects the price and the button's dot, so the texts above
   * are left alone.
   */
  showOwned() {
    this.showPrice();
  }
  /** -1 while it is locked, 0 until it is activated */
  private get level() {
    return skillLevelOf(disciples().discipleMap.get(this.generalsId), this.skillId) ?? -1;
  }
  private get skill() {
    return ConfigHelper.getSkillConfig(this.skillId)!;
  }
  /** of the next level */
  private get price() {
    return ConfigHelper.getSkillConsumeConfig(this.skill.quality, this.level);
  }
  /**
   * True from level 0 to SKILL_TOP - 1; level 0 is included because activation counts as a rise.
   */
  private get canRise() {
    return this.level >= 0 && this.level < SKILL_TOP;
  }

  private draw() {
    const { skill, level, canRise } = this,
      now = Math.max(1, level);
    setSkillIcon(this.spIcon, this.skillId);
    this.skillName.text = skill.name;
    // A skill of quality 1 takes colour 0.
    this.skillName.accent = qualityColor(skill.quality - 1);
    this.skillType.value = kindOf(skill);
    this.curLevel.text = canRise ? `Lv.${level}` : level < 0 ? '未解锁' : '已满级';
    this.arrows.active = this.nextLevel.node.active = canRise;
    this.nextLevel.text = `Lv.${level + 1}`;
    this.probability.text = `${chanceOf(skill, now)}%`;
    this.depict.text = describe(skill, now);
    // At level 0 the upper text already describes level 1, and the lower one would repeat it. At
    // level 3 the upper shows 3 and the lower 4.
    this.nextDepict.node.parent!.active = canRise && level > 0;
    this.nextDepict.text = describe(skill, level + 1);
    this.showPrice();
  }
  private showPrice() {
    const { level, canRise, price } = this,
      isPaid = canRise && level > 0 && !!price;
    this.cost.node.parent!.active = isPaid;
    if (isPaid) {
      const { item_ids, item_nums } = price;
      this.cost.value = { art: pictureOf(item_ids), have: getGood(item_ids), need: Number(item_nums) };
    }
    this.upgradeBtn.enabled = canRise;
    // A locked skill falls through to the word for upgrading, but greyed.
    this.upgradeBtn.node.get(Face)!.value = {
      text: level === 0 ? '免费激活' : level >= SKILL_TOP ? '已满级' : '升级',
      gray: !canRise,
      dot: level === 0 || canRaise(this.skillId, level),
    };
  }

  /**
   * The locked and full cases leave first, so the free activation sees exactly level 0 and the
   * paid branch a level from 1 to SKILL_TOP - 1.
   */
  private onCilckUpSkillLevel() {
    const { skillId, generalsId, level, price } = this;
    if (level < 0) return TipsMgr.showTips('解锁条件不满足!');
    if (level >= SKILL_TOP) return TipsMgr.showTips('技能已经满级了!');
    if (!level)
      return void disciples()
        .onActiveEmployeeSkill(generalsId, skillId)
        ?.answered(() => this.onRaised('技能激活成功!'), this);
    // The config's item id and count are turned into numbers before hasGood compares them with the
    // bag.
    if (price && hasGood(Number(price.item_ids), Number(price.item_nums)))
      disciples()
        .onUpEmployeeSkill(generalsId, skillId)
        ?.answered(() => this.onRaised('技能升级成功!'), this);
  }
  /**
   * Runs after the answer, for activation and upgrade alike.
   */
  private onRaised(words: string) {
    TipsMgr.showTips(words);
    this.sound('main/get/level');
    play(this.upAnim, effect('skill-up')).scale = 0.9;
    this.draw();
  }
}
