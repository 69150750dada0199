/*
 * Shows a bond between disciples: its members, the story of the one picked, the gains of each step
 * and what the next step costs. Only ids are kept; level and fetter are worked out from the
 * disciple model at each reading, so a redraw shows the present state. Drawing happens on opening,
 * when disciple data changes and after a successful raise. Picking a member changes just the marks
 * and the story.
 */
import { Button, Label, Node, ref, Sprite } from '@engine';
import { CostLine, Each, effect, Face, play, Stars } from '@kit';
import { getGood, pictureOf } from '../../data/bag/goods';
import { disciples } from '../../data/disciple/DiscipleModel';
import { fetterAt, fetterLevelOf } from '../../data/disciple/fetters';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import { hasGood } from '../../screens/cost';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { leadTo } from '../../screens/ways';
import { TsLayout } from '../../ui/TsLayout';
import { GeneralsHeadItem } from './heads';

interface Args {
  fetterId: number;
  /** the disciple whose fetter it is */
  generalsId: number;
}

/** Who belongs together, why, and what they gain by it. */
export class FetterUpView extends UIView {
  private screenTitle = ref(Label);
  private members = ref(TsLayout<number>);
  private light = ref(Node);
  private storyOf = ref(Label);
  private story = ref(Label);
  private findBtn = ref(Button);
  private battleAdd = ref(Label);
  private fetterStar = ref(Stars);
  private starAdd = ref(Each);
  private tip = ref(Label);
  private consume = ref(CostLine);
  private upgradeBtn = ref(Button);
  private id = 0;
  private generalsId = 0;
  /** whose story is told */
  private told = 0;

  init() {
    this.members.renderEvent = (place, id) => this.showMember(place, id);
    this.upgradeBtn.onTap = () => this.onCilckUnlock();
    this.findBtn.onTap = () => leadTo(UIID.UINotHave, { generalsId: this.told });
  }
  onOpen(below: UIID | 0, args?: Args) {
    if (!args) return;
    this.id = args.fetterId;
    this.generalsId = this.told = args.generalsId;
    EventMgr.addEventListener(GameEvent.EMPLOY_DATA_UPDATE, this.draw, this);
    this.draw();
  }
  /**
   * Redraws just the step, whose cost line shows how much the player holds.
   */
  showOwned() {
    this.showStep();
  }

  /** below 0 until it is activated */
  private get level() {
    return fetterLevelOf(disciples().discipleMap.get(this.generalsId), this.id);
  }
  private get fetter() {
    return fetterAt(this.id, this.level, id => disciples().discipleMap.get(id));
  }
  private draw() {
    const { fetter, level } = this;
    // Without a fetter there is nothing to show, so the screen closes. The later steps rely on
    // this and read the fetter unchecked.
    if (!fetter) return this.close();
    this.screenTitle.text = fetter.name;
    // whose fetter it is comes first
    this.members.data = [this.generalsId, ...fetter.members.filter(id => id !== this.generalsId)];
    this.showStory();
    this.battleAdd.text = fetter.together;
    // Before activation the level is below 0, which would be no count of stars.
    this.fetterStar.value = Math.max(0, level);
    // The place in the list is the level: 0 is the activation, 2 is two stars. The entry at the
    // present level is marked, and none is before activation.
    this.starAdd.value = fetter.levels.map((gain, at) => ({
      step: at ? `${at}星` : '激活',
      gain,
      row: at === level,
    }));
    this.showStep();
  }
  private showStep() {
    // The first activation is free, so a cost shows from level 0 until the last step.
    const { level } = this,
      { isFull, isReady, cost } = this.fetter!,
      isPaid = level >= 0 && !isFull && !!cost;
    this.tip.node.active = !isFull;
    // At level 1 the tip asks for 2 stars of everyone.
    this.tip.text = level < 0 ? '集齐所有武将可激活羁绊' : `所有武将不小于${level + 1}星时可升级缘分`;
    this.consume.node.parent!.active = isPaid;
    if (isPaid)
      this.consume.value = { art: pictureOf(cost.cost_id), have: getGood(cost.cost_id), need: cost.cost_num };
    // The button stays enabled while conditions are unmet, so that a tap can tell what is lacking;
    // it is disabled at the last step.
    this.upgradeBtn.enabled = !isFull;
    this.upgradeBtn.node.get(Face)!.value = {
      text: isFull ? '已满级' : level < 0 ? '免费激活' : '升级',
      gray: isFull,
      dot: isReady,
    };
  }

  private showMember(place: Node, id: number) {
    const { data } = disciples().discipleMap.get(id) ?? {};
    place.get(Button)!.onTap = () => {
      this.told = id;
      // The members are drawn again so that the mark leaves the former choice and moves to this
      // one.
      this.members.updateChildren();
      this.showStory();
    };
    place.find('chosen')!.get(Sprite)!.node.active = id === this.told;
    place.find('generalsHead')!.get(GeneralsHeadItem)!.data = { generalsVO: data, generalsId: id };
  }
  private showStory() {
    // Just the first line of the description is used, followed by the config's desc in quotes.
    const { config, data } = disciples().discipleMap.get(this.told) ?? {},
      [summary = ''] = config?.description.split('\n') ?? [];
    this.storyOf.text = config?.name ?? '';
    this.story.text = config ? `${summary}“${config.desc}”` : '';
    // The way to find him is offered only while the player does not own him.
    this.findBtn.node.active = !data;
  }

  private onCilckUnlock() {
    const { isComplete, hasStars, cost } = this.fetter!;
    // Activation asks that the members are complete, a later step that they have the stars.
    if (this.level < 0 && !isComplete) return TipsMgr.showTips('未集齐所需武将!');
    if (this.level >= 0 && !hasStars) return TipsMgr.showTips('武将星级不足!');
    // Chosen before the request, because the level is read live and an activation would look like
    // an upgrade once the answer is in.
    const words = this.level < 0 ? '激活成功!' : '升级成功!';
    // Activation skips the cost check. A later step needs a cost row and enough of the good, or no
    // request is sent.
    if (this.level < 0 || (cost && hasGood(cost.cost_id, cost.cost_num)))
      disciples()
        .onUpRelationLevel(this.id)
        ?.answered(() => this.onRaised(words), this);
  }
  private onRaised(words: string) {
    TipsMgr.showTips(words);
    this.sound('main/get/level');
    play(this.light, effect('skill-up')).scale = 1.3;
    // Reads level, cost and stars again, now that the step is taken.
    this.draw();
  }
}
