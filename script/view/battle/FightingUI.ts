/*
 * Replays a decided fight as a chain of steps. onOpen lays out both sides from the record,
 * onOpenAniOver brings the generals forward, and the end of the own general's word starts
 * circulationEvent. That picks the next step worth showing and starts its animation, whose end
 * leads back through next or follow. `step` indexes the record's parallel lists, and the fighters'
 * states are rewritten as steps are taken. Once isContinue is false, callbacks still under way
 * lead to no further step.
 */
import { Button, Node, ref, Skeleton, Sprite, Toggle } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { battle } from '../../data/battle/BattleModel';
import { fighterOf, generalOf, mishapsIn, touchedBy, type Touched } from '../../data/battle/record';
import { numbersIn } from '../../data/disciple/lists';
import { player } from '../../data/player/PlayerInfoModel';
import { getPlayerInformation } from '../../data/player/PlayerInfoVo';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { AppConst } from '../../names/AppConst';
import { FightSceneType, Phrase, StepType, Tunable } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { BeginFighting } from '../../proto/Base/AbstractData';
import type { GvgPartyFightOkPro } from '../../proto/gvg';
import { shakeNode } from '../../res/nodes';
import { tell } from '../../screens/phrases';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/TsLayout';
import { CombatSide } from './CombatSide';
import { CombatSkillShowItem } from './CombatSkillShowItem';

/** the ground of fights that have no place of their own */
export const FIELD = 'combatBg1';
/** factors on all times */
const NORMAL = 0.6,
  DOUBLE = 0.3,
  /** beats from one blow to the next, and from the first step to the impact */
  BLOW = 1.2,
  IMPACT = 0.25;
/** by the arms of the player's general */
const HITS = ['slash', 'slash', 'slash', 'arrow', 'slash'];

export interface FightArgs {
  /**
   * The replay changes this record: its lists of fighter states become the sides' own and are
   * rewritten in place, so whoever gets it afterwards sees them as the replay left them.
   */
  combatData: BeginFighting;
  /** a picture of the bundle GameBg */
  bgName?: string;
}
/** Replays a fight that the server has decided, step by step. */
export class FightingUI extends UIView {
  isPassing = true;
  holds = true;
  private imgBg = ref(Sprite);
  private enemy = ref(CombatSide);
  private own = ref(CombatSide);
  private attack = ref(Skeleton);
  private skillShowPrefab = ref(CombatSkillShowItem);
  private speedToggle = ref(Toggle);
  private skip = ref(Button);
  private stage = ref(Node);
  private wings = ref(TsLayout);
  private record!: BeginFighting;
  private step = 0;
  /** ends with the fight: what still moves comes to rest, and nothing follows */
  private isContinue = false;

