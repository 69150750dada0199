/*
 * Celebrates a rise in star or quality, with the old card, the new card, the growth of the
 * attributes and the skill that opened. onOpen first sets the growth to the old values on both
 * sides, then draw lets it grow to the new record. Since that record may change after the view has
 * opened, draw runs again with every data update, while the entrance effects play once.
 */
import { Button, Label, Node, ref, Sprite, tween } from '@engine';
import { effect, play } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { DiscipleDataInfo } from '../../data/disciple/EmployeeVO';
import { asIn, Rise, skillOpenedBy } from '../../data/disciple/rise';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { CommonSkillItem } from './CommonSkillItem';
import { DiscipleItem } from './DiscipleItem';
import { Growth } from './Growth';

interface Args {
  type: Rise;
  /**
   * Has to be a snapshot from before the step: draw reads it at each update, and a record that
   * changed along would leave no difference to show.
   */
  agoGeneralsData: DiscipleDataInfo;
  /** the disciple's own record, which may be told of the step only now */
  nowGeneralsData: DiscipleDataInfo;
}
/**
 * Duration of the entrance, unrelated to the starting scale of 0.4 in celebrate.
 */
const ARRIVAL = 0.4;

/** A disciple has risen: what he was, and what he is now. */
export class UpStarSucceedView extends UIView {
  isPassing = true;
  private heading = ref(Sprite);
  private light = ref(Node);
  private before = ref(DiscipleItem);
  private after = ref(DiscipleItem);
  private growth = ref(Growth);
  private skill = ref(CommonSkillItem);
  private skillName = ref(Label);
  private sureBtn = ref(Button);
  private risen!: Args;

  init() {
    this.sureBtn.onTap = () => this.close();
  }
  onOpen(below: UIID | 0, args?: Args) {
    if (!args) return;
    this.risen = args;
    const isStar = args.type === Rise.Star;
    this.setCommonSprite(this.heading, isStar ? 'wjsj_sxcg' : 'wjsj_sjcg', 'Disciple');
    this.growth.show(args.agoGeneralsData, args.agoGeneralsData);
    this.draw();
    this.celebrate(isStar ? 'star-up' : 'quality-up');
    EventMgr.addEventListener(GameEvent.EMPLOY_DATA_UPDATE, this.draw, this);
  }

  private draw() {
    // The skill is looked up with the old record, so it stays the one this step opens, however
    // often the news redraws the view. A result of 0 means no skill, and the whole row is hidden.
    const { type, agoGeneralsData, nowGeneralsData } = this.risen,
      config = ConfigHelper.getEmployeeConfig(agoGeneralsData.employeeId)!,
      skill = skillOpenedBy(agoGeneralsData, type);
    this.before.picture = asIn(config, agoGeneralsData);
    this.after.picture = asIn(config, nowGeneralsData);
    this.growth.growTo(nowGeneralsData);
    this.skill.node.parent!.active = skill > 0;
    if (skill) this.skill.setData(skill);
    this.skillName.text = '解锁新技能：' + (ConfigHelper.getSkillConfig(skill)?.name ?? '');
  }
  private celebrate(moment: string) {
    const { node } = this.after;
    this.sound('main/get/effect_dress_open_one');
    play(this.light, effect('gift-light')).scale = 2.6;
    for (const part of [this.heading.node, node]) {
      // Set before the tween, which runs from the current scale up to 1; backOut overshoots a
      // little and then settles.
      part.scale = 0.4;
      tween(part).to(ARRIVAL, { scale: 1 }, 'backOut').start();
    }
    play(node, effect(moment, { w: node.w, h: node.h }));
  }
}