  init() {
    // Durations are worked out when a movement starts, so the switch affects what starts later,
    // not what is already moving.
    this.speedToggle.onChange = isDouble => (battle().combatSpeed = isDouble ? DOUBLE : NORMAL);
    this.skip.onTap = () => this.onCilckSkip();
    this.ways = [this.skip];
    this.wings.renderEvent = (place, id: number) => this.setSprite(generalOf(id).whole, place.get(Sprite)!);
    this.attack.onComplete = () => (this.attack.node.active = false);
  }
  onOpen(_below: UIID | 0, args?: FightArgs) {
    if (!args) return;
    EventMgr.addEventListener(GameEvent.SKILL_SHOW_FINISH, this.skillShowFinish, this);
    this.record = args.combatData;
    this.sound('bgm_combat');
    this.setCommonSprite(this.imgBg, args.bgName || FIELD, AppConst.gameBgPath);
    this.initialize();
  }
  private initialize() {
    const { myFighterStates, otherFighterStates, playerInfoJson, otherInfoJson } = this.record;
    battle().combatSpeed = NORMAL;
    this.speedToggle.checked = false;
    this.attack.node.active = this.skillShowPrefab.node.active = false;
    this.step = 0;
    this.isContinue = true;
    this.readyPictures();
    this.enemy.begin(otherFighterStates, getPlayerInformation(otherInfoJson)?.name);
    this.own.begin(myFighterStates, getPlayerInformation(playerInfoJson)?.name);
  }
  onOpenAniOver() {
    // The intro may close only once this screen is open: its onClose ends the battle if UIFighting
    // is not.
    uiManager.close(UIID.UIFightAnimeView);
    // both enter together, and the own general's word is the signal
    this.enemy.playedGenerals();
    // Coming forward takes 1.6 beats and the word 4, so at normal speed the first step begins
    // after 5.6 * 0.6 = 3.36 seconds.
    this.own.playedGenerals(() => this.circulationEvent());
  }
  /** Whoever is seen later waits behind the painting: by then his picture is there. */
  private readyPictures() {
    // The second number of a skill's params is its caster: player 12, general 305, skill 4 adds
    // 305. Other steps add nothing.
    const { myFighterStates, otherFighterStates, activeTypes, params } = this.record,
      fighters = [...myFighterStates, ...otherFighterStates].map(text => fighterOf(text).id),
      casters = params.flatMap((text, step) =>
        activeTypes[step] === StepType.Skill ? numbersIn(text)[1]! : [],
      );
    this.wings.data = [...new Set([...casters, ...fighters])];
  }
  onClose() {
    this.isContinue = false;
    this.enemy.endFigures();
    this.own.endFigures();
    battle().battleEnd();
  }

  /**
   * Any id but the player's own counts as the enemy. It is an arrow function because
   * generalsDieSecede passes it bare to map, where a method would lose `this`.
   */
  private sideOf = (playerId: number) => (playerId === player().playerInfo.playerId ? this.own : this.enemy);
  private circulationEvent() {
    if (!this.isContinue) return;
    const { activeTypes } = this.record;
    // Running off the end of the list stops the loop as well, and the missing type then falls
    // through to stopFighting. If step 0 is an attack without states and step 1 a death with
    // names, step 1 is played.
    while (activeTypes[this.step] && !this.showsSomething()) this.step++;
    const type = activeTypes[this.step];
    if (type === StepType.Skill) this.beginPlaySkill();
    else if (type === StepType.Attack) this.ordinaryAttack();
    else if (type === StepType.Death) this.generalsDieSecede();
    else this.stopFighting();
  }
  /** steps that touch nobody, or that nobody knows, are passed over */
  private showsSomething() {
    const { activeTypes, params, fightStates } = this.record,
      type = activeTypes[this.step];
    if (type === StepType.Death) return !!params[this.step];
    return (type === StepType.Skill || type === StepType.Attack) && !!fightStates[this.step];
  }
  private next() {
    this.step++;
    this.circulationEvent();
  }

  /** Writes the step's states into the fighters, and tells whom it changed. */
  private takeStates() {
    // To be called once per step: the change is measured against the stored state, which is then
    // overwritten. Troops going from 500 to 380 give -120; a second call would give 0. Anyone his
    // side does not know is dropped.
    return touchedBy(this.record.fightStates[this.step]).flatMap(touched => {
      const side = this.sideOf(touched.playerId),
        taken = side.take(touched);
      return taken ? { ...taken, touched, side } : [];
    });
  }
  private beginPlaySkill() {
    const states = this.takeStates();
    this.sound('main/battle/skill');
    this.skillShowPrefab.node.active = true;
    this.skillShowPrefab.data = {
      params: this.record.params[this.step]!.split('|'),
      effectData: {
        effect: states.map(({ touched }): Touched => touched),
        hp: states.map(({ change }) => change),
        quality: states.map(({ quality }) => quality),
      },
    };
  }
  private skillShowFinish() {
    // The show may end after a skip or after closing; its event must not move the fight on then.
    if (!this.isContinue) return;
    // Has to come before next, since the shouted words are read from the current step.
    this.refresh();
    this.skillShowPrefab.node.active = false;
    this.next();
  }
  private refresh() {
    this.enemy.refresh();
    this.own.refresh();
    for (const { playerId, word } of mishapsIn(this.record.process[this.step]))
      this.sideOf(playerId).shout(word);
  }

  /** Whoever loses troops has been struck by the other side. */
  private ordinaryAttack() {
    const k = battle().combatSpeed,
      states = this.takeStates(),
      harmOf = (side: CombatSide) => {
        // If a step touches a side more than once, its last state decides. A change of -120 with
        // 380 left gives lost 120, not fatal; with 0 left it is fatal. No change or a gain counts
        // as no harm.
        const last = states.findLast(state => state.side === side);
        return last && last.change < 0
          ? { lost: -last.change, isFatal: Number(last.touched.command) <= 0 }
          : undefined;
      },
      own = harmOf(this.own),
      enemy = harmOf(this.enemy);
    // Harm to one side makes the other leap, so both may strike in the same step.
    if (enemy) this.own.strike(BLOW * k);
    if (own) this.enemy.strike(BLOW * k);
    this.once(() => {
      this.sound('main/battle/hit');
      this.refresh();
      if (own) this.own.suffer(own, 1);
      if (enemy) this.enemy.suffer(enemy, 0);
      if (enemy) this.onPlayAnim();
    }, IMPACT * k);
    // At normal speed the impact comes after 0.15 seconds and the next step after 0.72.
    this.once(() => this.next(), BLOW * k);
  }
  private onPlayAnim() {
    const { arms } = generalOf(this.own.current.id);
    this.attack.node.active = true;
    this.attack.data = HITS[arms]!;
    this.attack.play('play');
    shakeNode(this.stage);
  }

  private generalsDieSecede() {
    const names = numbersIn(this.record.params[this.step]!).map(this.sideOf),
      fallen = [this.own, this.enemy].filter(side => names.includes(side));
    // when both fall, both leave and both are followed, but only one side leads on
    const [leading] = fallen;
    for (const side of [this.own, this.enemy]) if (!fallen.includes(side)) side.triumph();
    for (const side of fallen) side.secede(() => this.follow(side, side === leading));
  }
  private follow(side: CombatSide, leads: boolean) {
    if (!this.isContinue) return;
    side.index++;
    // With three generals, index 3 means nobody is left, and the fight ends whatever steps remain.
    if (side.isBeaten) return this.stopFighting();
    // Advanced here rather than by next, because the new general must speak first. If both sides
    // did it, a double fall at step 7 would go on at 9 instead of 8.
    if (leads) this.step++;
    side.playedGenerals(leads ? () => this.circulationEvent() : undefined);
  }

  private stopFighting() {
    const { record } = this;
    // Cleared first, so pending callbacks, such as the other side's follow, find the fight over.
    this.isContinue = false;
    this.own.clear();
    this.enemy.clear();
    // This result screen takes the record itself as its arguments; the other one expects it
    // wrapped in combatData.
    if (record.fightScene === FightSceneType.FeastRich)
      uiManager.open(UIID.UIPartyBattleResult, record as GvgPartyFightOkPro);
    else uiManager.open(UIID.UIBattleResult, { combatData: record });
  }
  private onCilckSkip() {
    // Either threshold is enough: with value1 3 and value2 40, a player of VIP level 0 and level
    // 40 may skip. They matter for MainLine fights alone.
    const { value1, value2 } = ConfigHelper.getDispersionConfig(Tunable.SkipBattle)!,
      { playerVipLevel, playerLevel } = player().playerInfo,
      maySkip = playerVipLevel >= Number(value1) || playerLevel >= Number(value2);
    if (this.record.fightScene !== FightSceneType.MainLine || maySkip) this.stopFighting();
    else tell(Phrase.SkipLocked);
  }
}
